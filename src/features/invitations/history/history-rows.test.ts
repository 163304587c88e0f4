/*
 * Checks that overlapping history pages merge into one list with distinct keys, and that
 * invitation dates read as expected in three languages.
 */
import { expect, it } from 'vitest';
import { formatInvitationDate, formatInvitationTime } from '../server/invitation-dates';
import { flattenHistoryPages, historyRecordKey } from './history-rows';

/**
 * Built from local date parts, where month 4 is May. Seven minutes past midnight would expose an
 * hour written as 24.
 */
const invitedAt = new Date(2024, 4, 3, 0, 7).toISOString();

it('shows a person of two pages once, and every legacy record', () => {
  const [a, b] = [
    { displayName: 'A', invitedAt, nodeId: 'n1' },
    { displayName: 'B', invitedAt, nodeId: 'n2' },
  ];
  const legacy = { displayName: 'L', invitedAt };
  const rows = flattenHistoryPages([
    { items: [a, b], nextCursor: '2' },
    { items: [b, legacy, legacy], nextCursor: null },
  ]);
  expect(rows).toEqual([a, b, legacy, legacy]);
  // The two legacy records are equal, so just their index, 2 or 3, keeps their keys apart.
  expect(new Set(rows.map(historyRecordKey)).size).toBe(4);
});

it.each([
  ['en', '05/03/2024', '03 May 2024, 00:07'],
  ['ms', '03/05/2024', '03 Mei 2024, 00:07'],
  ['km', '03/05/2024', '03 ឧសភា 2024, 00:07'],
])('writes dates in %s', (locale, date, time) => {
  expect([formatInvitationDate(invitedAt, locale), formatInvitationTime(invitedAt, locale)]).toEqual([
    date,
    time,
  ]);
});
