/*
 * Maps a message of the messaging client to the shape kept for the room. The user's own name and
 * picture come from the given profile, while those of others stay null here.
 */
import type { TencentChatMessage } from '@/features/chat-client/public/chat-message';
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
 * Finite numbers count as text, so 42 gives `42` and 0 gives `0`; blanks, NaN and objects give
 * null.
 */
export const trimmed = (value: unknown): string | null =>
  (typeof value === 'string' || Number.isFinite(value) ? String(value).trim() : '') || null;

/** Who sent it, the messaging service says. What the message itself says of its sender could be anything. */
export function toRoomMessage(message: TencentChatMessage, own: ChatProfile): VoiceRoomChatMessage {
  const { id, from, text, attributes, timestamp, direction, status } = message;
  const isSent = direction === 'send';
  // A message from the user's own account may arrive without having been sent here: it then takes
  // the own id, name and picture, yet its `sender` stays `peer`.
  const isOwn = isSent || from === own.userId;
  const clientMessageId = trimmed(attributes[CLIENT_MESSAGE_ID]);
  return {
    id,
    ...(clientMessageId && { clientMessageId }),
    sender: isSent ? 'self' : 'peer',
    senderUserId: isOwn ? own.userId : from,
    senderName: (isOwn && own.name) || (isSent ? 'You' : null),
    senderAvatarUrl: isOwn ? own.avatarUrl : null,
    text,
    status,
    timestamp,
  };
}
