import type { VoiceRoomChatMessage } from '../../runtime/room-state';

interface HiddenWindow {
  userId: string;
  hiddenAt: string;
  /** From then on the person's messages show again. */
  visibleFrom: string | null;
}

// A time that can't be read compares as false, so such a window hides nothing.
const hides = ({ userId, hiddenAt, visibleFrom }: HiddenWindow, message: VoiceRoomChatMessage) =>
  userId === message.senderUserId &&
  message.timestamp >= Date.parse(hiddenAt) &&
  (visibleFrom === null || message.timestamp < Date.parse(visibleFrom));

export const filterVoiceRoomChatMessages = (
  messages: VoiceRoomChatMessage[],
  windows: readonly HiddenWindow[],
): VoiceRoomChatMessage[] =>
  windows.length === 0
    ? messages
    : messages.filter((message) => !message.senderUserId || !windows.some((one) => hides(one, message)));
