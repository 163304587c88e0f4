/*
 * Loads the lives from the shared live list state and shapes them into the query that PagedList
 * expects. Every request goes through fetchPage, which records what is being asked, what failed
 * and whether a first answer has come. The first page is requested on mount; refetch and
 * fetchNextPage add toasts, while reload stays silent.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { ListQuery } from '@/ui/lists/PagedList';
import { useLiveListState } from '../../live-list/use-live-list-state';
import { say } from '../../toasts';

const PAGE = 20;

type Asked = 'first' | 'next' | null;

/** The SDK's list of lives, asked for page by page. */
export function useLivePages() {
  const { liveList, liveListCursor, fetchLiveList } = useLiveListState();
  const [asked, setAsked] = useState<Asked>(null);
  const [failed, setFailed] = useState<{ asked: Asked; error: Error } | null>(null);
  const [isKnown, setKnown] = useState(false);

  // Resolves with false on an error instead of rejecting, so callers need no catch. The error
  // itself is kept in failed, together with the page it belongs to.
  const fetchPage = (which: 'first' | 'next') =>
    new Promise<boolean>((resolve) => {
      setAsked(which);
      setFailed(null);
      const finish = (error: Error | null) => {
        setAsked(null);
        if (error) setFailed({ asked: which, error });
        else setKnown(true);
        resolve(!error);
      };
      void fetchLiveList({
        cursor: which === 'first' ? '' : liveListCursor,
        count: PAGE,
        onSuccess: () => finish(null),
        onError: finish,
      });
    });

  const begin = useEffectEvent(() => void fetchPage('first'));
  useEffect(() => begin(), []);

  const query: ListQuery = {
    // A search that finds nothing among known lives is no failure.
    error: failed?.asked === 'first' && liveList.length === 0 ? failed.error : null,
    isFetching: asked !== null,
    async refetch() {
      const isDone = await fetchPage('first');
      if (isDone) say('toast.refreshSuccess');
      else say('toast.refreshFailed', 3000);
    },
    hasNextPage: liveListCursor !== '',
    isFetchingNextPage: asked === 'next',
    isFetchNextPageError: failed?.asked === 'next',
    async fetchNextPage() {
      if (asked === null && !(await fetchPage('next'))) say('toast.refreshFailed', 3000);
    },
  };
  // Undefined means that nothing is known yet, an empty list that there are no lives. Lives
  // already in the store are given out before the first answer.
  return {
    lives: isKnown || liveList.length > 0 ? liveList : undefined,
    query,
    reload: () => void fetchPage('first'),
  };
}
