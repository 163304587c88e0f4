/*
 * Holds the typed text, the search it leads to and the result of that search for a page. A new
 * search or a change of the app's language runs the effect again, and its cleanup first cancels
 * what came before, both a waiting timer and a running request. Texts shorter than two characters
 * go back to idle without a request.
 */
import type { LocationSearchItem } from '@orlavo/shared-types/profile';
import { useEffect, useState } from 'react';
import { useLocaleStore } from '@/store/locale.store';
import { searchLocations } from './search-locations';

const MIN_QUERY_LENGTH = 2;
const TYPING_PAUSE_MS = 300;

interface LocationSearchResult {
  status: 'idle' | 'loading' | 'success' | 'error';
  items: LocationSearchItem[];
}

const IDLE: LocationSearchResult = { status: 'idle', items: [] };

// Searches a moment after the last change. Only the newest search may answer.
export function useLocationSearch(initialQuery: string) {
  const language = useLocaleStore((store) => store.locale);
  const [query, setQuery] = useState(initialQuery);
  // A text that the page was opened with is only shown, until the user acts.
  const [search, setSearch] = useState<{ text: string } | null>(null);
  const [result, setResult] = useState(IDLE);

  useEffect(() => {
    if (!search) return;
    if (search.text.length < MIN_QUERY_LENGTH) {
      setResult(IDLE);
      return;
    }
    const request = new AbortController();
    const answer = (next: LocationSearchResult) => {
      // An aborted request can still settle, as an error for instance; without this check it would
      // overwrite the newer state.
      if (!request.signal.aborted) setResult(next);
    };
    // Typing "ab" at 0 ms and "abc" at 200 ms clears the first timer, so one search starts at 500
    // ms.
    const timer = setTimeout(() => {
      answer({ status: 'loading', items: [] });
      searchLocations(search.text, language, request.signal).then(
        (items) => answer({ status: 'success', items }),
        () => answer({ status: 'error', items: [] }),
      );
    }, TYPING_PAUSE_MS);
    return () => {
      clearTimeout(timer);
      request.abort();
    };
  }, [search, language]);

  return {
    query,
    ...result,
    changeQuery: (text: string) => {
      setQuery(text);
      setSearch({ text: text.trim() });
    },
    // Starts a search for the text the page was opened with; once a search exists, the same object
    // is kept and nothing runs again.
    submit: () => setSearch((current) => current ?? { text: query.trim() }),
    // A new object even for the same text, so the effect runs again.
    retry: () => setSearch({ text: query.trim() }),
  };
}
