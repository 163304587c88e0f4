/*
 * Runs the article search page, with its text and history held in a store. The store keeps the
 * typed text and a debounced copy: the field shows the first, while the second drives the query
 * and decides what is on the page. With a debounced text the results appear, without one the
 * history and the hot articles. Submitting a text or opening an article adds a term to the
 * history.
 */
import type { ArticleListItem } from '@orlavo/shared-types/article';
import { router, useNavigation } from 'expo-router';
import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { useTranslation } from '@/i18n';
import { SearchHistorySection } from '@/ui/search/SearchHistorySection';
import { SearchPage } from '@/ui/search/SearchPage';
import { useAfterTyping } from '@/ui/search/use-after-typing';
import { getLocalizedArticleTitle } from '../list/article-labels';
import { useArticleSearchStore } from './article-search.store';
import { HotArticlesSection } from './HotArticlesSection';
import { type ArticleRow, SearchResultsSection } from './SearchResultsSection';
import { cancelArticleSearches, useArticleSearch, useHotArticles } from './search-queries';

const SEARCH_BAR = {
  input: 'home.search.input',
  clear: 'home.search.clear_query',
  cancel: 'home.search.cancel_search',
};

export function HomeArticleSearchScreen() {
  const { t, i18n } = useTranslation('home');
  const store = useArticleSearchStore();
  const { searchText, debouncedSearchText, setDebouncedSearchText, loadHistoryTerms, clearSearch } = store;
  const results = useArticleSearch(i18n.language, debouncedSearchText);
  const hot = useHotArticles(i18n.language);
  const navigation = useNavigation();

  useEffect(() => {
    // The store outlives the screen, so the search is cleared on leaving. Both functions must keep
    // their identity between renders, or the cleanup would wipe the text in the middle of a
    // search.
    loadHistoryTerms();
    return clearSearch;
  }, [loadHistoryTerms, clearSearch]);

  useAfterTyping(searchText, setDebouncedSearchText);

  const toRow = ({ id, title, readCount }: ArticleListItem) => ({
    id,
    title: getLocalizedArticleTitle(title, i18n.language),
    readCount,
  });

  // Sets both texts at once instead of waiting for the typing delay. ' tea ' stays as it is in the
  // field but is searched as 'tea'; blanks alone give '' and bring back the history.
  function searchNow(text: string) {
    Keyboard.dismiss();
    store.setSearchText(text);
    setDebouncedSearchText(text.trim());
  }

  // The term is what the reader searched for, or the article's title when there is no such text,
  // as with a hot article.
  function open({ id, title }: ArticleRow, term: string) {
    // Once another screen has the focus, a late tap must neither add a term nor navigate again.
    if (!navigation.isFocused()) return;
    store.commitHistoryTerm(term);
    Keyboard.dismiss();
    router.navigate({ pathname: '/article', params: { articleId: id, title } });
  }

  return (
    <SearchPage
      title={t('search.screenTitle')}
      parent="/"
      gap={24}
      analytics={SEARCH_BAR}
      value={searchText}
      placeholder={t('search.placeholder')}
      clearLabel={t('search.clearInput')}
      cancelLabel={t('search.cancel')}
      onChange={store.setSearchText}
      onSubmit={(text) => {
        // Submitting also commits the text to the history. Pressing a history term calls searchNow
        // alone, as that term is already there.
        searchNow(text);
        store.commitHistoryTerm(text);
      }}
      onClear={() => {
        // The texts go first, then the searches still under way are cancelled, since nothing on
        // the page needs their answers any more.
        clearSearch();
        cancelArticleSearches();
      }}
    >
      {debouncedSearchText ? (
        <SearchResultsSection
          items={results.data?.items.map(toRow) ?? []}
          isLoading={results.isFetching}
          isError={results.isError}
          emptyTitle={t('search.emptyTitle')}
          emptyBody={t('search.emptyBody')}
          errorText={t('search.errorTitle')}
          retryLabel={t('search.retry')}
          onPressItem={(row) => open(row, searchText.trim() || row.title)}
          onRetry={results.refetch}
        />
      ) : (
        <>
          <SearchHistorySection
            analytics="home.search"
            title={t('search.historyTitle')}
            clearLabel={t('search.clearHistory')}
            terms={store.historyTerms}
            onClear={store.clearHistoryTerms}
            onPressTerm={searchNow}
          />
          <HotArticlesSection
            items={hot.data?.items.map(toRow)}
            error={hot.error}
            onPressItem={(row) => open(row, row.title)}
            onRetry={hot.refetch}
          />
        </>
      )}
    </SearchPage>
  );
}
