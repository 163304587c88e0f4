/*
 * Marks notifications read or clears them on the server, then brings the cached list into line.
 * The session is captured as a mutation starts and compared when it succeeds: if the user, token
 * or locale has changed, the answer leaves the cache alone. Otherwise the message center is
 * invalidated, and the list under the captured user and locale is patched, or reset after a
 * clearing.
 */
import type { CompatibleNotificationItem, NotificationPageResponse } from '@orlavo/shared-types/notification';
import { type InfiniteData, type QueryClient, useMutation, useQueryClient } from '@tanstack/react-query';
import { invalidateMessageCenter } from '@/services/message-center-query';
import { getCurrentAppSessionKey, getUserId } from '@/store/auth.store';
import { useLocaleStore } from '@/store/locale.store';
import { notificationKeys } from './notification-keys';
import {
  clearAllNotifications,
  markAllNotificationsRead,
  markNotificationRead,
} from './notifications.service';

type Pages = InfiniteData<NotificationPageResponse>;
type Item = CompatibleNotificationItem;
type ListKey = ReturnType<typeof notificationKeys.list>;

/**
 * Null without a user; a mutation started that way still sends its request but touches no cache.
 */
export function currentMutationSession() {
  const userId = getUserId();
  if (!userId) return null;
  return { userId, accessToken: getCurrentAppSessionKey(userId), locale: useLocaleStore.getState().locale };
}

export function isCurrentSession(captured: ReturnType<typeof currentMutationSession>): boolean {
  const current = currentMutationSession();
  return (
    current !== null &&
    current.userId === captured?.userId &&
    current.accessToken === captured.accessToken &&
    current.locale === captured.locale
  );
}

/** What hasn't changed stays the same object, so that its readers aren't rendered again. */
export function updateNotificationPages(
  cached: Pages | undefined,
  mapItem: (item: Item) => Item,
  unreadCount: number,
): Pages | undefined {
  // With undefined, `setQueryData` writes nothing, so no list is made up where none was loaded.
  if (!cached) return undefined;
  const pages = cached.pages.map((page) => {
    const items = page.items.map(mapItem);
    // The pages all carry the unread count. When it drops from 3 to 2, each page becomes a new
    // object, though items that `mapItem` gave back unchanged stay the same.
    const isSame = page.unreadCount === unreadCount && items.every((item, at) => item === page.items[at]);
    return isSame ? page : { ...page, items, unreadCount };
  });
  return pages.every((page, at) => page === cached.pages[at]) ? cached : { ...cached, pages };
}

/**
 * A read item comes back as the same object, which `updateNotificationPages` relies on in its
 * comparison. A `readAt` that is already there is kept in favour of the device's clock.
 */
const asRead = (item: Item): Item =>
  item.isRead ? item : { ...item, isRead: true, readAt: item.readAt ?? new Date().toISOString() };

function useListMutation<Answer, Input = void>(
  mutationFn: (input: Input) => Promise<Answer>,
  follow: (client: QueryClient, queryKey: ListKey, answer: Answer, input: Input) => void,
) {
  const client = useQueryClient();
  return useMutation({
    mutationFn,
    onMutate: currentMutationSession,
    onSuccess(answer, input, session) {
      if (!session || !isCurrentSession(session)) return;
      void invalidateMessageCenter(client, session.userId);
      follow(client, notificationKeys.list(session.userId, session.locale), answer, input);
    },
  });
}

// No screen has these two: `opens` and `use-read-when-seen` mark what is read.
export const useMarkNotificationRead = () =>
  useListMutation(markNotificationRead, (client, queryKey, { unreadCount }, id: string) =>
    client.setQueryData<Pages>(queryKey, (cached) =>
      updateNotificationPages(cached, (item) => (item.id === id ? asRead(item) : item), unreadCount),
    ),
  );

export const useMarkAllNotificationsRead = () =>
  useListMutation(markAllNotificationsRead, (client, queryKey, { unreadCount }) =>
    client.setQueryData<Pages>(queryKey, (cached) => updateNotificationPages(cached, asRead, unreadCount)),
  );

// Reset, not removed: a list that is on the screen would go on showing what has been deleted.
export const useClearAllNotifications = () =>
  useListMutation(clearAllNotifications, (client, queryKey) => void client.resetQueries({ queryKey }));
