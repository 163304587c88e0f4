/*
 * Builds consultation states for tests, with times counted in minutes from one fixed instant.
 */
import type { ConsultationOrderStatus, ConsultationStateResponse } from '@orlavo/shared-types/billing';

/**
 * Fractions work too: minute(1.5) adds 90,000 ms to 10:00 UTC and gives 10:01:30.
 */
export const minute = (count: number) => new Date(Date.UTC(2026, 0, 1, 10) + count * 60_000).toISOString();

/** What the room reads of an order of five replies. */
export const stateOf = (status: ConsultationOrderStatus, { orderId = 'A', at = 0, replies = 0 } = {}) =>
  ({
    order: { orderId, status },
    ruleSnapshot: { maxMasterReplies: 5 },
    settlementSnapshot: { textMasterReplyCount: replies, textFirstResponseDeadlineAt: minute(1.5) },
    clientHints: {
      serverNow: minute(at),
      currentStepEndsAt: minute(125),
      remainingTextMasterReplies: 5 - replies,
    },
  }) as ConsultationStateResponse;
