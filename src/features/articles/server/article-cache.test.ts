/*
 * Checks the stored article lists against the device store, which is wiped after each test so that
 * no list leaks into the next.
 */
import type { ArticleListItem } from '@orlavo/shared-types/article';
import { afterEach, expect, it, vi } from 'vitest';
import { keyValueStore } from '@/platform/key-value-store';
import { wipeDevice } from '@/store/testing/device';
import { getStoredArticles, setStoredArticles, updateStoredArticleReadCount } from './article-cache';

const item = (id: string): ArticleListItem => ({
  id,
  url: 'https://orlavo.example/a',
  coverImageUrl: 'https://orlavo.example/a.webp',
  tag: 'tarot',
  summary: null,
  readCount: 1,
  displayStyle: 'compact',
  title: { en: 'A', 'zh-CN': '甲', ms: 'B' },
});

afterEach(() => {
  vi.restoreAllMocks();
  wipeDevice();
});

it('changes one read count in one language, and makes no list for it', () => {
  // Without a locale the list is stored under "en", where the two-argument update finds it.
  setStoredArticles([item('a'), item('b')]);
  updateStoredArticleReadCount('b', 7);
  // No "ms" list exists, so this must change nothing and create nothing.
  updateStoredArticleReadCount('ms', 'a', 9);
  expect(getStoredArticles('en')?.map(({ readCount }) => readCount)).toEqual([1, 7]);
  expect(getStoredArticles('ms')).toBeNull();
});

it('lets no load fail because the device is full', () => {
  // Every write now throws, as on a full device.
  vi.spyOn(keyValueStore, 'set').mockImplementation(() => {
    throw new Error('Full');
  });
  expect(() => setStoredArticles('en', [item('a')])).not.toThrow();
});
