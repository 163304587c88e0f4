import { useSyncExternalStore } from 'react';
import { Platform } from 'react-native';
import { createListeners } from '@/core/listeners';

// An iPhone's page slides away after it has answered. What is opened meanwhile never shows, and never answers.
const CLOSING_MS = Platform.OS === 'ios' ? 500 : 0;

const changes = createListeners<[]>();
let count = 0;

function add(pages: number) {
  count += pages;
  changes.tell();
}

export const isSystemPageUp = () => count > 0;

/** While the system shows a page of its own, such as the photos. iOS shows it below modal layers, which step aside. */
export function withSystemPage<Result>(page: Promise<Result>): Promise<Result> {
  add(1);
  return page.finally(() => void setTimeout(() => add(-1), CLOSING_MS));
}

export const useIsSystemPageUp = () => useSyncExternalStore(changes.add, isSystemPageUp);
