import { useLayoutEffect } from 'react';
import { Animated, Easing } from 'react-native';
import { NATIVE_DRIVER } from '@/platform/motion';
import { useReducedMotion } from '@/platform/reduced-motion';
import { useAnimatedValue } from '@/ui/look/use-animated-value';
import { follow, type Track } from '../track';

const ENDS_MS = 2400;

const EASE_OUT = Easing.bezier(0.22, 1, 0.36, 1);
/** Rises past its aim before it settles. */
const OVERSHOOT = Easing.bezier(0.34, 1.56, 0.64, 1);
const EASE_IN_OUT = Easing.bezier(0.5, 0, 0.5, 1);

interface Entrance {
  opacity?: Track;
  y?: Track;
  /** In degrees. */
  turn?: Track;
  scale?: Track;
}

const ENTRANCES = {
  dimmer: {
    opacity: [
      [0, 0],
      [160, 1],
    ],
  },
  rays: {
    opacity: [
      [40, 0],
      [1200, 0.8, EASE_IN_OUT],
      [1800, 1],
    ],
    scale: [
      [40, 0.85],
      [1200, 1.03],
      [1800, 1.05],
      [2366.712, 1.049964, EASE_IN_OUT],
    ],
  },
  card: {
    opacity: [
      [120, 0],
      [500, 1],
    ],
    y: [
      [120, 36],
      [380, -4, OVERSHOOT],
      [500, 0],
    ],
    scale: [
      [120, 0.94],
      [380, 1.015, OVERSHOOT],
      [500, 1],
    ],
  },
  mascot: {
    opacity: [
      [200, 0],
      [520, 1],
    ],
    y: [
      [200, 24],
      [520, -8, OVERSHOOT],
      [720, 0],
    ],
    turn: [
      [200, 4],
      [520, -3, OVERSHOOT],
      [720, 0],
    ],
    scale: [
      [200, 0.82],
      [520, 1.08, OVERSHOOT],
      [720, 1],
      [1200, 1],
      [1800, 1.012],
      [2400, 1],
    ],
  },
  title: {
    opacity: [
      [420, 0],
      [720, 1],
    ],
    y: [
      [420, 12],
      [720, 0],
    ],
    scale: [
      [420, 0.96],
      [720, 1],
    ],
  },
  quantity: {
    opacity: [
      [760, 0],
      [1040, 1],
    ],
    y: [
      [760, 8],
      [900, -4, OVERSHOOT],
      [1040, 0],
    ],
    scale: [
      [760, 0.8],
      [900, 1.18, OVERSHOOT],
      [1040, 1],
    ],
  },
  ok: {
    opacity: [
      [760, 0],
      [980, 1],
    ],
    y: [
      [760, 12],
      [980, 0],
    ],
  },
} satisfies Record<string, Entrance>;

export type RewardMotion = ReturnType<typeof useRewardMotion>;

function enter(clock: Animated.Value, { opacity, y, turn, scale }: Entrance) {
  return {
    ...(opacity && { opacity: follow(clock, opacity, EASE_OUT) }),
    transform: [
      ...(y ? [{ translateY: follow(clock, y, EASE_OUT) }] : []),
      ...(turn ? [{ rotate: follow(clock, turn, EASE_OUT, 'deg') }] : []),
      ...(scale ? [{ scale: follow(clock, scale, EASE_OUT) }] : []),
    ],
  };
}

/** How each part of the reveal comes in, once. For those who want less motion, everything is there at once. */
export function useRewardMotion() {
  const clock = useAnimatedValue(ENDS_MS);
  const isStill = useReducedMotion();

  useLayoutEffect(() => {
    clock.setValue(isStill ? ENDS_MS : 0);
    if (isStill) return;
    const run = Animated.timing(clock, {
      toValue: ENDS_MS,
      duration: ENDS_MS,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver: NATIVE_DRIVER,
    });
    run.start();
    return () => run.stop();
  }, [clock, isStill]);

  return (part: keyof typeof ENTRANCES) => enter(clock, ENTRANCES[part]);
}
