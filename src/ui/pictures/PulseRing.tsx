/*
 * Draws a round border that grows to 1.36 times its size while its opacity falls from 0.92 to 0,
 * by handing fixed frames to Pulse. The key holds both times, so a change to either remounts
 * Pulse, while a new size or colour only changes the style.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pulse, type PulseFrame } from '@/platform/pulse';
import { PALETTE } from '../look/colors';

interface PulseRingProps {
  size: number;
  borderColor?: string;
  borderWidth?: number;
  durationMs?: number;
  delayMs?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

// Swells while it fades away.
const FRAMES: PulseFrame[] = [
  { at: 0, opacity: 0.92, scale: 1 },
  { at: 0.2, opacity: 0.9, scale: 1.05 },
  { at: 0.32, opacity: 0.77, scale: 1.08 },
  { at: 0.72, opacity: 0.35, scale: 1.24 },
  { at: 1, opacity: 0, scale: 1.36 },
];

/** Marks who speaks. Its place is the caller's. */
export const PulseRing = ({
  size,
  borderColor = PALETTE.brandBright,
  borderWidth = 2,
  durationMs = 1500,
  delayMs = 0,
  style,
  testID,
}: PulseRingProps) => (
  <Pulse
    // The times are fixed for one run.
    key={`${durationMs} ${delayMs}`}
    frames={FRAMES}
    cycleMs={durationMs}
    delayMs={delayMs}
    style={[
      styles.ring,
      { width: size, height: size, borderRadius: size / 2, borderColor, borderWidth },
      style,
    ]}
    testID={testID}
  />
);

/**
 * Absolute, so the ring takes no room in the layout, and touches go through it.
 */
const styles = StyleSheet.create({ ring: { position: 'absolute', pointerEvents: 'none' } });
