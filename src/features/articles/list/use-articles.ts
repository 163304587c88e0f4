import { articleListItemSchema, articleListResponseSchema } from '@orlavo/shared-types/article';
import { useQuery } from '@tanstack/react-query';
import { resolveLocale } from '@/i18n';
import { apiGet, buildApiUrl } from '@/services/api';
import { listOf } from '@/store/stored-fields';
import { storedRecord } from '@/store/stored-record';

export const ARTICLES_QUERY_KEY = ['articles'] as const;
const STALE_MS = 300_000;

const storedList = (locale: string) =>
  storedRecord({
    key: `home.articles.v3.${locale}`,
    lifetime: 'device',
    read: listOf(articleListItemSchema),
  });

export async function loadArticles(language: string) {
  const locale = resolveLocale(language);
  const { items } = articleListResponseSchema.parse(await apiGet(buildApiUrl(`/articles?locale=${locale}`)));
  storedList(locale).set(items);
  return items;
}

export function useArticles(language: string, enabled = true) {
  const locale = resolveLocale(language);
  return useQuery({
    queryKey: [...ARTICLES_QUERY_KEY, 'home-list', locale],
    queryFn: () => loadArticles(locale),
    initialData() {
      const stored = storedList(locale).get();
      return stored.length > 0 ? stored : undefined;
    },
    enabled,
    staleTime: STALE_MS,
    refetchOnMount: false,
  });
}
