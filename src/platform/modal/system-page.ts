import { useSyncExternalStore } from 'react';
import { Platform } from 'react-native';
import { createListeners } from '@/core/listeners';

/** So long a double tap may reach the app before the page covers it. */
const OPENING_MS = 1500;

// An iPhone's page slides away after it has answered. What is opened meanwhile never shows, and never answers.
const CLOSING_MS = Platform.OS === 'ios' ? 500 : 0;

const changes = createListeners<[]>();
const pages = new Set<Promise<unknown>>();
let openedAt = 0;

export const isSystemPageUp = () => pages.size > 0;

/** While the system shows a page of its own, such as the photos. iOS shows it below modal layers, which step aside. */
export function withSystemPage<Result>(page: Promise<Result>): Promise<Result> {
  pages.add(page);
  openedAt = Date.now();
  changes.tell();
  const leave = () => pages.delete(page) && changes.tell();
  return page.finally(() => void setTimeout(leave, CLOSING_MS));
}

/** Around the app's own pages. A finger that reaches them has seen the photos go, though the chosen one is still coming. */
export const touchesUnderPages = {
  onStartShouldSetResponderCapture() {
    if (isSystemPageUp() && Date.now() - openedAt > OPENING_MS) {
      pages.clear();
      changes.tell();
    }
    return false;
  },
};

export const useIsSystemPageUp = () => useSyncExternalStore(changes.add, isSystemPageUp);
