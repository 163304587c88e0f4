import type { PointsCenterRewardCalendarItem } from '@orlavo/shared-types/points-center';
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { homeAssets } from '@/ui/pictures/images/home';
import { Text } from '@/ui/text/Text';

export function CheckInRewardsCard({ rewards }: { rewards: PointsCenterRewardCalendarItem[] }) {
  const { t } = useTranslation('home');
  return (
    <View style={styles.week}>
      {rewards.map((item) => (
        <CheckInRewardDayItem
          key={item.day}
          item={item}
          label={
            item.status === 'completed'
              ? t('pointsCenter.rewardStatuses.signed')
              : t('pointsCenter.rewardStatuses.day', { day: String(item.day) })
          }
        />
      ))}
    </View>
  );
}

export function CheckInRewardDayItem({
  item,
  label,
}: {
  item: PointsCenterRewardCalendarItem;
  label: string;
}) {
  const isTaken = item.status === 'completed';
  return (
    <View style={styles.day} testID={`check-in-day-${item.day}`}>
      <View style={[styles.tile, isTaken && styles.takenTile]}>
        {isTaken && (
          <Image source={homeAssets.signInCenter.completedRewardBackground} style={styles.backing} />
        )}
        <Image source={homeAssets.signInCenter.beanIcon} style={styles.bean} />
        <Text variant="caption2" weight="semiBold" style={styles.beans}>{`+${item.rewardBeans}`}</Text>
      </View>
      <Text
        weight={isTaken ? 'medium' : 'regular'}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        style={[styles.label, isTaken && styles.takenLabel]}
      >
        {label}
      </Text>
    </View>
  );
}

const GOLD = '#F0A93B';

const styles = StyleSheet.create({
  week: { flexDirection: 'row', gap: 4 },
  day: { flex: 1, gap: 4 },
  tile: {
    height: 58,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: PALETTE.brandTint,
    overflow: 'hidden',
  },
  takenTile: { borderColor: GOLD },
  backing: { position: 'absolute', width: '116%', height: '116%' },
  bean: { width: 22, height: 22 },
  beans: { color: PALETTE.brandDeep },
  label: { fontSize: 10, lineHeight: 16, color: PALETTE.inkMuted, textAlign: 'center' },
  takenLabel: { color: PALETTE.rose },
});
