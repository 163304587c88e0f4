/*
 * Covers the screen with a card of won gifts, over a dimmed background with rays and a mascot.
 * Everything is placed in a frame of fixed size, which is then scaled as a whole to fit the
 * window. One `enter` function from `useRewardMotion` supplies the animated style of each part by
 * name. More than four gifts switch to a taller card, while the countdown line follows `deadline`
 * and the destination.
 */
import { Animated, Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import card from '@/assets/live/games/reward-card.webp';
import confetti from '@/assets/live/games/reward-confetti.webp';
import mascot from '@/assets/live/games/reward-mascot.webp';
import rays from '@/assets/live/games/reward-rays.webp';
import star from '@/assets/live/games/reward-star.webp';
import { useCountdown } from '@/core/time/countdown';
import { GiftVisual } from '@/features/rooms/public/gift-visual';
import { useTranslation } from '@/i18n';
import { Blur } from '@/platform/blur';
import { BlurScene } from '@/platform/blur-target';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { TextGradient } from '@/platform/text-gradient';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Text } from '@/ui/text/Text';
import { type RewardMotion, useRewardMotion } from './reward-motion';
import type { WonGift } from './won-gifts';

/**
 * The positions and sizes in the styles below are measured in this frame, so none of them depends
 * on the window.
 */
const FRAME = { width: 375, height: 812 };
/** The frame's top and bottom may run past a low screen. */
const NEEDED_HEIGHT = 760;
/**
 * Keeps the card from growing huge on a tablet.
 */
const LARGEST_SCALE = 1.2;
/**
 * Decides the rows, the size of the cells and when the card grows. The widths and gaps below are
 * fitted to four.
 */
const GIFTS_PER_ROW = 4;
const ACCENT = [PALETTE.brandLight, PALETTE.brandVivid];

type Destination = 'host' | 'backpack';

/**
 * `gifts` should hold each gift once, with its number in `quantity`: the ids serve as React keys.
 */
interface GameRewardContentProps {
  gifts: readonly WonGift[];
  /** When the gifts go out, by the device's clock. The panel ends the reveal then. Null when they have gone out. */
  deadline: number | null;
  /**
   * Changes only the wording of the line under the button. Without it, the gifts are said to go to
   * the host.
   */
  rewardDestination?: Destination;
  onClose: () => void;
}

/** Fills the screen with what a game has given. */
export function GameRewardContent(props: GameRewardContentProps) {
  const { gifts, deadline, rewardDestination = 'host', onClose } = props;
  const { width, height } = useWindowDimensions();
  // The tightest limit wins. A window of 375 by 667 gives 667 / 760, about 0.88. The frame is then
  // some 713 high and loses about 23 at the top and bottom, where nothing needed lies. One of 768
  // by 1024 stops at 1.2.
  const scale = Math.min(width / FRAME.width, height / NEEDED_HEIGHT, LARGEST_SCALE);
  const enter = useRewardMotion();
  // From five gifts on there is a second row. The grid then gets 230 instead of 120: two rows of
  // small cells take 2 × (103 + 8) = 222, and a third makes it scroll.
  const isLong = gifts.length > GIFTS_PER_ROW;
  // Moves the button and the countdown down together: from 271 to 371 and from 331 to 431, which
  // still fits in the taller card of 466.
  const drop = isLong ? 100 : 0;

  return (
    <View style={styles.screen} testID="game-reward">
      <Animated.View style={[styles.dimmer, enter('dimmer')]} />
      <View style={[styles.frame, { transform: [{ scale }] }]}>
        <BlurScene backdrop={<Rays enter={enter} />}>
          <Animated.View style={[styles.card, { height: isLong ? 466 : 373 }, enter('card')]}>
            <Blur intensity={8} style={StyleSheet.absoluteFill} />
            <Gradient
              {...DOWNWARDS}
              colors={['#FFFFFF91', '#F1E8FF', '#F4EAFF']}
              locations={[0, 0.26539, 1]}
              style={StyleSheet.absoluteFill}
            />
            <Animated.View style={[styles.title, enter('title')]}>
              <TextGradient colors={ACCENT} to="bottom">
                <Text accessibilityRole="header" style={styles.titleText}>
                  Lucky Reward !
                </Text>
              </TextGradient>
            </Animated.View>
            <ScrollView
              style={[styles.grid, { height: isLong ? 230 : 120 }]}
              contentContainerStyle={styles.rows}
              showsVerticalScrollIndicator={false}
            >
              <Gifts gifts={gifts} enter={enter} />
            </ScrollView>
            <Animated.View style={[styles.ok, { top: 271 + drop }, enter('ok')]}>
              <GradientActionButton
                analytics="live-summon.reward.ok"
                colors={ACCENT}
                label="OK"
                labelStyle={styles.okLabel}
                onPress={onClose}
              />
            </Animated.View>
            <Countdown deadline={deadline} destination={rewardDestination} top={331 + drop} />
          </Animated.View>
        </BlurScene>
        <Animated.View style={[styles.mascot, enter('mascot')]}>
          <Image source={mascot} style={styles.mascotPicture} />
        </Animated.View>
      </View>
    </View>
  );
}

/**
 * Passed as the backdrop of the blur scene, behind the card. It takes no touches.
 */
const Rays = ({ enter }: { enter: RewardMotion }) => (
  <Animated.View style={[styles.rays, enter('rays')]}>
    <Image source={rays} style={styles.filling} />
    <Image source={confetti} style={styles.confetti} />
    {STARS.map((place) => (
      <Image key={place.left} source={star} style={[styles.star, place]} />
    ))}
  </Animated.View>
);

/**
 * Shared by the two stars that are tilted.
 */
const TURNED = { width: 18, height: 18, transform: [{ rotate: '32.49deg' }] };
/**
 * `left` is used as the React key, so no two stars may have the same.
 */
const STARS = [
  { left: 112, top: 77, width: 16, height: 16 },
  { left: 40, top: 166, ...TURNED },
  { left: 321, top: 65, ...TURNED },
];

/**
 * Lays the gifts out in centred rows. Without gifts there are no rows.
 */
function Gifts({ gifts, enter }: { gifts: readonly WonGift[]; enter: RewardMotion }) {
  // Exactly four gifts already get small cells, though the card stays short: 4 × 72 + 3 × 8 = 312
  // fits its width of 330, while four cells of 90 would not.
  const isSmall = gifts.length >= GIFTS_PER_ROW;
  // Five gifts make two rows, of 4 and 1: the slice for the last row simply ends early.
  const rows = Array.from({ length: Math.ceil(gifts.length / GIFTS_PER_ROW) }, (_, row) =>
    gifts.slice(row * GIFTS_PER_ROW, (row + 1) * GIFTS_PER_ROW),
  );
  // A full small row needs the narrow gap to fit. A shorter one, such as the last 2 of 6, has room
  // for 24. With large cells, two gifts stand 32 apart and three 10, which takes 3 × 90 + 2 × 10 =
  // 290.
  const gapIn = (row: readonly WonGift[]) => {
    if (isSmall) return row.length === GIFTS_PER_ROW ? 8 : 24;
    return gifts.length === 2 ? 32 : 10;
  };
  // The first gift's id serves as the row's key, as no gift appears in two rows.
  return rows.map((row) => (
    <View key={row[0]?.gift.giftId} style={[styles.row, { gap: gapIn(row) }]}>
      {row.map(({ gift, quantity }) => (
        <View key={gift.giftId} style={[styles.cell, isSmall && styles.smallCell]} testID="game-reward-gift">
          <View style={styles.cellCard}>
            <Image source={card} resizeMode="stretch" style={styles.filling} />
          </View>
          <GiftVisual giftId={gift.giftId} iconUrl={gift.iconUrl} size={50} />
          <Text numberOfLines={2} style={[styles.name, isSmall && styles.smallName]}>
            {gift.displayName}
          </Text>
          <Animated.View style={enter('quantity')}>
            <Text weight="medium" style={styles.quantity}>{`×${quantity}`}</Text>
          </Animated.View>
        </View>
      ))}
    </View>
  ));
}

interface CountdownProps {
  deadline: number | null;
  destination: Destination;
  top: number;
}

/**
 * A component of its own, so that the ticking renders this line anew and not the whole card. It
 * only tells the time left and closes nothing.
 */
function Countdown({ deadline, destination, top }: CountdownProps) {
  const { t } = useTranslation('liveKit');
  // Called for a null deadline too, since a hook may not be skipped. The number is then left
  // unused, and the text says where the gifts went.
  const seconds = useCountdown(deadline);
  const isForBackpack = destination === 'backpack';
  return (
    <Text weight="regular" style={[styles.countdown, { top }]}>
      {deadline === null ? (
        t(isForBackpack ? 'gameReward.isInBackpack' : 'gameReward.wentToHost')
      ) : (
        <>
          <Text weight="medium" style={[styles.countdownText, styles.accent]}>{`${seconds}S`}</Text>
          {t(isForBackpack ? 'gameReward.toBackpack' : 'gameReward.toHost')}
        </>
      )}
    </Text>
  );
}

/**
 * The mascot spans 150 to 300 in the frame and is drawn after the card, so it overlaps the card's
 * top edge at 227. Its picture is mirrored and, at 157.89, larger than its box of 150, which crops
 * the edges. The box ignores touches, so it can't block the card beneath. In a cell, `cellCard`
 * starts 16 below the top, which lets the gift's picture stand out above it.
 */
const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  dimmer: { ...StyleSheet.absoluteFill, backgroundColor: '#0000008C', pointerEvents: 'none' },
  frame: { ...FRAME, flexShrink: 0 },
  rays: { position: 'absolute', left: -50, top: 79, width: 455.948, height: 306.287, pointerEvents: 'none' },
  filling: { width: '100%', height: '100%' },
  confetti: { position: 'absolute', left: 71, top: 35, width: 360, height: 162 },
  star: { position: 'absolute' },
  card: {
    position: 'absolute',
    left: 22,
    top: 227,
    width: 330,
    borderWidth: 1,
    borderColor: PALETTE.white,
    borderRadius: 36,
    overflow: 'hidden',
    alignItems: 'center',
  },
  title: { position: 'absolute', top: 61, width: 294, height: 46, alignItems: 'center' },
  titleText: { fontFamily: FONT_FAMILY.poppinsBoldItalic, fontSize: 32, lineHeight: 46, textAlign: 'center' },
  grid: { position: 'absolute', top: 124, left: 0, right: 0 },
  rows: { flexGrow: 1, justifyContent: 'center' },
  row: { flexDirection: 'row', justifyContent: 'center', marginBottom: 8 },
  cell: { width: 90, height: 110, alignItems: 'center' },
  smallCell: { width: 72, height: 103 },
  cellCard: { position: 'absolute', top: 16, bottom: 0, left: 0, right: 0 },
  name: {
    width: 62,
    minHeight: 30,
    marginTop: 1,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 12,
    lineHeight: 14.8,
    letterSpacing: -0.1,
    textAlign: 'center',
    color: '#35226D',
  },
  smallName: { width: 60, fontSize: 11 },
  quantity: { fontSize: 12, lineHeight: 16, color: PALETTE.brand },
  ok: { position: 'absolute', left: 33, width: 262 },
  okLabel: { fontFamily: FONT_FAMILY.poppinsSemiBold, fontSize: 20 },
  countdown: { position: 'absolute', fontSize: 14, lineHeight: 21, color: PALETTE.inkMuted },
  countdownText: { fontSize: 14, lineHeight: 21 },
  accent: { color: PALETTE.brand },
  mascot: {
    position: 'absolute',
    left: 105,
    top: 150,
    width: 150,
    height: 150,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  mascotPicture: {
    position: 'absolute',
    left: -4.44,
    top: -1.1,
    width: 157.89,
    height: 157.89,
    transform: [{ scaleX: -1 }],
  },
});
