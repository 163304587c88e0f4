/*
 * Checks the list of consultations that are still running. Text and voice items share a base and
 * differ in which session id they carry.
 */
import { z } from 'zod';
import { trimmedText, utcDateTimeSchema } from '../common';

const ongoingSchema = z.object({
  orderId: trimmedText(),
  masterName: trimmedText(),
  avatarUrl: trimmedText().nullable(),
  masterOnline: z.boolean(),
  previewText: trimmedText().nullable(),
  updatedAt: utcDateTimeSchema,
  consultationEndsAt: utcDateTimeSchema.nullable(),
});

/**
 * The state picks the branch, and two states lead to the text one. Each branch sets the other
 * kind's session id to null, so the key must be sent even when it doesn't apply. A reply deadline
 * exists for text alone.
 */
export const ongoingConsultationItemSchema = z.discriminatedUnion('state', [
  ongoingSchema.extend({
    state: z.enum(['waiting_first_reply', 'text_active']),
    type: z.literal('text'),
    masterChatSessionId: z.uuid(),
    voiceSessionId: z.null(),
    firstResponseDeadlineAt: utcDateTimeSchema.nullable(),
  }),
  ongoingSchema.extend({
    state: z.literal('voice_active'),
    type: z.literal('voice'),
    masterChatSessionId: z.null(),
    voiceSessionId: trimmedText(),
    firstResponseDeadlineAt: z.null(),
  }),
]);
export type OngoingConsultationItem = z.infer<typeof ongoingConsultationItemSchema>;

/**
 * The deadlines in the items are points in time; serverNow lets a client work out the time left
 * without relying on its own clock.
 */
export const listOngoingConsultationsResponseSchema = z.object({
  serverNow: utcDateTimeSchema,
  items: z.array(ongoingConsultationItemSchema),
});
export type ListOngoingConsultationsResponse = z.infer<typeof listOngoingConsultationsResponseSchema>;
