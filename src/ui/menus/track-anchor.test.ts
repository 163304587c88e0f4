/*
 * Checks trackAnchor against scripted readings, with a queue of callbacks in place of real
 * animation frames. The first reading happens inside track itself, and run then works through the
 * queue until no further frame is requested.
 */
import { expect, it, vi } from 'vitest';
import { trackAnchor } from './track-anchor';

function track(heights: number[]) {
  const frames: (() => void)[] = [];
  vi.stubGlobal('requestAnimationFrame', (frame: () => void) => frames.push(frame));
  vi.stubGlobal('cancelAnimationFrame', () => {});
  let readings = 0;
  const changes: number[] = [];
  const stop = trackAnchor(
    (done) => {
      // The last height repeats once the list runs out. An empty list yields 0, 1, 2 and so on, so
      // no two readings agree.
      done({ x: 0, y: heights[Math.min(readings, heights.length - 1)] ?? readings, width: 1, height: 1 });
      readings += 1;
    },
    ({ y }) => changes.push(y),
  );
  const run = () => {
    for (let frame = frames.shift(); frame; frame = frames.shift()) frame();
  };
  return { changes, run, stop, readings: () => readings };
}

it('follows a moving anchor until three readings agree', () => {
  const anchor = track([10, 20, 20, 30]);
  anchor.run();
  expect(anchor.changes).toEqual([10, 20, 30]);
  expect(anchor.readings()).toBe(6);
});

it('gives up on an anchor that never rests, and reports nothing once stopped', () => {
  const restless = track([]);
  restless.run();
  expect(restless.readings()).toBe(20);

  const stopped = track([10, 20]);
  stopped.stop();
  // The cancel stub leaves the frame queued, so measure is still called here, and the stop flag
  // alone keeps 20 out of changes.
  stopped.run();
  expect(stopped.changes).toEqual([10]);
});
