/*
 * Plays the shuffle of the deck and tells the caller whenever a cycle ends. One progress value
 * runs from 0 to 1 in each cycle, and the seven cards derive their own place from it through
 * shared keyframes. With reduced motion the cards stay still and a timer reports the cycles
 * instead, so that a caller waiting for one can still go on.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  ReduceMotion,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
} from 'react-native-reanimated';
import { useReducedMotion } from '@/platform/reduced-motion';
import { TarotCard } from '../card/TarotCard';
import { glide } from '../draw/glide';
import { DECK_BOX, DECK_CARDS, placeInDeck } from './deck-stack';

const CYCLE_MS = 1680;
const FOR_EVER = -1;
const MIDDLE_CARD = 3;
const CARD_NAMES: Record<number, string> = { 0: 'left', 6: 'right' };
/**
 * Later siblings are painted on top, so the first card of the deck ends up uppermost. The copy
 * keeps `reverse` from changing the shared array.
 */
const FROM_THE_BOTTOM = [...DECK_CARDS].reverse();

// The way of the cards on the right. Those on the left go the opposite one.
const MOMENTS = [0, 0.14, 0.3, 0.46, 0.58, 0.76, 0.92, 1];
/**
 * Each entry belongs to the moment at the same index. The three lists start and end at 0, so a
 * repeated cycle joins without a jump.
 */
const RIGHT = [0, 56, 64, 0, 0, -62, 0, 0];
const DOWN = [0, 8, 14, 3, 0, -12, 0, 0];
const DEGREES = [0, 9, 11, 0, 0, -8, 0, 0];

interface TarotLoadingShuffleProps {
  active: boolean;
  loop?: boolean;
  /** Only without `loop`. */
  onComplete?: () => void;
  onCycleComplete?: () => void;
}

export function TarotLoadingShuffle({
  active,
  loop = true,
  onComplete,
  onCycleComplete,
}: TarotLoadingShuffleProps) {
  const isReduced = useReducedMotion();
  const progress = useSharedValue(0);
  // An effect event calls the latest callbacks without being a dependency, so a new function from
  // the parent does not restart the shuffle.
  const endCycle = useEffectEvent(() => {
    onCycleComplete?.();
    if (!loop) onComplete?.();
  });

  // Starts from the resting deck on each run; when inactive it stays there and reports nothing.
  useEffect(() => {
    progress.value = 0;
    if (!active) return;
    if (isReduced) {
      const timer = setInterval(() => {
        if (!loop) clearInterval(timer);
        endCycle();
      }, CYCLE_MS);
      return () => clearInterval(timer);
    }
    // A report from the animation thread may arrive after its run has ended.
    let isCurrentRun = true;
    const cycle = glide(1, CYCLE_MS, { easing: Easing.linear, onArrived: () => isCurrentRun && endCycle() });
    // Repeats from the start rather than back and forth. The report hangs on the cycle itself, and
    // the callback of the repetition stays empty.
    progress.value = loop ? withRepeat(cycle, FOR_EVER, false, undefined, ReduceMotion.Never) : cycle;
    return () => {
      isCurrentRun = false;
      cancelAnimation(progress);
    };
  }, [active, loop, isReduced, progress]);

  return (
    <View aria-hidden style={DECK_BOX} testID="tarot-draw-shuffle">
      {FROM_THE_BOTTOM.map((index) => (
        <MovingShuffleCard key={index} index={index} progress={progress} />
      ))}
    </View>
  );
}

function MovingShuffleCard({ index, progress }: { index: number; progress: SharedValue<number> }) {
  // -1 for cards 0 to 2, 0 for card 3, which stays in place, and 1 for cards 4 to 6.
  const direction = Math.sign(index - MIDDLE_CARD);
  // At progress 0.07, halfway to the second moment, card 5 is 28 to the right and 4 down, while
  // card 1 is 28 to the left and 4 up.
  const swing = useAnimatedStyle(() => {
    const along = (way: number[]) => direction * interpolate(progress.value, MOMENTS, way, 'clamp');
    return {
      transform: [
        { translateX: along(RIGHT) },
        { translateY: along(DOWN) },
        { rotate: `${along(DEGREES)}deg` },
      ],
    };
  });
  return (
    <Animated.View
      style={[placeInDeck(index), swing]}
      testID={`tarot-draw-shuffle-${CARD_NAMES[index] ?? index}`}
    >
      <TarotCard side="back" />
    </Animated.View>
  );
}
