/*
 * Takes batches of incoming messages for one user and splits them: direct messages go to the
 * receipts, and the others update the cached preview of their conversation. Batches run one after
 * another on a promise queue, and two maps decide whether a message still counts: those already
 * applied, and the previews of the latest refresh.
 */
import { areSemanticValuesEqual } from '@/core/semantic-equality';
import { readDirectAttributes } from '../client/attributes';
import type { TencentChatMessage } from '../client/chat-message';
import type { ConversationPreview } from '../client/conversation-key';
import { updateCachedMasterChatPreview } from '../sessions/inbox-cache';
import type { OwnerFence } from './owner-fences';

export type Acknowledge = (
  messages: TencentChatMessage[],
  owner: { appUserId: string; appSessionKey: string },
) => Promise<unknown>;

/** A message can be in the device's store, and so in a refresh, before it is delivered. */
const hasCounted = (refreshed: ConversationPreview | undefined, { timestamp, text }: TencentChatMessage) =>
  timestamp < (refreshed?.timestamp ?? 0) || (timestamp === refreshed?.timestamp && text === refreshed.text);

/** Folds one user's incoming messages into their cached previews: batch after batch, and each message once. */
export function createIncomingPreviews(acknowledge: Acknowledge) {
  // Holds the last form of each message by id, which tells an edit from a repeat.
  const applied = new Map<string, TencentChatMessage>();
  const refreshed = new Map<string, ConversationPreview>();
  let queue = Promise.resolve();

  async function apply(fence: OwnerFence, messages: TencentChatMessage[]) {
    const { appUserId, appSessionKey } = fence;
    for (const message of messages) {
      if (!fence.isCurrent()) return;
      if (readDirectAttributes(message.attributes)) {
        // Not awaited, so a slow or failing receipt does not hold up the previews behind it.
        if (appSessionKey) acknowledge([message], { appUserId, appSessionKey }).catch(() => {});
        continue;
      }
      const { id, conversationId, text, timestamp } = message;
      const earlier = applied.get(id);
      // With a refreshed preview at time 5 and text Hi, a message from 4 is skipped, and so is Hi
      // at 5, but Yo at 5 is applied.
      if (areSemanticValuesEqual(earlier, message) || hasCounted(refreshed.get(conversationId), message))
        continue;
      await updateCachedMasterChatPreview({
        appUserId,
        conversationId,
        // An edit replaces the text and leaves the unread count as it is.
        update: (preview) => ({
          conversationId,
          text,
          timestamp,
          unreadCount: (preview?.unreadCount ?? 0) + (earlier ? 0 : 1),
        }),
      });
      // If the owner left during the write, this throws, which drops the rest of the batch and
      // leaves the message out of the applied ones.
      fence.assert();
      applied.set(id, message);
    }
  }

  return {
    apply(fence: OwnerFence, messages: TencentChatMessage[]) {
      // The catch keeps one failed batch from blocking those that follow.
      queue = queue.then(() => apply(fence, messages)).catch(() => {});
    },
    noteRefreshed(previews: ConversationPreview[]) {
      for (const preview of previews) refreshed.set(preview.conversationId, preview);
    },
  };
}
