/*
 * Describes the calls around a consultation: asking whether it can start, then activating,
 * reading, syncing and ending it. The answers are assembled from the same snapshots of order,
 * wallet, rules and settlement, so a change to a snapshot reaches all the calls that carry it.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema, trimmedText } from '../common';
import {
  billingRuleSnapshotSchema,
  clientHintsSchema,
  consultationSceneSchema,
  orderSnapshotSchema,
  settlementSnapshotSchema,
} from './consultation-order';
import { walletSnapshotSchema } from './wallet';

export const billingEligibilityRequestSchema = z.object({
  scene: consultationSceneSchema,
  masterId: trimmedText(),
});
export type BillingEligibilityRequest = z.infer<typeof billingEligibilityRequestSchema>;

/**
 * The coin figures are validated one by one and not against each other or against `eligible`, so
 * the sender has to keep them consistent.
 */
export const billingEligibilityResponseSchema = z.object({
  eligible: z.boolean(),
  requiredCoins: positiveIntSchema,
  availableCoins: countSchema,
  shortageCoins: countSchema,
  estimatedVoiceMinutes: countSchema,
  estimatedTextRounds: countSchema,
  /** The order that the user still has open. */
  existingOrder: orderSnapshotSchema.nullable(),
  ruleSnapshot: billingRuleSnapshotSchema,
  clientHints: clientHintsSchema,
});
export type BillingEligibilityResponse = z.infer<typeof billingEligibilityResponseSchema>;

export const consultationActivationResponseSchema = z.object({
  order: orderSnapshotSchema,
  walletSnapshot: walletSnapshotSchema,
  ruleSnapshot: billingRuleSnapshotSchema,
  settlementSnapshot: settlementSnapshotSchema,
  clientHints: clientHintsSchema,
});
export type ConsultationActivationResponse = z.infer<typeof consultationActivationResponseSchema>;

/**
 * Extending the activation means that a field added there becomes required here as well.
 */
export const consultationStateResponseSchema = consultationActivationResponseSchema.extend({
  autoClosed: z.boolean(),
});
export type ConsultationStateResponse = z.infer<typeof consultationStateResponseSchema>;

/**
 * Written out in full, not extended, so a field added to the activation has to be added here by
 * hand. The wallet may be null here, so readers must handle an end without a balance.
 */
export const consultationEndResponseSchema = z.object({
  ended: z.boolean(),
  autoClosed: z.boolean(),
  order: orderSnapshotSchema,
  walletSnapshot: walletSnapshotSchema.nullable(),
  ruleSnapshot: billingRuleSnapshotSchema,
  settlementSnapshot: settlementSnapshotSchema,
  clientHints: clientHintsSchema,
});
export type ConsultationEndResponse = z.infer<typeof consultationEndResponseSchema>;

/**
 * Both ids may be left out, so {} is a valid sync; an id that is present must not be blank.
 */
export const textConsultationSyncRequestSchema = z.object({
  masterMessageId: trimmedText(1, 256).optional(),
  customerMessageId: trimmedText(1, 256).optional(),
});
export type TextConsultationSyncRequest = z.infer<typeof textConsultationSyncRequestSchema>;

export const voiceConsultationSyncRequestSchema = z.object({});
