/*
 * Exercises the room schemas through the package's index, mostly as a table of inputs and expected
 * outcomes. The fixtures build on each other: seats come from one free seat, and the snapshot
 * holds ten of them. A row spreads a fixture and changes only what it tests, so each fixture must
 * stay valid, or a refusal could come from the wrong cause. The capability parser has its own test
 * at the end.
 */
import { describe, expect, it } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  createVoiceRoomRequestSchema,
  leaveVoiceRoomResponseSchema,
  leaveVoiceRoomSeatRequestSchema,
  parseVoiceRoomCapabilityVersion,
  voiceRoomByIdsQuerySchema,
  voiceRoomIdSchema,
  voiceRoomPasswordSchema,
  voiceRoomRealtimeEventSchema,
  voiceRoomSeatSchema,
  voiceRoomSnapshotSchema,
} from '.';

const now = '2026-01-01T00:00:00Z';
/**
 * Locked but empty, which is allowed, so the first row can add a reservation and still be
 * accepted.
 */
const free = {
  seatIndex: 3,
  userId: null,
  rtcUid: null,
  displayName: null,
  avatarUrl: null,
  muted: false,
  hostMuted: false,
  locked: true,
};
/**
 * Adds the three values that an occupied seat needs. It stays locked, as the spread keeps that.
 */
const taken = { ...free, userId: 'u1', rtcUid: 7, displayName: 'Mali' };
/**
 * Omits the avatar, which a reservation may lack.
 */
const reservation = { expiresAt: now };
/**
 * Gives the seats indexes 0 to 9. `slice(1)` then leaves nine seats that are each valid, so only
 * the length is wrong.
 */
const seats = Array.from({ length: 10 }, (_, seatIndex) => ({ ...free, seatIndex }));
/**
 * Leaves out the optional fields, such as `mediaMode` and `captions`, and also `chatHidden`, which
 * has a default.
 */
const snapshot = {
  room: {
    roomId: 'r1',
    status: 'open',
    hostUserId: 'u1',
    title: 'Tea',
    category: 'chill',
    accessType: 'public',
    coverUrl: null,
    channelName: 'c1',
    createdAt: now,
    updatedAt: now,
  },
  seats,
  audienceCount: 1,
  hotScore: 0,
  stateVersion: 5,
  serverTime: now,
};
/**
 * Has no payload yet: the row that uses it adds one with nine seats and an audience of 4, and
 * expects only the audience to survive.
 */
const delta = {
  stream: 'state',
  type: 'voice-room.state.seat.left',
  eventId: 'e1',
  roomId: 'r1',
  sentAt: now,
  prevVersion: 5,
  nextVersion: 6,
};
/**
 * Names no access type, so it needs no password until its row makes it private.
 */
const create = {
  title: ' Tea ',
  category: 'chill',
  coverUrl: null,
  mediaMode: 'voice',
  captionLanguage: 'en-US',
};

// Expected issues are listed in the order in which the seat check raises them. The row with a
// user's remains gets four: three from the rules for empty seats, then the one for `muted`, which
// applies to any seat.
describe('party room records', () => {
  checkRecords([
    ['an empty locked seat that is held', voiceRoomSeatSchema, { ...free, reservation }, 'accepted'],
    [
      'a seat with half a user',
      voiceRoomSeatSchema,
      { ...free, userId: 'u1' },
      { issues: [['rtcUid', 'userId and rtcUid must both be present or both be null']] },
    ],
    [
      'an empty seat with the remains of its user',
      voiceRoomSeatSchema,
      { ...free, displayName: 'Mali', avatarUrl: 'https://a.example/m.png', hostMuted: true },
      {
        issues: [
          ['displayName', 'empty seats must not include displayName'],
          ['avatarUrl', 'empty seats must not include avatarUrl'],
          ['hostMuted', 'empty seats must not be hostMuted'],
          ['muted', 'host-muted seats must also be muted'],
        ],
      },
    ],
    [
      'a taken seat without a name that is held for another',
      voiceRoomSeatSchema,
      { ...taken, displayName: null, reservation },
      {
        issues: [
          ['displayName', 'occupied seats must include displayName'],
          ['reservation', 'occupied seats must not include a reservation'],
        ],
      },
    ],
    ['a room that says nothing of its chat', voiceRoomSnapshotSchema, snapshot, 'accepted'],
    ['nine seats', voiceRoomSnapshotSchema, { ...snapshot, seats: seats.slice(1) }, 'refused'],
    [
      'a change whose seats are wrong',
      voiceRoomRealtimeEventSchema,
      { ...delta, payload: { seats: seats.slice(1), audienceCount: 4 } },
      { gives: { ...delta, payload: { audienceCount: 4 } } },
    ],
    [
      'ids in one text',
      voiceRoomByIdsQuerySchema,
      { ids: ' a , ,b' },
      {
        gives: { ids: ['a', 'b'] },
      },
    ],
    ['only commas', voiceRoomByIdsQuerySchema, { ids: ' ,,' }, 'refused'],
    ['51 ids', voiceRoomByIdsQuerySchema, { ids: Array.from({ length: 51 }, (_, i) => `${i}`) }, 'refused'],
    ['a room id that leads up', voiceRoomIdSchema, '..', 'refused'],
    ['a room id that is a path', voiceRoomIdSchema, 'a/b', 'refused'],
    ['a room id that hides a path', voiceRoomIdSchema, 'a%2Fb', 'refused'],
    ['a password with leading zeros', voiceRoomPasswordSchema, '000123', 'accepted'],
    ['a password with a letter', voiceRoomPasswordSchema, '12345a', 'refused'],
    [
      'a private room without a password',
      createVoiceRoomRequestSchema,
      { ...create, accessType: 'private' },
      'refused',
    ],
    ['leaving a seat without a body', leaveVoiceRoomSeatRequestSchema, undefined, { gives: {} }],
    ['not having left', leaveVoiceRoomResponseSchema, { left: false, roomId: 'r1' }, 'refused'],
  ]);

  it('takes an unknown client for an old one', () => {
    // `map` also passes the index, which the parser ignores, as it takes one parameter. Texts must
    // match exactly: '3' gives 3, but '03' falls back to 1, and so does '4', since a higher number
    // isn't read as the newest known version.
    const versions = [3, '3', 2, '2', '03', '4', '', undefined].map(parseVoiceRoomCapabilityVersion);
    expect(versions).toEqual([3, 3, 2, 2, 1, 1, 1, 1]);
  });
});
