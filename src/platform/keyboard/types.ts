import type { ScrollViewProps, ViewProps } from 'react-native';

export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  // The room kept between the focused field and the keyboard.
  bottomOffset?: number;
  extraKeyboardSpace?: number;
}

export interface KeyboardLiftedViewProps extends ViewProps {
  // The height at the lower edge that may vanish behind the keyboard.
  coveredHeight: number;
}
