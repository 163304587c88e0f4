/*
 * Pages through a shared native conversation to collect the messages that one binding wants, and
 * sums up a list of messages as a preview. The scan moves on by the id of the last message it
 * looked at, and that id is also the cursor it gives back.
 */
import type { ImHistoryPage, TencentNativeMessage } from '@orlavo/shared-types/im';
import { mapMessage } from './chat-message';
import type { ConversationPreview } from './conversation-key';

export const NATIVE_PAGE_SIZE = 100;

interface Scan {
  readPage(cursor: string | null): Promise<ImHistoryPage>;
  keeps(message: TencentNativeMessage): boolean;
  cursor: string | null;
  /** It stops when it has kept so many. */
  limit: number;
}

/** Reads on through a conversation that several bindings share. A null cursor in the result: there is no more. */
export async function scanHistory({ readPage, keeps, cursor, limit }: Scan): Promise<ImHistoryPage> {
  const kept = new Map<string, TencentNativeMessage>();
  const usedCursors = new Set<string | null>();
  // A page that ends on a cursor already used would repeat forever, so the loop ends there and the
  // error below is thrown.
  for (let next = cursor; !usedCursors.has(next); ) {
    usedCursors.add(next);
    const { messages } = await readPage(next);
    if (messages.length === 0) return { cursor: null, messages: [...kept.values()] };
    for (const message of messages) {
      next = message.sdkMessageId;
      if (!next) throw new Error('TENCENT_HISTORY_MESSAGE_ID_REQUIRED');
      if (kept.has(next) || !keeps(message)) continue;
      kept.set(next, message);
      // The cursor is the last kept message, not the page's end. With limit 2 and a page a, b, c,
      // d of which a and c are kept, it returns c, and d is read next time.
      if (kept.size >= limit) return { cursor: next, messages: [...kept.values()] };
    }
  }
  throw new Error('TENCENT_HISTORY_CURSOR_STALLED');
}

export const isUnread = ({ direction, isRead, localRead }: TencentNativeMessage) =>
  direction === 'receive' && !isRead && !localRead;

export function previewOf(conversationId: string, messages: TencentNativeMessage[]): ConversationPreview {
  // Works in any order; on equal timestamps the one earlier in the list stays. An empty list gives
  // null text and timestamp.
  const last = messages.reduce<TencentNativeMessage | undefined>(
    (latest, message) => (latest && latest.timestamp >= message.timestamp ? latest : message),
    undefined,
  );
  return {
    conversationId,
    text: last ? mapMessage(last).text : null,
    timestamp: last?.timestamp ?? null,
    unreadCount: messages.filter(isUnread).length,
  };
}
