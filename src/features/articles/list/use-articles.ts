/*
 * Loads the article list for one language through a query, and starts it from the stored copy
 * where there is one, so the list can show before the server answers.
 */
import { useQuery } from '@tanstack/react-query';
import { getStoredArticles, setStoredArticles } from '../server/article-cache';
import { loadArticles } from '../server/articles.service';

/**
 * The locale is appended to this, so invalidating the bare key reaches the lists of all languages.
 */
export const ARTICLES_QUERY_KEY = ['articles', 'home-list'] as const;
const STALE_MS = 300_000;

export const useArticles = (locale: string, enabled = true) =>
  useQuery({
    queryKey: [...ARTICLES_QUERY_KEY, locale],
    // Each successful load replaces the stored list for its language; a failed one throws before
    // the store is touched.
    async queryFn() {
      const items = await loadArticles(locale);
      setStoredArticles(locale, items);
      return items;
    },
    // Null would count as data for the query, so an empty store must be turned into undefined for
    // the first load to run.
    initialData: () => getStoredArticles(locale) ?? undefined,
    enabled,
    staleTime: STALE_MS,
    refetchOnMount: false,
  });
