/*
 * Draws a pulsing halo, a turning ring with a white dot, and a still oval over the orb. The places
 * are in the group's own units. The ring's outline is painted once when the module loads and then
 * turned as an image, so no path is drawn again for each frame.
 */
import { type SharedValue, useDerivedValue } from 'react-native-reanimated';
import { BlurMask, Circle, Group, Image, Oval, RadialGradient } from '@/platform/drawing/canvas';
import { SMOOTH } from '../living/PictureLayer';
import { brush, drawOutline, paintOnce } from './paint-once';

/**
 * The group is moved by (118, 346), so this lies at (188, 416) on the stage.
 */
const CENTRE = { x: 70, y: 70 };
/**
 * The halo's colours are clear at the centre and at this radius, and strongest at 0.6 of it, 39
 * units out.
 */
const RADIUS = 65;
const LOOP = 'M31 69C33 33 105 32 109 67C107 101 35 100 31 69Z';

// Around the loop.
const FRAME = { x: 28, y: 38, width: 84, height: 58 };

const RING = paintOnce(FRAME, 4, (canvas) => {
  drawOutline(canvas, LOOP, brush({ color: '#FFE7FF8C', lineWidth: 0.9 }));
});

/** Light around the orb, and a thin ring that circles it. */
export function OrbGlow({ time }: { time: SharedValue<number> }) {
  const opacity = useDerivedValue(() => 0.72 + 0.12 * Math.sin(2.1 * time.value));
  // The group's origin is the orb's centre, so the dot, 39 units to the right of it, circles along
  // with the ring.
  const turn = useDerivedValue(() => [{ rotate: 0.75 * time.value }]);
  return (
    <Group transform={[{ translateX: 118 }, { translateY: 346 }]}>
      <Circle c={CENTRE} r={RADIUS} opacity={opacity}>
        <RadialGradient
          c={CENTRE}
          r={RADIUS}
          colors={['#B862FF00', '#C576FF10', '#E0A4FF88', '#AB4AFF40', '#A73DFF00']}
          positions={[0, 0.4, 0.6, 0.8, 1]}
        />
        <BlurMask blur={7} style="normal" />
      </Circle>
      <Group origin={CENTRE} transform={turn}>
        <Image image={RING} sampling={SMOOTH} {...FRAME} />
        <Circle cx={109} cy={63} r={1.8} color="#FFFFFF" />
      </Group>
      <Oval
        x={33}
        y={50}
        width={74}
        height={38}
        color="#FFD9FF"
        style="stroke"
        strokeWidth={0.8}
        opacity={0.45}
      />
    </Group>
  );
}
