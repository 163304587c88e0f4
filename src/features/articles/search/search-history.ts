import { storedRecord } from '@/store/stored-record';

const MAX_TERMS = 5;

const history = storedRecord({
  key: 'home.search-history',
  lifetime: 'device',
  read: (stored): string[] =>
    Array.isArray(stored) ? stored.filter((term) => typeof term === 'string' && term.trim()) : [],
});

export const getSearchHistoryTerms = history.get;
export const clearSearchHistoryTerms = (): void => history.set([]);

export function addSearchHistoryTerm(text: string): string[] {
  const term = text.trim();
  if (!term) return history.get();
  const terms = [term, ...history.get().filter((other) => other !== term)].slice(0, MAX_TERMS);
  try {
    history.set(terms);
  } catch {
    // On a full device the search goes on.
  }
  return terms;
}
