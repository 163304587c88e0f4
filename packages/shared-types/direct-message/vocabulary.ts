/*
 * Holds the fixed words that the other direct-message schemas share, and the shape of a refusal.
 * The business codes serve twice: as the code of an error response and as the failureCode of an
 * operation.
 */
import { z } from 'zod';
import { trimmedText } from '../common';

export const directConversationKindSchema = z.enum(['direct_user', 'master_auto_reply']);
export type DirectConversationKind = z.infer<typeof directConversationKindSchema>;

/** Which of a master's automatic replies have been sent. */
export const directMessageAutoReplyStageSchema = z.enum(['none', 'profile_card_sent', 'guidance_sent']);
export type DirectMessageAutoReplyStage = z.infer<typeof directMessageAutoReplyStageSchema>;

/**
 * A code that is not listed makes the whole response or operation fail to parse, so both sides
 * need a new one.
 */
export const directMessageBusinessCodeSchema = z.enum([
  'CHAT_SELF_MESSAGE_FORBIDDEN',
  'CHAT_TARGET_NOT_FOUND',
  'CHAT_INTERACTION_NOT_ALLOWED',
  'CHAT_DAILY_STRANGER_LIMIT_REACHED',
  'CHAT_STRANGER_MESSAGE_LIMIT_REACHED',
  'CHAT_MESSAGE_EMPTY',
  'CHAT_MESSAGE_TOO_LONG',
  'CHAT_MESSAGE_ID_CONFLICT',
  'CHAT_RATE_LIMITED',
  'CHAT_MASTER_SENDER_FORBIDDEN',
  'CHAT_CONVERSATION_KIND_MISMATCH',
  'CHAT_SEND_PERMISSION_EXPIRED',
  'CHAT_SEND_RESULT_UNKNOWN',
]);
export type DirectMessageBusinessCode = z.infer<typeof directMessageBusinessCodeSchema>;

/**
 * The outer object is strict but its details are loose: retryable is required, and further keys
 * such as waitSeconds are kept.
 */
export const directMessageErrorResponseSchema = z.strictObject({
  statusCode: z.int().min(400).max(599),
  code: directMessageBusinessCodeSchema,
  businessStatus: z.literal('rejected'),
  message: trimmedText(1, 500),
  details: z.looseObject({ retryable: z.boolean() }),
});
export type DirectMessageErrorResponse = z.infer<typeof directMessageErrorResponseSchema>;
