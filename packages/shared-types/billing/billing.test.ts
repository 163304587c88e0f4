/*
 * Checks how the billing schemas treat surplus, missing and unfamiliar data in server answers, and
 * blank ids in a sync request. A single text activation serves as the base, and the rows spread it
 * with one difference at a time. An expected `gives` compares the parsed output, which matters
 * where parsing changes the input instead of refusing it.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  appBootstrapResponseSchema,
  consultationActivationResponseSchema,
  consultationEndResponseSchema,
  consultationStateResponseSchema,
  textConsultationSyncRequestSchema,
} from '.';

describe('consultation answers', () => {
  const activation = {
    order: {
      orderId: 'o1',
      scene: 'TEXT',
      status: 'ACTIVE',
      endReason: null,
      masterId: 'm1',
      startedAt: '2026-01-01T00:00:00Z',
      endedAt: null,
    },
    walletSnapshot: { availableCoins: 3, balancePermanent: 3, balanceDaily: 0, nextGrantAt: null },
    ruleSnapshot: {
      scene: 'TEXT',
      unitCoins: 50,
      stepMinutes: null,
      maxMasterReplies: 10,
      validDurationHours: 24,
    },
    settlementSnapshot: {
      chargedCoins: 50,
      consumedCoins: 50,
      voiceDurationSec: 0,
      textMasterReplyCount: 0,
      textExpireAt: null,
    },
    clientHints: {
      serverNow: '2026-01-01T00:00:00Z',
      currentStepEndsAt: null,
      remainingStepSeconds: null,
      nextChargeCoins: null,
      estimatedVoiceMinutes: 0,
      estimatedTextRounds: 0,
      remainingTextMasterReplies: 10,
      failReasonCode: null,
      failReasonText: null,
      warningCode: null,
      warningText: null,
    },
  };
  // The two extra flags make this a valid end answer. Parsed as an activation it is still
  // accepted, but the flags are dropped, so the output equals `activation` again.
  const ended = { ...activation, ended: true, autoClosed: false };
  // The wallet rows form a pair: null is refused on activation and accepted at the end. The
  // unknown 'EVENT' link type yields an empty list, not an error, through the fallback on
  // `announcements`. An absent message id passes, but one made of a single space does not.
  checkRecords([
    ['an activation', consultationActivationResponseSchema, ended, { gives: activation }],
    ['a state says whether it closed', consultationStateResponseSchema, activation, 'refused'],
    [
      'an activation needs the wallet',
      consultationActivationResponseSchema,
      { ...activation, walletSnapshot: null },
      'refused',
    ],
    ['an end does not', consultationEndResponseSchema, { ...ended, walletSnapshot: null }, 'accepted'],
    [
      'half a coin',
      consultationActivationResponseSchema,
      { ...activation, walletSnapshot: { ...activation.walletSnapshot, availableCoins: 1.5 } },
      'refused',
    ],
    [
      'an announcement of a new kind',
      appBootstrapResponseSchema.shape.announcements,
      [{ code: 'spring', title: 'Spring', linkType: 'EVENT' }],
      { gives: [] },
    ],
    ['a sync without messages', textConsultationSyncRequestSchema, {}, 'accepted'],
    ['a sync with a blank message', textConsultationSyncRequestSchema, { customerMessageId: ' ' }, 'refused'],
  ]);
});
