import type { StyleProp, ViewStyle } from 'react-native';

export interface SliderProps {
  value: number;
  minimumValue: number;
  maximumValue: number;
  /** Without it, the value is continuous. */
  step?: number;
  onSlidingStart?: () => void;
  /** While the finger moves, at most this often. */
  onValueChange?: (value: number) => void;
  reportEveryMs: number;
  /** Where the finger was lifted. */
  onSlidingComplete?: (value: number) => void;
  disabled?: boolean;
  accessibilityLabel: string;
  minimumTrackTintColor: string;
  maximumTrackTintColor: string;
  thumbTintColor: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
