import { useSyncExternalStore } from 'react';
import { createListeners } from '@/core/listeners';

const changes = createListeners<[]>();
let count = 0;

function add(pages: number) {
  count += pages;
  changes.tell();
}

/** While the system shows a page of its own, such as the photos. iOS shows it below modal layers, which step aside. */
export function withSystemPage<Result>(page: Promise<Result>): Promise<Result> {
  add(1);
  return page.finally(() => add(-1));
}

export const useIsSystemPageUp = () => useSyncExternalStore(changes.add, () => count > 0);
