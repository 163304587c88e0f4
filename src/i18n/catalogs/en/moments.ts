/**
 * Supplies the text of the viewing history, split into articles and parties. The key parties is
 * shown to users as "Spaces". Both kinds have an entry in tabs, empty and clearConfirm, but only
 * the empty parties list has an action label, so a shared view must treat it as optional.
 */
export const moments = {
  screenTitle: 'Moments',
  actions: {
    back: 'Back',
    cancel: 'Cancel',
    clearAll: 'Clean all',
    delete: 'Delete',
  },
  clearConfirm: {
    title: 'Clear footprints',
    articlesBody: 'This removes the article history stored on this device.',
    partiesBody: 'This removes the Space history stored on this device.',
  },
  tabs: {
    articles: 'Articles',
    parties: 'Spaces',
  },
  empty: {
    articles: {
      title: 'No articles viewed yet',
      body: 'Articles you read will show up here.',
    },
    parties: {
      title: 'No Spaces visited yet',
      body: 'Spaces you join will show up here.',
      action: 'See who’s live',
    },
  },
  party: {
    categories: {
      article: 'Article',
      photo: 'Photo',
      question: 'Q&A',
    },
    offline: 'Offline',
  },
};
