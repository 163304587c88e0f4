import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

// Offsets in points, at equal distances in time. The last is the first again.
export interface FloatPath {
  x: number[];
  y: number[];
}

export interface FloatProps {
  // Path and time are those of the first render.
  path: FloatPath;
  cycleMs: number;
  // Otherwise it rests where it is.
  isRunning: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
