/*
 * Turns a stored chat message into the flat row that the list draws. The text is shortened first,
 * then the message's own sender details are merged with what the caller knows of the sender, and
 * the message's kind decides which of them the row keeps. Only ordinary messages carry a
 * translation or a fallback name.
 */
import type { VoiceRoomChatMessage } from '../../runtime/room-state';

export interface NameFallback {
  selfName: string;
  guestName: string;
}

export interface Sender {
  name: string;
  avatarUrl: string | null;
}

export interface PartyRoomChatRow {
  id: string;
  variant: 'message' | 'host-welcome' | 'system';
  senderName: string | null;
  senderUserId: string | null;
  avatarUrl: string | null;
  text: string;
  translationText?: string;
  /** It never reached the room. */
  failed: boolean;
}

const LONGEST_TEXT = 150;

function shorten(text: string): string {
  // Spreading splits by code points, so the cut never falls inside a surrogate pair.
  const letters = [...text];
  return letters.length > LONGEST_TEXT ? `${letters.slice(0, LONGEST_TEXT).join('')}...` : text;
}

const trimmed = (text: unknown) => (typeof text === 'string' && text.trim()) || null;

export function createLiveRoomChatMessageViewModel(
  message: VoiceRoomChatMessage,
  fallback: NameFallback,
  translation?: string,
  known?: Sender,
): PartyRoomChatRow {
  const row = { id: message.id, text: shorten(message.text), failed: message.status === 'failed' };
  // `??` passes over null and undefined only: a blank `senderName` is trimmed to null without
  // `known` being asked.
  const name = trimmed(message.senderName ?? known?.name);
  const sender = {
    senderUserId: trimmed(message.senderUserId),
    avatarUrl: message.senderAvatarUrl ?? known?.avatarUrl ?? null,
  };

  if (message.kind === 'system') {
    return message.id.startsWith('system:host-welcome:') && name
      ? { ...row, ...sender, variant: 'host-welcome', senderName: name }
      : { ...row, variant: 'system', senderName: null, senderUserId: null, avatarUrl: null };
  }
  const translationText = trimmed(translation);
  return {
    ...row,
    ...sender,
    variant: 'message',
    senderName: name ?? (message.sender === 'self' ? fallback.selfName : fallback.guestName),
    ...(translationText && { translationText: shorten(translationText) }),
  };
}
