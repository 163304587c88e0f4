/*
 * Moves one picked card from its place in the deck to its slot and reports the landing as
 * CARD_SETTLED. start sets the origin and the flag, the effect runs the animations, and style
 * carries them to the view.
 */
import { useEffect, useState } from 'react';
import {
  cancelAnimation,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
} from 'react-native-reanimated';
import { useReducedMotion } from '@/platform/reduced-motion';
import { TAROT_CARD_WIDTH } from '../card/card-size';
import { TAROT_DRAW_MOTION } from './draw-motion';
import type { TarotDrawEvent } from './draw-state';
import { EASE_OUT, glide } from './glide';

const { cardFlightMs, cardLiftMs } = TAROT_DRAW_MOTION;
const LIFTED_SCALE = 84.275 / TAROT_CARD_WIDTH;

interface Point {
  x: number;
  y: number;
}

/** Flies a picked card to the next slot. When that moves meanwhile, the card aims anew from where it is. */
export function useCardFlight(target: Point, send: (event: TarotDrawEvent) => void) {
  const isReduced = useReducedMotion();
  const [isFlying, setFlying] = useState(false);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const scale = useSharedValue(1);
  const progress = useSharedValue(0);

  useEffect(() => {
    if (!isFlying) return;
    const land = () => {
      setFlying(false);
      send({ type: 'CARD_SETTLED' });
    };
    // With reduced motion the card lands at once, and isShown stays false.
    if (isReduced) return land();
    progress.value = 0;
    progress.value = glide(1, cardFlightMs);
    // Lift and descent take 120 + 500 = 620 ms, so the scale is back at 1 on landing.
    scale.value = withSequence(
      ReduceMotion.Never,
      glide(LIFTED_SCALE, cardLiftMs),
      glide(1, cardFlightMs - cardLiftMs),
    );
    x.value = glide(target.x, cardFlightMs, { easing: EASE_OUT });
    // Only y reports the arrival; a second callback on x would land the card twice.
    y.value = glide(target.y, cardFlightMs, { easing: EASE_OUT, onArrived: land });
    // A new target cancels the old glide, which then doesn't call land. x and y keep their values
    // for the next one.
    return () => {
      for (const value of [x, y, scale, progress]) cancelAnimation(value);
    };
  }, [isFlying, isReduced, target.x, target.y, send, x, y, scale, progress]);

  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value }],
  }));

  function start(origin: Point) {
    x.value = origin.x;
    y.value = origin.y;
    scale.value = 1;
    setFlying(true);
  }
  return { isShown: isFlying && !isReduced, progress, style, start };
}
