import { create } from 'zustand';
import { addSearchHistoryTerm, clearSearchHistoryTerms, getSearchHistoryTerms } from './search-history';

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
  historyTerms: getSearchHistoryTerms(),
  setSearchText: (searchText) => set({ searchText }),
  setDebouncedSearchText: (debouncedSearchText) => set({ debouncedSearchText }),
  clearSearch: () => set({ searchText: '', debouncedSearchText: '' }),
  loadHistoryTerms: () => set({ historyTerms: getSearchHistoryTerms() }),
  commitHistoryTerm: (term) => set({ historyTerms: addSearchHistoryTerm(term) }),
  clearHistoryTerms() {
    clearSearchHistoryTerms();
    set({ historyTerms: [] });
  },
}));
