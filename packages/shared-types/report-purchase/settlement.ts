/*
 * Defines how a purchase can be settled and what evidence of the charge goes with it. The methods
 * are those a client can pay by, plus the new user benefit, and the shared check below makes a
 * free purchase prove that it cost nothing.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema } from '../common';
import { REPORT_PURCHASE_METHOD_ORDER } from '../report-catalog/payment-methods';

export const REPORT_PURCHASE_SETTLEMENT_METHODS = [
  ...REPORT_PURCHASE_METHOD_ORDER,
  'new-user-benefit',
] as const;
export const reportPurchaseSettlementMethodSchema = z.enum(REPORT_PURCHASE_SETTLEMENT_METHODS);
export type ReportPurchaseSettlementMethod = z.infer<typeof reportPurchaseSettlementMethodSchema>;

export const reportPurchaseActivityTypeSchema = z.enum(['first_discount']);

/** What the server charged for one purchase. */
export const reportPurchaseSettlementEvidenceSchema = z.strictObject({
  activityType: reportPurchaseActivityTypeSchema.optional(),
  originalPriceCoins: positiveIntSchema,
  chargedCoins: countSchema,
  chargedAmountMinor: countSchema,
});
export type ReportPurchaseSettlementEvidence = z.infer<typeof reportPurchaseSettlementEvidenceSchema>;

/**
 * Just the two fields that the check reads, so differently shaped schemas can use it.
 */
interface Settled {
  paymentMethod: ReportPurchaseSettlementMethod;
  settlement?: ReportPurchaseSettlementEvidence;
}

/**
 * Runs inside superRefine and reports at most one issue. An original price of 68 with both charges
 * at 0 passes; an amount of 1 is refused.
 */
export function requireFreeSettlementEvidence(
  { paymentMethod, settlement }: Settled,
  context: z.RefinementCtx,
) {
  if (paymentMethod !== 'new-user-benefit') return;
  const refuse = (message: string) => context.addIssue({ code: 'custom', path: ['settlement'], message });
  if (!settlement) refuse('Free report settlement evidence is required');
  else if (settlement.chargedCoins !== 0 || settlement.chargedAmountMinor !== 0)
    refuse('Free report settlement must have zero charge');
}
