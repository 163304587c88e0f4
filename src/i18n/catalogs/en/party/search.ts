/**
 * Labels the search screen in English. Masters and rooms have separate empty titles but share one
 * subtitle, and the rooms tab is keyed party.
 */
export const search = {
  search: {
    screenTitle: 'Search',
    placeholder: 'Search rooms and masters',
    clearInput: 'Clear the search',
    cancel: 'Cancel',
    historyTitle: 'Recent searches',
    clearHistory: 'Clear',
    tabs: {
      master: 'Masters',
      party: 'Rooms',
    },
    emptyPartyTitle: 'No rooms found',
    emptyMasterTitle: 'No masters found',
    emptySubtitle: 'Try another word.',
  },
};
