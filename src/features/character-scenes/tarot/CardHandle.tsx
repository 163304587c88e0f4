/*
 * Lays an empty view over a drawn card and keeps it there by reading the same `place` that
 * `CardLayer` draws from. The view carries the card's `pull` gesture and its label, since the
 * drawing itself offers neither.
 */
import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { Card } from './use-card';

/** Lies over a card that the scene has drawn, to be touched and to be read aloud. */
export function CardHandle({ card: { index, place, isInFront, pull } }: { card: Card }) {
  // A view turns and scales about its own centre, so `left` and `top` serve unchanged here, unlike
  // in `CardLayer`.
  const following = useAnimatedStyle(() => {
    const { left, top, width, height, angle, scale } = place.value;
    return {
      width,
      height,
      zIndex: isInFront.value ? 6 : 3,
      transform: [{ translateX: left }, { translateY: top }, { rotate: `${angle}rad` }, { scale }],
    };
  });
  return (
    <GestureDetector gesture={pull}>
      <Animated.View
        testID={`tarot-magic-card-${index}`}
        accessible
        accessibilityRole="image"
        accessibilityLabel={`Floating tarot card ${index + 1}`}
        style={[styles.handle, following]}
      />
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  handle: { position: 'absolute', left: 0, top: 0 },
});
