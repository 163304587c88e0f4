/*
 * Draws the banner that both the user's own gifts and other people's share: sender, gift name, a
 * beating heart and a count that runs upwards. Three motions go on independently. The visibility
 * drives the slide and fade, beatKey drives the heart, and the count drives its own small
 * component. The parts that stay the same are memoized or held as constants, so a running count
 * redraws little more than its own text.
 */
import { memo, useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { NATIVE_DRIVER } from '@/platform/motion';
import { PALETTE } from '@/ui/look/colors';
import { useAnimatedValue } from '@/ui/look/use-animated-value';
import { partyRoomIcons } from '@/ui/pictures/images/party-room-icons';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Text } from '@/ui/text/Text';
import { type Beat, useBeat } from './use-beat';
import { useRunningCount } from './use-running-count';

const { giftHeart: GiftHeart } = partyRoomIcons;
/**
 * One element for all banners. React skips an element that is the same object as last time, so the
 * picture isn't drawn again with each new count.
 */
const HEART = <GiftHeart width={36} height={26} />;

const ENTER_MS = 260;
const LEAVE_MS = 180;
const NAME_GOLD = '#FFDA97';
const COUNT_ORANGE = '#FFC35C';

interface GiftBannerFrameProps {
  /**
   * False fades the banner out but leaves it mounted, so it is also hidden from screen readers by
   * then.
   */
  isVisible: boolean;
  count: number;
  /** The heart beats when this changes. */
  beatKey: string;
  /**
   * Without it, the heart takes the default beat of useBeat. It is read when beatKey changes, so a
   * new beat alone starts nothing.
   */
  beat?: Beat;
  giftName: string;
  sender: string;
  /**
   * Trimmed before use, and null turns into undefined on the way, which is what the picture's url
   * accepts.
   */
  senderAvatarUrl?: string | null;
  testID: string;
}

/** Slides in from the left. Hidden, it keeps its place in the stack. */
export function GiftBannerFrame({
  isVisible,
  count,
  beatKey,
  beat,
  giftName,
  sender,
  senderAvatarUrl,
  testID,
}: GiftBannerFrameProps) {
  const progress = useAnimatedValue(0);
  const heart = useBeat(beatKey, beat);

  // When the visibility turns round midway, the cleanup stops the running motion and the next one
  // sets out from where progress stands, without a jump to either end.
  useEffect(() => {
    const motion = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration: isVisible ? ENTER_MS : LEAVE_MS,
      useNativeDriver: NATIVE_DRIVER,
    });
    motion.start();
    return () => motion.stop();
  }, [isVisible, progress]);

  // Both follow the one progress value: halfway in, the banner is 12 to the left of its place and
  // at 0.97 of its size.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-24, 0] });
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.94, 1] });
  return (
    <Animated.View
      aria-hidden={!isVisible}
      style={[styles.banner, { opacity: progress, transform: [{ translateX }, { scale }] }]}
      testID={testID}
    >
      <Gradient colors={['rgba(34,22,62,0.86)', 'rgba(70,34,84,0.66)']} style={styles.row}>
        <SentGift sender={sender} avatarUrl={senderAvatarUrl?.trim()} name={giftName} />
        <Animated.View style={{ transform: [{ scale: heart }] }}>{HEART}</Animated.View>
        <RunningCount count={count} testID={`${testID}-count`} />
      </Gradient>
    </Animated.View>
  );
}

// In a lively room many of them count at once: what stays as it is isn't drawn with them.

const SentGift = memo(
  ({ sender, avatarUrl, name }: { sender: string; avatarUrl: string | undefined; name: string }) => (
    <>
      <RemotePicture url={avatarUrl} fallback={sharedAssets.avatar} style={styles.avatar} />
      <View style={styles.words}>
        <Text variant="caption1" weight="medium" numberOfLines={1} style={styles.sender}>
          {sender}
        </Text>
        <Text variant="caption2" weight="regular" numberOfLines={1} style={styles.gift}>
          {name}
        </Text>
      </View>
    </>
  ),
);

/**
 * The hook sets state every few milliseconds while it counts, so it lives down here and not in the
 * frame. From 3 to 8 it takes 220 ms and shows 5 at about the middle. A banner that has just been
 * mounted shows its count at once.
 */
function RunningCount({ count, testID }: { count: number; testID: string }) {
  return (
    <Text variant="title3" weight="medium" style={styles.count} testID={testID}>
      {`x${useRunningCount(count)}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  banner: { alignSelf: 'flex-start', marginBottom: 6 },
  row: {
    minWidth: 180,
    height: 40,
    borderRadius: 20,
    paddingLeft: 4,
    paddingRight: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  avatar: { width: 32, height: 32, borderRadius: 16, borderWidth: 1, borderColor: 'rgba(255,255,255,0.6)' },
  words: { maxWidth: 110, flexShrink: 1 },
  sender: { color: NAME_GOLD, lineHeight: 16 },
  gift: { color: PALETTE.white, lineHeight: 14 },
  count: { minWidth: 30, lineHeight: 24, color: COUNT_ORANGE },
});
