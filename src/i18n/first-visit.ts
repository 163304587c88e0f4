import { appI18n } from './instance';
import { loadCatalogs, loadFirstVisitCatalogs } from './resources';
import { getInitialLocale } from './stored-locale';

const RETRY_AFTER_MS = 2000;

// The instance takes a language for its own only once it finds texts of it, which it did not when it started.
async function adoptLanguage(): Promise<void> {
  const locale = getInitialLocale();
  if (appI18n.resolvedLanguage !== locale) await appI18n.changeLanguage(locale);
}

// A language that can't be fetched leaves the page in English until the rest arrives.
export const loadFirstVisitTexts = (): Promise<void> =>
  loadFirstVisitCatalogs(getInitialLocale())
    .then(adoptLanguage)
    .catch(() => {});

export const loadAllTexts = (): Promise<void> => loadCatalogs(getInitialLocale()).then(adoptLanguage);

export function loadRemainingTexts(): void {
  loadAllTexts().catch(() => setTimeout(loadRemainingTexts, RETRY_AFTER_MS));
}
