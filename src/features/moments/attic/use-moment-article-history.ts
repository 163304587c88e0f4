/*
 * Shows the articles a user has viewed. The viewing history holds just ids and times, so the
 * articles are fetched by id and joined to them. The entries are copied into state, and every
 * change made through this hook goes to the history first and is then read back.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { queryClient } from '@/core/query-client';
import { loadArticlesByIds } from '@/features/articles/public/service';
import {
  type ArticleHistoryEntry,
  clearArticleHistoryIds,
  getArticleHistoryEntries,
  removeArticleHistoryIds,
} from '@/features/viewing-history/public/articles';
import { useLocaleStore } from '@/store/locale.store';

export const MOMENT_ARTICLE_HISTORY_QUERY_KEY = ['moments', 'article-history'] as const;

async function loadArticleHistory(entries: ArticleHistoryEntry[], locale: string) {
  const { items } = await loadArticlesByIds(
    entries.map(({ id }) => id),
    locale,
  );
  // Walking the entries keeps the history's order, whatever order the articles arrive in. An entry
  // whose article didn't come back is left out.
  return entries.flatMap(({ id, viewedAt }) => {
    const article = items.find((item) => item.id === id);
    return article ? [{ article, viewedAt }] : [];
  });
}

export function useMomentArticleHistory() {
  const [entries, setEntries] = useState(getArticleHistoryEntries);
  const locale = useLocaleStore((state) => state.locale);
  // The entries are part of the key, so another history is another query. With none the query is
  // off and items is empty.
  const { data, isLoading, refetch } = useQuery({
    queryKey: [...MOMENT_ARTICLE_HISTORY_QUERY_KEY, entries, locale],
    queryFn: () => loadArticleHistory(entries, locale),
    enabled: entries.length > 0,
    staleTime: 60_000,
  });

  // Must follow the change to the history, or the old entries would be read again. Removing by the
  // key's prefix drops the results for earlier entries and other locales.
  function readAgain() {
    setEntries(getArticleHistoryEntries());
    queryClient.removeQueries({ queryKey: MOMENT_ARTICLE_HISTORY_QUERY_KEY });
  }

  return {
    items: data ?? [],
    isLoading,
    refetch,
    remove(ids: string[]) {
      removeArticleHistoryIds(ids);
      readAgain();
    },
    clear() {
      clearArticleHistoryIds();
      readAgain();
    },
  };
}
