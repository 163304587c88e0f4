import { useKitTranslation } from '@/i18n/live-kit';
import { gift } from '@/ui/glyphs/gift';
import { type AnalyticsId, Pressable } from '@/ui/Pressable';
import { ROOM_COLORS } from '@/ui/room-look';
import { LiveRoomFooterIcon } from '../room/LiveRoomFooterIcon';

export function GiftButton(props: { analytics: AnalyticsId; onPress: () => void }) {
  const { t } = useKitTranslation();
  return (
    <Pressable {...props} accessibilityRole="button" accessibilityLabel={t('gift.title')} hitSlop={4}>
      <LiveRoomFooterIcon of={gift} color={ROOM_COLORS.gold} />
    </Pressable>
  );
}
