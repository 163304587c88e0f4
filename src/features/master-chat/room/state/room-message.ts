import {
  MASTER_CHAT_MESSAGE_CONTEXT_ATTRIBUTE_KEY,
  type MasterChatMessageContext,
} from '@orlavo/shared-types/master-chat';
import { areSemanticValuesEqual } from '@/core/semantic-equality';
import { getServerTime } from '@/core/time/server-time';
import type { TencentChatMessage } from '@/features/chat-client/public/chat-message';

export interface MasterChatRoomMessage
  extends Pick<TencentChatMessage, 'id' | 'text' | 'status' | 'timestamp' | 'context'> {
  sender: 'self' | 'peer';
  attributes?: TencentChatMessage['attributes'];
  /** It failed because one side has blocked the other. */
  isBlocked?: boolean;
}

type Messages = readonly MasterChatRoomMessage[];

const PENDING = 'pending-';

export function toRoomMessage(message: TencentChatMessage, chatUserId: string): MasterChatRoomMessage {
  const { id, text, status, timestamp, attributes, context, direction, from } = message;
  const sender = direction === 'send' || from === chatUserId ? 'self' : 'peer';
  return { id, text, status, timestamp, attributes, context, sender };
}

/** It stands last until somebody answers, whatever the device's clock says. */
export function createPendingMessage(
  messages: Messages,
  text: string,
  context?: MasterChatMessageContext,
): MasterChatRoomMessage {
  return {
    id: `${PENDING}${Date.now()}-${Math.random().toString(36).slice(2, 8)}`,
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

/** Oldest first. Gives back `current` itself when nothing has changed. */
export function mergeMessages(current: Messages, incoming: Messages): Messages {
  const byId = new Map(current.map((message) => [message.id, message]));
  let hasChanged = false;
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

/** The service's echo of an own message can outrun the answer to the send, and then takes the bubble's place. */
export function withoutEchoed(current: Messages, arrived: Messages): Messages {
  const echoes = arrived.filter(
    ({ id, sender }) => sender === 'self' && !current.some((one) => one.id === id),
  );
  const isEchoed = ({ id, status, text }: MasterChatRoomMessage) =>
    status === 'sending' && id.startsWith(PENDING) && echoes.some((echo) => echo.text === text);
  return current.some(isEchoed) ? current.filter((message) => !isEchoed(message)) : current;
}
