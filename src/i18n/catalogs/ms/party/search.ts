/**
 * Gives the Malay text of the search screen, including its history. The `master` and `party` tabs
 * each have their own empty title but share one subtitle.
 */
export const search = {
  search: {
    screenTitle: 'Cari',
    placeholder: 'Cari bilik atau master',
    clearInput: 'Kosongkan carian',
    cancel: 'Batal',
    historyTitle: 'Carian terkini',
    clearHistory: 'Kosongkan',
    tabs: {
      master: 'Master',
      party: 'Bilik',
    },
    emptyPartyTitle: 'Tiada bilik ditemui',
    emptyMasterTitle: 'Tiada master ditemui',
    emptySubtitle: 'Cuba perkataan lain.',
  },
};
