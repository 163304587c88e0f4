/*
 * Gives the last message, its time and the unread count for a set of chat sessions, keyed by
 * session id. The ids pick sessions out of the session list, an effect refreshes the previews of
 * those, and the map is built from the cached inbox. The refresh's own result serves only to find
 * the unread conversations when they are to be marked as read.
 */
import { useEffect, useMemo, useState } from 'react';
import { areSemanticValuesEqual } from '@/core/semantic-equality';
import { getPaidMasterChatPreviewKey } from '@/features/chat-client/public/conversation-key';
import { useCachedMasterChatInbox } from '@/features/chat-client/public/inbox-cache';
import {
  markMasterChatConversationAsRead,
  refreshMasterChatPreviews,
} from '@/features/chat-client/public/runtime';
import { useMasterChatSessions } from '@/features/chat-client/public/sessions';
import { useUserId } from '@/store/auth.store';

interface PreviewOptions {
  enabled: boolean;
  /**
   * Null, undefined, empty and repeated ids are allowed and are dropped.
   */
  masterChatSessionIds: readonly (string | null | undefined)[];
  markAsReadAfterLoad?: boolean;
}

export interface OrderChatPreview {
  text: string | null;
  timestamp: number | null;
  unreadCount: number;
}
type PreviewMap = Record<string, OrderChatPreview>;

export const areMessagePreviewMapsEqual = (one: PreviewMap, other: PreviewMap) =>
  areSemanticValuesEqual(one, other);

/** The last message and the unread count of each order's chat. Every refresh passes through the inbox cache. */
export function useMasterOrderChatPreviews({
  enabled,
  masterChatSessionIds,
  markAsReadAfterLoad = false,
}: PreviewOptions) {
  const appUserId = useUserId();
  // A string, so that a new array with the same ids keeps the memo below and doesn't restart the
  // refresh. For example a, null, a, b becomes "a|b". The ids must not contain the separator,
  // because the memo splits the string again.
  const idsKey = [...new Set(masterChatSessionIds.filter(Boolean))].join('|');
  const { data, isLoading } = useMasterChatSessions({ enabled: enabled && Boolean(idsKey && appUserId) });
  const sessions = useMemo(() => {
    const ids = idsKey.split('|');
    return data?.sessions.filter(({ session }) => ids.includes(session.sessionId)) ?? [];
  }, [data, idsKey]);

  useEffect(() => {
    if (!enabled || !appUserId || sessions.length === 0) return;
    let isCurrent = true;
    refreshMasterChatPreviews({ appUserId, sessions, syncFromServer: true })
      .then((previews) => {
        // The refresh isn't cancelled by the cleanup, but one that was replaced or outlived the
        // component marks nothing as read.
        if (!isCurrent || !markAsReadAfterLoad) return;
        const unread = previews
          .filter(({ unreadCount }) => unreadCount > 0)
          .map(({ conversationId }) => conversationId);
        // The previews hold conversation ids, while marking also takes the session id, so the loop
        // goes over the sessions and matches them by key.
        for (const { session } of sessions) {
          const conversationId = getPaidMasterChatPreviewKey(session);
          if (!unread.includes(conversationId)) continue;
          // Not awaited and caught one by one, so a failure neither stops the others nor surfaces
          // as an unhandled rejection.
          markMasterChatConversationAsRead({ appUserId, conversationId, sessionId: session.sessionId }).catch(
            () => {},
          );
        }
      })
      .catch(() => {});
    return () => {
      isCurrent = false;
    };
  }, [enabled, appUserId, sessions, markAsReadAfterLoad]);

  const previews = useCachedMasterChatInbox(appUserId ?? undefined)?.previews;
  const built = useMemo(
    () =>
      Object.fromEntries(
        sessions.map(({ session }) => {
          const {
            text = null,
            timestamp = null,
            unreadCount = 0,
          } = previews?.[getPaidMasterChatPreviewKey(session)] ?? {};
          return [session.sessionId, { text, timestamp, unreadCount }];
        }),
      ),
    [sessions, previews],
  );
  // Writes about other chats leave the map as it is.
  const [previewsBySessionId, setPreviews] = useState(built);
  // Setting state during render makes React render again at once with the new map. The comparison
  // ends this, as the maps are equal the next time; without it the renders would not stop.
  if (!areMessagePreviewMapsEqual(previewsBySessionId, built)) setPreviews(built);
  return { isLoading, previewsBySessionId };
}
