/**
 * Khmer title and bad-address message for the legal page.
 */
export const legalPage = {
  legalPage: {
    title: 'ផ្នែកច្បាប់',
    invalidUrl: 'URL ទំព័រផ្នែកច្បាប់មិនត្រឹមត្រូវ។',
  },
};
