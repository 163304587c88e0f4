import './instance';
import { loadCatalogs, loadFirstVisitCatalogs } from './resources';
import { getInitialLocale } from './stored-locale';

const RETRY_AFTER_MS = 2000;

// A language that can't be fetched leaves the page in English until the rest arrives.
export const firstVisitReady = loadFirstVisitCatalogs(getInitialLocale()).catch(() => {});

export function loadRemainingCatalogs(): void {
  loadCatalogs(getInitialLocale()).catch(() => setTimeout(loadRemainingCatalogs, RETRY_AFTER_MS));
}
