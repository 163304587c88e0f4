/*
 * Asks whether a user may review a master, and if wished asks again while the order is still
 * missing. It also holds the answer that stands for an unknown master and the message key for each
 * reason.
 */
import type { ReviewEligibility, ReviewEligibilityReason } from '@orlavo/shared-types/review';
import { systemClock } from '@/core/time/clock';
import { getMasterReviewEligibility } from './master-review.service';

/**
 * Counts the first request as well: four requests with three waits between them, 2400 ms of
 * waiting at most.
 */
const ATTEMPTS = 4;
const RETRY_MS = 800;

export interface EligibilityOptions {
  // Right after a consultation its order may not be completed yet.
  retryOnMissingCompletedOrder?: boolean;
}

export const loadReviewEligibility = (masterId: string, options?: EligibilityOptions) =>
  askEligibility(() => getMasterReviewEligibility(masterId), options);

/**
 * Takes the request as a function, so that the same retry rule can serve another source. An error
 * from ask isn't retried but goes straight to the caller.
 */
export async function askEligibility(
  ask: () => Promise<{ eligibility: ReviewEligibility }>,
  { retryOnMissingCompletedOrder = false }: EligibilityOptions = {},
): Promise<ReviewEligibility> {
  for (let attemptsLeft = retryOnMissingCompletedOrder ? ATTEMPTS : 1; ; attemptsLeft--) {
    const { eligibility } = await ask();
    if (attemptsLeft === 1 || eligibility.canSubmit || eligibility.reason !== 'no_completed_order')
      return eligibility;
    await systemClock.wait(RETRY_MS);
  }
}

export const masterUnavailable = (masterId: string): ReviewEligibility => ({
  masterId,
  canSubmit: false,
  reason: 'master_not_found',
  masterOrder: null,
  masterChatSessionId: null,
  existingReviewId: null,
});

const MESSAGES = {
  already_reviewed: 'alreadyReviewed',
  no_completed_order: 'noCompletedOrder',
  master_not_found: 'masterUnavailable',
  eligible: 'default',
} as const;

/**
 * Without a reason the key ends in default, the same as for eligible.
 */
export const toEligibilityMessageKey = (reason?: ReviewEligibilityReason) =>
  `detail.review.messages.${reason ? MESSAGES[reason] : 'default'}` as const;
