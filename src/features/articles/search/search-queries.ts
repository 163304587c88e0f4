/*
 * Caches article searches and hot articles per language, for use in components. An empty text
 * starts no search.
 */
import { useQuery } from '@tanstack/react-query';
import { queryClient } from '@/core/query-client';
import { loadHotArticles, searchArticles } from '../server/articles.service';

const SEARCH_KEY = ['articles', 'search'] as const;
/**
 * Unused results stay for 30 minutes, and a failed request is not repeated.
 */
const KEPT = { gcTime: 1_800_000, retry: false };

export const useArticleSearch = (language: string, text: string) =>
  useQuery({
    ...KEPT,
    queryKey: [...SEARCH_KEY, language, text],
    queryFn: ({ signal }) => searchArticles(text, { locale: language, signal }),
    enabled: text !== '',
    staleTime: 300_000,
  });

/**
 * Matches by key prefix, so searches in every language are cancelled while hot articles, under
 * another key, load on.
 */
export const cancelArticleSearches = (): void => void queryClient.cancelQueries({ queryKey: SEARCH_KEY });

export const useHotArticles = (language: string) =>
  useQuery({
    ...KEPT,
    queryKey: ['articles', 'hot', language],
    queryFn: () => loadHotArticles(language),
    staleTime: 600_000,
  });
