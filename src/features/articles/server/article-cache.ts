/*
 * Keeps article lists and details on the device, one record per locale, and per article for
 * details. What is read back is checked against the response schemas, so an outdated or damaged
 * record comes back as null. The read count updates read a record, change a copy and write it
 * back, and do nothing when there is no record.
 */
import {
  type ArticleDetailResponse,
  type ArticleListItem,
  articleDetailResponseSchema,
  articleListResponseSchema,
} from '@orlavo/shared-types/article';
import { type StoredRecord, storedRecord } from '@/store/stored/stored-record';

/**
 * The record holds the bare array, so reading wraps it as { items } to fit the response schema.
 */
const storedList = (locale: string) =>
  storedRecord({
    key: `home.articles.v3.${locale}`,
    lifetime: 'device',
    read: (items) => articleListResponseSchema.safeParse({ items }).data?.items ?? null,
  });

/**
 * The trimmed, encoded id keeps " a " and "a" on one record and stops special characters from
 * breaking up the key.
 */
const storedDetail = (id: string, locale: string) =>
  storedRecord({
    key: `home.article-details.v1.${locale}.${encodeURIComponent(id.trim())}`,
    lifetime: 'device',
    read: (detail) => articleDetailResponseSchema.safeParse(detail).data ?? null,
  });

function keep<Value>(record: StoredRecord<Value>, value: Value) {
  try {
    record.set(value);
  } catch {
    // On a full device, what was loaded is shown all the same.
  }
}

export const getStoredArticles = (locale = 'en') => storedList(locale).get();

/**
 * A list in first place means "en".
 */
export function setStoredArticles(locale: string | ArticleListItem[], items: ArticleListItem[] = []): void {
  if (typeof locale === 'string') keep(storedList(locale), items);
  else keep(storedList('en'), locale);
}

export const getStoredArticleDetail = (id: string, locale = 'en') =>
  id.trim() ? storedDetail(id, locale).get() : null;

export function setStoredArticleDetail(id: string, locale: string, detail: ArticleDetailResponse): void {
  if (id.trim()) keep(storedDetail(id, locale), detail);
}

export const withReadCount = (items: ArticleListItem[], id: string, readCount: number) =>
  items.map((item) => (item.id === id ? { ...item, readCount } : item));

type ReadCount = [locale: string, id: string, readCount?: number] | [id: string, readCount: number];

/**
 * The type of the second value tells the forms apart: ("b", 7) means "en", "b", 7, while ("ms",
 * "a", 9) names its locale. A count left out of the longer form becomes 0.
 */
const spelledOut = ([first, second, readCount = 0]: ReadCount) =>
  typeof second === 'number'
    ? { locale: 'en', id: first, readCount: second }
    : { locale: first, id: second, readCount };

export function updateStoredArticleReadCount(...count: ReadCount): void {
  const { locale, id, readCount } = spelledOut(count);
  const items = getStoredArticles(locale);
  if (items?.length) setStoredArticles(locale, withReadCount(items, id, readCount));
}

export function updateStoredArticleDetailReadCount(...count: ReadCount): void {
  const { locale, id, readCount } = spelledOut(count);
  const detail = getStoredArticleDetail(id, locale);
  if (detail) setStoredArticleDetail(id, locale, { ...detail, readCount });
}
