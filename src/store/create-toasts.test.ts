import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import { createToasts } from './create-toasts';

let toasts: ReturnType<typeof createToasts>;

beforeEach(() => {
  vi.useFakeTimers();
  toasts = createToasts(systemClock);
});
afterEach(() => vi.useRealTimers());

const pass = (ms: number) => vi.advanceTimersByTime(ms);
const shown = () => toasts.useToastStore.getState().toast?.message;

test.each([
  [undefined, 2000],
  [Number.NaN, 2000],
  [100, 500],
  [60_000, 10_000],
])('given %s ms, shows a toast for %i', (duration, lasts) => {
  toasts.draw();
  toasts.showInRoom('Saved', duration);
  pass(lasts - 1);
  expect(shown()).toBe('Saved');
  pass(1);
  expect(shown()).toBeUndefined();
});

test('a higher priority takes over for good, and an equal one waits', () => {
  toasts.draw();
  toasts.showInRoom('first');
  toasts.showInRoom('urgent', 2000, { priority: 2 });
  toasts.showInRoom('later');
  expect(shown()).toBe('urgent');
  pass(2000);
  expect(shown()).toBe('later');
  pass(2000);
  expect(shown()).toBeUndefined();
});

test('the newest of the app takes over too, but for what matters more', () => {
  const say = (message: string) => toasts.show({ message, variant: 'info', duration: 2000 });
  toasts.draw();
  toasts.showInRoom('sent');
  say('saved');
  say('copied');
  expect(shown()).toBe('copied');
  toasts.showInRoom('you were removed', 2000, { priority: 100 });
  say('offline');
  expect(shown()).toBe('you were removed');
  pass(2000);
  expect(shown()).toBe('offline');
});

test('lets five wait, and drops whoever waited for too long', () => {
  toasts.draw();
  toasts.showInRoom('0', 1000);
  for (const message of ['1', '2', '3', '4', '5', '6', '7']) toasts.showInRoom(message, 1900);
  const seen = [];
  for (pass(1000); shown(); pass(1900)) seen.push(shown());
  // The fifth's turn would come after 8.6 seconds.
  expect(seen).toEqual(['1', '2', '3', '4']);

  for (const message of ['0', '1', '2', '3', '4', '5', '6', '7']) toasts.showInRoom(message, 500);
  for (pass(500); shown(); pass(500)) seen.push(shown());
  expect(seen.slice(4)).toEqual(['1', '2', '3', '4', '5']);
});

test('says the same once: by its key for a while, else while the text is there', () => {
  toasts.draw();
  toasts.showInRoom(' ');
  expect(shown()).toBeUndefined();
  toasts.showInRoom('muted', 500, { key: 'mute' });
  pass(4000);
  toasts.showInRoom('muted again', 500, { key: 'mute' });
  expect(shown()).toBeUndefined();
  pass(1000);
  toasts.showInRoom('muted again', 500, { key: 'mute' });
  toasts.showInRoom('muted again', 500);
  pass(500);
  expect(shown()).toBeUndefined();
});

test('waits until somebody draws it, and then has its whole time, whoever draws it next', () => {
  toasts.showInRoom('early');
  pass(3000);
  const leave = toasts.draw();
  pass(500);
  leave();
  pass(2000);
  toasts.draw();
  pass(1499);
  expect(shown()).toBe('early');
  pass(1);
  expect(shown()).toBeUndefined();
});

test('gives up after 8 seconds that nobody draws it, and shows the next', () => {
  toasts.showInRoom('lost');
  pass(2000);
  toasts.showInRoom('found');
  pass(7000);
  toasts.draw();
  expect(shown()).toBe('found');
});

test('clears what a room has said, but for what matters as much as the caller says', () => {
  toasts.draw();
  toasts.showInRoom('ended', 2000, { priority: 100 });
  toasts.showInRoom('waiting');
  toasts.clearRoom({ preservePriority: 100 });
  expect(shown()).toBe('ended');
  pass(2000);
  expect(shown()).toBeUndefined();

  toasts.showInRoom('left', 2000, { priority: 50 });
  toasts.clearRoom({ preservePriority: 100 });
  expect(shown()).toBeUndefined();

  toasts.show({ message: 'saved', variant: 'success', duration: 2000 });
  toasts.clearRoom();
  expect(shown()).toBe('saved');
});
