import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import {
  type GestureResponderEvent,
  Pressable as NativePressable,
  type PressableProps as NativePressableProps,
  type ViewInstance,
} from 'react-native';
import { trackButtonPress } from '@/core/analytics';
import { adaptPressableProps, markResting, touchTimeOf } from '@/platform/press';
import { EasedPressable } from './EasedPressable';
import { usePressableFeedbackMode } from './pressable-feedback';
import { takeTap, useIsResting } from './tap-groups';

export { useAsyncSingleFlight } from './use-async-single-flight';

/** A name made of area, screen and action ("auth.login.phone"), alone or with parameters. */
export type AnalyticsId = Parameters<typeof trackButtonPress>[0] | null | undefined;

export interface PressableProps extends NativePressableProps {
  analytics?: AnalyticsId;
  activeOpacity?: number;
  pressedScale?: number;
  // For a control that changes its meaning under the finger (Send and Stop), or gives way to one that does (the
  // back arrows of two pages): after a press, all controls with this name ignore the second tap.
  tapGroup?: string;
  ref?: Ref<ViewInstance>;
}

export const Pressable = ({ tapGroup, ...props }: PressableProps) =>
  tapGroup ? <GroupedPressable {...props} tapGroup={tapGroup} /> : <PlainPressable {...props} />;

function GroupedPressable({ ref, ...props }: PressableProps & { tapGroup: string }) {
  const control = useRef<ViewInstance>(null);
  const isResting = useIsResting(props.tapGroup);
  useImperativeHandle(ref, () => control.current as ViewInstance);
  useLayoutEffect(() => {
    if (!props.disabled) markResting(control.current, isResting);
  }, [isResting, props.disabled]);
  return <PlainPressable {...props} ref={control} />;
}

function PlainPressable({
  analytics,
  activeOpacity = 0.7,
  pressedScale = 1,
  tapGroup,
  onPress,
  style,
  ...rest
}: PressableProps) {
  const isEased = usePressableFeedbackMode() !== 'native';

  const press = (event: GestureResponderEvent) => {
    if (tapGroup && !takeTap(tapGroup, touchTimeOf(event))) return;
    if (analytics && !rest.disabled) void trackButtonPress(analytics);
    onPress?.(event);
  };

  const props: PressableProps = {
    ...adaptPressableProps({ ...rest, onPress: onPress ? press : undefined }),
    testID: rest.testID ?? (typeof analytics === 'string' ? analytics : analytics?.name),
  };

  if (isEased) {
    return (
      <EasedPressable {...props} style={style} activeOpacity={activeOpacity} pressedScale={pressedScale} />
    );
  }
  return (
    <NativePressable
      {...props}
      style={(state) => [
        typeof style === 'function' ? style(state) : style,
        // A disabled control gives no feedback, and keeps the look that its caller gives it.
        !rest.disabled && { opacity: state.pressed ? activeOpacity : 1 },
        pressedScale !== 1 && { transform: [{ scale: state.pressed ? pressedScale : 1 }] },
      ]}
    />
  );
}
