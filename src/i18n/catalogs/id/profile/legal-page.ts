/**
 * Supplies the Indonesian title of the legal page and the message for a page URL that is not
 * valid.
 */
export const legalPage = {
  legalPage: {
    title: 'Legal',
    invalidUrl: 'URL halaman legal tidak valid.',
  },
};
