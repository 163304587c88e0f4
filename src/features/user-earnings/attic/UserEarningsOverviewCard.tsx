/*
 * Draws the card with the user's lifetime income, today's income and two buttons, one to withdraw
 * and one for details. The sums arrive as strings and become numbers here, while the presses go
 * straight to the caller's callbacks. The card loads nothing itself and keeps no state.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/text/format-number';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { commonIcons } from '@/ui/pictures/images/common-icons';
import { ipImages } from '@/ui/pictures/images/ip-images';
import { masterIcons } from '@/ui/pictures/images/master-icons';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { IncomeGround } from '../income/IncomeGround';

/**
 * Both sums may be missing, so the card can be drawn before its figures are known.
 */
interface UserEarningsOverviewCardProps {
  lifetimeIncomeAmount?: string | null;
  todayIncomeAmount?: string | null;
  onWithdrawPress: () => void;
  onDetailsPress: () => void;
}

/**
 * A missing or empty amount becomes null, which keeps an unknown sum apart from a known zero: '0'
 * is a non-empty string and gives 0.
 */
const toCoins = (amount?: string | null) => (amount ? Number(amount) : null);

export function UserEarningsOverviewCard(props: UserEarningsOverviewCardProps) {
  const { t } = useTranslation('profile');
  return (
    <IncomeGround title={t('userEarnings.card.title')} amount={toCoins(props.lifetimeIncomeAmount)}>
      <Image source={ipImages.master} resizeMode="contain" style={styles.mascot} />
      <Text variant="caption1" weight="medium" style={styles.today}>
        ↑ {t('userEarnings.card.today', { amount: formatCoins(toCoins(props.todayIncomeAmount)) })}
      </Text>
      <View style={styles.actions}>
        <Action
          name="withdraw"
          label={t('userEarnings.card.withdraw')}
          onPress={props.onWithdrawPress}
          icon={<masterIcons.masterCenterWithdraw width={18} color={PALETTE.brand} />}
        />
        <Action
          name="open_details"
          label={t('userEarnings.card.details')}
          onPress={props.onDetailsPress}
          icon={<commonIcons.chevronRight width={16} color={PALETTE.brand} />}
        />
      </View>
    </IncomeGround>
  );
}

/**
 * The name completes the analytics id, so 'withdraw' reports as
 * `profile.me.user_earnings.withdraw`. Renaming one changes what is reported, though nothing on
 * the screen.
 */
const Action = ({
  name,
  label,
  icon,
  onPress,
}: {
  name: string;
  label: string;
  icon: ReactNode;
  onPress: () => void;
}) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    analytics={`profile.me.user_earnings.${name}`}
    onPress={onPress}
    style={styles.action}
  >
    <Text variant="footnote" weight="medium" style={styles.label}>
      {label}
    </Text>
    {icon}
  </Pressable>
);

/**
 * The mascot is positioned absolutely and takes no room in the card's column. Both actions have
 * `flex: 1` and so share the row equally, and a radius of 22 on a height of 44 rounds their ends
 * fully.
 */
const styles = StyleSheet.create({
  mascot: { position: 'absolute', top: 8, right: 8, width: 88, height: 88 },
  today: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: PALETTE.white,
    color: PALETTE.brandDeep,
  },
  actions: { flexDirection: 'row', gap: 12, marginTop: 12 },
  action: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 44,
    borderRadius: 22,
    backgroundColor: PALETTE.white,
  },
  label: { color: PALETTE.brand },
});
