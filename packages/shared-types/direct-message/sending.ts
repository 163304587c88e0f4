/*
 * Covers one send from request to receipt: the client asks with its own message id, gets an intent
 * back, can look up the operation, and acknowledges a message that the provider delivered. The
 * operation id links the intent, the attributes and the stored record. The tencent intent repeats
 * the conversation id and generation inside its attributes, and the schema does not compare the
 * two copies. A server_batch intent instead brings one or two finished messages with the updated
 * conversation.
 */
import { z } from 'zod';
import { positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';
import { tencentSdkAppIdSchema } from '../master-chat/transport';
import { directConversationSchema } from './conversation';
import { DIRECT_MESSAGE_MAX_LENGTH, directMessageSchema } from './message';
import { directMessageBusinessCodeSchema } from './vocabulary';

/** The whole attribute map of a direct message: one more attribute and it is none. */
export const directMessageProviderAttributesSchema = z.strictObject({
  directMessageVersion: z.literal(1),
  conversationId: z.uuid(),
  clientMessageId: z.uuid(),
  sendOperationId: z.uuid(),
  serverSequence: positiveIntSchema,
  textHash: z.string().regex(/^[0-9a-f]{64}$/),
  provider: z.literal('tencent'),
  generation: positiveIntSchema,
});
export type DirectMessageProviderAttributes = z.infer<typeof directMessageProviderAttributesSchema>;
/**
 * A second name for the same schema object, not a variant of it.
 */
export const tencentDirectMessageAttributesSchema = directMessageProviderAttributesSchema;

/** The server's leave to send: over the messaging service, or already done by the server itself. */
export const directMessageSendIntentSchema = z.discriminatedUnion('mode', [
  z.strictObject({
    mode: z.literal('tencent'),
    operationId: z.uuid(),
    conversationId: z.uuid(),
    peerUserId: trimmedText(),
    permitExpiresAt: utcDateTimeSchema,
    sdkAppId: tencentSdkAppIdSchema,
    generation: positiveIntSchema,
    attributes: directMessageProviderAttributesSchema,
  }),
  z.strictObject({
    mode: z.literal('server_batch'),
    operationId: z.uuid(),
    conversationId: z.uuid(),
    messages: z.array(directMessageSchema).min(1).max(2),
    conversation: directConversationSchema,
  }),
]);
/**
 * Narrow on mode before reading further: attributes exist only for tencent, messages only for
 * server_batch.
 */
export type DirectMessageSendIntent = z.infer<typeof directMessageSendIntentSchema>;

/**
 * There is no minimum length, unlike for a stored message, so an empty text gets past this schema;
 * the business codes include CHAT_MESSAGE_EMPTY. The text is not trimmed, and 2000 is the last
 * length accepted.
 */
export const createDirectMessageSendIntentRequestSchema = z.strictObject({
  clientMessageId: z.uuid(),
  text: z.string().max(DIRECT_MESSAGE_MAX_LENGTH),
});
export type CreateDirectMessageSendIntentRequest = z.infer<typeof createDirectMessageSendIntentRequestSchema>;

export const createDirectMessageSendIntentResponseSchema = z.strictObject({
  intent: directMessageSendIntentSchema,
});
export type CreateDirectMessageSendIntentResponse = z.infer<
  typeof createDirectMessageSendIntentResponseSchema
>;

/**
 * These are the allowed values only; no order or transition between them is checked.
 */
export const directMessageOperationStateSchema = z.enum([
  'reserved',
  'callback_allowed',
  'delivered',
  'projection_completed',
  'failed',
  'result_unknown',
]);
export type DirectMessageOperationState = z.infer<typeof directMessageOperationStateSchema>;

/** The server's record of one send. */
export const directMessageOperationSchema = z.strictObject({
  operationId: z.uuid(),
  conversationId: z.uuid(),
  clientMessageId: z.uuid(),
  state: directMessageOperationStateSchema,
  serverSequence: positiveIntSchema,
  providerMessageId: trimmedText().nullable(),
  failureCode: directMessageBusinessCodeSchema.nullable(),
  updatedAt: utcDateTimeSchema,
});
/**
 * The state does not narrow the other fields: failureCode and providerMessageId stay nullable in
 * the type whatever the state, so callers must test them.
 */
export type DirectMessageOperation = z.infer<typeof directMessageOperationSchema>;

export const directMessageOperationParamsSchema = z.strictObject({ operationId: z.uuid() });

export const getDirectMessageOperationResponseSchema = z.strictObject({
  operation: directMessageOperationSchema,
});
export type GetDirectMessageOperationResponse = z.infer<typeof getDirectMessageOperationResponseSchema>;

/**
 * Sends the full attribute map along with the text. The schema checks only the form of textHash,
 * not that it belongs to the text. Here providerMessageId is required, although an operation may
 * hold null for it.
 */
export const acknowledgeDirectMessageReceiptRequestSchema = z.strictObject({
  provider: z.literal('tencent'),
  providerMessageId: trimmedText(),
  text: z.string().max(DIRECT_MESSAGE_MAX_LENGTH),
  attributes: directMessageProviderAttributesSchema,
});
export type AcknowledgeDirectMessageReceiptRequest = z.infer<
  typeof acknowledgeDirectMessageReceiptRequestSchema
>;

/**
 * An answer of ok: false does not parse.
 */
export const acknowledgeDirectMessageReceiptResponseSchema = z.strictObject({ ok: z.literal(true) });

/**
 * The valid flag may be missing, so an absent flag must be told apart from false.
 */
export const directMessageProviderCallbackResponseSchema = z.strictObject({
  ok: z.literal(true),
  valid: z.boolean().optional(),
});
export type DirectMessageProviderCallbackResponse = z.infer<
  typeof directMessageProviderCallbackResponseSchema
>;
