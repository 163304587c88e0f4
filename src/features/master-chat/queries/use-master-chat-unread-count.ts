/*
 * Sums the unread messages over the sessions that count for the user. The sessions come from the
 * server's list, or from the cached inbox until that list is there; the counts come from the
 * cached inbox's previews. A refresh of the previews runs by itself whenever the user or the
 * sessions change, and callers can also start one.
 */
import type { MasterChatSessionListItem } from '@orlavo/shared-types/master-chat';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { useCurrentMaster } from '@/features/master/public/queries';
import { useUserId } from '@/store/auth.store';
import { useCachedMasterChatInbox } from '../caches/use-cached-inbox';
import { getPaidMasterChatPreviewKey } from '../im/conversation-key';
import { useMasterChatSessions } from './use-master-chat-sessions';

/** Those in which the user is the master. For somebody who is none, all. */
export const filterMasterParticipantSessions = (sessions: MasterChatSessionListItem[], masterId?: string) =>
  masterId ? sessions.filter(({ session }) => session.masterId === masterId) : sessions;

/** The count is the cached inbox's, so it stands while the messaging service can't be reached. */
export function useMasterChatUnreadCount() {
  const appUserId = useUserId();
  const enabled = appUserId !== undefined;
  const masterId = useCurrentMaster({ enabled }).master?.id;
  const listed = useMasterChatSessions({ enabled });
  const inbox = useCachedMasterChatInbox(appUserId);
  const known = listed.data?.sessions ?? inbox?.sessions;
  // The memo keeps the array's identity: a new array per render would renew refresh, whose effect
  // sets state and renders again, without end.
  const sessions = useMemo(() => filterMasterParticipantSessions(known ?? [], masterId), [known, masterId]);
  // A number and not a flag, since refreshes can overlap: with two running it is 2, and the end of
  // the first leaves 1, still loading.
  const [refreshes, setRefreshes] = useState(0);

  const refresh = useCallback(async () => {
    if (!appUserId || sessions.length === 0) return;
    setRefreshes((count) => count + 1);
    await import('../services/master-chat-runtime.service')
      .then(({ refreshMasterChatPreviews }) => refreshMasterChatPreviews({ appUserId, sessions }))
      .catch(() => {});
    setRefreshes((count) => count - 1);
  }, [appUserId, sessions]);

  useEffect(() => void refresh(), [refresh]);

  // A session with no cached preview adds 0: unread counts of 2, none and 3 give 5.
  const unreadCount = sessions.reduce(
    (sum, { session }) => sum + (inbox?.previews[getPaidMasterChatPreviewKey(session)]?.unreadCount ?? 0),
    0,
  );
  return { isLoading: listed.isLoading || refreshes > 0, refresh, unreadCount };
}
