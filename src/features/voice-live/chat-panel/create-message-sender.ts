/*
 * Sends typed chat messages through ports, so the order of steps can be followed without the app
 * around it. A message is refused while another is on its way, while the chat is hidden, or while
 * the user is muted or the chat not ready. Otherwise it is shown under a temporary id, which is
 * later replaced by the sent message or marked as failed.
 */
import type { VoiceRoomChatAccess } from '@orlavo/shared-types/voice-room';
import type { VoiceRoomChatMessage } from '../runtime/room-state';

type ReadyChat = Extract<VoiceRoomChatAccess, { status: 'ready' }>;

interface OwnProfile {
  userId?: string;
  name?: string | null;
  avatarUrl?: string | null;
}

export interface MessageSenderPorts {
  getChat(): VoiceRoomChatAccess | undefined;
  isChatHidden(): boolean;
  getProfile(): OwnProfile;
  /** What was last known, and the server's word. */
  isChatMuted(): boolean;
  refreshChatMuted(): Promise<boolean>;
  send(chat: ReadyChat, text: string, clientMessageId: string): Promise<VoiceRoomChatMessage>;
  append(messages: VoiceRoomChatMessage[]): void;
  replace(id: string, message: VoiceRoomChatMessage): void;
  markFailed(id: string): void;
  /** Empties the field. Gives back what puts the text into it again, unless something else has been typed. */
  takeDraft(): (text: string) => void;
  onSending(isSending: boolean): void;
  showNotice(notice: 'muted' | 'connecting'): void;
  onFailure(error: unknown): void;
}

/**
 * The padding keeps the random part at six characters even when the number is short: 0.5 is '0.i'
 * in base 36, which gives 'i00000'.
 */
const createPendingId = () =>
  `pending-${Date.now()}-${Math.random().toString(36).slice(2, 8).padEnd(6, '0')}`;

/** Shows each message at once, and sends one after the other. */
export function createMessageSender(ports: MessageSenderPorts) {
  let isSending = false;

  // Asks anew instead of relying on the last known state, since a mute may be the very reason why
  // the message failed.
  const explain = async () => ports.showNotice((await ports.refreshChatMuted()) ? 'muted' : 'connecting');

  async function deliver(chat: ReadyChat, text: string) {
    const { userId, name, avatarUrl } = ports.getProfile();
    // The same id names the line on screen and goes along with the message, so that replace and
    // markFailed find the line again.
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
        timestamp: Date.now(),
      },
    ]);
    // The field is emptied before the wait, so the user can type on. The returned function is kept
    // for the case that sending fails.
    const restoreDraft = ports.takeDraft();
    try {
      ports.replace(id, await ports.send(chat, text, id));
    } catch (error) {
      ports.markFailed(id);
      restoreDraft(text);
      ports.onFailure(error);
      await explain();
    }
  }

  return async function sendMessage(typed: string): Promise<void> {
    const text = typed.trim();
    // A call made during sending is dropped, not queued.
    if (!text || isSending || ports.isChatHidden()) return;
    isSending = true;
    ports.onSending(true);
    try {
      // The server is asked only when the last known state says muted. Other messages go out
      // without that wait, and a mute that has since been lifted doesn't hold this one back.
      if (ports.isChatMuted() && (await ports.refreshChatMuted())) return ports.showNotice('muted');
      const chat = ports.getChat();
      // Awaited so that the sender stays busy until the notice has been shown. A bare return of
      // the promise would run the finally block first.
      if (chat?.status !== 'ready' || !chat.canSend) return await explain();
      await deliver(chat, text);
    } finally {
      // Reached on every way out, errors included. Otherwise one failure would block all later
      // messages.
      isSending = false;
      ports.onSending(false);
    }
  };
}
