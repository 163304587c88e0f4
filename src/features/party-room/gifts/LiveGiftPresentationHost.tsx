import { memo, type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useVoiceRoomRuntimeStore } from '../runtime/room-state';
import { PaidGiftBanner } from './banners/PaidGiftBanner';
import { RoomGiftBanner } from './banners/RoomGiftBanner';
import { LIVE_GIFT_BANNER_BOTTOM } from './layout';
import { useVoiceRoomManagementOverlayStore } from './management-overlay';
import { GiftAnimation } from './presentation/GiftAnimation';
import {
  LIVE_GIFT_BANNER_DISPLAY_MS,
  type LiveGiftBanner,
  useLiveGiftPresentationStore,
} from './presentation/presentation-store';

/**
 * The gifts of the open party room: their banners, and one animation at a time. They only announce, so they stand in
 * the room itself, under its menus and under all that opens over it.
 */
export function LiveGiftPresentationHost() {
  const isManaging = useVoiceRoomManagementOverlayStore((state) => state.activeSheetIds.length > 0);
  return (
    <View style={styles.layer} testID="live-gift-presentation-host">
      <GiftAnimation />
      {!isManaging && <GiftBannerStack bottom={LIVE_GIFT_BANNER_BOTTOM} />}
    </View>
  );
}

/** What the room shows while one of the host's lists, of this height, is open over it. */
export const GiftBannersAboveList = ({ height }: { height: number }) => (
  <View style={styles.layer}>
    <GiftBannerStack bottom={height + GAP}>
      <LikeBanners />
    </GiftBannerStack>
  </View>
);

function GiftBannerStack({ bottom, children }: { bottom: number; children?: ReactNode }) {
  const banners = useLiveGiftPresentationStore((state) => state.banners);
  return (
    <View style={[styles.stack, { bottom }]} testID="live-gift-banner-stack">
      {banners.map((banner) => (
        <TimedPaidGiftBanner key={banner.key} banner={banner} />
      ))}
      {children}
    </View>
  );
}

/** A gift draws its own banner anew, and no other. */
const TimedPaidGiftBanner = memo(({ banner }: { banner: LiveGiftBanner }) => {
  const { key, presentationKey, visible } = banner;
  const dismissBanner = useLiveGiftPresentationStore((state) => state.dismissBanner);
  useEffect(() => {
    if (!visible) return;
    const timer = setTimeout(() => dismissBanner(key, presentationKey), LIVE_GIFT_BANNER_DISPLAY_MS);
    return () => clearTimeout(timer);
  }, [key, presentationKey, visible, dismissBanner]);
  return <PaidGiftBanner banner={banner} />;
});

/** The host's lists cover the room's own hearts. */
function LikeBanners() {
  const { t } = useTranslation('party');
  const likeBursts = useVoiceRoomRuntimeStore((state) => state.likeBursts);
  const isVideo = useVoiceRoomRuntimeStore((state) => state.activeRoomMediaMode === 'video');
  return likeBursts.map(({ senderUserId, senderName, senderAvatarUrl, count, presentationKey }) => (
    <RoomGiftBanner
      key={senderUserId}
      visible
      count={`x${count}`}
      giftName={t(isVideo ? 'videoRoom.gift.heart' : 'voiceRoom.gift.sentHeart')}
      presentationKey={presentationKey}
      sender={senderName}
      senderAvatarUrl={senderAvatarUrl}
    />
  ));
}

const GAP = 6;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  stack: { position: 'absolute', left: 12, gap: GAP },
});
