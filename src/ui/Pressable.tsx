/*
 * Adds press tracking and a choice of feedback to React Native's pressable. The props are adapted
 * once and then go to the eased or the native version, depending on the feedback mode.
 */
import type { Ref } from 'react';
import {
  type GestureResponderEvent,
  Pressable as NativePressable,
  type PressableProps as NativePressableProps,
  type View,
} from 'react-native';
import { trackButtonPress } from '@/core/analytics';
import { adaptPressableProps } from '@/platform/press';
import { EasedPressable } from './EasedPressable';
import { usePressableFeedbackMode } from './pressable-feedback';

export { PressableFeedbackProvider, usePressableFeedbackMode } from './pressable-feedback';
export { useAsyncSingleFlight } from './use-async-single-flight';

// A name made of area, screen and action ("auth.login.phone"), alone or with parameters.
export type AnalyticsId = Parameters<typeof trackButtonPress>[0] | null | undefined;

export interface PressableProps extends NativePressableProps {
  analytics?: AnalyticsId;
  activeOpacity?: number;
  pressedScale?: number;
  ref?: Ref<View>;
}

export function Pressable({
  analytics,
  activeOpacity = 0.7,
  pressedScale = 1,
  onPress,
  style,
  ...rest
}: PressableProps) {
  const isEased = usePressableFeedbackMode() !== 'native';

  // Tracking isn't awaited, so the handler runs without waiting for it.
  const press = (event: GestureResponderEvent) => {
    if (analytics && !rest.disabled) void trackButtonPress(analytics);
    onPress?.(event);
  };

  // Without an `onPress` no handler is passed on, and so nothing is tracked. The analytics name
  // serves as the test id unless the caller gives one.
  const props: PressableProps = {
    ...adaptPressableProps({ ...rest, onPress: onPress ? press : undefined }),
    testID: rest.testID ?? (typeof analytics === 'string' ? analytics : analytics?.name),
  };

  if (isEased) {
    return (
      <EasedPressable {...props} style={style} activeOpacity={activeOpacity} pressedScale={pressedScale} />
    );
  }
  // Later styles win: the opacity here replaces one from the caller's style, and the transform
  // does so only when `pressedScale` isn't 1.
  return (
    <NativePressable
      {...props}
      style={(state) => [
        typeof style === 'function' ? style(state) : style,
        { opacity: state.pressed ? activeOpacity : 1 },
        pressedScale !== 1 && { transform: [{ scale: state.pressed ? pressedScale : 1 }] },
      ]}
    />
  );
}
