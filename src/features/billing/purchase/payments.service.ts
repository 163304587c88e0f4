/*
 * Carries the app's payment requests to the server and checks them both ways. A body is parsed by
 * its schema before it leaves, so a malformed one fails without a request, and an answer is parsed
 * before the caller gets it. Paths are placed under `/payments` by two small helpers, and nothing
 * is kept between calls. Errors go to the caller, who decides whether to retry, recover or tell
 * the user; the one failure swallowed here is that of a wallet refresh.
 */
import {
  type AppleIapConsumptionConsentRequest,
  appleIapConfirmResponseSchema,
  appleIapConsumptionConsentRequestSchema,
  appleIapConsumptionConsentResponseSchema,
  appleIapIntentResponseSchema,
  appleIapRecheckResponseSchema,
  type ConfirmAppleIapIntentRequest,
  type CreateAppleIapIntentRequest,
  type CreateNativePaymentOrderRequest,
  confirmAppleIapIntentRequestSchema,
  createAppleIapIntentRequestSchema,
  createNativePaymentOrderRequestSchema,
  createNativePaymentOrderResponseSchema,
  myEntitlementsResponseSchema,
  nativePaymentOrderStatusResponseSchema,
  type PaymentPlatform,
  paymentPurchaseHistoryResponseSchema,
  paymentsListProductsResponseSchema,
  type RecoverAppleIapRequest,
  recoverAppleIapRequestSchema,
  recoverAppleIapResponseSchema,
  type UpdateAppleIapIntentOutcomeRequest,
  updateAppleIapIntentOutcomeRequestSchema,
  type VerifyPurchaseRequest,
  verifyPurchaseRequestSchema,
  verifyPurchaseResponseSchema,
} from '@orlavo/shared-types/payment';
import { type ApiRequestOptions, apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';
import { lenient } from '@/services/api/lenient';
import { refreshBillingSnapshot } from '../balance/billing.service';
import { logFailure } from '../log';

// The server asks the store before it answers.
const PATIENT = { timeout: 60_000 };
/**
 * Shared by the read and the write of the consent, which differ just in the method.
 */
const CONSENT_PATH = '/apple-iap/consumption-consent';

/**
 * Callers give the path from `/payments` on, with its leading slash.
 */
const get = (path: string, options?: ApiRequestOptions) => apiGet(buildApiUrl(`/payments${path}`), options);
const post = (path: string, body?: object, options?: ApiRequestOptions) =>
  apiPost(buildApiUrl(`/payments${path}`), body, options);

/**
 * The product list and the purchase history are read through `lenient`; the answers that settle a
 * single purchase use their schemas as they are.
 */
export async function listPaymentProducts(platform: PaymentPlatform) {
  return lenient(paymentsListProductsResponseSchema).parse(await get(`/products?platform=${platform}`));
}

/**
 * Waits up to 60,000 ms, one minute. A timeout doesn't say whether the coins were granted, so
 * callers keep the purchase unfinished and send the same one again.
 */
export async function verifyPurchase(request: VerifyPurchaseRequest) {
  const body = verifyPurchaseRequestSchema.parse(request);
  return verifyPurchaseResponseSchema.parse(await post('/purchases/verify', body, PATIENT));
}

/**
 * Creates the order without the long timeout, unlike the calls that verify a purchase.
 */
export async function createNativePaymentOrder(request: CreateNativePaymentOrderRequest) {
  const body = createNativePaymentOrderRequestSchema.parse(request);
  return createNativePaymentOrderResponseSchema.parse(await post('/native/orders', body));
}

/**
 * More than a read: when the server asks for it, the wallet is refreshed before the status is
 * returned, so the caller finds the new balance in place. A caller that polls on after that
 * triggers the refresh again.
 */
export async function getNativePaymentOrderStatus(orderId: string) {
  const status = nativePaymentOrderStatusResponseSchema.parse(await get(apiPath`/native/orders/${orderId}`));
  // The coins are granted, whether the balance can be read or not.
  if (status.clientAction === 'refresh_wallet')
    await refreshBillingSnapshot().catch(logFailure('purchase_result_sync_failed'));
  return status;
}

interface PurchaseHistoryOptions {
  limit?: number;
  cursor?: string | null;
  includePending?: boolean;
  includeAppleIssues?: boolean;
}

export async function listPurchaseHistory(options: PurchaseHistoryOptions = {}) {
  // `false` and an empty cursor become null, so the request never says `includePending=false`.
  // `limit` is passed as it is: 0 stays 0, and a missing one stays undefined.
  const params = {
    limit: options.limit,
    cursor: options.cursor || null,
    includePending: options.includePending || null,
    includeAppleIssues: options.includeAppleIssues || null,
  };
  return lenient(paymentPurchaseHistoryResponseSchema).parse(await get('/purchases/history', { params }));
}

export async function getMyEntitlements() {
  return myEntitlementsResponseSchema.parse(await get('/entitlements/me'));
}

/**
 * The request id comes from the caller. `buyFromApple` makes a new one for each attempt, so two
 * presses are two intents.
 */
export async function createAppleIapIntent(request: CreateAppleIapIntentRequest) {
  const body = createAppleIapIntentRequestSchema.parse(request);
  return appleIapIntentResponseSchema.parse(await post('/apple-iap/intents', body));
}

/**
 * Ties the store's credential to the intent named in the path. The answer also says whether the
 * client may finish the purchase, so it has to be read before anything is finished at the store.
 */
export async function confirmAppleIapIntent(intentId: string, request: ConfirmAppleIapIntentRequest) {
  const body = confirmAppleIapIntentRequestSchema.parse(request);
  const path = apiPath`/apple-iap/intents/${intentId}/confirm`;
  return appleIapConfirmResponseSchema.parse(await post(path, body, PATIENT));
}

/**
 * Tells the server how the sheet ended on the device, for example `cancelled` or `timeout`. It
 * confirms no payment; that is left to `confirmAppleIapIntent` and `recoverAppleIap`.
 */
export async function recordAppleIapIntentOutcome(
  intentId: string,
  request: UpdateAppleIapIntentOutcomeRequest,
) {
  const body = updateAppleIapIntentOutcomeRequestSchema.parse(request);
  return appleIapIntentResponseSchema.parse(
    await post(apiPath`/apple-iap/intents/${intentId}/outcome`, body),
  );
}

/**
 * Sends no body, as the id in the path says it all.
 */
export async function requestAppleIapRecheck(intentId: string) {
  return appleIapRecheckResponseSchema.parse(await post(apiPath`/apple-iap/intents/${intentId}/recheck`));
}

/**
 * Settles purchases without going through an intent's own path. The answer holds a list of
 * results, and the long timeout applies to the request as a whole.
 */
export async function recoverAppleIap(request: RecoverAppleIapRequest) {
  const body = recoverAppleIapRequestSchema.parse(request);
  return recoverAppleIapResponseSchema.parse(await post('/apple-iap/recovery', body, PATIENT));
}

/** Null for somebody who has never said yes or no. */
export async function getAppleIapConsumptionConsent() {
  // `nullable` lets a plain null through as a valid answer; without it, somebody who hasn't chosen
  // yet would cause a parse error.
  return appleIapConsumptionConsentResponseSchema.nullable().parse(await get(CONSENT_PATH));
}

/**
 * Returns the consent as the server answers it, not the request that was sent.
 */
export async function setAppleIapConsumptionConsent(request: AppleIapConsumptionConsentRequest) {
  const body = appleIapConsumptionConsentRequestSchema.parse(request);
  return appleIapConsumptionConsentResponseSchema.parse(await post(CONSENT_PATH, body));
}
