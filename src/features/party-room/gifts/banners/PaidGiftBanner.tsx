/*
 * Shows one paid gift from the presentation store: the sender, the gift with its picture, and the
 * combo count. The banner is mounted only while the store calls it visible, so each new appearance
 * slides in from the start and the end is immediate. While it stays up, a changed presentationKey
 * makes the gift's picture beat, without sliding the banner in again. How long it stays is decided
 * outside, by whoever clears the visible flag.
 */
import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { GiftVisual } from '@/features/rooms/public/gift-visual';
import { Gradient } from '@/platform/gradient';
import { NATIVE_DRIVER } from '@/platform/motion';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { useAnimatedValue } from '@/ui/look/use-animated-value';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Text } from '@/ui/text/Text';
import type { LiveGiftBanner } from '../presentation/presentation-store';
import { useBeat } from './use-beat';

/**
 * For the slide only. The beat of the picture keeps the default times of useBeat.
 */
const ENTER_MS = 220;
const COLORS = ['rgba(34,35,44,0.92)', 'rgba(70,49,31,0.86)'];
const COUNT_GOLD = '#FFCC66';

/** Who has given the host what, and how many of it. */
export const PaidGiftBanner = ({ banner }: { banner: LiveGiftBanner }) =>
  banner.visible ? <ShownBanner banner={banner} /> : null;

/**
 * A component of its own, so that the animated values and effects exist only while there is
 * something to see. Hiding it drops them, and progress is back at 0 for the next time.
 */
function ShownBanner({ banner }: { banner: LiveGiftBanner }) {
  const { presentationKey, comboCount, giftId, giftName, giftIconUrl, senderName, senderAvatarUrl } = banner;
  const progress = useAnimatedValue(0);
  // Each new key sets the scale back to 1 and plays the beat from its beginning, even if the last
  // beat is still running.
  const scale = useBeat(presentationKey);
  // Runs once for each mount, because progress stays the same object. A new count or key doesn't
  // restart the entry, and the cleanup stops a motion that is cut short.
  useEffect(() => {
    const motion = Animated.timing(progress, {
      toValue: 1,
      duration: ENTER_MS,
      useNativeDriver: NATIVE_DRIVER,
    });
    motion.start();
    return () => motion.stop();
  }, [progress]);

  // Starts 24 to the left and ends in place: halfway through it is 12 away, at half opacity.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-24, 0] });
  return (
    <Animated.View
      style={{ opacity: progress, transform: [{ translateX }] }}
      testID="live-gift-paid-banner-frame"
    >
      <Gradient colors={COLORS} style={styles.row} testID="live-gift-paid-banner">
        <RemotePicture
          url={senderAvatarUrl?.trim()}
          fallback={sharedAssets.avatar}
          style={styles.avatar}
          testID="live-gift-paid-banner-avatar"
        />
        <View style={styles.words}>
          <Text variant="caption1" weight="medium" numberOfLines={1} style={styles.sender}>
            {senderName}
          </Text>
          <Text variant="caption2" weight="regular" numberOfLines={1} style={styles.gift}>
            {giftName}
          </Text>
        </View>
        <Animated.View style={{ transform: [{ scale }] }} testID="live-gift-paid-banner-icon-frame">
          <GiftVisual giftId={giftId} iconUrl={giftIconUrl} size={38} testID="live-gift-paid-banner" />
        </Animated.View>
        <Text numberOfLines={1} weight="medium" style={styles.count} testID="live-gift-paid-banner-count">
          {`x${comboCount}`}
        </Text>
      </Gradient>
    </Animated.View>
  );
}

/**
 * The row's width is fixed and the words take what the others leave, up to 112. A longer count
 * therefore takes room from the names, which are cut to one line, and doesn't widen the banner.
 */
const styles = StyleSheet.create({
  row: {
    width: 250,
    height: 46,
    borderRadius: 22,
    paddingLeft: 5,
    paddingRight: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  avatar: { width: 36, height: 36, borderRadius: 18, borderWidth: 1, borderColor: 'rgba(255,255,255,0.6)' },
  words: { flex: 1, maxWidth: 112 },
  sender: { color: ROOM_COLORS.name },
  gift: { color: PALETTE.white, lineHeight: 15 },
  count: { minWidth: 34, color: COUNT_GOLD, fontSize: 18, lineHeight: 24 },
});
