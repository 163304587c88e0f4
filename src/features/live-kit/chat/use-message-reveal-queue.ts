import { useEffect, useLayoutEffect, useReducer, useState } from 'react';
import { systemClock } from '@/core/time/clock';
import { createRevealQueue } from './reveal-queue';

/** The rows of a room's chat that may be seen by now. The scope is the room. */
export function useMessageRevealQueue<Row>(
  rows: readonly Row[],
  keyOf: (row: Row) => string,
  scope: string,
): Row[] {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const [queue] = useState(() => createRevealQueue<Row>(systemClock, redraw));
  const byKey = new Map(rows.map((row) => [keyOf(row), row]));

  useLayoutEffect(() => queue.take(scope, byKey));
  useEffect(() => () => queue.close(), [queue]);
  return queue.shownOf(scope, byKey);
}
