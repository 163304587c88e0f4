/*
 * Runs a table of invitation records through checkRecords. Each row names a case, a schema, an
 * input and an outcome: 'accepted', 'refused', or the exact value that parsing has to give. The
 * rows for codes pin down cleaning, length and allowed characters, while the others cover the
 * summary, the paged history and the pairing of an error's code with its status.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  invitationBusinessErrorSchema,
  invitationCodeSchema,
  invitationHistoryQuerySchema,
  invitationHistoryResponseSchema,
  invitationSummarySchema,
} from '.';

const friend = { displayName: 'Mei', invitedAt: '2026-01-01T00:00:00Z' };

describe('invitations', () => {
  // A missing nextCursor is refused although null is accepted, so a page has to state its end
  // explicitly.
  checkRecords([
    ['a typed code', invitationCodeSchema, ' ab23 ', { gives: 'AB23' }],
    ['digits only', invitationCodeSchema, '0011', 'accepted'],
    ['letters only', invitationCodeSchema, 'ABCD', 'refused'],
    ['a look-alike', invitationCodeSchema, 'AB20', 'refused'],
    ['a code of five', invitationCodeSchema, 'AB234', 'refused'],
    [
      'three recent friends',
      invitationSummarySchema,
      { inviteCode: 'ab23', invitedCount: 3, recentInvitations: [friend, friend, friend] },
      'refused',
    ],
    ['a page by default', invitationHistoryQuerySchema, {}, { gives: { limit: 20 } }],
    ['the last page', invitationHistoryResponseSchema, { items: [friend], nextCursor: null }, 'accepted'],
    ['a page without an end', invitationHistoryResponseSchema, { items: [friend] }, 'refused'],
    [
      'the status of another code',
      invitationBusinessErrorSchema,
      { code: 'INVITATION_CODE_INVALID', status: 'self_referral', message: 'No' },
      'refused',
    ],
  ]);
});
