/*
 * Checks the grouping, the session heading and the room label on records made up in memory.
 */
import type { VoiceRoomManagementRecord } from '@orlavo/shared-types/voice-room-management';
import { expect, test } from 'vitest';
import { formatSession, getRoomLabel, groupRecords } from './moderation-records';

/**
 * The session number is also the hour, in local time, so a higher session is a newer one:
 * record(11, 40) belongs to s11 at 11:40.
 */
const record = (session: number, minute: number, more: Partial<VoiceRoomManagementRecord> = {}) =>
  ({
    roomId: 'r1',
    sessionId: `s${session}`,
    action: 'chat_mute',
    createdAt: new Date(2026, 0, 1, session, minute).toISOString(),
    metadata: {},
    ...more,
  }) as VoiceRoomManagementRecord;

test('shows the ten newest sessions, without invitations and lost seats', () => {
  const records = Array.from({ length: 12 }, (_, session) => [
    record(session, 5),
    record(session, 40),
  ]).flat();
  // At 13:00 and 14:00 these would be the two newest sessions and head the list if their actions
  // were not filtered out.
  const hidden = [record(13, 0, { action: 'invite_sent' }), record(14, 0, { action: 'seat_remove' })];
  const groups = groupRecords([...records, ...hidden]);
  expect(groups.map(({ key }) => key)).toEqual([11, 10, 9, 8, 7, 6, 5, 4, 3, 2].map((n) => `r1:s${n}`));
  expect(groups[0] && formatSession(groups[0], 'en-GB')).toBe('01/01/2026 11:05 - 11:40');
});

// In the third case the blank title is not null, so roomName is never looked at and the room id is
// used.
test.each([
  [{ roomTitle: ' Tea ' }, 'Tea'],
  [{ roomTitle: null, roomName: 'Stars' }, 'Stars'],
  [{ roomTitle: ' ', roomName: 'Stars' }, 'r1'],
  [{}, 'r1'],
])('names the room of %j', (metadata, label) => {
  expect(getRoomLabel(record(1, 1, { metadata }))).toBe(label);
});
