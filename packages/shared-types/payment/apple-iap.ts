/*
 * Checks the exchange around a coin purchase in Apple's store. A client asks for an intent,
 * confirms it with a credential from the store or reports how its own attempt ended, and can send
 * older credentials for recovery. The answers say what the server decided and what to do with the
 * store's transaction. Almost every object here is strict, so an unknown key refuses it.
 */
import { z } from 'zod';
import { walletSnapshotSchema } from '../billing/wallet';
import { countSchema, positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';

/** "finish": the client may close the store's transaction. */
export const appleStoreActionSchema = z.enum(['finish', 'retain']);
export type AppleStoreAction = z.infer<typeof appleStoreActionSchema>;

export const appleIapServerOutcomeSchema = z.enum([
  'fulfilled',
  'already_fulfilled',
  'processing',
  'permanently_rejected',
  'manual_review',
]);
export type AppleIapServerOutcome = z.infer<typeof appleIapServerOutcomeSchema>;

/**
 * How far the server has come with an intent. It is kept apart from the client's outcome below, so
 * an intent can carry "timeout" from the client and "claimed" from the server together.
 */
export const appleIapIntentProcessingStatusSchema = z.enum([
  'issued',
  'transaction_observed',
  'verification_pending',
  'claimed',
  'manual_review',
  'permanently_rejected',
]);
export type AppleIapIntentProcessingStatus = z.infer<typeof appleIapIntentProcessingStatusSchema>;

export const appleIapIntentClientOutcomeSchema = z.enum([
  'none',
  'cancelled',
  'pending',
  'timeout',
  'failed',
]);
export type AppleIapIntentClientOutcome = z.infer<typeof appleIapIntentClientOutcomeSchema>;

export const appleIapErrorCodeSchema = z.enum([
  'APPLE_IAP_DISABLED',
  'APPLE_IAP_PRODUCT_INVALID',
  'APPLE_IAP_INTENT_REQUIRED',
  'APPLE_IAP_INTENT_NOT_FOUND',
  'APPLE_IAP_INTENT_CONFLICT',
  'APPLE_IAP_EVIDENCE_INVALID',
  'APPLE_IAP_IDENTITY_MISMATCH',
  'APPLE_IAP_TRANSACTION_CONFLICT',
  'APPLE_IAP_OWNER_CONFLICT',
  'APPLE_IAP_CONFIGURATION_ERROR',
  'APPLE_IAP_PROVIDER_UNAVAILABLE',
  'APPLE_IAP_MANUAL_REVIEW_REQUIRED',
  'APPLE_IAP_CONSENT_POLICY_MISMATCH',
]);
export type AppleIapErrorCode = z.infer<typeof appleIapErrorCodeSchema>;

/**
 * At least one of transactionId, purchaseToken and receiptPayload is needed. An
 * originalTransactionId alone isn't enough: with just that and a product id, the credential is
 * refused, and the issue is placed on transactionId even though another of the three would do.
 */
export const appleIapCredentialSchema = z
  .strictObject({
    transactionId: trimmedText(1, 255).optional(),
    originalTransactionId: trimmedText(1, 255).optional(),
    purchaseToken: trimmedText(1, 32_768).optional(),
    receiptPayload: trimmedText(1, 131_072).optional(),
    storeProductId: trimmedText(1, 255),
    appAccountToken: trimmedText(1, 256).optional(),
    clientReference: trimmedText(1, 128).optional(),
  })
  .refine(
    (credential) =>
      Boolean(credential.transactionId || credential.purchaseToken || credential.receiptPayload),
    { path: ['transactionId'], message: 'Apple transaction evidence is required' },
  );
export type AppleIapCredential = z.infer<typeof appleIapCredentialSchema>;

/**
 * Holds no price or coin amount; the client names a product, and the coins come back in the
 * intent.
 */
export const createAppleIapIntentRequestSchema = z.strictObject({
  clientRequestId: trimmedText(1, 128),
  productKey: trimmedText(1, 120),
});
export type CreateAppleIapIntentRequest = z.infer<typeof createAppleIapIntentRequestSchema>;

/**
 * Returns the client's own request id beside the server's intent id, so that an answer can be
 * matched to its request. The account token must be a UUID here, while a credential may carry any
 * text of up to 256 characters.
 */
export const appleIapIntentResponseSchema = z.strictObject({
  intentId: trimmedText(1, 120),
  clientRequestId: trimmedText(1, 128),
  appAccountToken: z.uuid(),
  productKey: trimmedText(1, 120),
  storeProductId: trimmedText(1, 255),
  productType: z.literal('consumable'),
  coins: positiveIntSchema,
  processingStatus: appleIapIntentProcessingStatusSchema,
  clientOutcome: appleIapIntentClientOutcomeSchema,
  createdAt: utcDateTimeSchema,
  updatedAt: utcDateTimeSchema,
});
export type AppleIapIntentResponse = z.infer<typeof appleIapIntentResponseSchema>;

export const confirmAppleIapIntentRequestSchema = z.strictObject({ credential: appleIapCredentialSchema });
export type ConfirmAppleIapIntentRequest = z.infer<typeof confirmAppleIapIntentRequestSchema>;

/**
 * "none" is the state before any report, so it can be read from an intent but not sent.
 */
export const updateAppleIapIntentOutcomeRequestSchema = z.strictObject({
  clientOutcome: appleIapIntentClientOutcomeSchema.exclude(['none']),
});
export type UpdateAppleIapIntentOutcomeRequest = z.infer<typeof updateAppleIapIntentOutcomeRequestSchema>;

/**
 * The schema doesn't tie the outcome to the store action, so read storeAction itself and don't
 * derive it from the outcome. The wallet may be null, and grantedCoins may be 0, whereas the
 * intent's coins must be positive.
 */
export const appleIapConfirmResponseSchema = z.strictObject({
  intent: appleIapIntentResponseSchema,
  outcome: appleIapServerOutcomeSchema,
  storeAction: appleStoreActionSchema,
  walletSnapshot: walletSnapshotSchema.nullable(),
  grantedCoins: countSchema,
  idempotentReplay: z.boolean(),
  clientReference: trimmedText(1, 128).optional(),
});
export type AppleIapConfirmResponse = z.infer<typeof appleIapConfirmResponseSchema>;

/**
 * Takes 1 to 100 credentials. Each must pass the evidence check by itself, and one that fails
 * refuses the whole request, not just its own entry.
 */
export const recoverAppleIapRequestSchema = z.strictObject({
  credentials: z.array(appleIapCredentialSchema).min(1).max(100),
  includeLegacyTransactions: z.boolean().optional(),
});
export type RecoverAppleIapRequest = z.infer<typeof recoverAppleIapRequestSchema>;

/**
 * For transactions reported without an intent or a wallet. Both literals are fixed, so an entry in
 * this list can't ask the client to retain the transaction.
 */
export const appleIapCompletedLegacyTransactionSchema = z.strictObject({
  transactionId: trimmedText(1, 255),
  storeProductId: trimmedText(1, 255),
  clientReference: trimmedText(1, 128).optional(),
  outcome: z.literal('already_fulfilled'),
  storeAction: z.literal('finish'),
});
export type AppleIapCompletedLegacyTransaction = z.infer<typeof appleIapCompletedLegacyTransactionSchema>;

/**
 * The schema doesn't compare the number of results with the number of credentials sent, so don't
 * pair them by position on its word.
 */
export const recoverAppleIapResponseSchema = z.strictObject({
  results: z.array(appleIapConfirmResponseSchema),
  completedLegacyTransactions: z.array(appleIapCompletedLegacyTransactionSchema).optional(),
});
export type RecoverAppleIapResponse = z.infer<typeof recoverAppleIapResponseSchema>;

/**
 * Has its own set of statuses, which overlaps with the intent's but isn't the same: "queued" and
 * "closed" exist only here. Unknown keys are dropped, unlike in the strict objects above.
 */
export const appleIapRecheckResponseSchema = z.object({
  intentId: trimmedText(),
  status: z.enum(['queued', 'processing', 'manual_review', 'closed', 'fulfilled']),
});
export type AppleIapRecheckResponse = z.infer<typeof appleIapRecheckResponseSchema>;

/** Whether the store may learn how much of a refunded purchase was used. */
export const appleIapConsumptionConsentRequestSchema = z.strictObject({
  granted: z.boolean(),
  policyVersion: trimmedText(1, 80),
});
export type AppleIapConsumptionConsentRequest = z.infer<typeof appleIapConsumptionConsentRequestSchema>;

/**
 * Repeats the policy version that the decision applies to. The revocation time is null when there
 * is none, but the key must be present; the schema doesn't check it against "granted".
 */
export const appleIapConsumptionConsentResponseSchema = z.strictObject({
  granted: z.boolean(),
  policyVersion: trimmedText(1, 80),
  effectiveAt: utcDateTimeSchema,
  revokedAt: utcDateTimeSchema.nullable(),
});
export type AppleIapConsumptionConsentResponse = z.infer<typeof appleIapConsumptionConsentResponseSchema>;
