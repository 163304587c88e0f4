/*
 * Shows the first notice of the shared store for a fixed time and then calls `close` for it;
 * whichever notice is first after that is drawn next. The notice lies over the page without taking
 * touches, and its place is worked out on each render from the captions below it and the seats
 * above it.
 */
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';
import { systemClock } from '@/core/time/clock';
import { useLiveDisplayNames } from '@/features/live-kit/display-names';
import { Avatar } from '@/features/live-kit/images/Avatar';
import { StaticImages } from '@/features/live-kit/images/static-images';
import { usePageHeight } from '@/platform/strip-below';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS, roomTextStyles } from '@/ui/look/room-look';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Text } from '@/ui/text/Text';
import {
  VOICE_CAPTION_BOTTOM_CLEARANCE,
  VOICE_GIFT_TO_CAPTION_GAP,
  voiceTranslationHeight,
} from '../captions/caption-place';
import type { GiftNotices } from './create-gift-notices';

const SHOWN_MS = 5000;
/**
 * The row's height at a font scale of 1. It is multiplied by the scale below, since the words grow
 * with it.
 */
const HEIGHT = 44;

interface VoiceGiftNoticeProps {
  notices: GiftNotices;
  /** Where the seats end. */
  top: number | undefined;
}

/** Who has given what in a voice room: above its captions, and on a small phone at least below the seats. */
export function VoiceGiftNotice({ notices, top = 0 }: VoiceGiftNoticeProps) {
  // Only the first notice is selected, so changes further down the list don't draw this one anew.
  const gift = useStore(notices.store, (state) => state.notices[0]);
  const { fontScale } = useWindowDimensions();
  const height = usePageHeight();
  const { bottom } = useSafeAreaInsets();
  const names = useLiveDisplayNames();
  // What `at` returns becomes the effect's cleanup, so the timer ends with its notice or with the
  // component. The effect depends on the notice object: if the store puts a new object in first
  // place, even for the same gift, the full time starts again.
  useEffect(() => {
    if (gift) return systemClock.at(systemClock.now() + SHOWN_MS, () => notices.close(gift));
  }, [gift, notices]);

  // This stands after all the hooks, which must run in the same number on every render, with a
  // gift or without.
  if (!gift) return null;
  const { senderUserID = '', name, avatarURL, giftName, iconURL, count } = gift;
  const aboveCaptions =
    bottom + VOICE_CAPTION_BOTTOM_CLEARANCE + voiceTranslationHeight(fontScale) + VOICE_GIFT_TO_CAPTION_GAP;
  // Both values are distances from the page's bottom, so the smaller one is the lower place. With
  // a page of 600, seats ending at 420 and a font scale of 1, the notice may rise to 600 - 420 -
  // 44 = 136; if the captions ask for 180, it stays at 136 and keeps off the seats rather than the
  // captions. While the end of the seats isn't known it counts as 0, and the limit is 556.
  const place = Math.min(aboveCaptions, height - top - HEIGHT * fontScale);
  return (
    <View style={[styles.notice, { bottom: place }]} testID="voice-live-gift-notice">
      <View style={styles.pill}>
        <Avatar url={avatarURL} size={28} />
        <View style={styles.words}>
          <Text variant="caption1" weight="medium" numberOfLines={1} style={styles.sender}>
            {names[senderUserID] || name}
          </Text>
          <Text variant="caption2" numberOfLines={1} style={styles.gift}>
            {giftName}
          </Text>
        </View>
        <RemotePicture
          fromAnyHost
          url={iconURL}
          fit="contain"
          fallback={StaticImages['live-gift']}
          style={styles.icon}
        />
      </View>
      <Text
        variant="title3"
        weight="semiBold"
        numberOfLines={1}
        style={[styles.count, roomTextStyles.overPicture]}
        testID="voice-live-gift-count"
      >
        {`×${count}`}
      </Text>
    </View>
  );
}

/**
 * Touches pass through the notice to the room below it. Figures of equal width keep the count from
 * jittering as its digits change.
 */
const styles = StyleSheet.create({
  notice: {
    position: 'absolute',
    left: 16,
    right: 16,
    zIndex: 1200,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    pointerEvents: 'none',
  },
  pill: {
    maxWidth: 220,
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 4,
    paddingRight: 8,
    borderRadius: 20,
    backgroundColor: ROOM_COLORS.deepGlass,
  },
  words: { flexShrink: 1 },
  sender: { color: ROOM_COLORS.name, lineHeight: 16 },
  gift: { color: PALETTE.white, lineHeight: 14 },
  icon: { width: 28, height: 28 },
  count: { fontVariant: ['tabular-nums'] },
});
