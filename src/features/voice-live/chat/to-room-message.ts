/*
 * Turns a chat service message into the room's own message shape, filling in sender details from
 * the user's profile or from the message's attributes.
 */
import type { TencentChatMessage } from '@/features/master-chat/public/chat-message';
import type { VoiceRoomChatMessage } from '../runtime/room-state';

export interface ChatProfile {
  userId: string | null;
  name: string | null;
  avatarUrl: string | null;
}

export const SENDER_NAME = 'voiceRoomSenderName';
export const SENDER_AVATAR = 'voiceRoomSenderAvatarUrl';
export const SENDER_ID = 'voiceRoomSenderUserId';
export const CLIENT_MESSAGE_ID = 'voiceRoomClientMessageId';

/**
 * `' Ann '` gives `'Ann'` and 7 gives `'7'`; blank text, NaN and other types give null, so `??`
 * can move on to the next source.
 */
export const trimmed = (value: unknown): string | null =>
  (typeof value === 'string' || Number.isFinite(value) ? String(value).trim() : '') || null;

/** Name and picture are what the sender's app says; who it was, the messaging service says. */
export function toRoomMessage(message: TencentChatMessage, own: ChatProfile): VoiceRoomChatMessage {
  const { id, from, text, attributes, timestamp, direction, status } = message;
  const isSent = direction === 'send';
  // The sender id counts as well as the direction, so a message from the user's own id gets the
  // profile's name and picture even when not marked `send`.
  const isOwn = isSent || from === own.userId;
  const clientMessageId = trimmed(attributes[CLIENT_MESSAGE_ID]);
  return {
    id,
    ...(clientMessageId && { clientMessageId }),
    sender: isSent ? 'self' : 'peer',
    senderUserId: isOwn ? own.userId : from,
    senderName:
      (isOwn && own.name) ||
      (trimmed(attributes[SENDER_NAME]) ?? trimmed(attributes.senderName) ?? (isSent ? 'You' : from)),
    senderAvatarUrl:
      (isOwn && own.avatarUrl) || (trimmed(attributes[SENDER_AVATAR]) ?? trimmed(attributes.senderAvatarUrl)),
    text,
    status,
    timestamp,
  };
}
