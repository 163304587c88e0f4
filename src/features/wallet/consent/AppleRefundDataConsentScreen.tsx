/*
 * Lets the user read about and switch their consent to sharing refund data. The hook's `read`
 * decides whether there is a toggle and where it stands, and flipping it calls `write`, which puts
 * the saved answer into the cache that `read` shows. The page keeps no copy of the choice, so the
 * toggle's value follows the cache.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Toggle } from '@/ui/form/Toggle';
import { PALETTE } from '@/ui/look/colors';
import { SubPage } from '@/ui/page/SubPage';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { StateAction } from '@/ui/states/StateAction';
import { Text } from '@/ui/text/Text';
import { useRefundDataConsent } from './use-refund-data-consent';

export function AppleRefundDataConsentScreen() {
  const { t } = useTranslation('profile');
  // While a write runs, `value` is still the old choice and the toggle is disabled, so a second
  // change can't overtake the first. If the write fails, the cache is untouched and the old choice
  // stays.
  const { read, write } = useRefundDataConsent();
  // Loading shows the spinner without a toggle, and a first read that fails shows the error
  // without a toggle. If a later read fails, the earlier data is kept, so toggle and error appear
  // together. The retry belongs to reading alone: after a failed write the user flips the toggle
  // again.
  return (
    <SubPage
      title={t('appleRefundDataConsent.title')}
      backLabel={t('appleRefundDataConsent.back')}
      parent="/settings"
    >
      <ScrollView contentContainerStyle={styles.body}>
        <View style={styles.card}>
          <Text variant="subhead" weight="regular" style={styles.ink}>
            {t('appleRefundDataConsent.body')}
          </Text>
          <Text variant="footnote" weight="regular" style={styles.muted}>
            {t('appleRefundDataConsent.detail')}
          </Text>
        </View>
        <View style={[styles.card, styles.row, styles.setting]}>
          <View style={styles.rest}>
            <Text variant="subhead" weight="medium" style={styles.ink}>
              {t('appleRefundDataConsent.toggleLabel')}
            </Text>
            <Text variant="footnote" weight="regular" style={styles.muted}>
              {t('appleRefundDataConsent.toggleCaption')}
            </Text>
          </View>
          {read.isPending && <ActivityIndicator color={PALETTE.brand} />}
          {/* A choice that couldn't be read isn't shown as a no. Null is the server's "never asked". */}
          {read.data !== undefined && (
            <Toggle
              accessibilityLabel={t('appleRefundDataConsent.toggleLabel')}
              analytics="payments.apple_refund_data_consent.toggle"
              disabled={write.isPending}
              onValueChange={(granted) => write.mutate(granted)}
              testID="apple-refund-data-consent-toggle"
              value={read.data?.granted ?? false}
            />
          )}
        </View>
        {(read.isError || write.isError) && (
          <View style={styles.row}>
            <Text role="alert" variant="footnote" weight="regular" style={[styles.error, styles.rest]}>
              {t('appleRefundDataConsent.error')}
            </Text>
            {read.isError && (
              <StateAction
                compact
                analytics="payments.apple_refund_data_consent.retry"
                label={t('appleRefundDataConsent.retry')}
                onPress={() => void read.refetch()}
              />
            )}
          </View>
        )}
      </ScrollView>
    </SubPage>
  );
}

/**
 * `rest` takes the width left beside the toggle or the retry, and `minWidth: 0` makes long texts
 * wrap instead of pushing those out. `setting` comes after `card` and `row` in the style list and
 * adds a least height, which holds while neither spinner nor toggle is there.
 */
const styles = StyleSheet.create({
  body: { gap: 16, paddingHorizontal: 16, paddingTop: 18, paddingBottom: 48 },
  card: { gap: 12, borderRadius: 20, padding: 16, backgroundColor: 'rgba(255, 255, 255, 0.7)' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  setting: { minHeight: 72 },
  rest: { flex: 1, minWidth: 0 },
  ink: { color: PALETTE.ink },
  muted: { color: PALETTE.inkMuted },
  error: { color: PALETTE.danger },
});
