/*
 * Gives the wording and the response shapes for refused realtime calls. Two refusals are plain
 * sentences, while the business refusals share one 409 body whose code tells them apart.
 */
import { z } from 'zod';
import { trimmedText } from '../common';
import { masterChatPersonalProfileRequiredErrorResponseSchema } from '../master-chat';

// These two refusals are told by their wording alone.
export const REALTIME_CALL_SELF_INVITATION_MESSAGE = 'You cannot start a voice invitation with yourself';
export const REALTIME_CALL_ACTIVE_INVITATION_MESSAGE = 'You already have an active realtime call invitation';

export const masterInteractionBusinessCodeSchema = z.enum([
  'MASTER_LIVE_HOST_BUSY',
  'MASTER_LIVE_SPEAKER_BUSY',
  'MASTER_LIVE_PARTICIPATION_ACTIVE',
  'MASTER_VOICE_INVITATION_PENDING',
  'MASTER_VOICE_CALL_ACTIVE',
]);
export type MasterInteractionBusinessCode = z.infer<typeof masterInteractionBusinessCodeSchema>;

/**
 * Strict, so an extra key makes the body fail. With retryable fixed to false, a refusal that may
 * be retried needs a shape of its own.
 */
export const masterInteractionBusinessErrorResponseSchema = z.strictObject({
  statusCode: z.literal(409),
  code: masterInteractionBusinessCodeSchema,
  businessStatus: z.literal('business_rejected'),
  message: trimmedText(1, 500),
  details: z.strictObject({ retryable: z.literal(false) }),
});

/**
 * The very schema object of master chat: a change there changes this refusal too.
 */
export const realtimeCallPersonalProfileRequiredErrorResponseSchema =
  masterChatPersonalProfileRequiredErrorResponseSchema;
