/*
 * Gives article search its own stored term history of at most five terms.
 */
import { searchHistory } from '@/store/search-history';

export const articleSearchHistory = searchHistory({ key: 'home.search-history', maxTerms: 5 });
