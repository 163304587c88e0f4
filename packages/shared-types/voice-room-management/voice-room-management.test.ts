/*
 * Table tests for the management schemas: each row names a case, gives a schema and an input, and
 * states the outcome, either a refusal or the exact parsed value. The `gives` rows matter most,
 * since they show what parsing adds to or converts in the input.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  voiceRoomManagementActionRequestSchema,
  voiceRoomManagementBlacklistResponseSchema,
  voiceRoomManagementInviteRequestSchema,
  voiceRoomManagementRecordListQuerySchema,
  voiceRoomManagementRecordSchema,
  voiceRoomManagementRestrictionUpdatedEventSchema,
} from '.';

const now = '2026-01-01T00:00:00Z';
/**
 * Leaves `metadata` out on purpose: the row that parses it expects `metadata: {}` to be filled in.
 */
const record = {
  recordId: 'm1',
  roomId: 'r1',
  sessionId: 's1',
  generation: 1,
  actorUserId: 'u1',
  targetUserId: 'u2',
  action: 'mic_ban',
  createdAt: now,
};
/**
 * Has no `stream`, so its row can show that parsing adds `stream: 'management'`. Another row swaps
 * only `kind`, which makes that value the sole cause of the refusal.
 */
const update = {
  type: 'voice-room.management.updated',
  eventId: 'e1',
  roomId: 'r1',
  sentAt: now,
  payload: { sessionId: 's1', generation: 1, targetUserId: 'u2', kind: 'mic_ban', active: true },
};

describe('room management records', () => {
  checkRecords([
    [
      'another blacklist limit',
      voiceRoomManagementBlacklistResponseSchema,
      { items: [], limit: 499 },
      'refused',
    ],
    ['a bare record', voiceRoomManagementRecordSchema, record, { gives: { ...record, metadata: {} } }],
    ['seat 10', voiceRoomManagementInviteRequestSchema, { targetUserId: 'u2', seatIndex: 10 }, 'refused'],
    ['a limit as text', voiceRoomManagementRecordListQuerySchema, { limit: '20' }, { gives: { limit: 20 } }],
    ['no limit', voiceRoomManagementRecordListQuerySchema, {}, { gives: { limit: 50 } }],
    [
      'an unconfirmed action',
      voiceRoomManagementActionRequestSchema,
      { targetUserId: 'u2', confirm: false },
      'refused',
    ],
    [
      'an update without a stream',
      voiceRoomManagementRestrictionUpdatedEventSchema,
      update,
      { gives: { ...update, stream: 'management' } },
    ],
    [
      'an update of hidden messages',
      voiceRoomManagementRestrictionUpdatedEventSchema,
      { ...update, payload: { ...update.payload, kind: 'message_hide' } },
      'refused',
    ],
  ]);
});
