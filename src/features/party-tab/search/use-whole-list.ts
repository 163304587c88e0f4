/*
 * Drives paging from an effect: a fetch changes isBusy and the cursor, which runs the effect
 * again, until decideNextPage gives another answer than to go on.
 */
import { useEffect, useRef, useState } from 'react';
import { decideNextPage, type SearchedList } from './next-page';

interface WholeListOptions extends SearchedList {
  /** What is searched for. Another search starts anew. */
  scope: string;
  enabled: boolean;
  fetchNextPage: () => unknown;
}

/** Brings the list's remaining pages, one at a time. Answers whether this search can't go on. */
export function useWholeList({ scope, enabled, fetchNextPage, ...list }: WholeListOptions) {
  const { hasMore, cursor, isBusy } = list;
  // Holds the scope that got stuck and not a plain flag, so a new search is free without any
  // reset.
  const [stuckScope, setStuckScope] = useState<string | null>(null);
  const isStuck = stuckScope === scope;
  const visited = useRef({ scope, cursors: new Set<string>() });
  // Callers may pass a new function on each render. Through the ref the effect calls the latest
  // one without depending on it.
  const latest = useRef(fetchNextPage);
  latest.current = fetchNextPage;

  useEffect(() => {
    if (visited.current.scope !== scope) visited.current = { scope, cursors: new Set() };
    if (!enabled || isStuck) return;
    const { cursors } = visited.current;
    const next = decideNextPage({ hasMore, cursor, isBusy }, cursors);
    if (next === 'stuck') setStuckScope(scope);
    if (next !== 'fetch' || !cursor) return;
    // Marked before the request, so a cursor that comes back is recognised: 'a', 'b', 'a' gives
    // fetch, fetch, stuck and not an endless round.
    cursors.add(cursor);
    latest.current();
  }, [scope, enabled, isStuck, hasMore, cursor, isBusy]);

  return {
    isStuck,
    // Clearing the set renders nothing. It is the change of isStuck that runs the effect again.
    tryAgain() {
      visited.current.cursors.clear();
      setStuckScope(null);
    },
  };
}
