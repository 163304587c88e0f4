/*
 * Defines the four kinds of message that a direct conversation can hold. They share the strict
 * base of id, conversation, sequence and time, and the kind field decides which further fields are
 * required. Extending keeps the strictness, so a card message that also carries a text is refused.
 */
import { z } from 'zod';
import { positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';

export const DIRECT_MESSAGE_MAX_LENGTH = 2000;

/** Invites the user to a paid consultation. Its keys are texts of the chat catalog. */
export const masterConsultationCardSchema = z.strictObject({
  schemaVersion: z.literal(1),
  masterId: trimmedText(),
  masterUserId: trimmedText(),
  name: trimmedText(),
  avatarUrl: z.url().nullable(),
  specialtyIds: z.array(trimmedText()).max(3),
  titleKey: z.literal('directMessaging.masterCard.title'),
  bodyKey: z.literal('directMessaging.masterCard.body'),
  actionKey: z.literal('directMessaging.masterCard.action'),
});
export type MasterConsultationCard = z.infer<typeof masterConsultationCardSchema>;

/**
 * The sequence starts at 1, which leaves 0 free to mean that there is no message yet.
 */
const messageBaseSchema = z.strictObject({
  id: trimmedText(),
  conversationId: z.uuid(),
  sequence: positiveIntSchema,
  createdAt: utcDateTimeSchema,
});
/**
 * Not trimmed, so a text is kept exactly as written and one made only of spaces passes.
 */
const textSchema = z.string().min(1).max(DIRECT_MESSAGE_MAX_LENGTH);

export const directMessageSchema = z.discriminatedUnion('kind', [
  messageBaseSchema.extend({
    kind: z.literal('user_text'),
    senderUserId: trimmedText(),
    text: textSchema,
  }),
  messageBaseSchema.extend({
    kind: z.literal('peer_text'),
    senderUserId: trimmedText(),
    text: textSchema,
    providerMessageId: trimmedText().nullable(),
  }),
  messageBaseSchema.extend({
    kind: z.literal('master_consultation_card'),
    card: masterConsultationCardSchema,
  }),
  messageBaseSchema.extend({
    kind: z.literal('system_guidance'),
    localizationKey: z.literal('directMessaging.masterGuidance.final'),
  }),
]);
export type DirectMessage = z.infer<typeof directMessageSchema>;
