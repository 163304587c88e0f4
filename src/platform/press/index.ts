import type { PressableProps, View } from 'react-native';

// The system's own control says its state and takes its keys by itself.
export const adaptPressableProps = (props: PressableProps): PressableProps => props;

// A screen reader's gestures are too slow to meet a control while it rests.
export function markResting(_control: View | null, _isResting: boolean): void {}
