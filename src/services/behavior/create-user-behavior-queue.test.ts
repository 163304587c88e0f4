/*
 * Runs the queue against a string for its storage, a fixed time and a mocked sender. The tests
 * compare two lists of numbers: what `send` was called with, and what still lies in the storage.
 * Changing `owner` or `stored` between calls plays another user or damaged data.
 */
import type { UserBehaviorEvent } from '@orlavo/shared-types/behavior';
import { beforeEach, expect, it, vi } from 'vitest';
import { createUserBehaviorQueue, type UserBehaviorEntry } from './create-user-behavior-queue';

const DAY = 24 * 60 * 60_000;
const NOW = Date.parse('2026-03-01T00:00:00Z');

/**
 * A well-formed UUID whose last twelve digits are the number, which `numbers` reads back.
 */
const idOf = (number: number) => `00000000-0000-4000-8000-${String(number).padStart(12, '0')}`;
const entry = (number: number, ownerId = 'u1', age = 0): UserBehaviorEntry => ({
  ownerId,
  event: {
    eventId: idOf(number),
    kind: 'visit',
    occurredAt: new Date(NOW - age).toISOString(),
    platform: 'android',
    environment: 'development',
  } satisfies UserBehaviorEvent,
});

let stored: string | null;
let owner: string;
const send = vi.fn(async (_entry: UserBehaviorEntry) => {});
const refuse = (status?: number) => Object.assign(new Error('Refused'), { status });

const createQueue = () =>
  createUserBehaviorQueue({
    owner: () => owner,
    read: () => stored,
    write: (text) => {
      stored = text;
    },
    send,
    // An error without a status counts as 500, so its event is kept.
    retryable: (error) => ((error as { status?: number }).status ?? 500) >= 500,
    now: () => NOW,
  });

const numbers = (entries: UserBehaviorEntry[]) =>
  entries.map(({ event }) => Number(event.eventId.slice(-12)));
const waiting = () => numbers(JSON.parse(stored ?? '[]'));
const sent = () => numbers(send.mock.calls.map(([sentEntry]) => sentEntry));

beforeEach(() => {
  stored = null;
  owner = 'u1';
  send.mockReset();
});

// Both flushes share one drain, which goes through the list as it was at the start. Event 3
// arrives during the first send, is stored once despite the second call, and waits for another
// flush.
it('keeps what is queued while it sends', async () => {
  const queue = createQueue();
  for (const number of [1, 2]) queue.enqueue(entry(number));
  send.mockImplementationOnce(async () => {
    queue.enqueue(entry(3));
    queue.enqueue(entry(3));
  });
  await Promise.all([queue.flush(), queue.flush()]);
  expect(sent()).toEqual([1, 2]);
  expect(waiting()).toEqual([3]);
});

it('drops what the server refuses and stops where it is out of reach', async () => {
  const queue = createQueue();
  for (const number of [1, 2, 3]) queue.enqueue(entry(number));
  // The 404 is final, so event 1 goes. The 503 ends the drain with 2 and 3 still stored, and the
  // next flush begins at 2.
  send.mockRejectedValueOnce(refuse(404)).mockRejectedValueOnce(refuse(503));
  await queue.flush();
  expect(waiting()).toEqual([2, 3]);
  await queue.flush();
  expect(sent()).toEqual([1, 2, 2, 3]);
  expect(waiting()).toEqual([]);
});

it("leaves another user's events until that user is back", async () => {
  const queue = createQueue();
  queue.enqueue(entry(1, 'u2'));
  queue.enqueue(entry(2));
  await queue.flush();
  expect(waiting()).toEqual([1]);
  owner = 'u2';
  await queue.flush();
  expect(sent()).toEqual([2, 1]);
});

it('forgets what is a week old, beyond five hundred, or unreadable', async () => {
  const queue = createQueue();
  stored = 'no list';
  // Exactly seven days is already too old. The entry is still written, and falls out when the next
  // `enqueue` reads the list.
  queue.enqueue(entry(0, 'u1', 7 * DAY));
  queue.enqueue(entry(1));
  expect(waiting()).toEqual([1]);

  // The entry with an empty event is filtered out, which leaves 500. Adding number 501 then pushes
  // out number 1.
  stored = JSON.stringify([
    { ownerId: 'u1', event: {} },
    ...Array.from({ length: 500 }, (_, i) => entry(i + 1)),
  ]);
  queue.enqueue(entry(501));
  expect(waiting()).toHaveLength(500);
  expect(waiting()[0]).toBe(2);
});
