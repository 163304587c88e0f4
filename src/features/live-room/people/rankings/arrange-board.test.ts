/*
 * Checks the split of a board into podium and rest with ranks 1, 2, 2 and 4, where nobody is
 * third.
 */
import type { LiveRoomRankingItem } from '@orlavo/shared-types/live-streaming';
import { expect, test } from 'vitest';
import { arrangeBoard } from './arrange-board';

test('lists everybody who has no place on the podium, also with the rank of one who has', () => {
  const [first, second, alsoSecond, fourth] = [1, 2, 2, 4].map((rank) => ({ rank }) as LiveRoomRankingItem);
  const items = [first, second, alsoSecond, fourth] as LiveRoomRankingItem[];
  expect(arrangeBoard(items)).toEqual({
    podium: [first, second, undefined],
    others: [alsoSecond, fourth],
  });
  // toEqual compares by content and the two seconds are alike, so only identity shows which was
  // left over.
  expect(arrangeBoard(items).others[0]).toBe(alsoSecond);
});
