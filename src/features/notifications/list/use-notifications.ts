import type { NotificationPageResponse } from '@orlavo/shared-types/notification';
import { type InfiniteData, useInfiniteQuery } from '@tanstack/react-query';
import { useLocaleStore } from '@/store/locale.store';
import { useConsentedPersonalInformationAuthSession } from '@/store/personal-information-consent';
import { notificationKeys } from './notification-keys';
import { loadNotificationPage } from './notifications.service';

/** The list may shift between two pages, so an item can come twice. */
export function flattenNotificationPages(pages: readonly NotificationPageResponse[]) {
  const seen = new Set<string>();
  return pages.flatMap(({ items }) => items).filter(({ id }) => !seen.has(id) && seen.add(id));
}

const toList = ({ pages }: InfiniteData<NotificationPageResponse>) => ({
  unreadCount: pages[0]?.unreadCount ?? 0,
  items: flattenNotificationPages(pages),
});

export function useNotifications() {
  // The home is mounted behind the terms too, and nothing is asked before they are accepted.
  const userId = useConsentedPersonalInformationAuthSession()?.user.id ?? '';
  const locale = useLocaleStore((state) => state.locale);
  return useInfiniteQuery({
    queryKey: notificationKeys.list(userId, locale),
    queryFn: ({ pageParam }) => loadNotificationPage({ cursor: pageParam }),
    initialPageParam: undefined as string | undefined,
    getNextPageParam: ({ hasMore, nextCursor }) => (hasMore ? nextCursor : undefined),
    enabled: userId !== '',
    staleTime: 0,
    refetchOnMount: 'always',
    select: toList,
  });
}
