/**
 * Titles the legal page and words its invalid address error.
 */
export const legalPage = {
  legalPage: {
    title: '法律条款',
    invalidUrl: '法律条款页面的网址无效。',
  },
};
