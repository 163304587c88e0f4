/*
 * Describes consultation sessions between a customer and a master, the login to the messaging
 * service, and alerts on orders that wait for an answer. The session schema is the core: creating
 * one returns it alone, while reading or listing pairs it with the counterpart. Reading a single
 * session gives the same shape as one list entry, so both can be handled by the same code.
 */
import { z } from 'zod';
import { trimmedText, utcDateTimeSchema } from '../common';
import { masterChatCredentialSchema, masterChatTransportSchema } from './transport';

export const masterChatSessionIdSchema = z.uuid();
/**
 * With a single value, a session in any other state fails to parse. A new status has to be known
 * here before a server sends it.
 */
export const masterChatSessionStatusSchema = z.enum(['active']);
export type MasterChatSessionStatus = z.infer<typeof masterChatSessionStatusSchema>;

/**
 * Unknown fields of the session itself are dropped, but its transport is strict, so one unknown
 * field there refuses the whole session.
 */
export const masterChatSessionSchema = z.object({
  sessionId: masterChatSessionIdSchema,
  masterId: trimmedText(),
  customerUserId: trimmedText(),
  transport: masterChatTransportSchema,
  status: masterChatSessionStatusSchema,
  createdAt: utcDateTimeSchema,
  updatedAt: utcDateTimeSchema,
});
export type MasterChatSession = z.infer<typeof masterChatSessionSchema>;

/** The other party, as the viewer sees them. */
export const masterChatCounterpartSchema = z.object({
  userId: trimmedText(),
  userIdDisplay: trimmedText().nullable(),
  name: trimmedText(),
  avatarUrl: trimmedText().nullable(),
});
export type MasterChatCounterpart = z.infer<typeof masterChatCounterpartSchema>;

/**
 * The session names both parties by id and reads the same for each of them; what depends on the
 * viewer is kept beside it in `counterpart`.
 */
export const masterChatSessionListItemSchema = z.object({
  session: masterChatSessionSchema,
  counterpart: masterChatCounterpartSchema,
});
export type MasterChatSessionListItem = z.infer<typeof masterChatSessionListItemSchema>;

/**
 * Names only the master. A customer id sent along would be dropped in parsing, so the customer has
 * to be known by other means.
 */
export const createMasterChatSessionRequestSchema = z.object({ masterId: trimmedText() });
export type CreateMasterChatSessionRequest = z.infer<typeof createMasterChatSessionRequestSchema>;

export const createMasterChatSessionResponseSchema = z.object({ session: masterChatSessionSchema });
export type CreateMasterChatSessionResponse = z.infer<typeof createMasterChatSessionResponseSchema>;

/**
 * An empty list is valid, but one malformed entry fails the whole response.
 */
export const listMasterChatSessionsResponseSchema = z.object({
  sessions: z.array(masterChatSessionListItemSchema),
});
export type ListMasterChatSessionsResponse = z.infer<typeof listMasterChatSessionsResponseSchema>;

export const getMasterChatSessionParamsSchema = z.object({ sessionId: masterChatSessionIdSchema });

export const getMasterChatSessionResponseSchema = masterChatSessionListItemSchema;
export type GetMasterChatSessionResponse = z.infer<typeof getMasterChatSessionResponseSchema>;

/**
 * The body may be empty but must be an object: `{}` passes and undefined does not.
 */
export const createMasterChatAuthRequestSchema = z.object({});
/**
 * Exactly one credential is required despite the array, so after parsing the first element can be
 * read without a check.
 */
export const createMasterChatAuthResponseSchema = z.object({
  credentials: z.array(masterChatCredentialSchema).length(1),
});
export type CreateMasterChatAuthResponse = z.infer<typeof createMasterChatAuthResponseSchema>;

/** The refusal of a consultation while the user has no birth profile of their own. */
export const masterChatPersonalProfileRequiredErrorResponseSchema = z.strictObject({
  code: z.literal('PERSONAL_PROFILE_REQUIRED'),
  businessStatus: z.literal('profile_required'),
  message: trimmedText(1, 500),
  details: z.strictObject({}),
});
export type MasterChatPersonalProfileRequiredErrorResponse = z.infer<
  typeof masterChatPersonalProfileRequiredErrorResponseSchema
>;

/** A paid order that waits for the master's first answer. */
export const pendingTextConsultationAlertSchema = z.object({
  orderId: trimmedText(),
  sessionId: masterChatSessionIdSchema,
  customerUserId: trimmedText(),
  customerName: trimmedText(),
  consultationType: z.literal('text'),
  orderCreatedAt: utcDateTimeSchema,
  deadlineAt: utcDateTimeSchema,
});
export type PendingTextConsultationAlert = z.infer<typeof pendingTextConsultationAlertSchema>;

/**
 * `serverNow` gives the deadlines a reference that does not depend on the device: with `serverNow`
 * at 10:00 and `deadlineAt` at 10:05, five minutes remain whatever the local clock shows.
 */
export const listPendingTextConsultationAlertsResponseSchema = z.object({
  alerts: z.array(pendingTextConsultationAlertSchema),
  serverNow: utcDateTimeSchema,
});
export type ListPendingTextConsultationAlertsResponse = z.infer<
  typeof listPendingTextConsultationAlertsResponseSchema
>;

/** The message of the 400 with which the server refuses a master who consults themselves. It has no code of its own. */
export const MASTER_CHAT_SELF_CONSULTATION_MESSAGE = 'You cannot start a text consultation with yourself';
