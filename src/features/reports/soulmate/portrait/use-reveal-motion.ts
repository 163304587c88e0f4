/*
 * Owns the animated values of the waiting orbit and of the reveal. One effect circles the orbit
 * while the view is in sight, the other plays the reveal once `revealing` is set, and both stop
 * their animations when they are cleaned up. They share the values, so the order of the effects
 * counts: the reveal sets its starting values after the waiting has set its own.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { move } from '../motion';
import { SOULMATE_ORBIT_DURATION_MS } from '../shop/SoulmateOrbit';

export const FULL_BLUR = 18;

/**
 * Both steps of the blur use these options, because a value that was once handed to the native
 * driver can't be animated from JavaScript again.
 */
const SHARPEN = { easing: Easing.bezier(0, 0, 0.58, 1), useNativeDriver: false };
const LEAVE = Easing.bezier(0.5, 0, 0.5, 1);

const createValues = () => ({
  progress: new Animated.Value(0),
  rootOpacity: new Animated.Value(1),
  secondaryOpacity: new Animated.Value(1),
  orbitOpacity: new Animated.Value(1),
  pictureOpacity: new Animated.Value(0),
  blur: new Animated.Value(FULL_BLUR),
  statusOpacity: new Animated.Value(0),
});
type Values = ReturnType<typeof createValues>;

/** Gives back its own end. */
function circleForEver(values: Values): () => void {
  const { progress, rootOpacity, secondaryOpacity } = values;
  progress.setValue(0);
  rootOpacity.setValue(1);
  secondaryOpacity.setValue(1);
  const cycle = Animated.parallel([
    move(progress, 1, SOULMATE_ORBIT_DURATION_MS, { easing: Easing.linear }),
    move(rootOpacity, 0, 600, { delay: 18_000 }),
    move(secondaryOpacity, 0, 700, { delay: 9300 }),
  ]);
  // Replaced after each full cycle by the end of the next one. The function returned below looks
  // it up when called, so it stops whichever cycle is running by then.
  let stop = () => cycle.stop();
  cycle.start(({ finished }) => {
    // A stopped cycle reports `finished` as false, and so doesn't start another.
    if (finished) stop = circleForEver(values);
  });
  return () => stop();
}

/**
 * The picture and its blur take 1400 ms. The orbit (850 + 800) and the label (1350 + 300) are both
 * gone at 1650 ms, which is when the whole reveal ends.
 */
const reveal = ({ pictureOpacity, blur, orbitOpacity, statusOpacity }: Values) =>
  Animated.parallel([
    Animated.sequence([move(pictureOpacity, 0.65, 700), move(pictureOpacity, 1, 700)]),
    Animated.sequence([move(blur, 7, 750, SHARPEN), move(blur, 0, 650, SHARPEN)]),
    move(orbitOpacity, 0, 800, { delay: 850, easing: LEAVE }),
    move(statusOpacity, 0, 300, { delay: 1350, easing: LEAVE }),
  ]);

interface RevealMotion {
  /** Both the waiting and the reveal begin anew whenever this turns true. */
  isInView: boolean;
  revealing: boolean;
  isReduced: boolean;
  onComplete: () => void;
}

export function useRevealMotion({ isInView, revealing, isReduced, onComplete }: RevealMotion) {
  const [values] = useState(createValues);

  useEffect(() => {
    if (!isInView) return;
    values.orbitOpacity.setValue(1);
    if (isReduced) return values.statusOpacity.setValue(1);
    move(values.statusOpacity, 1, 450).start();
    const stop = circleForEver(values);
    return () => {
      values.statusOpacity.stopAnimation();
      stop();
    };
  }, [values, isInView, isReduced]);

  useEffect(() => {
    if (!revealing || !isInView) return;
    if (isReduced) return onComplete();
    // Ends a fade-in that may still be running, so the label leaves from full opacity.
    values.statusOpacity.setValue(1);
    values.pictureOpacity.setValue(0);
    values.blur.setValue(FULL_BLUR);
    const animation = reveal(values);
    // A reveal that was cut short doesn't complete; it plays from its start when the view is back.
    animation.start(({ finished }) => finished && onComplete());
    return () => animation.stop();
  }, [values, revealing, isInView, isReduced, onComplete]);

  return values;
}
