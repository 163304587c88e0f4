/**
 * Titles the legal page in Malay and words its invalid address message.
 */
export const legalPage = {
  legalPage: {
    title: 'Undang-undang',
    invalidUrl: 'URL halaman undang-undang tidak sah.',
  },
};
