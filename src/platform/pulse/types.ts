import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PulseFrame {
  // From 0 to 1 of the cycle. The first frame is at 0 and the last at 1.
  at: number;
  opacity?: number;
  scale?: number;
  scaleY?: number;
  // In points, and in degrees. Moved first, then turned.
  x?: number;
  y?: number;
  turn?: number;
}

export interface PulseProps {
  // Joined by straight lines. These and the times are those of the first render.
  frames: readonly PulseFrame[];
  cycleMs: number;
  // Before the first cycle, the first frame stands.
  delayMs?: number;
  // How long each picture stands, for a motion that needs few of them. Otherwise each of the screen's is new.
  stepMs?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}
