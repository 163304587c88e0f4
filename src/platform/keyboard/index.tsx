import { createContext, useContext } from 'react';
import type { ViewStyle } from 'react-native';
import {
  KeyboardAwareScrollView,
  useKeyboardState,
  useReanimatedKeyboardAnimation,
} from 'react-native-keyboard-controller';
import Animated, { type SharedValue, useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { getKeyboardLift } from './lift';
import type { KeyboardAwareScrollViewProps, KeyboardLiftedViewProps } from './types';

export { KeyboardAwareScrollView, KeyboardProvider } from 'react-native-keyboard-controller';
export type { KeyboardAwareScrollViewProps } from './types';

// Whether the device's own keyboard covers a part of the screen.
export const useIsKeyboardUp = (): boolean => useKeyboardState(({ isVisible }) => isVisible);

// A field may keep the focus after its keyboard has gone.
export const useIsTyping = useIsKeyboardUp;

const LiftContext = createContext<SharedValue<number> | null>(null);

// Its content ends above the keyboard, frame by frame while that opens and closes.
export function KeyboardLiftedView({ coveredHeight, style, ...props }: KeyboardLiftedViewProps) {
  const { height, progress } = useReanimatedKeyboardAnimation();
  const lift = useDerivedValue(() => getKeyboardLift(-height.value, progress.value, coveredHeight));
  const padding = useAnimatedStyle(() => ({ paddingBottom: lift.value }));
  return (
    <LiftContext value={lift}>
      <Animated.View {...props} style={[style, padding]} />
    </LiftContext>
  );
}

// Keeps its full height inside a lifted view, so that its content doesn't flow anew with every frame.
export function KeyboardLiftedScrollView({ style, ...props }: KeyboardAwareScrollViewProps) {
  const lift = useContext(LiftContext);
  const margin = useAnimatedStyle(() => ({ marginBottom: -(lift?.value ?? 0) }));
  return <KeyboardAwareScrollView {...props} style={[style, margin as ViewStyle]} />;
}
