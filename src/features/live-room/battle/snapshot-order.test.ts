/*
 * Pins down which of two answers about a room's battle survives: by revision within one battle, by
 * the turn of the request between two.
 */
import type { LivePkRoomResponse } from '@orlavo/shared-types/live-streaming';
import { expect, test } from 'vitest';
import { createSnapshotOrder } from './create-snapshot-order';

const answer = (pkSessionId: string, revision: number) =>
  ({ pk: { pkSessionId, revision } }) as LivePkRoomResponse;

test('keeps the newest of what the server has said, in whatever order it arrives', () => {
  const { begin, tag, choose } = createSnapshotOrder();
  // Turns 1, 2 and 3, answered below in another order.
  const [first, second, third] = [begin(), begin(), begin()];
  const newest = tag(answer('a', 5), second);
  expect(choose(undefined, newest)).toBe(newest);
  expect(choose(newest, tag(answer('a', 4), third))).toBe(newest);
  // An equal revision keeps the held object, yet moves the latest taken turn from 2 to 3.
  expect(choose(newest, tag(answer('a', 5), third))).toBe(newest);
  // Revision 9 doesn't help here: it belongs to another battle, and turn 1 is behind turn 3.
  expect(choose(newest, tag(answer('b', 9), first))).toBe(newest);
  const next = tag(answer('b', 1), begin());
  expect(choose(newest, next)).toBe(next);
  expect(choose(next, tag({ pk: null }, third))).toBe(next);
});

test('an answer about one battle never brings it back in place of another', () => {
  const { begin, tag, choose } = createSnapshotOrder();
  const held = tag(answer('b', 1), begin());
  expect(choose(held, tag(answer('a', 9), begin('a')))).toBe(held);
  // With nothing held, the outcome is a new empty answer, hence toEqual and not toBe.
  expect(choose(undefined, tag(answer('a', 9), begin('a')))).toEqual({ pk: null });
});
