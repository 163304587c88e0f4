/*
 * Flies a single heart along a path whose numbers were all drawn beforehand in `Heart`. After the
 * heart's delay, its height, sideways sway, opacity and scale run in parallel and end together. A
 * finished flight reports the id through `onGone`, so that the owner can take the heart off its
 * list. A heart that is unmounted earlier stops without reporting.
 */
import { useEffect, useEffectEvent } from 'react';
import { Animated, StyleSheet } from 'react-native';
import picture from '@/assets/live/like-float-heart.webp';
import { NATIVE_DRIVER } from '@/platform/motion';
import { useAnimatedValue } from '@/ui/look/use-animated-value';
import { type Heart, STAGE } from './hearts';

const APPEARS_MS = 80;
const SWELLS_MS = 200;

/** Rises once, swaying, and fades. */
export function FloatingHeart({ heart, onGone }: { heart: Heart; onGone: (id: number) => void }) {
  const { id, size, tilt, peakScale, startX, sway, rise, duration, delay } = heart;
  const x = useAnimatedValue(startX);
  const y = useAnimatedValue(0);
  const opacity = useAnimatedValue(0);
  const scale = useAnimatedValue(1);
  // Keeps `onGone` out of the effect's dependencies, so a new callback from the parent doesn't
  // restart the flight.
  const tellGone = useEffectEvent(() => onGone(id));

  useEffect(() => {
    const to = (value: Animated.Value, toValue: number, ms: number) =>
      Animated.timing(value, { toValue, duration: ms, useNativeDriver: NATIVE_DRIVER });
    // The second leg takes what the first leaves of `duration`, so `firstMs` must be the shorter.
    // With a duration of 1200, opacity rises for 80 and fades for 1120, while the sway takes 540
    // one way and 660 back.
    const twice = (value: Animated.Value, first: number, firstMs: number, then: number) =>
      Animated.sequence([to(value, first, firstMs), to(value, then, duration - firstMs)]);

    const flight = Animated.sequence([
      Animated.delay(delay),
      Animated.parallel([
        to(y, rise, duration),
        twice(x, sway, Math.round(0.45 * duration), -sway),
        twice(opacity, 1, APPEARS_MS, 0),
        twice(scale, peakScale, SWELLS_MS, 0.5),
      ]),
    ]);
    // `finished` is false when `stop` cuts the flight short, so unmounting doesn't call `onGone`.
    flight.start(({ finished }) => finished && tellGone());
    return () => flight.stop();
  }, [x, y, opacity, scale, delay, duration, peakScale, rise, sway]);

  // The moves come before the rotation, so the heart travels along the stage's own axes. After it,
  // they would follow the tilt.
  const transform = [{ translateX: x }, { translateY: y }, { rotate: `${tilt}deg` }, { scale }];
  // Centres the heart before `translateX` moves it: a size of 40 in the stage of 72 gives a left
  // of 16.
  const frame = { left: (STAGE.width - size) / 2, width: size, height: size };
  return <Animated.Image source={picture} style={[styles.heart, frame, { opacity, transform }]} />;
}

const styles = StyleSheet.create({ heart: { position: 'absolute', bottom: 0 } });
