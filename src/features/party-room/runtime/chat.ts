/*
 * Maintains the active room's chat messages in the runtime store. A message of the user's own can
 * arrive several times, as the pending one, as the answer to the sending and as a copy from the
 * chat, so everything added runs through merge, which folds the copies together, sorts by time and
 * keeps the newest 30. A clearing time, once set, keeps older messages from returning.
 */
import { change, useVoiceRoomRuntimeStore, type VoiceRoomChatMessage } from './room-state';

const MAX_MESSAGES = 30;

const { getState } = useVoiceRoomRuntimeStore;

const isOptimisticVoiceRoomMessage = ({ id }: Pick<VoiceRoomChatMessage, 'id'>): boolean =>
  id.startsWith('pending-');

/**
 * The device's id alone is not enough, since another user could send the same one. Two messages
 * marked as self match even when their user ids differ.
 */
const isSameSend = (one: VoiceRoomChatMessage, other: VoiceRoomChatMessage) =>
  !!one.clientMessageId &&
  one.clientMessageId === other.clientMessageId &&
  (one.senderUserId === other.senderUserId || (one.sender === 'self' && other.sender === 'self'));

// The user's own message, come back under another id and without the id that the device gave it.
const isOwnCopy = (held: VoiceRoomChatMessage, message: VoiceRoomChatMessage) =>
  !held.clientMessageId &&
  !message.clientMessageId &&
  held.sender === 'self' &&
  message.sender === 'self' &&
  held.senderUserId === message.senderUserId &&
  held.text === message.text &&
  held.timestamp === message.timestamp &&
  held.status !== 'failed' &&
  message.status === 'sent';

/**
 * Looks for a copy by the device's id first, then by message id, then by content, and adds the
 * message only if none is found.
 */
function addMessage(held: VoiceRoomChatMessage[], message: VoiceRoomChatMessage): VoiceRoomChatMessage[] {
  const replace = (old: VoiceRoomChatMessage) => held.map((item) => (item === old ? message : item));

  const sameSend = held.find((item) => isSameSend(item, message));
  if (sameSend) {
    // A sent message never goes back to sending or failed, and a pending one gives way only to a
    // copy that is no longer sending.
    const isOlder =
      (sameSend.status === 'sent' && message.status !== 'sent') ||
      (isOptimisticVoiceRoomMessage(sameSend) && message.status === 'sending');
    return isOlder ? held : [...held.filter((item) => item !== sameSend), message];
  }
  const sameId = held.find((item) => item.id === message.id);
  if (sameId) return replace(sameId);
  const ownCopy = held.find((item) => isOwnCopy(item, message));
  // A copy that is still sending is replaced; one already sent stays, and the newcomer is dropped
  // as a duplicate.
  if (ownCopy) return ownCopy.status === 'sending' ? replace(ownCopy) : held;
  return [...held, message];
}

/**
 * The spread matters: when nothing was added, the reduce returns the store's own array, and sort
 * would reorder that in place.
 */
const merge = (held: VoiceRoomChatMessage[], incoming: VoiceRoomChatMessage[]) =>
  [...incoming.reduce(addMessage, held)]
    .sort((one, other) => one.timestamp - other.timestamp)
    .slice(-MAX_MESSAGES);

const isCleared = ({ timestamp }: VoiceRoomChatMessage) => {
  const { chatClearedAt } = getState();
  return chatClearedAt !== null && timestamp <= chatClearedAt;
};

export function appendVoiceRoomChatMessages(messages: VoiceRoomChatMessage[]): void {
  // Pending messages get in whatever their time, so the clearing time never hides what the user is
  // just sending.
  const incoming = messages.filter((message) => isOptimisticVoiceRoomMessage(message) || !isCleared(message));
  if (incoming.length > 0) change({ chatMessages: merge(getState().chatMessages, incoming) });
}

/** Puts the sent message in the place of the one that was being sent. */
export function replaceVoiceRoomChatMessage(oldId: string, message: VoiceRoomChatMessage): void {
  const { chatMessages } = getState();
  const isHeld = chatMessages.some(({ id }) => id === oldId || id === message.id);
  const isStillSending = chatMessages.some((held) => held.id === oldId && isOptimisticVoiceRoomMessage(held));
  // Clearing removes all pending messages, so one that is still held was added later. Its sent
  // copy is let in even with a time before the clearing.
  if (!isHeld || (isCleared(message) && !isStillSending)) return;
  const others = chatMessages.filter(({ id }) => id !== oldId);
  change({ chatMessages: merge(others, [message]) });
}

/**
 * Only a message that is still sending can fail, so a late failure leaves a sent one alone.
 */
export function markVoiceRoomChatMessageFailed(id: string): void {
  change({
    chatMessages: getState().chatMessages.map((message) =>
      message.id === id && message.status === 'sending' ? { ...message, status: 'failed' } : message,
    ),
  });
}

export function clearVoiceRoomChatMessages(clearedAt = Date.now()): void {
  const { chatClearedAt, chatMessages } = getState();
  // The clearing time only moves forward. The first clearing is compared with negative infinity,
  // so any finite time passes.
  if (!Number.isFinite(clearedAt) || clearedAt <= (chatClearedAt ?? Number.NEGATIVE_INFINITY)) return;
  change({
    chatClearedAt: clearedAt,
    chatMessages: chatMessages.filter(
      (message) => !isOptimisticVoiceRoomMessage(message) && message.timestamp > clearedAt,
    ),
  });
}
