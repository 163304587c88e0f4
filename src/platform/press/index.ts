import type { PressableProps } from 'react-native';

// The system's own control says its state and takes its keys by itself.
export const adaptPressableProps = (props: PressableProps): PressableProps => props;
