import { StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/text/format-number';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Coin } from '@/ui/pictures/Coin';
import { Glyph } from '@/ui/pictures/Glyph';
import { checkmarkCircle } from '@/ui/pictures/glyphs/checkmark-circle';
import { Text } from '@/ui/text/Text';

/** What is paid with, and what is bought. */
export function PaymentTerms({
  balance,
  expiresInDays,
}: {
  balance?: number;
  expiresInDays?: number | null;
}) {
  const { t } = useTranslation('chat');
  const rules = [
    expiresInDays
      ? t('tarot.billing.ruleExpiring', { days: expiresInDays })
      : t('tarot.billing.rulePermanent'),
    t('tarot.billing.ruleUsage'),
    t('tarot.billing.ruleConsumed'),
  ];
  return (
    <View style={styles.terms}>
      <Text variant="subhead" weight="medium">
        {t('tarot.billing.paymentMethod')}
      </Text>
      <View style={styles.method}>
        <Coin size={36} />
        <View style={styles.wallet}>
          <Text variant="footnote" weight="medium">
            {t('tarot.billing.orlavoCoin')}
          </Text>
          <Text style={styles.note} weight="regular">
            {t('tarot.billing.balance', { replace: { count: formatCoins(balance) } })}
          </Text>
        </View>
        <Glyph of={checkmarkCircle} size={22} color={PALETTE.brand} />
      </View>
      <Text variant="footnote" weight="medium">
        {t('tarot.billing.rulesTitle')}
      </Text>
      {rules.map((rule, index) => (
        <Text key={rule} style={styles.note} weight="regular">
          {index + 1}. {rule}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // The feet of Khmer letters reach below the last line, where the list is cut off.
  terms: { gap: 2, paddingBottom: 4 },
  method: { flexDirection: 'row', alignItems: 'center', gap: 10, marginVertical: 6 },
  wallet: { flex: 1 },
  note: { color: PALETTE.inkMuted, fontSize: 12, lineHeight: 18 },
});
