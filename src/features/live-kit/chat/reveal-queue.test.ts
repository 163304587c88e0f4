/*
 * Checks how rows that arrive in a chat are revealed: how long and how many per step, what shows
 * at once, and what happens on edits, removals and a change of room. `openChat` stands in for the
 * chat, and fake timers move the clock, `Date.now()` included, only when a test says so.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import { createRevealQueue, messageRevealStep } from './reveal-queue';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

/** A chat whose rows are numbers, redrawn whenever it has to be. */
function openChat(count: number) {
  let rows = new Map<string, string>();
  let scope = 'room';
  // Reads `queue` only when called. It would throw if the queue called it while still being
  // created.
  const draw = () => queue.take(scope, rows);
  const queue = createRevealQueue<string>(systemClock, draw);
  const chat = {
    shown: () => queue.shownOf(scope, rows),
    add(more: number) {
      // Keys go on from the number of rows, so adding after a `drop` could reuse a key that is
      // still there.
      const from = rows.size;
      rows = new Map([
        ...rows,
        ...Array.from({ length: more }, (_, i) => [`${from + i}`, `${from + i}`] as const),
      ]);
      draw();
    },
    set(change: Record<string, string>) {
      rows = new Map([...rows, ...Object.entries(change)]);
      draw();
    },
    drop(key: string) {
      rows = new Map([...rows].filter(([other]) => other !== key));
      draw();
    },
    // The rows stay as they are, so only the scope tells the queue that this is another room.
    enter(room: string) {
      scope = room;
      draw();
    },
  };
  chat.add(count);
  return chat;
}

// In these cases up to 20 rows only the wait shrinks; at 31 and 61 it stays at 80 ms and the step
// grows.
test.each([
  [0, 0, 0],
  [1, 300, 1],
  [9, 266, 1],
  [20, 120, 1],
  [31, 80, 2],
  [61, 80, 3],
])('with %i rows waiting, waits %i ms and shows %i', (waiting, delayMs, count) => {
  expect(messageRevealStep(waiting)).toEqual({ delayMs, count });
});

test('shows the last 500 rows at once, and never the older ones', () => {
  const chat = openChat(600);
  expect(chat.shown()).toHaveLength(500);
  expect(chat.shown()[0]).toBe('100');
  vi.advanceTimersByTime(999);
  chat.add(30);
  expect(chat.shown().slice(-1)).toEqual(['629']);
  vi.advanceTimersByTime(10_000);
  // 630 rows less the last 500 leave 130 out, and waiting doesn't bring them back.
  expect(chat.shown()[0]).toBe('130');
});

test('lets a burst appear in small steps that grow slower', () => {
  const chat = openChat(0);
  // Moves well past the opening, when added rows still show at once, as the test above has it
  // after 999 ms.
  vi.advanceTimersByTime(5000);
  const start = Date.now();
  chat.add(40);
  const seen: [number, number][] = [];
  // Looks every 10 ms and notes only changes, so the times are multiples of ten. Starting at -1
  // gets the first look noted too.
  for (let shown = -1; shown < 40; vi.advanceTimersByTime(10)) {
    if (chat.shown().length === shown) continue;
    shown = chat.shown().length;
    seen.push([Date.now() - start, shown]);
  }
  expect(seen.slice(0, 7)).toEqual([
    [0, 2],
    [80, 4],
    [160, 6],
    [240, 8],
    [320, 10],
    [400, 11],
    [490, 12],
  ]);
  expect(seen.at(-1)?.[0]).toBeGreaterThan(5500);
  expect(seen.at(-1)?.[0]).toBeLessThan(6300);
});

test('keeps a row that has left the chat, and changes one in its place', () => {
  const chat = openChat(3);
  chat.set({ 1: 'edited' });
  chat.drop('0');
  expect(chat.shown()).toEqual(['0', 'edited', '2']);
});

test('another room begins at once, and nothing of the last one follows', () => {
  const chat = openChat(1);
  vi.advanceTimersByTime(2000);
  chat.add(10);
  chat.enter('other');
  // The ten rows that were still being revealed show at once, and no later step adds to the 11.
  expect(chat.shown()).toHaveLength(11);
  vi.advanceTimersByTime(5000);
  expect(chat.shown()).toHaveLength(11);
});
