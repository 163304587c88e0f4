import { getErrorCode, getErrorMessage } from '@/core/failure';
import { isRecord } from '@/core/is-record';

export type PurchaseFlowErrorCode =
  | 'purchase_not_started'
  | 'store_purchase_failed'
  | 'purchase_verification_failed'
  | 'purchase_result_sync_failed'
  | 'store_price_unavailable'
  | 'store_price_changed'
  | 'account_changed';

export type RechargeFailureReason =
  | PurchaseFlowErrorCode
  | 'user_cancelled'
  | 'pending'
  | 'unfinished_purchase'
  | 'wallet_refresh_failed'
  | 'unknown';

/** Its code names the stage at which a recharge ended, which says whether money may have moved. */
export class PurchaseFlowError extends Error {
  override name = 'PurchaseFlowError';

  constructor(
    readonly code: PurchaseFlowErrorCode,
    override readonly cause: unknown,
  ) {
    super(getErrorMessage(cause) || code);
  }
}

export const isPurchaseFlowError = (error: unknown): error is PurchaseFlowError =>
  error instanceof PurchaseFlowError;

/** The stage that raised it first keeps it. */
export const wrapPurchaseFlowError = (code: PurchaseFlowErrorCode, cause: unknown): PurchaseFlowError =>
  isPurchaseFlowError(cause) ? cause : new PurchaseFlowError(code, cause);

export const getPurchaseErrorCause = (error: unknown): unknown =>
  isPurchaseFlowError(error) ? error.cause : error;

export const createUserCancelledError = (message: string): Error =>
  Object.assign(new Error(message), { code: 'E_USER_CANCELLED', responseCode: 1 });

function saysCancelled(fields: unknown): boolean {
  const code = getErrorCode(fields) ?? '';
  return (
    /^(E_)?USER_CANCELLED$/.test(code.trim().toUpperCase()) ||
    code === 'user-cancelled' ||
    (isRecord(fields) && fields.responseCode === 1)
  );
}

export function isUserCancelledPurchaseError(error: unknown): boolean {
  if (!(error instanceof Error)) return false;
  if (saysCancelled(error)) return true;
  // Some stores pack their answer into the message.
  try {
    return saysCancelled(JSON.parse(error.message));
  } catch {
    return false;
  }
}

/** A parent has to agree to the purchase, or a bank, or it is paid in cash. The store delivers it then. */
export const isPurchaseAwaitingApproval = (error: unknown): boolean => getErrorCode(error) === 'pending';

export const isGooglePlaySkuNotFoundError = (error: unknown): boolean =>
  getErrorCode(error) === 'sku-not-found';

export const isGooglePlayProductQueryInternalError = (error: unknown): boolean =>
  getErrorCode(error) === 'query-product';

export const STORE_OUTCOME_UNKNOWN = 'outcome-unknown';

/** The store's sheet has failed, and the store couldn't be asked whether it took the money. */
export const isStoreOutcomeUnknownError = (error: unknown): boolean =>
  getErrorCode(error) === STORE_OUTCOME_UNKNOWN;

export function getRechargeFailureReason(error: unknown): RechargeFailureReason {
  if (isUserCancelledPurchaseError(getPurchaseErrorCause(error))) return 'user_cancelled';
  return isPurchaseFlowError(error) ? error.code : 'unknown';
}

/** After these the coins may still come. */
export const isRechargeRecoveryFailureReason = (reason: string): boolean =>
  reason === 'pending' || reason === 'unfinished_purchase';
