import { useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewInstance } from 'react-native';
import { driftAt, EDGE_REACH, softEdge } from './drift';
import type { DriftingCanvasProps, DriftingPicture } from './types';

export type { Drift, DriftingPicture } from './types';

// There is nothing sharp in the picture: a quarter of the window's points shows all of it.
const SCALE = 0.25;

// Nor does anything in it move fast enough to need more pictures.
const STEP_MS = 100;

// Paints a gradient and soft discs that drift over it, a few times a second.
export function DriftingCanvas({ picture }: DriftingCanvasProps) {
  const host = useRef<ViewInstance>(null);
  const { width, height } = useWindowDimensions();

  useEffect(() => {
    const canvas = document.createElement('canvas');
    const context = canvas.getContext('2d');
    if (!context) return;
    canvas.width = Math.ceil(width * SCALE);
    canvas.height = Math.ceil(height * SCALE);
    canvas.style.cssText = 'display:block;width:100%;height:100%';
    (host.current as unknown as HTMLElement).replaceChildren(canvas);

    const paint = createPainter(context, picture, canvas.width, canvas.height);
    paint(0);
    if (!isMoving(picture)) return;
    const begin = performance.now();
    let frame = 0;
    // A hidden window gets no frames, so nothing is painted there.
    const timer = setInterval(() => {
      cancelAnimationFrame(frame);
      frame = requestAnimationFrame((now) => paint(now - begin));
    }, STEP_MS);
    return () => {
      clearInterval(timer);
      cancelAnimationFrame(frame);
    };
  }, [picture, width, height]);

  return <View ref={host} style={styles.canvas} />;
}

const isMoving = ({ discs }: DriftingPicture) => discs.some(({ x }) => typeof x !== 'number');

function createPainter(
  context: CanvasRenderingContext2D,
  { gradient, discs }: DriftingPicture,
  width: number,
  height: number,
) {
  const edges = discs.map(({ rgb, opacity, radius, blur }) =>
    softEdge(driftAt(radius, 0) * width, blur * SCALE).map((stop) => ({
      offset: stop.offset,
      color: `rgba(${rgb},${stop.opacity * opacity})`,
    })),
  );

  return (time: number) => {
    const at = ({ x, y }: (typeof gradient)['start']) =>
      [driftAt(x, time) * width, driftAt(y, time) * height] as const;
    const ground = context.createLinearGradient(...at(gradient.start), ...at(gradient.end));
    gradient.colors.forEach((color, index) => {
      ground.addColorStop(gradient.locations[index] ?? 0, color);
    });
    context.fillStyle = ground;
    context.fillRect(0, 0, width, height);
    discs.forEach((disc, index) => {
      const [x, y] = at(disc);
      const reach = driftAt(disc.radius, time) * width + EDGE_REACH * disc.blur * SCALE;
      const glow = context.createRadialGradient(x, y, 0, x, y, reach);
      for (const { offset, color } of edges[index] ?? []) glow.addColorStop(offset, color);
      context.fillStyle = glow;
      context.fillRect(0, 0, width, height);
    });
  };
}

const styles = StyleSheet.create({ canvas: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
