/*
 * Checks how the ended room's address is read, when earnings are accepted, and how the duration is
 * written.
 */
import { expect, test } from 'vitest';
import { formatLiveRoomEndedDuration, parseLiveRoomEndedRouteParams } from './ended-route';

/**
 * A valid host's address with untidy values: a padded name, a fractional count and a negative one.
 */
const HOST = {
  roomId: 'r1',
  category: 'love',
  hostName: ' Moon talk ',
  createdAt: '2026-05-01T10:00:00.000Z',
  updatedAt: '2026-05-01T10:05:09.000Z',
  mediaMode: 'voice',
  role: 'host',
  audienceCount: '7.9',
  totalLikes: '-4',
  giftCount: '3',
  benefitAmount: '12.5',
};

test('reads a room from its address, and nothing from an address that names none', () => {
  expect(parseLiveRoomEndedRouteParams(HOST)).toMatchObject({
    hostName: 'Moon talk',
    audienceCount: 7,
    totalLikes: 0,
    endedSummary: { giftCount: 3, benefitAmount: '12.5' },
  });
  // Each case spoils one required field, which must be enough to refuse the whole address.
  for (const broken of [{ mediaMode: 'Voice' }, { createdAt: 'soon' }, { roomId: '..' }, { hostName: ' ' }])
    expect(parseLiveRoomEndedRouteParams({ ...HOST, ...broken })).toBeNull();
});

// The room itself must still be read here: a refused address would give undefined, which fails
// toBeNull.
test.each([{ benefitAmount: '1.25' }, { benefitAmount: '01' }, { giftCount: '2.5' }, { role: 'audience' }])(
  'shows no earnings with %o',
  (change) => expect(parseLiveRoomEndedRouteParams({ ...HOST, ...change })?.endedSummary).toBeNull(),
);

test.each([
  ['10:05:09', '05:09'],
  ['11:02:03', '01:02:03'],
  ['09:00:00', '00:00'],
  ['soon', '--:--'],
])('a room open from 10:00:00 to %s lasted %s', (end, duration) => {
  expect(formatLiveRoomEndedDuration(HOST.createdAt, `2026-05-01T${end}Z`)).toBe(duration);
});
