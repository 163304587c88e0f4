import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '../look/colors';
import { Text } from '../text/Text';

/** Says above a form's grey button what it waits for, in the form's own words. */
export function StillNeeded({ fields }: { fields: readonly string[] }) {
  const { t } = useTranslation('common');
  if (fields.length === 0) return null;
  return (
    <Text variant="footnote" weight="regular" style={styles.text}>
      {t('states.stillNeeded', { fields: fields.join(' · ') })}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { color: PALETTE.inkMuted, textAlign: 'center' },
});
