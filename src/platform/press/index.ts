import type { GestureResponderEvent, PressableProps, ViewInstance } from 'react-native';

const NO_TOUCH = { nativeEvent: {}, stopPropagation() {}, preventDefault() {} } as GestureResponderEvent;

// The system's own control says its state and takes its keys by itself.
export function adaptPressableProps(props: PressableProps): PressableProps {
  const { accessible, focusable, onPress, disabled } = props;
  // Android's screen reader stops at whatever takes the focus, an iPhone's at whatever is accessible.
  const isPassedOver = accessible === false || focusable === false;
  return {
    ...props,
    // Its name would be read out on Android all the same.
    ...(isPassedOver && { accessible: false, focusable: false, accessibilityLabel: undefined }),
    // Without it, an iPhone's screen reader would touch whatever lies over the control's middle.
    ...(!disabled && { onAccessibilityTap: () => onPress?.(NO_TOUCH) }),
  };
}

// When the finger was there, by a clock that only touches go by. A screen reader's press has no such time.
export const touchTimeOf = ({ nativeEvent }: GestureResponderEvent): number | undefined =>
  nativeEvent.timestamp;

// A screen reader's gestures are too slow to meet a control while it rests.
export function markResting(_control: ViewInstance | null, _isResting: boolean): void {}
