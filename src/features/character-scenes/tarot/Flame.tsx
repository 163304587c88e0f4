import { type SharedValue, useDerivedValue } from 'react-native-reanimated';
import { BlurMask, BlurStyle, Circle, Group, Image, RadialGradient, rect } from '@/platform/drawing/canvas';
import { SMOOTH } from '../living/PictureLayer';
import { brush, drawOutline, paintOnce } from './paint-once';

const BODY =
  'M0 -22C1.8 -14 4.32 -9.5 4.32 -3.6C4.32 2 2.4 6 0 6C-2.4 6 -4.32 2 -4.32 -3.6C-4.32 -9.5 -1.8 -14 0 -22Z';
const WICK = { x: 0, y: 0 };
// With room for the soft edge.
const FRAME = { x: -12, y: -30, width: 24, height: 44 };

const FLAME = paintOnce(FRAME, 4, (canvas) => {
  drawOutline(canvas, BODY, brush({ color: '#FFD66E', blur: { style: BlurStyle.Solid, radius: 2 } }));
  canvas.drawOval(rect(-2.5, -13, 5, 13), brush({ color: '#FFF9D6' }));
});

interface FlameProps {
  time: SharedValue<number>;
  // The tip of its wick. No two flames flicker in step, because this sets their phase.
  x: number;
  y: number;
}

export function Flame({ time, x, y }: FlameProps) {
  // In whole units, which can't be told apart on so soft an edge: the engine keeps what it has worked out for each.
  const haloRadius = useDerivedValue(() => Math.round(28 + 5 * Math.sin(10 * time.value + x)));
  const flicker = useDerivedValue(() => [
    { translateX: 1.5 * Math.sin(8 * time.value + x) },
    { rotate: 0.06 * Math.sin(7.1 * time.value + x) },
    { scaleY: 0.94 + 0.1 * Math.sin(12 * time.value + y) },
  ]);
  return (
    <Group transform={[{ translateX: x }, { translateY: y }]}>
      <Circle c={WICK} r={haloRadius} opacity={0.44}>
        <RadialGradient c={WICK} r={42} colors={['#FFE9A888', '#E6A04A20', '#E6A04A00']} />
        <BlurMask blur={8} style="normal" />
      </Circle>
      <Group transform={flicker}>
        <Image image={FLAME} sampling={SMOOTH} {...FRAME} />
      </Group>
    </Group>
  );
}
