import { View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { SWIPE_FAILS_AT, SWIPE_STARTS_AT, type SwipeAreaProps } from './types';

// For an upright scroll view inside the area.
export const LETS_SWIPES_PASS: ViewStyle = {};

export function SwipeArea({ enabled, onSwipe, style, children }: SwipeAreaProps) {
  const pan = Gesture.Pan()
    .enabled(enabled)
    .maxPointers(1)
    .activeOffsetX([-SWIPE_STARTS_AT, SWIPE_STARTS_AT])
    .failOffsetY([-SWIPE_FAILS_AT, SWIPE_FAILS_AT])
    .runOnJS(true)
    .onEnd(({ translationX, translationY }, hasSucceeded) => {
      // Phones count from where the move became a swipe.
      if (hasSucceeded) onSwipe(translationX + Math.sign(translationX) * SWIPE_STARTS_AT, translationY);
    });
  return (
    <GestureDetector gesture={pan}>
      <View collapsable={false} style={style}>
        {children}
      </View>
    </GestureDetector>
  );
}
