import { expect, it } from 'vitest';
import { isDue, NO_WAIT, waitOn } from './pace';

/** `frameAfter` tells how long the display's next frame takes, so many frames after a picture was drawn. */
function run(ms: number, rate: number, frameAfter: (frames: number) => number) {
  let pictures = 0;
  let passed = 0;
  let frames = 0;
  let wait = NO_WAIT;
  for (let now = 0; now < ms; ) {
    const frame = frameAfter(frames);
    now += frame;
    frames += 1;
    wait = waitOn(wait, frame);
    if (!isDue(wait, rate)) continue;
    pictures += 1;
    passed += wait.passed;
    wait = NO_WAIT;
    frames = 0;
  }
  return { pictures, passed };
}

it('draws as seldom as the motion allows, and loses no time over it', () => {
  const evenly = (frames: number) => (frames % 2 ? 17 : 16);
  expect(run(990, 15, evenly)).toEqual({ pictures: 15, passed: 990 });
  expect(run(990, 20, (frames) => (frames % 3 ? 17 : 16))).toEqual({ pictures: 20, passed: 1000 });
});

it('leaves a slow device half of its time, and doesn’t jump after a stall', () => {
  expect(run(2000, 15, (frames) => (frames === 0 ? 100 : 20))).toEqual({ pictures: 10, passed: 1400 });
  expect(run(3040, 15, (frames) => (frames === 0 ? 3000 : 20))).toEqual({ pictures: 1, passed: 80 });
});
