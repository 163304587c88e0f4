import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { useIsOffline } from '@/platform/network-state';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';

/** Of a live room's page, with its charm button. */
const BELOW_HEADER = 92;

/** Says over a room's page why it stands still. The room comes back by itself. */
export function ConnectionNotice({ warning }: { warning?: string }) {
  const { t } = useTranslation('tencentLive');
  const { top } = useSafeAreaInsets();
  const text = useIsOffline() ? t('business.offline') : warning;
  return text ? (
    <View style={[styles.notice, { top: top + BELOW_HEADER }]}>
      <Text role="status" variant="footnote" weight="medium" style={styles.text}>
        {text}
      </Text>
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  notice: {
    position: 'absolute',
    left: 16,
    right: 16,
    zIndex: 1500,
    padding: 12,
    borderRadius: 12,
    backgroundColor: PALETTE.white,
    pointerEvents: 'none',
  },
  text: { color: PALETTE.ink, textAlign: 'center' },
});
