/**
 * Supplies the text for reading an article and for searching articles. In article.errors one title
 * is shared, and the other keys give the reason below it: missingInformation for a link that names
 * no article, detailUnavailable for one that cannot be shown now. In search, emptyTitle means the
 * search worked and found nothing, whereas errorTitle means it failed.
 */
export const articles = {
  article: {
    fallbackTitle: 'Article',
    loadingFallback: 'Loading the article…',
    imageLoadFailed: 'This picture couldn’t be loaded.',
    errors: {
      title: 'Can’t open this article',
      detailUnavailable: 'It isn’t available right now.',
      missingInformation: 'The link doesn’t say which article to show.',
      linkUnavailable: 'This link couldn’t be opened.',
    },
    actions: {
      retry: 'Retry',
      back: 'Back',
    },
  },
  search: {
    screenTitle: 'Search',
    placeholder: 'Search articles',
    clearInput: 'Clear the search',
    cancel: 'Cancel',
    historyTitle: 'Recent searches',
    clearHistory: 'Clear',
    hotTitle: 'Most read',
    emptyTitle: 'No articles found',
    emptyBody: 'Try another search to find the perfect one!',
    errorTitle: 'Unable to load results. Please try again.',
    retry: 'Retry',
  },
};
