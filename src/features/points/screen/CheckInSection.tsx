import { Image, StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/text/format-number';
import { useTranslation } from '@/i18n';
import { OrlavoButton, type OrlavoButtonProps } from '@/ui/buttons/OrlavoButton';
import { PALETTE } from '@/ui/look/colors';
import { homeAssets } from '@/ui/pictures/images/home';
import { Text } from '@/ui/text/Text';
import type { PointsCenterView } from '../server/points-center-view';
import { CheckInRewardsCard } from './CheckInRewardsCard';

const pictures = homeAssets.signInCenter;

interface CheckInSectionProps {
  view: PointsCenterView;
  isSigningIn: boolean;
  onCheckIn: () => void;
}

export function CheckInSection({
  view: { beanBalance, signIn },
  isSigningIn,
  onCheckIn,
}: CheckInSectionProps) {
  const { t } = useTranslation('home');
  const label = t(signIn.hasCheckedInToday ? 'pointsCenter.checkedInButton' : 'pointsCenter.signInButton');
  return (
    <View style={styles.section}>
      <Image source={pictures.background} style={styles.backing} />
      <Image source={pictures.mascot} style={styles.mascot} />
      <BeansSummaryCard totalBeans={beanBalance} totalLabel={t('pointsCenter.myOrlavocoins')} />
      <View style={styles.panel}>
        <View style={styles.streak}>
          <Text variant="subhead" weight="medium" style={styles.streakText}>
            {t('pointsCenter.streakLabelPrefix')}
          </Text>
          <View style={styles.circle}>
            <Image source={pictures.streakDayCircle} style={styles.backing} />
            <Text variant="footnote" weight="bold" style={styles.deep} testID="points-streak">
              {t('pointsCenter.streakLabelDay', { days: String(signIn.streakCount) })}
            </Text>
          </View>
        </View>
        <CheckInRewardsCard rewards={signIn.rewardCalendar} />
        <CheckInButton
          label={label}
          accessibilityLabel={label}
          disabled={signIn.hasCheckedInToday}
          loading={isSigningIn}
          onPress={onCheckIn}
        />
      </View>
    </View>
  );
}

export const BeansSummaryCard = ({ totalBeans, totalLabel }: { totalBeans: number; totalLabel: string }) => (
  <View style={styles.summary}>
    <Text variant="footnote" weight="medium" style={styles.deep}>
      {totalLabel}
    </Text>
    <View style={styles.balance}>
      <Text variant="largeTitle" weight="bold" style={styles.deep} testID="points-balance">
        {formatNumber(totalBeans)}
      </Text>
      <Image source={pictures.signInBeanStatus} style={styles.mark} />
    </View>
  </View>
);

export const CheckInButton = ({
  label,
  ...props
}: Omit<OrlavoButtonProps, 'children'> & { label: string }) => (
  <OrlavoButton
    {...props}
    variant="theme"
    size="medium"
    hitSlop={4}
    tapGroup="reward"
    testID="points-check-in"
  >
    {label}
  </OrlavoButton>
);

const styles = StyleSheet.create({
  section: { padding: 8, borderRadius: 28, overflow: 'hidden' },
  backing: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  mascot: { position: 'absolute', top: 2, right: 0, width: 132, height: 132 },
  summary: { height: 116, justifyContent: 'center', gap: 6, paddingLeft: 12 },
  balance: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  mark: { width: 32, height: 32 },
  deep: { color: PALETTE.brandDeep },
  panel: { gap: 12, padding: 12, borderRadius: 22, backgroundColor: 'rgba(255, 255, 255, 0.92)' },
  streak: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  streakText: { flexShrink: 1, color: PALETTE.ink },
  circle: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center' },
});
