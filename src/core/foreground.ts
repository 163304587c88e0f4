import { useSyncExternalStore } from 'react';
import { getAppActivity, subscribeAppActivity } from '@/platform/app-state';

export const isAppActive = (): boolean => getAppActivity() === 'active';

export const useAppActive = (): boolean => useSyncExternalStore(subscribeAppActivity, isAppActive);

/** Starts some work whenever the app is in the foreground, and ends it when it leaves. Gives back its own end. */
export function whileAppActive(start: () => () => void): () => void {
  let stop = isAppActive() ? start() : null;
  const unsubscribe = subscribeAppActivity((activity) => {
    if (activity === 'active') {
      stop ??= start();
    } else {
      stop?.();
      stop = null;
    }
  });
  return () => {
    unsubscribe();
    stop?.();
    stop = null;
  };
}
