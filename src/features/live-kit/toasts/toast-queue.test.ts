/*
 * Runs a fresh toast queue on fake timers and checks who is shown, for how long and where. Hosts
 * are registered by hand in place of mounted containers, and time moves only through pass, so
 * limits can be tested to the millisecond.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/clock';
import { createToastQueue } from './toast-queue';

let toasts: ReturnType<typeof createToastQueue>;

beforeEach(() => {
  // Comes before the queue is used, so that its timers are the faked ones.
  vi.useFakeTimers();
  toasts = createToastQueue(systemClock);
});
afterEach(() => vi.useRealTimers());

const pass = (ms: number) => vi.advanceTimersByTime(ms);
/**
 * A current toast without a host counts as not shown, since nobody draws it.
 */
const shown = () => (toasts.getShown().hostID === null ? undefined : toasts.getShown().current?.message);

test.each([
  [undefined, 2000],
  [Number.NaN, 2000],
  [100, 500],
  [60_000, 10_000],
])('given %s ms, shows a toast for %i', (duration, lasts) => {
  toasts.registerHost();
  toasts.show('Saved', duration);
  // One millisecond before the end it is still there, and with the next it is gone.
  pass(lasts - 1);
  expect(shown()).toBe('Saved');
  pass(1);
  expect(shown()).toBeUndefined();
});

test('a higher priority takes over for good, and an equal one waits', () => {
  toasts.registerHost();
  toasts.show('first');
  // The first toast is replaced and doesn't go back to the waiting ones, so only the later one
  // follows.
  toasts.show('urgent', 2000, { priority: 2 });
  toasts.show('later');
  expect(shown()).toBe('urgent');
  pass(2000);
  expect(shown()).toBe('later');
  pass(2000);
  expect(shown()).toBeUndefined();
});

test('lets five wait, and drops whoever waited for too long', () => {
  toasts.registerHost();
  toasts.show('0', 1000);
  // 6 and 7 find five waiting and are dropped. The turns come at 1000, 2900, 4800 and 6700 ms.
  for (const message of ['1', '2', '3', '4', '5', '6', '7']) toasts.show(message, 1900);
  const seen = [];
  for (pass(1000); shown(); pass(1900)) seen.push(shown());
  // The fifth's turn would come after 8.6 seconds.
  expect(seen).toEqual(['1', '2', '3', '4']);

  // At 500 ms each, the fifth has its turn after 2.5 seconds and is still in time.
  for (const message of ['0', '1', '2', '3', '4', '5', '6', '7']) toasts.show(message, 500);
  for (pass(500); shown(); pass(500)) seen.push(shown());
  expect(seen.slice(4)).toEqual(['1', '2', '3', '4', '5']);
});

test('says the same once: by its key for a while, else while the text is there', () => {
  toasts.registerHost();
  toasts.show(' ');
  expect(shown()).toBeUndefined();
  toasts.show('muted', 500, { key: 'mute' });
  // The key blocks for 5000 ms from the first show, although that toast was gone after 500.
  pass(4000);
  toasts.show('muted again', 500, { key: 'mute' });
  expect(shown()).toBeUndefined();
  pass(1000);
  toasts.show('muted again', 500, { key: 'mute' });
  // Without a key the text decides, and it is on the screen. If this one had been queued, it would
  // follow after 500 ms.
  toasts.show('muted again', 500);
  pass(500);
  expect(shown()).toBeUndefined();
});

test('waits for a place to be drawn in, and then has its whole time', () => {
  toasts.show('early');
  pass(3000);
  const host = toasts.registerHost();
  // Uses 500 of the 2000 ms. The time without a host doesn't count, so 1500 are left for the
  // second one.
  pass(500);
  toasts.unregisterHost(host);
  pass(2000);
  toasts.registerHost();
  pass(1499);
  expect(shown()).toBe('early');
  pass(1);
  expect(shown()).toBeUndefined();
});

test('gives up after 8 seconds without a place, and shows the next', () => {
  toasts.show('lost');
  pass(2000);
  toasts.show('found');
  // It is now 9000 ms. The first was given up at 8000, and the second, made at 2000, may wait
  // until 10,000.
  pass(7000);
  toasts.registerHost();
  expect(shown()).toBe('found');
});

test('moves to the sheet on top and back, with its time running on', () => {
  const page = toasts.registerHost();
  toasts.show('moving');
  pass(1000);
  const sheet = toasts.registerHost(10);
  expect(toasts.getShown().hostID).toBe(sheet);
  pass(500);
  toasts.unregisterHost(sheet);
  expect(toasts.getShown().hostID).toBe(page);
  // 1000, 500 and 500 ms make up the 2000, so no move started the time anew.
  pass(500);
  expect(shown()).toBeUndefined();
});

test('clears everything but what matters as much as the caller says', () => {
  toasts.registerHost();
  toasts.show('ended', 2000, { priority: 100 });
  toasts.show('waiting');
  toasts.clear({ preservePriority: 100 });
  expect(shown()).toBe('ended');
  pass(2000);
  expect(shown()).toBeUndefined();

  toasts.show('left', 2000, { priority: 50 });
  toasts.clear({ preservePriority: 100 });
  expect(shown()).toBeUndefined();
});
