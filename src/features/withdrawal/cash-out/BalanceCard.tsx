/*
 * Draws the balance card: the amount available now, and below it the earnings that are still
 * maturing, with a button that explains the waiting time in a toast. Everything shown comes from
 * `home`, and the card keeps no state. The currency rule is exported because the amount field must
 * show the same currency as the balance.
 */
import type { MasterWithdrawHome } from '@orlavo/shared-types/master';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { formatMoney } from '@/core/text/format-number';
import { showInfoToast } from '@/store/toast.store';
import { PALETTE } from '@/ui/look/colors';
import { masterWithdrawIcons } from '@/ui/pictures/images/master-withdraw-icons';
import { masterWithdrawImages } from '@/ui/pictures/images/master-withdraw-images';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { formatWithdrawCurrencyAmount, UNKNOWN_AMOUNT } from '../controls/formats';
import type { WithdrawalTexts } from '../controls/texts';

/**
 * Stands in only when `incomeMaturityDays` is undefined; a 0 from the server is kept and shown.
 */
const USUAL_MATURITY_DAYS = 21;

/**
 * Both null and undefined fall back to 'RM'.
 */
export const currencyOf = (home: MasterWithdrawHome) => home.displayCurrency ?? 'RM';

interface BalanceCardProps {
  t: WithdrawalTexts;
  home: MasterWithdrawHome;
  mascot?: ImageSourcePropType;
  infoAnalytics: string;
}

export function BalanceCard({
  t,
  home,
  mascot = masterWithdrawImages.masterGoldMascot,
  infoAnalytics,
}: BalanceCardProps) {
  // A missing pending amount is shown as `UNKNOWN_AMOUNT` rather than as zero. The string '0' is
  // truthy, so a real zero is still formatted as an amount with two decimals.
  const { pendingMaturityAmount: pending, incomeMaturityDays: days = USUAL_MATURITY_DAYS } = home;
  return (
    <View style={styles.card}>
      <Image source={masterWithdrawImages.balanceCardBackground} resizeMode="cover" style={styles.ground} />
      <Image source={mascot} resizeMode="contain" style={styles.mascot} />
      <Text variant="footnote" weight="medium" style={styles.label}>
        {t('withdraw.availableBalance')}
      </Text>
      <Text variant="title1" weight="bold" style={styles.balance}>
        {currencyOf(home)} {formatWithdrawCurrencyAmount(Number(home.availableAmount))}
      </Text>
      <View style={styles.pending}>
        <Text variant="footnote" weight="regular" style={styles.label}>
          {t('withdraw.maturity.pendingEarning')}
        </Text>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('withdraw.maturity.pendingEarningInfoAction')}
          analytics={infoAnalytics}
          hitSlop={14}
          onPress={() => showInfoToast(t('withdraw.maturity.ruleHint', { days }))}
        >
          <masterWithdrawIcons.info width={16} color={PALETTE.inkSoft} />
        </Pressable>
        <Text variant="subhead" weight="semiBold" style={styles.pendingAmount}>
          {currencyOf(home)} {pending ? formatMoney(Number(pending), 2) : UNKNOWN_AMOUNT}
        </Text>
      </View>
    </View>
  );
}

/**
 * `overflow: 'hidden'` clips the background picture to the rounded corners. The mascot is out of
 * the flow and reaches 104 in from the right edge; the balance stops 18 + 64 = 82 short of that
 * edge, so a long figure runs under it by 22 at most.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 18, paddingTop: 24, paddingBottom: 14, borderRadius: 20, overflow: 'hidden' },
  ground: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  mascot: { position: 'absolute', top: 2, right: 4, width: 100, height: 100 },
  label: { flexShrink: 1, color: PALETTE.inkSoft },
  balance: { marginTop: 6, marginRight: 64, color: PALETTE.ink },
  pending: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginTop: 24,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: 'rgba(33, 33, 33, 0.1)',
  },
  pendingAmount: { flexGrow: 1, color: PALETTE.ink, textAlign: 'right' },
});
