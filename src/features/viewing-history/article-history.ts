/*
 * Keeps the articles that a user has viewed, newest first, each with its time. What is read from
 * the device and what is about to be written both pass through normalizeEntries, so the same rules
 * hold for both: trimmed ids, one entry for each id, and no more than the shared limit.
 */
import { isRecord } from '@/core/is-record';
import { historyList, MOMENT_HISTORY_LIMIT, normalizeHistoryIds } from './history-list';

export interface ArticleHistoryEntry {
  id: string;
  viewedAt: string;
}

/**
 * The first entry of an id wins, which in a list with the newest in front is the latest visit. A
 * time that can't be parsed becomes the present one.
 */
function normalizeEntries(value: unknown): ArticleHistoryEntry[] {
  const now = new Date().toISOString();
  const entries = new Map<string, ArticleHistoryEntry>();
  for (const element of Array.isArray(value) ? value : []) {
    // Earlier versions stored bare ids.
    const found: Record<string, unknown> = isRecord(element) ? element : { id: element };
    const id = typeof found.id === 'string' ? found.id.trim() : '';
    const viewedAt = typeof found.viewedAt === 'string' ? found.viewedAt : '';
    if (id && !entries.has(id))
      entries.set(id, { id, viewedAt: Number.isNaN(Date.parse(viewedAt)) ? now : viewedAt });
  }
  return [...entries.values()].slice(0, MOMENT_HISTORY_LIMIT);
}

const articles = historyList('moments.article-history.v1', normalizeEntries);

export const getArticleHistoryEntries = articles.get;
export const getArticleHistoryIds = (): string[] => articles.get().map(({ id }) => id);
export const clearArticleHistoryIds = articles.clear;

export function recordArticleHistoryId(id: string): string[] {
  // The new id goes in front as a bare string, so it gets the present time, and its older entry
  // falls out as a duplicate: recording b over a, b gives b, a.
  if (id.trim()) articles.set(normalizeEntries([id, ...articles.get()]));
  return getArticleHistoryIds();
}

export function removeArticleHistoryIds(ids: readonly string[]): string[] {
  // Trimmed like the stored ids, so ' a ' removes 'a'.
  const gone = normalizeHistoryIds(ids);
  const entries = articles.get();
  const left = entries.filter(({ id }) => !gone.includes(id));
  // Filtering can only shorten the list, so an equal length means that nothing was removed.
  if (left.length < entries.length) articles.set(left);
  return getArticleHistoryIds();
}
