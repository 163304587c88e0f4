/*
 * Describes the request to continue a consultation session and its reply. The outcome is read from
 * the reply's status, so running out of balance or time can arrive as an ordinary reply.
 */
import { z } from 'zod';
import { realtimeCallConsultationPhaseSchema } from '../realtime-call';
import { id, time } from './fields';

export const NEWCOMER_CONSULTATION_CONTINUATION_STATUSES = [
  'paid_active',
  'insufficient_balance',
  'window_closed',
  'processing',
] as const;
export const newcomerConsultationContinuationStatusSchema = z.enum(
  NEWCOMER_CONSULTATION_CONTINUATION_STATUSES,
);
export type NewcomerConsultationContinuationStatus = z.infer<
  typeof newcomerConsultationContinuationStatusSchema
>;

export const newcomerConsultationContinuationParamsSchema = z.strictObject({ sessionId: id });

export const continueNewcomerConsultationRequestSchema = z.strictObject({ commandId: id });
export type ContinueNewcomerConsultationRequest = z.infer<typeof continueNewcomerConsultationRequestSchema>;

/**
 * Whatever the status, orderId, phase and decisionEndsAt must be present; only paidStartedAt may
 * be null.
 */
export const continueNewcomerConsultationResponseSchema = z.strictObject({
  status: newcomerConsultationContinuationStatusSchema,
  sessionId: id,
  orderId: id,
  phase: realtimeCallConsultationPhaseSchema,
  decisionEndsAt: time,
  paidStartedAt: time.nullable(),
  serverNow: time,
});
export type ContinueNewcomerConsultationResponse = z.infer<typeof continueNewcomerConsultationResponseSchema>;
