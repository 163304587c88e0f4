/*
 * Builds the chat lines that the app itself writes: the opening of a room, the host's welcome and
 * the entry of a user. Each builder picks a stable id, a translated text and a time, and
 * `systemMessage` adds the fields that all these lines share. Nothing is stored here; callers
 * append the result.
 */
import type { VoiceRoomJoinEnvelope } from '@orlavo/shared-types/voice-room';
import { appI18n } from '@/i18n';
import { isVoiceRoomHost } from '../runtime/own-seat';
import type { VoiceRoomChatMessage } from '../runtime/room-state';

/**
 * An unreadable time parses to NaN, which is falsy, so the line gets the present time instead.
 */
const toTimestamp = (time: string) => Date.parse(time) || Date.now();

// The ids are stable, so a line that is added again takes the place of the earlier one.
const systemMessage = (
  line: Pick<
    VoiceRoomChatMessage,
    'id' | 'text' | 'senderName' | 'senderAvatarUrl' | 'senderUserId' | 'timestamp'
  >,
): VoiceRoomChatMessage => ({ ...line, kind: 'system', sender: 'peer', status: 'sent' });

/** What the chat begins with: who opened the room, and the host's welcome to everybody else. */
export function buildInitialRoomSystemMessages(envelope: VoiceRoomJoinEnvelope): VoiceRoomChatMessage[] {
  const { room, seats, serverTime } = envelope.snapshot;
  const { roomId, hostUserId, title, createdAt } = room;
  const hostSeat = seats.find(({ userId }) => userId === hostUserId);
  // With `||`, a name made only of blanks also falls back to the id, as does a host without a
  // seat.
  const hostName = hostSeat?.displayName?.trim() || hostUserId;
  const host = {
    senderName: hostName,
    senderAvatarUrl: hostSeat?.avatarUrl ?? null,
    senderUserId: hostUserId,
  };
  const created = systemMessage({
    ...host,
    id: `system:room-created:${roomId}`,
    text: appI18n.t('party:voiceRoom.systemMessages.roomCreated', { hostName, roomTitle: title }),
    timestamp: toTimestamp(createdAt),
  });
  if (isVoiceRoomHost(envelope)) return [created];
  // Its time is the snapshot's server time, not the room's creation, so it belongs to this
  // viewer's arrival.
  const welcome = systemMessage({
    ...host,
    id: `system:host-welcome:${roomId}:${envelope.chat.chatUserId}`,
    text: appI18n.t('party:voiceRoom.systemMessages.hostWelcome'),
    timestamp: toTimestamp(serverTime),
  });
  return [created, welcome];
}

/**
 * The id holds no time: a user who enters twice gets the same id with a later timestamp.
 */
export const buildPresenceEnteredSystemMessage = (entry: {
  roomId: string;
  userId: string;
  userName: string;
  avatarUrl: string | null;
  sentAt: string;
}): VoiceRoomChatMessage =>
  systemMessage({
    id: `system:room-entered:${entry.roomId}:${entry.userId}`,
    senderName: entry.userName,
    senderAvatarUrl: entry.avatarUrl,
    senderUserId: entry.userId,
    text: appI18n.t('party:voiceRoom.systemMessages.userEntered', { userName: entry.userName }),
    timestamp: toTimestamp(entry.sentAt),
  });
