import { storedRecord } from './stored/stored-record';

/** The last terms that the user has searched for on this device, the newest first. */
export function searchHistory({ key, maxTerms }: { key: string; maxTerms: number }) {
  const history = storedRecord({
    key: (userId) => `${key}:${userId}`,
    lifetime: 'user',
    read: (stored): string[] =>
      Array.isArray(stored) ? stored.filter((term) => typeof term === 'string' && term.trim()) : [],
  });
  return {
    get: history.get,
    clear: (): void => history.set([]),
    /** Gives back all terms. */
    add(text: string): string[] {
      const term = text.trim();
      if (!term) return history.get();
      const terms = [term, ...history.get().filter((other) => other !== term)].slice(0, maxTerms);
      try {
        history.set(terms);
      } catch {
        // On a full device the search goes on.
      }
      return terms;
    },
  };
}
