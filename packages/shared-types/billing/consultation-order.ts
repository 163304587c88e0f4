/*
 * Supplies the building blocks of the consultation answers: the closed lists of codes, then the
 * snapshots of order, settlement, hints and rules that use them. The lists come first because the
 * snapshot schemas read them while the module loads. An unlisted code fails the snapshot and with
 * it the answer around it, so a new code has to be known here before it is sent.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';

export const consultationSceneSchema = z.enum(['VOICE', 'TEXT']);
export type ConsultationScene = z.infer<typeof consultationSceneSchema>;

export const consultationOrderStatusSchema = z.enum([
  'WAIT_MASTER_ACCEPT',
  'WAIT_USER_FIRST_MESSAGE',
  'ACTIVATING',
  'ACTIVE',
  'SETTLING',
  'ENDED',
  'CANCELLED',
  'EXPIRED',
  'FAILED',
]);
export type ConsultationOrderStatus = z.infer<typeof consultationOrderStatusSchema>;

/**
 * Seven of these codes, from 'INSUFFICIENT_BALANCE_ON_ACTIVATE' to 'INTERNAL_ERROR', also appear
 * among the fail reasons of the client hints. The lists are separate, so a code meant for both has
 * to be added twice.
 */
export const consultationOrderEndReasonSchema = z.enum([
  'USER_CANCEL_BEFORE_TRIGGER',
  'MASTER_REJECT',
  'MASTER_NO_ANSWER_TIMEOUT',
  'CALL_JOIN_TIMEOUT',
  'USER_HANGUP',
  'MASTER_HANGUP',
  'INSUFFICIENT_BALANCE_ON_ACTIVATE',
  'INSUFFICIENT_BALANCE_ON_NEXT_STEP',
  'TEXT_MAX_REPLIES_REACHED',
  'TEXT_VALID_DURATION_EXPIRED',
  'SYSTEM_FORCE_CLOSE',
  'RISK_BLOCKED',
  'INTERNAL_ERROR',
]);
export type ConsultationOrderEndReason = z.infer<typeof consultationOrderEndReasonSchema>;

export const billingClientHintFailReasonCodeSchema = z.enum([
  'ACTIVE_CONSULTATION_EXISTS',
  'NEWCOMER_CONSULTATION_MANAGED_SEPARATELY',
  'INSUFFICIENT_BALANCE',
  'INSUFFICIENT_BALANCE_ON_ACTIVATE',
  'INSUFFICIENT_BALANCE_ON_NEXT_STEP',
  'TEXT_MAX_REPLIES_REACHED',
  'TEXT_VALID_DURATION_EXPIRED',
  'SYSTEM_FORCE_CLOSE',
  'RISK_BLOCKED',
  'INTERNAL_ERROR',
]);
export type BillingClientHintFailReasonCode = z.infer<typeof billingClientHintFailReasonCodeSchema>;

export const billingClientHintWarningCodeSchema = z.enum([
  'TEXT_LAST_REPLIES_WARNING',
  'VOICE_LAST_STEP_BALANCE_WARNING',
  'VOICE_NEXT_STEP_CHARGE_SOON',
]);
export type BillingClientHintWarningCode = z.infer<typeof billingClientHintWarningCodeSchema>;

/**
 * Status, end reason and times are not tied together: an 'ENDED' order with a null `endReason`
 * still parses, so readers should not infer one from another.
 */
export const orderSnapshotSchema = z.object({
  orderId: trimmedText(),
  scene: consultationSceneSchema,
  status: consultationOrderStatusSchema,
  endReason: consultationOrderEndReasonSchema.nullable(),
  masterId: trimmedText(),
  startedAt: utcDateTimeSchema.nullable(),
  endedAt: utcDateTimeSchema.nullable(),
});
export type OrderSnapshot = z.infer<typeof orderSnapshotSchema>;

/** What the order has cost so far. */
export const settlementSnapshotSchema = z.object({
  chargedCoins: countSchema,
  consumedCoins: countSchema,
  discountDurationSec: countSchema.optional(),
  voiceDurationSec: countSchema,
  textMasterReplyCount: countSchema,
  textExpireAt: utcDateTimeSchema.nullable(),
  textFirstResponseDeadlineAt: utcDateTimeSchema.nullish(),
  textFirstRespondedAt: utcDateTimeSchema.nullish(),
  textFirstResponseMessageId: trimmedText().nullish(),
});
export type SettlementSnapshot = z.infer<typeof settlementSnapshotSchema>;

/** What the app shows about the running step. It words the codes itself. */
export const clientHintsSchema = z.object({
  serverNow: utcDateTimeSchema,
  currentStepEndsAt: utcDateTimeSchema.nullable(),
  remainingStepSeconds: countSchema.nullable(),
  nextChargeCoins: countSchema.nullable(),
  estimatedVoiceMinutes: countSchema,
  estimatedTextRounds: countSchema,
  remainingTextMasterReplies: countSchema.nullable(),
  failReasonCode: billingClientHintFailReasonCodeSchema.nullable(),
  failReasonText: trimmedText().nullable(),
  warningCode: billingClientHintWarningCodeSchema.nullable(),
  warningText: trimmedText().nullable(),
});
export type ClientHints = z.infer<typeof clientHintsSchema>;

/**
 * One shape serves both scenes, and null marks a limit that does not apply. A text rule may hold
 * 50 coins, null `stepMinutes`, 10 replies and 24 hours: 50 then pays for the whole consultation.
 * Nothing here ties the nulls to `scene`.
 */
export const billingRuleSnapshotSchema = z.object({
  scene: consultationSceneSchema,
  /** The price of one step, or of the whole consultation when it has no steps. */
  unitCoins: positiveIntSchema,
  stepMinutes: positiveIntSchema.nullable(),
  maxMasterReplies: positiveIntSchema.nullable(),
  validDurationHours: positiveIntSchema.nullable(),
});
export type BillingRuleSnapshot = z.infer<typeof billingRuleSnapshotSchema>;
