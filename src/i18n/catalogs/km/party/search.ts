/**
 * Khmer search text covering rooms and masters; each has its own empty title, and both share one
 * subtitle suggesting other words.
 */
export const search = {
  search: {
    screenTitle: 'ស្វែងរក',
    placeholder: 'ស្វែងរកបន្ទប់ ឬគ្រូ',
    clearInput: 'សម្អាតពាក្យស្វែងរក',
    cancel: 'បោះបង់',
    historyTitle: 'ការស្វែងរកថ្មីៗ',
    clearHistory: 'សម្អាត',
    tabs: {
      master: 'គ្រូ',
      party: 'បន្ទប់',
    },
    emptyPartyTitle: 'រកមិនឃើញបន្ទប់ទេ',
    emptyMasterTitle: 'រកមិនឃើញគ្រូទេ',
    emptySubtitle: 'សាកល្បងពាក្យផ្សេង។',
  },
};
