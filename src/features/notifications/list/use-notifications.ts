import {
  type NotificationPageResponse,
  notificationPageQuerySchema,
  notificationPageResponseSchema,
} from '@orlavo/shared-types/notification';
import { type InfiniteData, useInfiniteQuery } from '@tanstack/react-query';
import { useConsentedPersonalInformationAuthSession } from '@/features/auth/public/consent';
import { apiGet, buildApiUrl } from '@/services/api';
import { useLocaleStore } from '@/store/locale.store';

export const notificationKeys = {
  root: ['notifications'] as const,
  user: (userId: string) => ['notifications', userId] as const,
  all: (userId: string, locale: string) => ['notifications', userId, locale] as const,
  list: (userId: string, locale: string) => ['notifications', userId, locale, 'list'] as const,
  detail: (userId: string, locale: string, id: string) =>
    ['notifications', userId, locale, 'detail', id] as const,
};

export async function loadNotificationPage(asked: { cursor?: string; limit?: number } = {}) {
  const { cursor, limit } = notificationPageQuerySchema.parse(asked);
  const query = new URLSearchParams({ limit: String(limit), ...(cursor && { cursor }) });
  const page = notificationPageResponseSchema.parse(await apiGet(buildApiUrl(`/notifications?${query}`)));
  return { ...page, hasMore: page.hasMore ?? false };
}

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
    refetchOnMount: 'always',
    select: toList,
  });
}
