/*
 * Shows what the prices in the form might bring in: a line per day for text, one for voice, and a
 * monthly sum. It takes the raw texts of the fields, so the figures follow the typing and need no
 * save. The arithmetic is left to `estimateIncome`.
 */
import { StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/text/format-number';
import { useTranslation } from '@/i18n';
import { useBillingStore } from '@/store/billing.store';
import { Section } from '@/ui/form/Section';
import { PALETTE } from '@/ui/look/colors';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';
import { estimateIncome, type PriceTexts } from './price-rules';

export function IncomeEstimate({ texts }: { texts: PriceTexts }) {
  const { t } = useTranslation('master');
  // Counts a voice step as one minute until the billing data has arrived; the estimate is worked
  // out again once the real step is known.
  const stepMinutes = useBillingStore((state) => state.bootstrapData?.pricing.voice.stepMinutes ?? 1);
  // The keys `textPerDay` and `voicePerDay` serve twice below, for the amount and for its
  // translation, so renaming one means changing both.
  const estimate = estimateIncome(texts, stepMinutes);
  return (
    <Section title={t('priceSettings.incomeEstimation.title')}>
      {(['textPerDay', 'voicePerDay'] as const).map((line) => (
        <View key={line} style={styles.row}>
          <Text variant="footnote" weight="regular" style={styles.label}>
            {t(`priceSettings.incomeEstimation.${line}`)}
          </Text>
          <Text variant="footnote" weight="medium" style={styles.value}>
            {formatCoins(estimate[line])} {t('priceSettings.currencyLabel')}{' '}
            {t('priceSettings.incomeEstimation.perDay')}
          </Text>
        </View>
      ))}
      <View style={[styles.row, styles.total]}>
        <Text variant="footnote" weight="semiBold" style={styles.value}>
          {t('priceSettings.incomeEstimation.monthlyLabel')}
        </Text>
        <CoinAmount amount={estimate.monthly} textStyle={styles.monthly} />
      </View>
    </Section>
  );
}

/**
 * Rows may wrap: a long label and a large amount that don't fit side by side go on two lines.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
  },
  total: { paddingTop: 14, borderTopWidth: 1, borderTopColor: PALETTE.brandTint },
  label: { color: PALETTE.inkMuted },
  value: { color: PALETTE.ink },
  monthly: { color: PALETTE.brand, fontSize: 20 },
});
