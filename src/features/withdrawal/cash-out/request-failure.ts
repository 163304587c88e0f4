/*
 * Turns a failed payout request into a message and a verdict on whether money may have left, by
 * which `confirm` decides whether to clear the amount.
 */
import { isPaidRefusal } from '@/services/paid-command';
import { resolveWithdrawSubmitErrorMessage } from '../controls/submit-errors';
import type { WithdrawalTexts } from '../controls/texts';

/** A known code is a refusal, whatever its status. */
export function describeRequestFailure(error: unknown, t: WithdrawalTexts) {
  const refusal = resolveWithdrawSubmitErrorMessage(error, null, t);
  // Doubt counts as possibly paid: only a known code or a paid refusal rules it out.
  const mayBePaid = refusal === null && !isPaidRefusal(error);
  return {
    mayBePaid,
    message: refusal ?? t(mayBePaid ? 'withdraw.confirm.outcomeUnknown' : 'withdraw.confirm.submitFailed'),
  };
}
