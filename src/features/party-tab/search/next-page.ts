export interface SearchedList {
  hasMore: boolean;
  cursor: string | null;
  isBusy: boolean;
}

/**
 * A search goes through its whole list, page by page. "stuck": the list says that there is more, but the way on
 * is missing or leads back.
 */
export function decideNextPage(
  { hasMore, cursor, isBusy }: SearchedList,
  visited: ReadonlySet<string>,
): 'fetch' | 'wait' | 'done' | 'stuck' {
  if (isBusy) return 'wait';
  if (!hasMore) return 'done';
  return !cursor || visited.has(cursor) ? 'stuck' : 'fetch';
}
