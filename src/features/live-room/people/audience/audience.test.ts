/*
 * Checks the audience's plain functions without React: merging the server's viewers, sorting by
 * contribution, and reporting likes in batches. The like tests run on fake timers, so the waits
 * between attempts take no real time.
 */
import { expect, test, vi } from 'vitest';
import { mergeDisplayAudiences } from './display-audience';
import { reportLikes } from './report-likes';
import { sortAudienceByContribution } from './sort-audience';
import type { LiveContributions } from './use-live-room-contributions';

/**
 * Makes one person of each letter, so 'AB' stands for the ids A and B.
 */
const people = (ids: string) => [...ids].map((userID) => ({ userID }));

test('shows those whom only the server knows after those who are there, each once', () => {
  const present = people('AB');
  // B is present already and C comes twice, so C and D are added. The count is max(7, 2) + 2 = 9.
  const merged = mergeDisplayAudiences(present, 7, people('BCCD'));
  expect(merged).toEqual({ audiences: people('ABCD'), count: 9, virtualIds: new Set('CD') });
  // With nobody to add, the very same array comes back, which toBe checks by identity.
  expect(mergeDisplayAudiences(present, undefined, people('A')).audiences).toBe(present);
});

test('orders viewers by what they have given, and equals by their arrival', () => {
  const contributions = new Map(
    Object.entries({ b: [5, '2026-01-02'], c: [5, '2026-01-01'], d: [9, null], f: [0, '2026-01-03'] }).map(
      ([id, [score, firstJoinedAt]]) => [id, { score, firstJoinedAt }],
    ),
  ) as unknown as LiveContributions;
  const order = (known?: LiveContributions) =>
    sortAudienceByContribution(people('abcdef'), known)
      .map(({ userID }) => userID)
      .join('');
  // d leads with 9. c and b both have 5, and c came earlier. f, a and e have 0, but f has a date,
  // and a and e keep their given order.
  expect(order(contributions)).toBe('dcbfae');
  expect(order()).toBe('abcdef');
});

const room = { roomId: 'r', sessionId: 's' };

test('loses no like of a long burst, and resends a failed batch under its own name', async () => {
  vi.useFakeTimers();
  let failures = 2;
  const sent: { batchId: string; count: number }[] = [];
  const done = reportLikes({
    ...room,
    count: 250,
    isCurrent: () => true,
    async send(batch) {
      // Fails the batch of 50 twice, so its third and last attempt succeeds.
      if (batch.count === 50 && failures-- > 0) throw new Error('down');
      sent.push(batch);
    },
  });
  await vi.runAllTimersAsync();
  await done;
  // Successful sends are recorded, so the batch of 50 comes last after its waits.
  expect(sent.map(({ count }) => count)).toEqual([100, 100, 50]);
  expect(new Set(sent.map(({ batchId }) => batchId)).size).toBe(3);
});

test('gives up after three attempts, and at once when the room has changed', async () => {
  vi.useFakeTimers();
  const send = vi.fn(async () => {
    throw new Error('down');
  });
  // The expectation is attached before the timers run, so the rejection has a handler when it
  // comes.
  const failed = expect(reportLikes({ ...room, count: 1, isCurrent: () => true, send })).rejects.toThrow();
  await vi.runAllTimersAsync();
  await failed;
  // All three attempts carried an identical batch, id included.
  expect(new Set(send.mock.calls.map(([batch]: unknown[]) => JSON.stringify(batch))).size).toBe(1);
  expect(send).toHaveBeenCalledTimes(3);

  let isThere = true;
  const left = reportLikes({ ...room, count: 1, isCurrent: () => isThere, send });
  // The first attempt has already gone out synchronously. After its wait the loop sees the change
  // and ends without an error, making 3 + 1 = 4 calls.
  isThere = false;
  await vi.runAllTimersAsync();
  await left;
  expect(send).toHaveBeenCalledTimes(4);
});
