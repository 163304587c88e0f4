/*
 * Requests articles from the API and parses each answer with its shared schema before anyone sees
 * it. The loading calls pass their schema through lenient, while the view tracking parses with the
 * plain one. A failed request or an unfit answer rejects, and the caller has to handle it.
 */
import {
  articleByIdsResponseSchema,
  articleDetailResponseSchema,
  articleHotResponseSchema,
  articleListResponseSchema,
  articleSearchResponseSchema,
  articleViewResponseSchema,
} from '@orlavo/shared-types/article';
import { apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';
import { lenient } from '@/services/api/lenient';
import { normalizeArticleLocale } from './article-locale';

const MAX_IDS = 50;

const get = (path: string, signal?: AbortSignal) => apiGet(buildApiUrl(path), { signal });
/**
 * Without a language the parameter is left out altogether, whereas by-ids and detail requests send
 * "en" then.
 */
const localeIfGiven = (mark: '?' | '&', language?: string) =>
  language ? `${mark}locale=${normalizeArticleLocale(language)}` : '';

export const loadArticles = async (language?: string) =>
  lenient(articleListResponseSchema).parse(await get(`/articles${localeIfGiven('?', language)}`)).items;

export const loadHotArticles = async (language?: string) =>
  lenient(articleHotResponseSchema).parse(await get(`/articles/hot${localeIfGiven('?', language)}`));

export async function loadArticlesByIds(ids: readonly string[], language?: string) {
  // Blank ids are dropped before the cut, so they don't use up the 50 places; duplicates do.
  const kept = ids
    .map((id) => id.trim())
    .filter(Boolean)
    .slice(0, MAX_IDS);
  // With no usable id the answer is known, so no request is made.
  if (kept.length === 0) return { items: [] };
  const query = new URLSearchParams({ ids: kept.join(','), locale: normalizeArticleLocale(language) });
  return lenient(articleByIdsResponseSchema).parse(await get(`/articles/by-ids?${query}`));
}

export const loadArticleDetail = async (id: string, language?: string) =>
  lenient(articleDetailResponseSchema).parse(
    await get(apiPath`/articles/${id}?locale=${normalizeArticleLocale(language)}`),
  );

interface SearchOptions {
  page?: number;
  pageSize?: number;
  locale?: string;
  signal?: AbortSignal;
}

export async function searchArticles(
  text: string,
  { page = 1, pageSize = 10, locale, signal }: SearchOptions = {},
) {
  // " sun & moon " becomes q=sun%20%26%20moon&page=1&pageSize=10; unencoded, the ampersand would
  // end the search text.
  const query = `q=${encodeURIComponent(text.trim())}&page=${page}&pageSize=${pageSize}`;
  return lenient(articleSearchResponseSchema).parse(
    await get(`/articles/search?${query}${localeIfGiven('&', locale)}`, signal),
  );
}

export const trackArticleView = async (id: string) =>
  articleViewResponseSchema.parse(await apiPost(buildApiUrl(apiPath`/articles/${id}/view`)));
