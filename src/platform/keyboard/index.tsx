import { createContext, useContext, useEffect, useLayoutEffect, useState } from 'react';
import type { ViewStyle } from 'react-native';
import {
  KeyboardAwareScrollView,
  KeyboardController,
  KeyboardEvents,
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

export { KeyboardAwareScrollView, KeyboardProvider } from 'react-native-keyboard-controller';
export type { KeyboardAwareScrollViewProps } from './types';

// Whether the device's own keyboard covers a part of the screen.
export const useIsKeyboardUp = (): boolean => useKeyboardState(({ isVisible }) => isVisible);

// Whether somebody types: their keyboard has come all the way. A field may keep the focus after it has gone.
export function useIsTyping(): boolean {
  const [isTyping, setTyping] = useState(KeyboardController.isVisible);
  useEffect(() => {
    const shown = KeyboardEvents.addListener('keyboardDidShow', () => setTyping(true));
    const hidden = KeyboardEvents.addListener('keyboardWillHide', () => setTyping(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isTyping;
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

// Keeps its full height inside a lifted view, so that its content doesn't flow anew with every frame.
export function KeyboardLiftedScrollView({
  style,
  extraKeyboardSpace = 0,
  ...props
}: KeyboardAwareScrollViewProps) {
  const lift = useContext(LiftContext);
  const space = extraKeyboardSpace - useStripBelow();
  const margin = useAnimatedStyle(() => ({ marginBottom: -(lift?.value ?? 0) }));
  return (
    <KeyboardAwareScrollView {...props} extraKeyboardSpace={space} style={[style, margin as ViewStyle]} />
  );
}
