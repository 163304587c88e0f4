/*
 * Draws five bars that rise and fall in a loop. Each bar gets a list of frames, worked out once
 * when the module loads, and Pulse plays them; the props change only size, colour and pace.
 * Neighbours differ by their delay, and the two sides mirror each other.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RESTS_OUT_OF_VIEW } from '@/platform/out-of-sight';
import { Pulse, type PulseFrame } from '@/platform/pulse';
import { PALETTE } from '@/ui/look/colors';

interface AnimatedLiveBarsProps {
  barColor?: string;
  barHeight?: number;
  barWidth?: number;
  gap?: number;
  stepDurationMs?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  barTestID?: string;
}

// A bar grows by about a point from picture to picture, and no finer.
const POINTS_A_STEP = 2.4;

/**
 * Shares of the bar's full height, one for each step of the loop.
 */
const OUTER = [0.42, 0.72, 0.5, 0.86, 0.46];
const INNER = [0.5, 0.88, 0.58, 1, 0.54];
const MIDDLE = [0.62, 1, 0.7, 0.92, 0.66];
// The motion spreads from the middle.
const BARS = [
  { id: 'first', delayMs: 360, frames: framesOf(OUTER) },
  { id: 'second', delayMs: 180, frames: framesOf(INNER) },
  { id: 'third', delayMs: 0, frames: framesOf(MIDDLE) },
  { id: 'fourth', delayMs: 180, frames: framesOf(INNER) },
  { id: 'fifth', delayMs: 360, frames: framesOf(OUTER) },
];

// Each move starts and ends gently: half of its way lies in its middle third.
function framesOf(steps: number[]): PulseFrame[] {
  // The first step is added again at the end, so that the loop closes without a jump. Five steps
  // give 5 × 3 + 1 = 16 frames.
  return [...steps, steps[0] as number].flatMap((scaleY, index, all) => {
    const at = index / steps.length;
    const next = all[index + 1];
    if (next === undefined) return { at, scaleY };
    // From 0.42 to 0.72 in the first fifth, the bar stands at 0.495 after a third of the time and
    // at 0.645 after two thirds.
    const between = (share: number, way: number) => ({
      at: at + share / steps.length,
      scaleY: scaleY + (next - scaleY) * way,
    });
    return [{ at, scaleY }, between(1 / 3, 0.25), between(2 / 3, 0.75)];
  });
}

/**
 * By default a cycle takes 350 × 15 / 3 = 1750 ms, five steps of 350, and a picture lasts 350 / 10
 * = 35 ms. The row is 5 × (3 + 2) − 2 = 23 wide, as no gap follows the last bar.
 */
export const AnimatedLiveBars = ({
  barColor = PALETTE.brandBright,
  barHeight = 24,
  barWidth = 3,
  gap = 2,
  stepDurationMs = 350,
  style,
  testID,
  barTestID,
}: AnimatedLiveBarsProps) => (
  <View
    style={[
      styles.row,
      { width: BARS.length * (barWidth + gap) - gap, height: barHeight, gap },
      RESTS_OUT_OF_VIEW,
      style,
    ]}
    testID={testID}
  >
    {BARS.map(({ id, delayMs, frames }) => (
      <Pulse
        key={`${id} ${stepDurationMs}`}
        frames={frames}
        cycleMs={(stepDurationMs * (frames.length - 1)) / 3}
        delayMs={delayMs}
        stepMs={stepDurationMs / Math.ceil(barHeight / POINTS_A_STEP)}
        style={[styles.bar, { width: barWidth, height: barHeight, backgroundColor: barColor }]}
        testID={barTestID}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  bar: { borderRadius: 2 },
});
