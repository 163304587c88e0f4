/*
 * Checks reservationOf with one invitation for seat 3: the same object comes back for that seat
 * while empty, null for seat 4, and null once somebody sits on seat 3.
 */
import { expect, test } from 'vitest';
import { emptySeat, takenSeat } from '../testing/room';
import { reservationOf } from './seat-items';

test('a seat is held for whoever was invited to it, until somebody sits there', () => {
  const expiresAt = new Date(Date.now() + 5000).toISOString();
  const invited = {
    inviteId: 'i1',
    seatIndex: 3,
    targetUserId: 'mei',
    displayName: 'Mei',
    avatarUrl: null,
    expiresAt,
  };
  expect(reservationOf(emptySeat(3), invited)).toBe(invited);
  expect(reservationOf(emptySeat(4), invited)).toBeNull();
  expect(reservationOf(takenSeat(3, 'mei', 7), invited)).toBeNull();
});
