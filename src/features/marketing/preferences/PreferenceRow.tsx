import type { MarketingChannel, MarketingPreference } from '@orlavo/shared-types/marketing';
import { StyleSheet, View } from 'react-native';
import { getErrorCode } from '@/core/failure';
import { useTranslation } from '@/i18n';
import { Toggle } from '@/ui/form/Toggle';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import { useUpdateMarketingPreference } from './use-update-preference';

const ALERT_RED = '#B42318';

export function PreferenceRow({ channel, value }: { channel: MarketingChannel; value: MarketingPreference }) {
  const { t } = useTranslation('profile');
  const { mutate, isPending, error } = useUpdateMarketingPreference();
  const label = t(`marketing.channels.${channel}`);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text variant="subhead" weight="medium" style={styles.label}>
          {label}
        </Text>
        {isPending && (
          <Text variant="caption1" weight="regular" style={styles.saving}>
            {t('marketing.saving')}
          </Text>
        )}
        {error && (
          <Text role="alert" variant="caption1" weight="regular" style={styles.error}>
            {t(
              getErrorCode(error) === 'MARKETING_VERSION_CONFLICT'
                ? 'marketing.conflict'
                : 'marketing.saveError',
            )}
          </Text>
        )}
      </View>
      <Toggle
        accessibilityLabel={label}
        analytics={{ name: 'marketing.preferences.toggle', params: { channel } }}
        disabled={isPending}
        onValueChange={(enabled) => mutate({ channel, enabled })}
        testID={`marketing-toggle-${channel}`}
        value={value.enabled}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 64, paddingVertical: 10, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, minWidth: 0 },
  label: { color: PALETTE.ink },
  saving: { color: PALETTE.inkMuted },
  error: { color: ALERT_RED },
});
