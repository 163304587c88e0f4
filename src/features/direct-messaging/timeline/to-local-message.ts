/*
 * Converts a chat client message to the local shape, or returns undefined for one that is not text
 * or belongs elsewhere. The granted attributes supply the shared ids and the sequence, while local
 * failure attributes supply the id and error code of a failed send.
 */
import { tencentDirectMessageAttributesSchema } from '@orlavo/shared-types/direct-message';
import {
  MASTER_CHAT_LOCAL_FAILURE_ATTRIBUTE_KEY,
  MASTER_CHAT_LOCAL_FAILURE_CLIENT_MESSAGE_ID_ATTRIBUTE_KEY,
  MASTER_CHAT_LOCAL_FAILURE_ERROR_CODE_ATTRIBUTE_KEY,
  type TencentChatMessage,
} from '@/features/chat-client/public/chat-message';
import type { DirectLocalMessage } from './local-messages';

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

export function toLocalMessage(
  { id, type, attributes, direction, status, text, timestamp }: TencentChatMessage,
  filter?: { conversationId: string; generation: number },
): DirectLocalMessage | undefined {
  if (type !== 'text') return undefined;
  // Attributes that do not fit the schema give undefined instead of throwing, and the fields below
  // fall back.
  const granted = tencentDirectMessageAttributesSchema.safeParse(attributes).data;
  const isLocalFailure = attributes[MASTER_CHAT_LOCAL_FAILURE_ATTRIBUTE_KEY] === true;
  const isHere =
    granted?.conversationId === filter?.conversationId && granted?.generation === filter?.generation;
  // A local failure passes the filter whatever its attributes say. Any other message needs both
  // the conversation and the generation to match.
  if (filter && !isLocalFailure && !isHere) return undefined;
  // The client message id is preferred to the chat client's own, so that copies of one message
  // share an id and can be merged.
  const failedId = isLocalFailure
    ? textOf(attributes[MASTER_CHAT_LOCAL_FAILURE_CLIENT_MESSAGE_ID_ATTRIBUTE_KEY])
    : undefined;
  return {
    id: failedId ?? granted?.clientMessageId ?? id,
    kind: 'text',
    sender: direction === 'send' ? 'self' : 'peer',
    status: status === 'failed' ? 'failed' : 'sent',
    text,
    timestamp,
    errorCode: textOf(attributes[MASTER_CHAT_LOCAL_FAILURE_ERROR_CODE_ATTRIBUTE_KEY]),
    sequence: granted?.serverSequence,
  };
}
