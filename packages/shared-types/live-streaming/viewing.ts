/*
 * Checks the way into a running live room and the captions shown there. A client names the
 * session, with a password if need be, and gets back its role and the SDK binding to join with.
 * Captions come in an answer of their own, under the same room and session ids.
 */
import { z } from 'zod';
import { positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';
import { voiceRoomPasswordSchema } from '../voice-room/access';
import { liveIdSchema } from './ids';
import {
  liveRoomBindingSchema,
  liveRoomKindFields,
  liveRoomSessionFields,
  liveRoomSourceClientSchema,
} from './room';

/** Also asks for the captions and for the audience on display. */
export const liveRoomAdmissionRequestSchema = z.strictObject({
  sessionId: liveIdSchema,
  password: voiceRoomPasswordSchema.optional(),
});
export type LiveRoomAdmissionRequest = z.infer<typeof liveRoomAdmissionRequestSchema>;

export const liveRoomAdmissionResponseSchema = z.object({
  ...liveRoomSessionFields,
  ...liveRoomKindFields,
  status: z.literal('live'),
  version: positiveIntSchema,
  role: z.enum(['host', 'audience']),
  binding: liveRoomBindingSchema,
  sourceClient: liveRoomSourceClientSchema.optional(),
  /** Viewers may join the host on a seat. */
  coGuestEnabled: z.boolean().optional(),
  captionsEnabled: z.boolean().optional(),
});
export type LiveRoomAdmissionResponse = z.infer<typeof liveRoomAdmissionResponseSchema>;

/**
 * `expiresAt` is a moment in UTC, not a duration, so whoever shows the caption compares it with a
 * clock.
 */
export const liveRoomCaptionSchema = z.object({
  id: trimmedText(1, 256),
  text: trimmedText(1, 500),
  language: z.string().min(2).max(35),
  expiresAt: utcDateTimeSchema,
});
export type LiveRoomCaption = z.infer<typeof liveRoomCaptionSchema>;

/**
 * `caption` may be null even while `enabled` is true.
 */
export const liveRoomCaptionsResponseSchema = z.object({
  ...liveRoomSessionFields,
  enabled: z.boolean(),
  caption: liveRoomCaptionSchema.nullable(),
});
export type LiveRoomCaptionsResponse = z.infer<typeof liveRoomCaptionsResponseSchema>;
