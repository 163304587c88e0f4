/*
 * Builds the billing view of a consultation for one viewer: order, settlement, wallet and hints
 * for the client's display. It changes nothing and works everything out anew from the order, the
 * replies and the clock, so it has to be called after any change it should show.
 */
import {
  billingClientHintFailReasonCodeSchema,
  type ConsultationOrderEndReason,
  type ConsultationStateResponse,
} from '@orlavo/shared-types/billing';
import type { Person } from '../people/person';
import type { Store } from '../store';
import { estimatesOf } from '../wallet/eligibility';
import { walletOf } from '../wallet/ledger';
import { isRunning, type Ordered, orderSnapshotOf, repliesIn } from './consultations';

const FEW_REPLIES = 2;

/**
 * An ended order whose reason is not listed here counts as closed automatically, such as one that
 * ran out of time or lacked coins.
 */
const BY_A_PERSON: (ConsultationOrderEndReason | null)[] = [
  'USER_HANGUP',
  'USER_CANCEL_BEFORE_TRIGGER',
  'MASTER_HANGUP',
  'MASTER_REJECT',
];

/** Each side is told of their own wallet. */
export function stateFor(store: Store, viewer: Person, consultation: Ordered): ConsultationStateResponse {
  const { order, master } = consultation;
  const walletSnapshot = walletOf(store, viewer);
  const replies = repliesIn(consultation);
  // The first reply makes the whole price count as consumed; later replies add nothing to it.
  const [first] = replies;
  // With a limit of 5 and 3 replies, 2 are left, which is enough to raise the warning while the
  // order runs.
  const repliesLeft = (order.rule.maxMasterReplies ?? 0) - replies.length;
  // Null unless the order is running, which also blanks the countdown and the warning. Remaining
  // time is rounded up, so 1500 ms show as 2 seconds, and it does not go below 0.
  const endsAt = isRunning(consultation) ? order.expiresAt : null;
  return {
    order: orderSnapshotOf(consultation),
    autoClosed: order.endedAt !== null && !BY_A_PERSON.includes(order.endReason),
    walletSnapshot,
    ruleSnapshot: order.rule,
    settlementSnapshot: {
      chargedCoins: order.paidCoins,
      consumedCoins: first ? order.paidCoins : 0,
      voiceDurationSec: 0,
      textMasterReplyCount: replies.length,
      textExpireAt: order.expiresAt,
      textFirstResponseDeadlineAt: order.firstReplyDeadlineAt,
      textFirstRespondedAt: first ? new Date(first.timestamp).toISOString() : null,
      textFirstResponseMessageId: first?.id ?? null,
    },
    clientHints: {
      ...estimatesOf(master, walletSnapshot.availableCoins),
      serverNow: store.clock.iso(),
      currentStepEndsAt: endsAt,
      remainingStepSeconds: endsAt
        ? Math.max(0, Math.ceil((Date.parse(endsAt) - store.clock.now()) / 1000))
        : null,
      nextChargeCoins: null,
      remainingTextMasterReplies: repliesLeft,
      failReasonCode: billingClientHintFailReasonCodeSchema.safeParse(order.endReason).data ?? null,
      failReasonText: null,
      warningCode: endsAt && repliesLeft <= FEW_REPLIES ? 'TEXT_LAST_REPLIES_WARNING' : null,
      warningText: null,
    },
  };
}
