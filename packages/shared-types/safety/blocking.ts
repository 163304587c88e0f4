/*
 * Describes blocking between users and masters: the parameters of a request, the answers to a
 * block or an unblock, and the state between the two sides. That state tells which side blocked,
 * so the answers carry it beside the plain blocked flag.
 */
import { z } from 'zod';
import { trimmedText } from '../common';

/** The most accounts that one account can hold blocked. */
export const SAFETY_ACCOUNT_BLOCK_LIMIT = 500;
export const safetyErrorCodeSchema = z.enum(['SAFETY_ACCOUNT_BLOCK_LIMIT_REACHED']);
export type SafetyErrorCode = z.infer<typeof safetyErrorCodeSchema>;

export const safetyInteractionStateSchema = z.enum([
  'none',
  'blocked_by_me',
  'blocked_by_master',
  'mutual_block',
]);
export type SafetyInteractionState = z.infer<typeof safetyInteractionStateSchema>;

/**
 * The flags are separate, so text chat and voice calls can be allowed independently.
 */
export const safetyInteractionSummarySchema = z.object({
  interactionState: safetyInteractionStateSchema,
  canStartTextChat: z.boolean(),
  canStartVoiceCall: z.boolean(),
});
export type SafetyInteractionSummary = z.infer<typeof safetyInteractionSummarySchema>;

export const blockMasterParamsSchema = z.object({ masterId: trimmedText() });
export const unblockMasterParamsSchema = blockMasterParamsSchema;
export const unblockUserParamsSchema = z.object({ userId: trimmedText() });

export const blockMasterResponseSchema = z.object({
  blocked: z.literal(true),
  interactionState: safetyInteractionStateSchema,
});
export type BlockMasterResponse = z.infer<typeof blockMasterResponseSchema>;

/**
 * The literal refuses an answer that says true. The state needn't be 'none': 'blocked_by_master'
 * passes too, as a block from the other side can remain.
 */
export const unblockMasterResponseSchema = z.object({
  blocked: z.literal(false),
  interactionState: safetyInteractionStateSchema,
});
export type UnblockMasterResponse = z.infer<typeof unblockMasterResponseSchema>;
export const unblockUserResponseSchema = unblockMasterResponseSchema;
