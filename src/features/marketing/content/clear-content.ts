/*
 * Takes one user's marketing out of the query cache: content is removed outright, while home
 * banner lists merely lose their targeted entries.
 */
import type { HomeBanner } from '@orlavo/shared-types/home-banner';
import type { QueryClient, QueryFilters } from '@tanstack/react-query';
import { marketingKeys } from './marketing-keys';

export const homeBannersOf = (userId: string): QueryFilters => ({
  queryKey: ['home-banners'],
  predicate: ({ queryKey }) => queryKey[2] === userId,
});

/** Forgets all that was chosen for this user. The banners that everybody sees stay. */
export function clearMarketingContent(client: QueryClient, userId: string): void {
  const content = { queryKey: marketingKeys.contentRoot(userId) };
  // Cancelled first, or a request under way could write its answer back after the removal.
  void client.cancelQueries(content);
  client.removeQueries(content);

  const banners = homeBannersOf(userId);
  void client.cancelQueries(banners);
  client.setQueriesData<HomeBanner[]>(banners, (list) => list?.filter(({ isTargeted }) => !isTargeted));
  // Marked stale without a refetch now.
  void client.invalidateQueries({ ...banners, refetchType: 'none' });
}
