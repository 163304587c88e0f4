import {
  MASTER_CHAT_MESSAGE_CONTEXT_ATTRIBUTE_KEY,
  type MasterChatMessageContext,
} from '@orlavo/shared-types/master-chat';
import { areSemanticValuesEqual } from '@/core/semantic-equality';
import { getServerTime } from '@/core/time/server-time';
import { readPaidAttribute, type TencentChatMessage } from '@/features/chat-client/public/chat-message';

export interface MasterChatRoomMessage
  extends Pick<TencentChatMessage, 'id' | 'text' | 'status' | 'timestamp' | 'context'> {
  sender: 'self' | 'peer';
  attributes?: TencentChatMessage['attributes'];
  /** An own message keeps it, however its sending ends. */
  clientMessageId?: string;
  /** It failed because one side has blocked the other. */
  isBlocked?: boolean;
}

type Messages = readonly MasterChatRoomMessage[];

export function toRoomMessage(message: TencentChatMessage, chatUserId: string): MasterChatRoomMessage {
  const { id, text, status, timestamp, attributes, context, direction, from } = message;
  const sender = direction === 'send' || from === chatUserId ? 'self' : 'peer';
  const clientMessageId = readPaidAttribute(attributes)?.clientMessageId;
  return { id, text, status, timestamp, attributes, context, sender, clientMessageId };
}

/** It stands last until somebody answers, whatever the device's clock says. */
export function createPendingMessage(
  messages: Messages,
  text: string,
  clientMessageId: string,
  context?: MasterChatMessageContext,
): MasterChatRoomMessage {
  return {
    id: `pending-${Date.now()}-${Math.random().toString(36).slice(2, 8)}`,
    clientMessageId,
    text,
    sender: 'self',
    status: 'sending',
    timestamp: Math.max(getServerTime(), messages.at(-1)?.timestamp ?? 0),
    ...(context && {
      context,
      attributes: { [MASTER_CHAT_MESSAGE_CONTEXT_ATTRIBUTE_KEY]: JSON.stringify(context) },
    }),
  };
}

/** Whether the service's copy of an own message has come, while its bubble still waits for an answer or has failed. */
export const isEchoOf = (
  bubble: MasterChatRoomMessage,
  { id, sender, clientMessageId }: MasterChatRoomMessage,
) =>
  sender === 'self' &&
  clientMessageId !== undefined &&
  bubble.clientMessageId === clientMessageId &&
  bubble.status !== 'sent' &&
  bubble.id !== id;

/** Oldest first, with an echo in its bubble's place. Gives back `current` itself when nothing has changed. */
export function mergeMessages(current: Messages, incoming: Messages): Messages {
  const others = current.filter((bubble) => !incoming.some((message) => isEchoOf(bubble, message)));
  const byId = new Map(others.map((message) => [message.id, message]));
  let hasChanged = others.length < current.length;
  for (const message of incoming) {
    const stored = byId.get(message.id);
    const merged = {
      ...message,
      attributes: message.attributes ?? stored?.attributes,
      context: message.context ?? stored?.context,
    };
    if (areSemanticValuesEqual(stored, merged)) continue;
    byId.set(message.id, merged);
    hasChanged = true;
  }
  return hasChanged ? [...byId.values()].sort((one, other) => one.timestamp - other.timestamp) : current;
}
