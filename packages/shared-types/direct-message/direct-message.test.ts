/*
 * Checks the direct-message schemas against a table of named inputs. Each fixture is a complete,
 * valid object, and a refusing case spreads it and alters one field, so the refusal can be traced
 * to that field. Outcomes given as an object also compare the parsed value, which shows whether a
 * schema trims, converts or drops something.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  createDirectMessageSendIntentRequestSchema,
  directConversationPageQuerySchema,
  directConversationSchema,
  directMessageErrorResponseSchema,
  directMessageProviderAttributesSchema,
  directMessageSchema,
  directMessageSendIntentSchema,
} from '.';

/**
 * One UUID serves for conversation, operation and client message alike, which works because the
 * schemas check the form of an id and never compare two of them.
 */
const id = '4f3c1f0e-9a4e-4c77-8a51-0d5d3f6f2b11';
const now = '2026-01-01T00:00:00Z';

/**
 * The smallest state of a conversation: its counters are 0 and its nullable fields are null but
 * present.
 */
const conversation = {
  id,
  kind: 'master_auto_reply',
  transport: { provider: 'server_only' },
  target: { userId: 'u2', masterId: 'm2', name: 'Ren', avatarUrl: null },
  lastMessagePreview: null,
  lastMessageSequence: 0,
  lastActivityAt: now,
  unreadCount: 0,
  hiddenAt: null,
  contactEstablished: false,
  autoReplyStage: 'none',
  canSend: true,
  blockedByMe: false,
  blockedByTarget: false,
  version: 0,
};
/**
 * The spaces around the text are deliberate input for the case that expects them back unchanged.
 */
const message = {
  id: 'm1',
  conversationId: id,
  sequence: 1,
  createdAt: now,
  kind: 'peer_text',
  senderUserId: 'u2',
  text: ' Hi ',
  providerMessageId: null,
};
/**
 * Sixty-four times the letter a meets the rule for textHash, which asks for 64 lower-case
 * hexadecimal digits and nothing about the text itself.
 */
const attributes = {
  directMessageVersion: 1,
  conversationId: id,
  clientMessageId: id,
  sendOperationId: id,
  serverSequence: 1,
  textHash: 'a'.repeat(64),
  provider: 'tencent',
  generation: 1,
};
/**
 * Nests the message and conversation fixtures, so a change that makes either invalid also fails
 * the accepted batch.
 */
const batch = {
  mode: 'server_batch',
  operationId: id,
  conversationId: id,
  messages: [message],
  conversation,
};
/**
 * Leaves out the required details, which each case below supplies.
 */
const refusal = { statusCode: 429, code: 'CHAT_RATE_LIMITED', businessStatus: 'rejected', message: 'Wait' };

// An undefined providerMessageId is refused because that field may be null but not absent. The
// waitSeconds case shows that extra details survive, while an empty details object fails for want
// of retryable.
describe('direct messages', () => {
  checkRecords([
    ['a conversation on the server', directConversationSchema, conversation, 'accepted'],
    [
      'half a transport',
      directConversationSchema,
      { ...conversation, transport: { provider: 'tencent' } },
      'refused',
    ],
    ['one field more', directConversationSchema, { ...conversation, pinned: true }, 'refused'],
    ['a text keeps its spaces', directMessageSchema, message, { gives: message }],
    [
      'a text without its delivery id',
      directMessageSchema,
      { ...message, providerMessageId: undefined },
      'refused',
    ],
    ['a message stored by the server', directMessageSendIntentSchema, batch, 'accepted'],
    ['nothing stored', directMessageSendIntentSchema, { ...batch, messages: [] }, 'refused'],
    ['the attributes of a message', directMessageProviderAttributesSchema, attributes, 'accepted'],
    [
      'those of a consultation too',
      directMessageProviderAttributesSchema,
      { ...attributes, masterChatBinding: {} },
      'refused',
    ],
    [
      'an empty text may be sent',
      createDirectMessageSendIntentRequestSchema,
      { clientMessageId: id, text: '' },
      'accepted',
    ],
    [
      'a page size from an address',
      directConversationPageQuerySchema,
      { limit: '20' },
      { gives: { limit: 20 } },
    ],
    [
      'a refusal keeps its details',
      directMessageErrorResponseSchema,
      { ...refusal, details: { retryable: true, waitSeconds: 3 } },
      { gives: { ...refusal, details: { retryable: true, waitSeconds: 3 } } },
    ],
    ['a refusal without them', directMessageErrorResponseSchema, { ...refusal, details: {} }, 'refused'],
  ]);
});
