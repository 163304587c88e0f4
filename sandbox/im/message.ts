import type { ImConversationType, ImImage, TencentNativeMessage } from '@orlavo/shared-types/im';

export interface Message {
  id: string;
  conversationType: ImConversationType;
  from: string;
  /** A person's id, or a group's. */
  to: string;
  text?: string;
  image?: ImImage;
  attributes: Record<string, unknown>;
  /** For the phones' chat service, which shows notifications of messages itself. The sandbox pushes none. */
  suppressPush: boolean;
  timestamp: number;
  readBy: Set<string>;
}

export function asSeenBy(readerId: string, message: Message): TencentNativeMessage {
  const { id, conversationType, from, to, text, image, attributes, timestamp, readBy } = message;
  const isOwn = from === readerId;
  return {
    id,
    sdkMessageId: id,
    conversationId: isOwn || conversationType === 'group' ? to : from,
    conversationType,
    from,
    to,
    text,
    image,
    attributes,
    timestamp,
    direction: isOwn ? 'send' : 'receive',
    status: 'sent',
    isRead: isOwn || readBy.has(readerId),
    localRead: false,
  };
}
