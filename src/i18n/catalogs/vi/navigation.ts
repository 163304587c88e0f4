/**
 * Holds the Vietnamese bottom-tab labels plus a short back-to-top label.
 */
export const navigation = {
  tabs: {
    home: 'Trang chủ',
    party: 'Trực tuyến',
    ai: 'Hỏi AI',
    profile: 'Của tôi',
    backToTop: 'Đầu',
  },
};
