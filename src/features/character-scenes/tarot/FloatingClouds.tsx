/*
 * Moves two painted clouds to and fro behind a window of two panes. The shapes are painted when
 * the module loads, and afterwards `time` changes nothing but the transforms of their groups.
 */
import { type SharedValue, useDerivedValue } from 'react-native-reanimated';
import { BlurStyle, Group, Image, rect } from '@/platform/drawing/canvas';
import { brush, drawOutline, paintOnce } from './paint-once';

/**
 * The bar between the panes runs from x 274 to 281. Each pane clips its own copy of both clouds,
 * and since the copies share their transforms, a cloud seems to pass behind the bar.
 */
const PANES = [rect(227, 135, 47, 140), rect(281, 135, 46, 140)];
const CLOUD =
  'M-70 7C-71 -2 -61 -9 -50 -6C-47 -17 -28 -21 -19 -12C-11 -25 14 -25 21 -11C31 -18 47 -13 49 -2C59 -3 67 3 66 9C40 18 -40 18 -70 7Z';
// Around the cloud's origin, with room for its soft edge.
const FRAME = { x: -90, y: -42, width: 176, height: 78 };

const paintCloud = (color: string, radius: number) =>
  paintOnce(FRAME, 1, (canvas) =>
    drawOutline(canvas, CLOUD, brush({ color, blur: { style: BlurStyle.Normal, radius } })),
  );

const HIGH_CLOUD = paintCloud('#D8CCFF', 5);
const LOW_CLOUD = paintCloud('#DDD5FF', 6);

/** Two clouds that pass outside the window. */
export function FloatingClouds({ time }: { time: SharedValue<number> }) {
  // The cloud's origin swings between x 195 and 325, so it turns back near the window's edges.
  const high = useDerivedValue(() => [
    { translateX: 260 + 65 * Math.sin(0.16 * time.value) },
    { translateY: 164 },
  ]);
  const low = useDerivedValue(() => [
    { translateX: 278 + 58 * Math.sin(0.12 * time.value + 1.6) },
    { translateY: 231 },
    { scale: 0.8 },
  ]);
  return PANES.map((pane) => (
    <Group key={pane.x} clip={pane}>
      <Group transform={high} opacity={0.27}>
        <Image image={HIGH_CLOUD} {...FRAME} />
      </Group>
      <Group transform={low} opacity={0.2}>
        <Image image={LOW_CLOUD} {...FRAME} />
      </Group>
    </Group>
  ));
}
