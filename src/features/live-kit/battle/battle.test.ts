/*
 * Pins down the pure battle rules: time left, order of hosts, top givers, share of the bar and
 * outcome. The clock is passed in, so no timers or mocks are needed.
 */
import { expect, test } from 'vitest';
import {
  judge,
  leftShare,
  orderBattleUsersBySeatPosition,
  remainingBattleSeconds,
  topContributors,
} from './battle';

/**
 * In seconds, like the second argument of `remainingBattleSeconds`.
 */
const NOW = 1_800_000_000;

// The odd 400 milliseconds are floored away. In the start-alone case, the zero end and the NaN
// duration are both skipped, which leaves 300 - 60 = 240.
test.each([
  ['an end in seconds', { endTime: NOW + 90 }, 90],
  ['an end in milliseconds', { endTime: (NOW + 90) * 1000 + 400 }, 90],
  ['a start and a duration', { startTime: NOW - 60, config: { duration: 180 } }, 120],
  ['a start alone', { startTime: NOW - 60, endTime: 0, duration: Number.NaN }, 240],
  ['no times', {}, 300],
  ['an end that is over', { endTime: NOW - 5 }, 0],
])('the time left of a battle with %s', (_case, times, seconds) => {
  expect(remainingBattleSeconds({ battleID: 'b', ...times }, NOW)).toBe(seconds);
});

test('has the hosts in the order of their pictures, without whom has no seat', () => {
  const users = ['lin', 'chen', 'mali'].map((userID) => ({ userID }));
  const seat = (userID: string, index: number, x: number) => ({
    index,
    userInfo: { userID },
    region: { x, y: 0, w: 360, h: 640 },
  });
  // The second seat of `lin` lies further left but comes later in the list, so it must neither
  // count nor add a second entry.
  const seats = [seat('lin', 0, 360), seat('chen', 1, 0), seat('lin', 2, 0)];
  expect(orderBattleUsersBySeatPosition(users, seats).map(({ userID }) => userID)).toEqual(['chen', 'lin']);
});

test('counts what was given to one side, the most generous first', () => {
  // `B` gave nothing and `other` is a host, so both drop out. `C` and `D` tie and keep their
  // order.
  const given = { A: 5, B: 0, C: 7, D: 7, other: 3 };
  const contributors = Object.entries(given).map(([userID, score]) => ({
    hostUserID: 'own',
    userID,
    score,
    nickname: userID,
  }));
  const hosts = [{ userID: 'own' }, { userID: 'other' }];
  expect(topContributors(contributors, 'own', hosts).map(({ userID }) => userID)).toEqual(['C', 'D', 'A']);
});

test.each([
  [0, 0, 0.5, 'draw'],
  [10, 10, 0.5, 'draw'],
  [1, 99, 0.15, 'defeat'],
  [99, 1, 0.85, 'victory'],
])('%i to %i', (own, other, share, outcome) => {
  const scores = new Map([
    ['own', own],
    ['other', other],
  ]);
  expect(leftShare(own, other)).toBe(share);
  expect(judge(scores, [{ userID: 'own' }, { userID: 'other' }], 'own')).toBe(outcome);
});
