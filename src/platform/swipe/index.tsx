/*
 * Wraps its children in a pan gesture that reports a sideways swipe when the finger lifts. One
 * finger has to go 24 points sideways before it goes 16 up or down. The ref carries the point of
 * the first touch from the gesture's start to its end.
 */
import { useRef } from 'react';
import { View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { SWIPE_FAILS_AT, SWIPE_STARTS_AT, type SwipeAreaProps } from './types';

// For an upright scroll view inside the area.
export const LETS_SWIPES_PASS: ViewStyle = {};

export function SwipeArea({ enabled, onSwipe, style, children }: SwipeAreaProps) {
  // The gesture itself counts from where it has become a swipe.
  const start = useRef({ x: 0, y: 0 });
  const pan = Gesture.Pan()
    .enabled(enabled)
    .maxPointers(1)
    .activeOffsetX([-SWIPE_STARTS_AT, SWIPE_STARTS_AT])
    .failOffsetY([-SWIPE_FAILS_AT, SWIPE_FAILS_AT])
    .runOnJS(true)
    .onBegin(({ absoluteX: x, absoluteY: y }) => {
      start.current = { x, y };
    })
    .onEnd(({ absoluteX, absoluteY }, hasSucceeded) => {
      // A pan that is cancelled while active ends here too, with false, and reports nothing. Down
      // at 300 and up at 180 gives a dx of -120, the first 24 points included.
      if (hasSucceeded) onSwipe(absoluteX - start.current.x, absoluteY - start.current.y);
    });
  return (
    <GestureDetector gesture={pan}>
      <View collapsable={false} style={style}>
        {children}
      </View>
    </GestureDetector>
  );
}
