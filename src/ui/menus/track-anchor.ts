import type { AnchorMetrics } from './floating-menu-placement';

const STEADY_READINGS = 2;
const MAX_READINGS = 20;

const isEqual = (a: AnchorMetrics | null, b: AnchorMetrics) =>
  a !== null && a.x === b.x && a.y === b.y && a.width === b.width && a.height === b.height;

/**
 * Reads a view's place frame by frame until it rests, as it may be moving with the keyboard.
 * Returns the function that stops it.
 */
export function trackAnchor(
  measure: (done: (metrics: AnchorMetrics) => void) => void,
  onChange: (metrics: AnchorMetrics) => void,
): () => void {
  let last: AnchorMetrics | null = null;
  let steady = 0;
  let readings = 0;
  let frame = 0;
  let isStopped = false;

  const read = () =>
    measure((metrics) => {
      if (isStopped) return;
      readings += 1;
      if (isEqual(last, metrics)) {
        steady += 1;
      } else {
        steady = 0;
        last = metrics;
        onChange(metrics);
      }
      if (steady < STEADY_READINGS && readings < MAX_READINGS) frame = requestAnimationFrame(read);
    });

  read();
  return () => {
    isStopped = true;
    cancelAnimationFrame(frame);
  };
}
