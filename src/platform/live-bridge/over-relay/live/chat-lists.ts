import type { LiveMessages } from '@orlavo/shared-types/relay';
import { systemClock } from '@/core/time/clock';
import type { Pushes } from '../pushes';

/** Longer ones lose their beginning. */
const LONGEST_LIST = 1000;
/** However much is written, a room is told so often. */
const TELL_EVERY_MS = 100;

interface Chat {
  messages: object[];
  lastSequence: number;
  toldAt: number;
  isWaiting: boolean;
}

/** Each room's messages with this device's own tips, in the order in which they came. */
export function createChatLists(pushes: Pushes) {
  const chats = new Map<string, Chat>();

  function tell(liveID: string, chat: Chat) {
    chat.isWaiting = false;
    chat.toldAt = systemClock.now();
    if (chats.get(liveID) !== chat) return;
    const key = { store: 'BarrageStore', name: 'messageList', roomID: liveID };
    pushes.publish(key, { messageList: chat.messages.slice(-LONGEST_LIST) });
  }

  function add(liveID: string, messages: { sequence?: number }[]) {
    const chat = chats.get(liveID) ?? { messages: [], lastSequence: 0, toldAt: 0, isWaiting: false };
    chats.set(liveID, chat);
    for (const message of messages) {
      const { sequence = chat.lastSequence + 1 } = message;
      // After a loss, the room tells again what is known.
      if ('sequence' in message && sequence <= chat.lastSequence) continue;
      if ('sequence' in message) chat.lastSequence = sequence;
      chat.messages.push(message);
    }
    if (chat.messages.length > 2 * LONGEST_LIST) chat.messages.splice(0, LONGEST_LIST);
    if (chat.isWaiting) return;
    chat.isWaiting = true;
    const nextAt = chat.toldAt + TELL_EVERY_MS;
    if (nextAt <= systemClock.now()) tell(liveID, chat);
    else systemClock.at(nextAt, () => tell(liveID, chat));
  }

  return {
    receive: ({ liveID, messages }: LiveMessages) => add(liveID, messages),
    /** On this device alone. */
    addTip: (liveID: string, { sequence: _, ...tip }: { sequence?: unknown }) =>
      add(liveID, [{ ...tip, liveID } as object]),
    forget: (liveID: string) => void chats.delete(liveID),
  };
}
