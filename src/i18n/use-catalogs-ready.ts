import { useSyncExternalStore } from 'react';
import { hasCatalogs, subscribeCatalogs } from './resources';
import { getInitialLocale } from './stored-locale';

const ready = () => hasCatalogs(getInitialLocale());

// False only in a browser that has just opened the app and holds no more than the login page's texts.
export const useCatalogsReady = (): boolean => useSyncExternalStore(subscribeCatalogs, ready);
