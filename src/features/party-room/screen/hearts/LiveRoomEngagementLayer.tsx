/*
 * Shows hearts as a stack of banners fed from two sides. Those of other senders arrive as props in
 * likeBursts, while the user's own are reported through the ref, whose handle passes each call on
 * to the local banner.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { LocalRoomGiftBanner, type LocalRoomGiftBannerHandle } from '../../gifts/banners/LocalRoomGiftBanner';
import { RoomGiftBanner } from '../../gifts/banners/RoomGiftBanner';
import type { VoiceRoomLikeBurst } from '../../runtime/room-state';

export interface LiveRoomEngagementLayerHandle {
  /** The user has sent one heart. */
  incrementLocalGift(): void;
}

interface LiveRoomEngagementLayerProps {
  ref?: Ref<LiveRoomEngagementLayerHandle>;
  giftName: string;
  /**
   * Each sender may appear only once, since senderUserId is the React key. That key also lets a
   * rising count update the sender's banner instead of mounting a new one.
   */
  likeBursts: readonly VoiceRoomLikeBurst[];
  localDisplayMs: number;
  localSenderName: string;
  localSenderAvatarUrl?: string | null;
  testID?: string;
}

/** The hearts that come in: the user's own on top, then a banner for each sender. */
export function LiveRoomEngagementLayer({
  ref,
  giftName,
  likeBursts,
  localDisplayMs,
  localSenderName,
  localSenderAvatarUrl,
  testID,
}: LiveRoomEngagementLayerProps) {
  const own = useRef<LocalRoomGiftBannerHandle>(null);
  // The empty dependency list is enough because own.current is read at the time of the call. If
  // the banner is not mounted, the call does nothing.
  useImperativeHandle(ref, () => ({ incrementLocalGift: () => own.current?.increment() }), []);
  return (
    <View style={styles.layer} testID={testID}>
      <LocalRoomGiftBanner
        ref={own}
        displayMs={localDisplayMs}
        giftName={giftName}
        sender={localSenderName}
        senderAvatarUrl={localSenderAvatarUrl}
      />
      {likeBursts.map(({ senderUserId, senderName, senderAvatarUrl, count, presentationKey }) => (
        <RoomGiftBanner
          key={senderUserId}
          visible
          count={`x${count}`}
          giftName={giftName}
          presentationKey={presentationKey}
          sender={senderName}
          senderAvatarUrl={senderAvatarUrl}
        />
      ))}
    </View>
  );
}

/**
 * Touches pass through to whatever lies beneath the banners.
 */
const styles = StyleSheet.create({ layer: { pointerEvents: 'none' } });
