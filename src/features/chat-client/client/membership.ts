/*
 * Decides which binding a native chat message belongs to, when several bindings can share one
 * peer. belongsTo first checks the peer and the direction of the message, and then lets its
 * attributes pick the paid or direct conversation. The generation must match as well as the id, so
 * a message of generation 1 doesn't enter a binding of generation 2.
 */
import type { TencentNativeMessage } from '@orlavo/shared-types/im';
import {
  type Attributes,
  claimsBothDomains,
  DIRECT_LOCAL_CONVERSATION_ATTRIBUTE_KEY,
  isLocalFailure,
  readDirectAttributes,
  readPaidAttribute,
} from './attributes';
import { getTencentConversationKey, type TencentConversationBinding } from './conversation-key';

export function namesPaidBinding(attributes: Attributes, binding: TencentConversationBinding): boolean {
  const named = readPaidAttribute(attributes);
  return (
    binding.domain === 'paid' &&
    named?.sessionId === binding.businessConversationId &&
    named.generation === binding.generation
  );
}

export const namesDirectBinding = (
  named: { conversationId: string; generation: number },
  binding: TencentConversationBinding,
) => named.conversationId === binding.businessConversationId && named.generation === binding.generation;

/** Whether the other person of its conversation has written this message to the user. */
export const isFromPeer = (message: TencentNativeMessage, ownId: string | undefined) =>
  message.conversationType === 'chat' &&
  message.direction === 'receive' &&
  message.from === message.conversationId &&
  message.to === ownId;

const isToPeer = (message: TencentNativeMessage, ownId: string) =>
  message.direction === 'send' && message.from === ownId && message.to === message.conversationId;

/** Without the user's own id, sender and receiver go unchecked. */
export function belongsTo(
  message: TencentNativeMessage,
  binding: TencentConversationBinding,
  ownId: string | undefined,
): boolean {
  const { attributes } = message;
  // The native conversation id of a chat is the peer's user id, so this only narrows it down to
  // the person.
  if (message.conversationType !== 'chat' || message.conversationId !== binding.peerUserId) return false;
  if (claimsBothDomains(attributes)) return false;
  // With own id 'a' and peer 'b', only a message sent from a to b or received from b by a passes.
  if (ownId !== undefined && !isFromPeer(message, ownId) && !isToPeer(message, ownId)) return false;
  if (binding.domain === 'paid') return namesPaidBinding(attributes, binding);

  const direct = readDirectAttributes(attributes);
  if (direct) return namesDirectBinding(direct, binding);
  // Without direct attributes, only a failed local send can still match, by the conversation key
  // stored in its attributes.
  return (
    message.direction === 'send' &&
    message.status === 'failed' &&
    isLocalFailure(attributes) &&
    attributes[DIRECT_LOCAL_CONVERSATION_ATTRIBUTE_KEY] === getTencentConversationKey(binding)
  );
}
