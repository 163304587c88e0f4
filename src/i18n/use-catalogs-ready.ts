import { useEffect, useSyncExternalStore } from 'react';
import { loadRemainingTexts } from './first-visit';
import { hasCatalogs, subscribeCatalogs } from './resources';
import { getInitialLocale } from './stored-locale';

const ready = () => hasCatalogs(getInitialLocale());

// False only in a browser that has opened the login page and holds no more than its texts. The others follow.
export function useCatalogsReady(): boolean {
  const isReady = useSyncExternalStore(subscribeCatalogs, ready);
  useEffect(() => {
    if (!isReady) loadRemainingTexts();
  }, [isReady]);
  return isReady;
}
