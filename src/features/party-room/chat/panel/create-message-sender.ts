/*
 * Takes a typed text through its whole way: check, pending line, request, and then either the sent
 * message or a failed line with the text given back. It knows stores, service and toasts only
 * through the ports, and the one thing it remembers between calls is whether a send is under way.
 * A text that arrives meanwhile is dropped, not queued.
 */
import { getServerTime } from '@/core/time/server-time';
import type { VoiceRoomChatMessage } from '../../runtime/room-state';
import type { ReadyVoiceRoomChat } from '../VoiceRoomChatService';
import type { readWriting, WhyNotWrite } from '../writing';

interface OwnProfile {
  userId?: string;
  name?: string | null;
  avatarUrl?: string | null;
}

export interface MessageSenderPorts {
  getWriting(): ReturnType<typeof readWriting>;
  /** Asks the server whether the user is muted. */
  refreshMute(): Promise<void>;
  getProfile(): OwnProfile;
  send(chat: ReadyVoiceRoomChat, text: string, clientMessageId: string): Promise<VoiceRoomChatMessage>;
  append(messages: VoiceRoomChatMessage[]): void;
  replace(id: string, message: VoiceRoomChatMessage): void;
  markFailed(id: string): void;
  /** Empties the field. Gives back what puts the text into it again, unless something else has been typed. */
  takeDraft(): (text: string) => void;
  onSending(isSending: boolean): void;
  showNotice(reason: WhyNotWrite): void;
  onFailure(error: unknown): void;
}

/**
 * A short fraction yields fewer than six digits, hence the padding: 0.5 is `0.i` in base 36 and
 * gives `i00000`.
 */
const createPendingId = () =>
  `pending-${Date.now()}-${Math.random().toString(36).slice(2, 8).padEnd(6, '0')}`;

/** Shows each message at once, and sends one after the other. */
export function createMessageSender(ports: MessageSenderPorts) {
  let isSending = false;

  async function deliver(chat: ReadyVoiceRoomChat, text: string) {
    const { userId, name, avatarUrl } = ports.getProfile();
    const id = createPendingId();
    ports.append([
      {
        id,
        clientMessageId: id,
        kind: 'text',
        sender: 'self',
        senderAvatarUrl: avatarUrl ?? null,
        senderName: name || 'You',
        senderUserId: userId || chat.chatUserId,
        status: 'sending',
        text,
        timestamp: getServerTime(),
      },
    ]);
    // Taken before the first wait, so the field is empty at once and whatever is typed during the
    // request counts as newer.
    const restoreDraft = ports.takeDraft();
    try {
      ports.replace(id, await ports.send(chat, text, id));
    } catch (error) {
      ports.markFailed(id);
      restoreDraft(text);
      ports.onFailure(error);
      await ports.refreshMute();
      // Read after the refresh, so that a mute just learnt of is named. If nothing stands in the
      // way, the failure is put down to the connection.
      ports.showNotice(ports.getWriting().whyNot ?? 'connecting');
    }
  }

  return async function sendMessage(typed: string): Promise<void> {
    const text = typed.trim();
    // Nothing is awaited between this check and setting the flag, so two quick taps can't both get
    // through. A hidden chat refuses without a notice.
    if (!text || isSending || ports.getWriting().whyNot === 'hidden') return;
    isSending = true;
    ports.onSending(true);
    try {
      // A known obstacle may be out of date, so the server is asked once, and `getWriting` is read
      // anew below for the result.
      if (ports.getWriting().whyNot) await ports.refreshMute();
      const writing = ports.getWriting();
      if (writing.whyNot) ports.showNotice(writing.whyNot);
      else await deliver(writing.chat, text);
    } finally {
      isSending = false;
      ports.onSending(false);
    }
  };
}
