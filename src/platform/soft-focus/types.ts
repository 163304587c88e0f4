import type { ReactNode } from 'react';
import type { Animated } from 'react-native';

export interface SoftFocusProps {
  // How far it is blurred, in points. Not driven natively.
  blur: Animated.Value;
  fullBlur: number;
  // The picture alone, with this radius.
  copy: (blurRadius: number) => ReactNode;
  // All that is blurred, with what it is given right above its picture.
  children: (copies: ReactNode) => ReactNode;
}
