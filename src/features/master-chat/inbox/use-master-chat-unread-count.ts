/*
 * Adds up the cached unread counts of the participant's sessions and refreshes the previews on
 * mount and whenever the user or the session list changes. The messaging runtime is imported only
 * when a refresh needs it.
 */
import { useCallback, useEffect, useState } from 'react';
import { getPaidMasterChatPreviewKey } from '@/features/chat-client/public/conversation-key';
import { useParticipantSessions } from './use-participant-sessions';

/** The count is the cached inbox's, so it stands while the messaging service can't be reached. */
export function useMasterChatUnreadCount() {
  const { appUserId, listed, inbox, sessions } = useParticipantSessions();
  // A counter and not a boolean, because refreshes can overlap: with two under way it goes 1, 2,
  // 1, 0, and isLoading holds until the last one ends.
  const [refreshes, setRefreshes] = useState(0);

  const refresh = useCallback(async () => {
    if (!appUserId || sessions.length === 0) return;
    setRefreshes((count) => count + 1);
    // The catch stands before the decrement, so a failed import or refresh still lowers the
    // counter.
    await import('@/features/chat-client/public/runtime')
      .then(({ refreshMasterChatPreviews }) => refreshMasterChatPreviews({ appUserId, sessions }))
      .catch(() => {});
    setRefreshes((count) => count - 1);
  }, [appUserId, sessions]);

  useEffect(() => void refresh(), [refresh]);

  const unreadCount = sessions.reduce(
    (sum, { session }) => sum + (inbox?.previews[getPaidMasterChatPreviewKey(session)]?.unreadCount ?? 0),
    0,
  );
  return { isLoading: listed.isLoading || refreshes > 0, refresh, unreadCount };
}
