import type { ReactNode } from 'react';
import type { Animated } from 'react-native';

export interface SoftFocusProps {
  // How far it is blurred, in points. Not driven natively.
  blur: Animated.Value;
  fullBlur: number;
  // Phones blur pictures alone, each by itself: every one among the children has to take this radius.
  children: (blurRadius: number) => ReactNode;
}
