/**
 * Titles the legal page and reports a page URL that isn't valid.
 */
export const legalPage = {
  legalPage: {
    title: 'Pháp lý',
    invalidUrl: 'URL trang pháp lý không hợp lệ.',
  },
};
