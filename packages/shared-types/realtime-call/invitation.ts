/*
 * Describes a call invitation on the wire: the record itself, the requests and responses that move
 * it along, and the events that announce each change. One invitation schema sits inside the
 * responses and events, so a field added to it reaches them all. Creating, accepting and claiming
 * the caller's place answer with the session envelope plus the invitation. The imports run from
 * here to the session module and must stay one-way, because the schemas are built while the
 * modules load.
 */
import { z } from 'zod';
import {
  countSchema,
  nonEmptyTextSchema,
  positiveIntSchema,
  trimmedText,
  utcDateTimeSchema,
} from '../common';
import {
  createRealtimeCallSessionRequestSchema,
  realtimeCallCaptionLanguageSchema,
  realtimeCallCounterpartSchema,
  realtimeCallSessionEnvelopeSchema,
  realtimeCallSessionIdSchema,
} from './session';

export const realtimeCallInvitationStatusSchema = z.enum([
  'pending',
  'accepted',
  'rejected',
  'cancelled',
  'expired',
]);
export type RealtimeCallInvitationStatus = z.infer<typeof realtimeCallInvitationStatusSchema>;

/**
 * Null belongs to the schema itself, so the inferred type includes it and readers must handle it.
 */
export const realtimeCallInvitationDirectionSchema = z.enum(['incoming', 'outgoing']).nullable();
export type RealtimeCallInvitationDirection = z.infer<typeof realtimeCallInvitationDirectionSchema>;

/**
 * Fields are checked one by one, and no rule here links status to sessionId or to the benefit
 * fields. The sessionId key must be present, with null for no session, whereas caller may be null
 * or left out.
 */
export const realtimeCallInvitationSchema = z.object({
  invitationId: nonEmptyTextSchema,
  callerUserId: nonEmptyTextSchema,
  calleeUserId: nonEmptyTextSchema,
  caller: realtimeCallCounterpartSchema.nullish(),
  status: realtimeCallInvitationStatusSchema,
  createdAt: utcDateTimeSchema,
  expiresAt: utcDateTimeSchema,
  sessionId: realtimeCallSessionIdSchema.nullable(),
  consultationProgram: z.literal('newcomer_benefit').optional(),
  benefitAttemptId: trimmedText().optional(),
  freeDurationSeconds: positiveIntSchema.optional(),
  masterSubsidyCoins: countSchema.optional(),
});
export type RealtimeCallInvitation = z.infer<typeof realtimeCallInvitationSchema>;

export const createRealtimeCallInvitationRequestSchema = z.object({
  calleeUserId: nonEmptyTextSchema,
  captionLanguage: realtimeCallCaptionLanguageSchema.optional(),
});
export type CreateRealtimeCallInvitationRequest = z.infer<typeof createRealtimeCallInvitationRequestSchema>;

/**
 * Inherits the default of the session request, so accepting without a body parses to an empty
 * object.
 */
export const acceptRealtimeCallInvitationRequestSchema = createRealtimeCallSessionRequestSchema;

export const createRealtimeCallInvitationResponseSchema = realtimeCallSessionEnvelopeSchema.extend({
  invitation: realtimeCallInvitationSchema,
});
export type RealtimeCallInvitationWithSession = z.infer<typeof createRealtimeCallInvitationResponseSchema>;

export const acceptRealtimeCallInvitationResponseSchema = createRealtimeCallInvitationResponseSchema;
export const claimRealtimeCallCallerJoinResponseSchema = createRealtimeCallInvitationResponseSchema;

/**
 * Both keys are required: having no current invitation is said with null, and a missing key is
 * refused.
 */
export const getCurrentRealtimeCallInvitationResponseSchema = z.object({
  invitation: realtimeCallInvitationSchema.nullable(),
  direction: realtimeCallInvitationDirectionSchema,
});
export type GetCurrentRealtimeCallInvitationResponse = z.infer<
  typeof getCurrentRealtimeCallInvitationResponseSchema
>;

export const rejectRealtimeCallInvitationResponseSchema = z.object({
  invitation: realtimeCallInvitationSchema,
});
export const cancelRealtimeCallInvitationResponseSchema = rejectRealtimeCallInvitationResponseSchema;

/**
 * The type parameter keeps the literal, so eventOf('created') has the type
 * 'realtime_call.invitation.created' and not just string. That lets a check on type narrow the
 * union below.
 */
const eventOf = <Change extends string>(change: Change) =>
  z.object({
    type: z.literal(`realtime_call.invitation.${change}` as const),
    invitation: realtimeCallInvitationSchema,
  });

export const realtimeCallInvitationCreatedEventSchema = eventOf('created');
export const realtimeCallInvitationAcceptedEventSchema = eventOf('accepted');
export const realtimeCallInvitationRejectedEventSchema = eventOf('rejected');
export const realtimeCallInvitationCancelledEventSchema = eventOf('cancelled');
export const realtimeCallInvitationExpiredEventSchema = eventOf('expired');

/**
 * The type value picks the one member to check against. An event built with eventOf but not listed
 * here is refused as an unknown type.
 */
export const realtimeCallInvitationSystemEventSchema = z.discriminatedUnion('type', [
  realtimeCallInvitationCreatedEventSchema,
  realtimeCallInvitationAcceptedEventSchema,
  realtimeCallInvitationRejectedEventSchema,
  realtimeCallInvitationCancelledEventSchema,
  realtimeCallInvitationExpiredEventSchema,
]);
export type RealtimeCallInvitationSystemEvent = z.infer<typeof realtimeCallInvitationSystemEventSchema>;
