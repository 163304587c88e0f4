/*
 * Runs the sandbox clock through both of its ways of moving. The first test jumps a whole day
 * ahead and reads what happened at which hour; the second lets real milliseconds pass while the
 * clock is paused.
 */
import { expect, test } from 'vitest';
import { Clock, DAY_MS, HOUR_MS } from './clock';

test('lets what falls due happen in order, each at its own time, and nothing else', async () => {
  const faults: unknown[] = [];
  const clock = new Clock('2026-03-01T00:00:00Z', (error) => faults.push(error));
  const happened: string[] = [];
  const note = (name: string) => () => happened.push(`${name} ${clock.iso().slice(11, 13)}`);
  clock.after(5.5 * HOUR_MS, note('late'));
  clock.after(40 * DAY_MS, note('far'));
  clock.after(HOUR_MS, note('called off'))();
  // Parsing an empty text throws, so this becomes the one expected fault, and the timers after it
  // must still ring.
  clock.after(HOUR_MS, () => JSON.parse(''));
  // The second sleep starts at 01:30, inside the advance, and so must end at 02:30.
  clock
    .sleep(1.5 * HOUR_MS)
    .then(note('first'))
    .then(() => clock.sleep(HOUR_MS))
    .then(note('second'));

  await clock.advance(DAY_MS);
  expect(happened).toEqual(['first 01', 'second 02', 'late 05']);
  expect(faults).toHaveLength(1);
  expect(clock.iso()).toMatch(/^2026-03-02T00:0/);
  clock.stop();
});

test('lets nothing fall due while it is paused, and loses no time', async () => {
  const clock = new Clock('2026-03-01T00:00:00Z', () => {});
  let rings = 0;
  clock.after(20, () => rings++);
  clock.pause();
  const before = clock.now();
  await new Promise((resolve) => setTimeout(resolve, 60));
  expect([rings, clock.now()]).toEqual([0, before]);
  clock.resume();
  await expect.poll(() => rings).toBe(1);
  clock.stop();
});
