import { createContext, useContext, useLayoutEffect } from 'react';
import type { ViewStyle } from 'react-native';
import {
  KeyboardEvents,
  KeyboardAwareScrollView as LibraryScrollView,
  type NativeEvent,
  useGenericKeyboardHandler,
  useKeyboardState,
  useReanimatedKeyboardAnimation,
} from 'react-native-keyboard-controller';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { useStripBelow } from '../strip-below';
import { getKeyboardLift } from './lift';
import type { KeyboardAwareScrollViewProps, KeyboardLiftedViewProps } from './types';

export { KeyboardProvider } from 'react-native-keyboard-controller';
export type { KeyboardAwareScrollViewProps } from './types';

// Whether the device's own keyboard covers a part of the screen.
export const useIsKeyboardUp = (): boolean => useKeyboardState(({ isVisible }) => isVisible);

// A field may keep the focus after its keyboard has gone.
export const useIsTyping = useIsKeyboardUp;

// For what makes way to the keyboard of a field that has just got the focus.
export function afterKeyboardHasCome(act: () => void): void {
  const coming = KeyboardEvents.addListener('keyboardDidShow', () => {
    coming.remove();
    act();
  });
}

const LiftContext = createContext<SharedValue<number> | null>(null);

// How far the keyboard has come. On iPhones the library's own values jump to where it will end.
function useKeyboardMotion() {
  const { height, progress } = useReanimatedKeyboardAnimation();
  const motion = useSharedValue({ height: 0, progress: 0 });
  const follow = ({ height, progress }: NativeEvent) => {
    'worklet';
    motion.value = { height, progress };
  };
  useLayoutEffect(() => {
    motion.value = { height: -height.value, progress: progress.value };
  }, [height, progress, motion]);
  useGenericKeyboardHandler({ onMove: follow, onInteractive: follow, onEnd: follow }, []);
  return motion;
}

// Its content ends above the keyboard, frame by frame while that opens and closes.
export function KeyboardLiftedView({ coveredHeight, style, ...props }: KeyboardLiftedViewProps) {
  const motion = useKeyboardMotion();
  const covered = coveredHeight + useStripBelow();
  const lift = useDerivedValue(() => getKeyboardLift(motion.value.height, motion.value.progress, covered));
  const padding = useAnimatedStyle(() => ({ paddingBottom: lift.value }));
  return (
    <LiftContext value={lift}>
      <Animated.View {...props} style={[style, padding]} />
    </LiftContext>
  );
}

// It can be scrolled as much farther as the keyboard covers of it.
export function KeyboardAwareScrollView({ extraKeyboardSpace = 0, ...props }: KeyboardAwareScrollViewProps) {
  return <LibraryScrollView {...props} extraKeyboardSpace={extraKeyboardSpace - useStripBelow()} />;
}

// Keeps its full height inside a lifted view, so that its content doesn't flow anew with every frame.
export function KeyboardLiftedScrollView({ style, ...props }: KeyboardAwareScrollViewProps) {
  const lift = useContext(LiftContext);
  const margin = useAnimatedStyle(() => ({ marginBottom: -(lift?.value ?? 0) }));
  return <KeyboardAwareScrollView {...props} style={[style, margin as ViewStyle]} />;
}
