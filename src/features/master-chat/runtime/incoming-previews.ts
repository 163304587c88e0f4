/*
 * Takes batches of incoming messages, each with the fence of its owner, and chains them onto one
 * promise. Messages with direct attributes go to acknowledge and the others into the preview of
 * their conversation. The applied map outlives a batch, so later batches can tell a new message
 * from a changed one.
 */
import { areSemanticValuesEqual } from '@/core/semantic-equality';
import { updateCachedMasterChatPreview } from '../caches/inbox-cache';
import { readDirectAttributes } from '../im/attributes';
import type { TencentChatMessage } from '../im/chat-message';
import type { OwnerFence } from './owner-fences';

export type Acknowledge = (
  messages: TencentChatMessage[],
  owner: { appUserId: string; appSessionKey: string },
) => Promise<unknown>;

/** Folds one user's incoming messages into their cached previews: batch after batch, and each message once. */
export function createIncomingPreviews(acknowledge: Acknowledge) {
  const applied = new Map<string, TencentChatMessage>();
  let queue = Promise.resolve();

  async function apply(fence: OwnerFence, messages: TencentChatMessage[]) {
    const { appUserId, appSessionKey } = fence;
    for (const message of messages) {
      if (!fence.isCurrent()) return;
      if (readDirectAttributes(message.attributes)) {
        if (appSessionKey) acknowledge([message], { appUserId, appSessionKey }).catch(() => {});
        continue;
      }
      const { id, conversationId, text, timestamp } = message;
      const earlier = applied.get(id);
      if (areSemanticValuesEqual(earlier, message)) continue;
      await updateCachedMasterChatPreview({
        appUserId,
        conversationId,
        // A changed copy of a known id replaces the text but adds 0: two unread stay two, while a
        // new id makes three.
        update: (preview) => ({
          conversationId,
          text,
          timestamp,
          unreadCount: (preview?.unreadCount ?? 0) + (earlier ? 0 : 1),
        }),
      });
      fence.assert();
      applied.set(id, message);
    }
  }

  return (fence: OwnerFence, messages: TencentChatMessage[]) => {
    // The catch keeps the queue resolved; a batch that throws loses its remaining messages, but
    // the next one still runs.
    queue = queue.then(() => apply(fence, messages)).catch(() => {});
  };
}
