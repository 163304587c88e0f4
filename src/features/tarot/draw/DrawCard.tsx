/*
 * Draws one tarot card that moves between places and turns from back to face. Two animations run
 * side by side: the outer view carries position, turn and size, while the two sides inside it
 * rotate about the vertical axis. Both are driven by props alone, so the parent moves a card by
 * giving it another place and turns it by giving it a face.
 */
import { useEffect, useLayoutEffect, useRef } from 'react';
import { Animated, Easing, Image, StyleSheet } from 'react-native';
import cardBack from '@/assets/tarot/card-back.webp';
import { NATIVE_DRIVER } from '@/platform/motion';
import { Pressable } from '@/ui/Pressable';
import { RemotePicture } from '@/ui/RemotePicture';
import { useAnimatedValue } from '@/ui/use-animated-value';
import { CARD_HEIGHT, CARD_WIDTH, type Place } from './places';

const MOVE_MS = 520;
const FLIP_MS = 560;

interface DrawCardProps {
  place: Place;
  /** Cards move and turn one after the other. */
  delay?: number;
  /** The picture of its face, once it may be seen. */
  face?: string;
  isOnTop?: boolean;
  /** Only a card that can still be chosen. */
  onPress?: () => void;
  testID?: string;
}

/** A card on the table. It glides to its place, and turns over when it gets a face. */
export function DrawCard({ place, delay = 0, face, isOnTop = false, onPress, testID }: DrawCardProps) {
  const move = useGlide(place, delay);
  // A card mounted with its face starts out turned, without a flip.
  const flip = useAnimatedValue(face ? 1 : 0);
  // Only the turn to the face waits for the delay; the way back starts at once.
  useEffect(() => {
    Animated.timing(flip, {
      toValue: face ? 1 : 0,
      duration: FLIP_MS,
      delay: face ? delay : 0,
      easing: Easing.inOut(Easing.cubic),
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [face, delay, flip]);

  // The sides stay half a turn apart. Halfway, the back stands at 90 degrees and the face at -90,
  // both edge-on, and the hidden backfaces leave one side visible before and after that.
  const rotate = (from: string, to: string) => ({
    transform: [
      { perspective: 800 },
      { rotateY: flip.interpolate({ inputRange: [0, 1], outputRange: [from, to] }) },
    ],
  });
  return (
    <Animated.View style={[styles.card, isOnTop && styles.onTop, !onPress && styles.untouchable, move]}>
      <Pressable activeOpacity={1} disabled={!onPress} onPress={onPress} style={styles.press} testID={testID}>
        <Animated.View style={[styles.side, rotate('0deg', '180deg')]}>
          <Image source={cardBack} style={styles.picture} />
        </Animated.View>
        {face && (
          <Animated.View style={[styles.side, styles.face, rotate('-180deg', '0deg')]}>
            <RemotePicture url={face} style={styles.picture} />
          </Animated.View>
        )}
      </Pressable>
    </Animated.View>
  );
}

/**
 * Returns the transform that carries a card from its last place to the given one.
 */
function useGlide(place: Place, delay: number) {
  const progress = useAnimatedValue(1);
  // Kept in a ref because it has to change during the very render that brings the new place,
  // without causing another.
  const way = useRef({ from: place, to: place });
  const { x, y, turn, scale } = place;
  const last = way.current.to;
  // Compares the values, not the object, so a parent that builds an equal place on each render
  // doesn't restart the glide.
  if (x !== last.x || y !== last.y || turn !== last.turn || scale !== last.scale) {
    way.current = { from: last, to: place };
  }

  // Before the new place is painted.
  // biome-ignore lint/correctness/useExhaustiveDependencies: every new place begins a new way
  useLayoutEffect(() => {
    // Progress still stands at 1 from the last glide, so without this the card would flash up at
    // its goal before it sets off. On mount both ends are the same place, and nothing is seen to
    // move.
    progress.setValue(0);
    Animated.timing(progress, {
      toValue: 1,
      duration: MOVE_MS,
      delay,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [x, y, turn, scale, progress]);

  const { from, to } = way.current;
  const between = <Value extends number | string>(start: Value, end: Value) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] as number[] });
  // A place names the centre of a card, while the view is laid out from its top left corner, hence
  // the half width and height: a centre at x 100 gives a shift of 100 - CARD_WIDTH / 2. Scaling
  // and turning happen about the centre, so this holds for every scale. The shifts come first, so
  // that the turn doesn't bend the path.
  return {
    transform: [
      { translateX: between(from.x - CARD_WIDTH / 2, to.x - CARD_WIDTH / 2) },
      { translateY: between(from.y - CARD_HEIGHT / 2, to.y - CARD_HEIGHT / 2) },
      { rotate: between(`${from.turn}deg`, `${to.turn}deg`) },
      { scale: between(from.scale, to.scale) },
    ],
  };
}

const styles = StyleSheet.create({
  card: { position: 'absolute', top: 0, left: 0, width: CARD_WIDTH, height: CARD_HEIGHT },
  onTop: { zIndex: 1 },
  untouchable: { pointerEvents: 'none' },
  press: { width: '100%', height: '100%' },
  side: {
    ...StyleSheet.absoluteFill,
    borderRadius: 10,
    overflow: 'hidden',
    backfaceVisibility: 'hidden',
    boxShadow: '0 3px 8px rgba(43, 12, 85, 0.28)',
  },
  face: { backgroundColor: '#FFF6DC' },
  picture: { width: '100%', height: '100%' },
});
