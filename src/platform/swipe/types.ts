import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

// A move is a swipe once it has gone this far sideways, unless it has first gone that far up or down.
export const SWIPE_STARTS_AT = 24;
export const SWIPE_FAILS_AT = 16;

export interface SwipeAreaProps {
  enabled: boolean;
  // How far the finger had come when it was lifted.
  onSwipe: (dx: number, dy: number) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
