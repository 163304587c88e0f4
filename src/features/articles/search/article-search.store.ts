/*
 * Holds the state of the article search box and mirrors the stored term history, so that
 * components re-render when either changes. Typing and searching are kept apart: the caller sets
 * the raw text at once and the debounced text later.
 */
import { create } from 'zustand';
import { articleSearchHistory } from './search-history';

interface ArticleSearchState {
  searchText: string;
  // What is searched: the trimmed input, once the typing has paused.
  debouncedSearchText: string;
  historyTerms: string[];
  setSearchText(text: string): void;
  setDebouncedSearchText(text: string): void;
  clearSearch(): void;
  loadHistoryTerms(): void;
  commitHistoryTerm(term: string): void;
  clearHistoryTerms(): void;
}

export const useArticleSearchStore = create<ArticleSearchState>()((set) => ({
  searchText: '',
  debouncedSearchText: '',
  historyTerms: articleSearchHistory.get(),
  setSearchText: (searchText) => set({ searchText }),
  setDebouncedSearchText: (debouncedSearchText) => set({ debouncedSearchText }),
  // Both texts go together; a leftover debounced text would still count as a search.
  clearSearch: () => set({ searchText: '', debouncedSearchText: '' }),
  loadHistoryTerms: () => set({ historyTerms: articleSearchHistory.get() }),
  // Shows the list that the history returns, so its own rules decide what is kept.
  commitHistoryTerm: (term) => set({ historyTerms: articleSearchHistory.add(term) }),
  clearHistoryTerms() {
    articleSearchHistory.clear();
    set({ historyTerms: [] });
  },
}));
