import type { BillingEligibilityResponse, BillingRuleSnapshot } from '@orlavo/shared-types/billing';
import { isInsufficientBalanceBillingCode } from './billing-messages';

/** What a button says that a consultation costs: as a whole, or for each step of a call. */
export interface ShownPrice {
  unitCoins?: number | null;
  stepMinutes?: BillingRuleSnapshot['stepMinutes'];
}

/** Whether a press has to be repeated at the price that the server names. Other reasons against it come first. */
export function hasOtherPrice(
  { eligible, clientHints, ruleSnapshot }: BillingEligibilityResponse,
  shown: ShownPrice,
): boolean {
  const isForSale = eligible || isInsufficientBalanceBillingCode(clientHints.failReasonCode);
  const isSame =
    ruleSnapshot.unitCoins === shown.unitCoins &&
    (ruleSnapshot.stepMinutes ?? 1) === (shown.stepMinutes ?? 1);
  return isForSale && !isSame;
}
