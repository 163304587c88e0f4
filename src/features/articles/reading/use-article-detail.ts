/*
 * Gives the screen an article for one id and locale, from the device first and then from the
 * server. Two effects run side by side: one reports the view and spreads the returned read count
 * to the cached copies, the other loads the detail. Either answer may come after the id has
 * changed, so each checks that it still belongs on the screen.
 */
import type { ArticleDetailResponse, ArticleListItem } from '@orlavo/shared-types/article';
import { useEffect, useRef, useState } from 'react';
import { queryClient } from '@/core/query-client';
import { ARTICLES_QUERY_KEY } from '../list/use-articles';
import {
  getStoredArticleDetail,
  setStoredArticleDetail,
  updateStoredArticleDetailReadCount,
  updateStoredArticleReadCount,
  withReadCount,
} from '../server/article-cache';
import { loadArticleDetail, trackArticleView } from '../server/articles.service';

interface DetailState {
  status: 'idle' | 'loading' | 'resolved' | 'error';
  detail: ArticleDetailResponse | null;
}

function fromDevice(id: string, locale: string): DetailState {
  const detail = getStoredArticleDetail(id, locale);
  if (detail) return { status: 'resolved', detail };
  return { status: id ? 'loading' : 'idle', detail };
}

function spreadReadCount(locale: string, id: string, readCount: number) {
  // A list that was never loaded stays absent, because the updater then returns undefined and the
  // query cache is left as it was.
  queryClient.setQueryData<ArticleListItem[]>(
    [...ARTICLES_QUERY_KEY, locale],
    (items) => items && withReadCount(items, id, readCount),
  );
  updateStoredArticleReadCount(locale, id, readCount);
  updateStoredArticleDetailReadCount(locale, id, readCount);
}

/** The stored copy at once, then the server's. Each article counts as viewed once while the screen is open. */
export function useArticleDetail(id: string, locale: string) {
  const [state, setState] = useState(() => fromDevice(id, locale));
  const [retries, setRetries] = useState(0);
  const reportedId = useRef<string>(null);

  useEffect(() => {
    if (!id || reportedId.current === id) return;
    // Set before the answer comes, so that a change of locale alone doesn't count the view again.
    // A failure clears it, and the next run of the effect may report once more.
    reportedId.current = id;
    trackArticleView(id).then(
      ({ readCount }) => {
        spreadReadCount(locale, id, readCount);
        // The caches take the count even when the reader has moved on; the display must not.
        if (reportedId.current !== id) return;
        setState((shown) => (shown.detail ? { ...shown, detail: { ...shown.detail, readCount } } : shown));
      },
      () => {
        if (reportedId.current === id) reportedId.current = null;
      },
    );
  }, [id, locale]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a retry loads again
  useEffect(() => {
    const stored = fromDevice(id, locale);
    setState(stored);
    if (!id) return;
    let isCurrent = true;
    loadArticleDetail(id, locale).then(
      (detail) => {
        if (!isCurrent) return;
        setStoredArticleDetail(id, locale, detail);
        setState({ status: 'resolved', detail });
      },
      () => {
        // A stored copy survives a failed load, so the error appears only when there is nothing to
        // show.
        if (isCurrent && !stored.detail) setState({ status: 'error', detail: null });
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [id, locale, retries]);

  return { ...state, retry: () => setRetries((count) => count + 1) };
}
