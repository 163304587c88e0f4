import type { GestureResponderEvent, PressableProps, View } from 'react-native';

// The system's own control says its state and takes its keys by itself.
export const adaptPressableProps = (props: PressableProps): PressableProps => props;

// When the finger was there, by a clock that only touches go by. A screen reader's press has no such time.
export const touchTimeOf = ({ nativeEvent }: GestureResponderEvent): number | undefined =>
  nativeEvent.timestamp;

// A screen reader's gestures are too slow to meet a control while it rests.
export function markResting(_control: View | null, _isResting: boolean): void {}
