/*
 * Draws the open room's gift animation and banners from the presentation store, in a layer that
 * takes no touches. Animations leave the queue when the player reports completion, banners when
 * their timer runs out. While a management sheet is open, hearts from the voice room runtime join
 * the same stack.
 */
import { type ComponentType, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useVoiceRoomRuntimeStore } from '@/features/voice-live/public/runtime';
import { useTranslation } from '@/i18n';
import { PaidGiftBanner } from '../banners/PaidGiftBanner';
import { RoomGiftBanner } from '../banners/RoomGiftBanner';
import { useVoiceRoomManagementOverlayStore } from '../entry/management-overlay';
import { LIVE_GIFT_BANNER_BOTTOM } from '../layout';
import type { LiveGiftAnimationPlayerProps } from './LiveGiftAnimationPlayer';
import {
  LIVE_GIFT_BANNER_DISPLAY_MS,
  type LiveGiftBanner,
  useLiveGiftPresentationStore,
} from './presentation-store';

interface LiveGiftOverlayProps {
  /** Without one, animations are passed over. */
  AnimationPlayer: ComponentType<LiveGiftAnimationPlayerProps> | null;
}

/** The gifts of the open party room: their banners, and one animation at a time. */
export function LiveGiftOverlay({ AnimationPlayer }: LiveGiftOverlayProps) {
  const banners = useLiveGiftPresentationStore((state) => state.banners);
  // Only the head of the queue is played. The player below is keyed by the entry, so the next one
  // gets a fresh instance; the film player depends on that, as it starts playing only on mount.
  const animation = useLiveGiftPresentationStore((state) => state.animationQueue[0]);
  const completeAnimation = useLiveGiftPresentationStore((state) => state.completeAnimation);
  const isManaging = useVoiceRoomManagementOverlayStore((state) => state.activeSheetIds.length > 0);

  // With no player nobody would call onComplete, so the head is completed here, again for each new
  // head.
  useEffect(() => {
    if (!AnimationPlayer && animation) completeAnimation(animation.key);
  }, [AnimationPlayer, animation, completeAnimation]);

  return (
    <View style={styles.layer} testID="live-gift-presentation-host">
      {AnimationPlayer && animation && (
        <AnimationPlayer
          key={animation.key}
          animation={animation}
          onComplete={() => completeAnimation(animation.key)}
        />
      )}
      <View style={styles.stack} testID="live-gift-banner-stack">
        {banners.map((banner) => (
          <TimedPaidGiftBanner key={banner.key} banner={banner} />
        ))}
        {isManaging && <LikeBanners />}
      </View>
    </View>
  );
}

/**
 * Gives a visible banner its display time, then dismisses it.
 */
function TimedPaidGiftBanner({ banner }: { banner: LiveGiftBanner }) {
  const { key, presentationKey, visible } = banner;
  const dismissBanner = useLiveGiftPresentationStore((state) => state.dismissBanner);
  useEffect(() => {
    // A banner that isn't visible gets no timer; one starts when it turns visible.
    if (!visible) return;
    // A new presentationKey under the same key clears the old timer and starts the full time
    // again. Both keys go along, so the store can tell which showing has run out.
    const timer = setTimeout(() => dismissBanner(key, presentationKey), LIVE_GIFT_BANNER_DISPLAY_MS);
    return () => clearTimeout(timer);
  }, [key, presentationKey, visible, dismissBanner]);
  return <PaidGiftBanner banner={banner} />;
}

/** The room's own hearts are covered by the host's lists. */
function LikeBanners() {
  const { t } = useTranslation('party');
  // Rows are keyed by sender, so the list may hold only one burst for each sender. A count of 3 is
  // shown as "x3".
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

/**
 * The layer covers the whole screen, so without pointerEvents 'none' it would take touches meant
 * for what lies beneath.
 */
const styles = StyleSheet.create({
  // Over the sheets, too.
  layer: { ...StyleSheet.absoluteFill, zIndex: 600, pointerEvents: 'none' },
  stack: { position: 'absolute', left: 12, bottom: LIVE_GIFT_BANNER_BOTTOM, gap: 6 },
});
