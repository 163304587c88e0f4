/*
 * Checks who holds a seat and which seat an invitation goes to, with reservations that end a few
 * seconds from now.
 */
import { expect, test } from 'vitest';
import { emptySeat, roomSnapshot, takenSeat } from '../testing/room';
import { findFreeSeatIndex, reservationOf } from './seat-items';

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
  // The same invitation means nothing for another seat.
  expect(reservationOf(emptySeat(4), invited)).toBeNull();
  expect(reservationOf(takenSeat(3, 'mei', 7), invited)).toBeNull();
});

test('people are asked to the chosen seat while it is free, and then to the first that is', () => {
  // Seat 1 is held and seat 2 locked, so neither counts as free although nobody sits there.
  const held = { ...emptySeat(1), reservation: { expiresAt: new Date(Date.now() + 5000).toISOString() } };
  const others = [held, { ...emptySeat(2), locked: true }];
  expect(findFreeSeatIndex(roomSnapshot({ seats: others }), 5)).toBe(5);
  const seats = [...others, takenSeat(5, 'mei', 7)];
  // With the chosen seat 5 taken, 1 and 2 are passed over and 3 is the first left.
  expect(findFreeSeatIndex(roomSnapshot({ seats }), 5)).toBe(3);
  const full = Array.from({ length: 10 }, (_, index) => takenSeat(index, `guest-${index}`, index));
  expect(findFreeSeatIndex(roomSnapshot({ seats: full }), 5)).toBeNull();
});
