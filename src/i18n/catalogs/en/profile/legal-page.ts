/**
 * Titles the legal page and reports an address it can't open.
 */
export const legalPage = {
  legalPage: {
    title: 'Legal',
    invalidUrl: 'Invalid legal page URL.',
  },
};
