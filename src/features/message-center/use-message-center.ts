/*
 * Joins two sources into one message center: the summary, loaded page by page, and the in-app
 * marketing offers, which are merged into its categories on render. The query's own fields are
 * passed on, but data and refetch are replaced so that both cover the two sources.
 */
import { type RefetchOptions, useInfiniteQuery, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import {
  marketingKeys,
  mergeMarketingMessageCategories,
  useMarketingContent,
} from '@/features/marketing/public/content';
import { messageCenterQueryKey } from '@/services/message-center-query';
import { useUserId } from '@/store/auth.store';
import { useLocaleStore } from '@/store/locale.store';
import { joinPages } from './join-pages';
import { getMessageCenterSummary } from './message-center.service';

export function useMessageCenter() {
  const queryClient = useQueryClient();
  const userId = useUserId();
  const locale = useLocaleStore((state) => state.locale);
  const { data: offers } = useMarketingContent('in_app');
  const {
    data,
    refetch: refetchSummary,
    ...query
  } = useInfiniteQuery({
    queryKey: messageCenterQueryKey(userId, locale),
    queryFn: ({ pageParam }) => getMessageCenterSummary(pageParam),
    initialPageParam: undefined as string | undefined,
    // The cursor found here comes back as pageParam; without one there is no further page.
    getNextPageParam: (page) => page.directConversations.nextCursor,
    enabled: userId !== undefined,
  });

  const refetch = useCallback(
    async (options?: RefetchOptions) => {
      // Both are awaited, so a pull to refresh ends when the offers are in as well, but the caller
      // gets the summary's result. Signed out, the second entry is just undefined.
      const [result] = await Promise.all([
        refetchSummary(options),
        userId &&
          queryClient.invalidateQueries({ queryKey: marketingKeys.content(userId, 'in_app', locale) }),
      ]);
      return result;
    },
    [refetchSummary, queryClient, userId, locale],
  );

  const view = joinPages(data?.pages ?? [], (categories) =>
    mergeMarketingMessageCategories(categories, offers),
  );
  return { ...query, data: view, refetch };
}
