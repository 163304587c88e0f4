/**
 * Supplies the Vietnamese text for browsing history, split into articles and live spaces. Both
 * clear confirmations say that history on this device is deleted, so they suit local data only.
 * Only the empty spaces tab has an action label.
 */
export const moments = {
  screenTitle: 'Khoảnh khắc',
  actions: {
    back: 'Quay lại',
    cancel: 'Hủy',
    clearAll: 'Xóa tất cả',
    delete: 'Xóa',
  },
  clearConfirm: {
    title: 'Xóa dấu chân',
    articlesBody: 'Lịch sử bài viết trên thiết bị này sẽ bị xóa.',
    partiesBody: 'Lịch sử không gian trên thiết bị này sẽ bị xóa.',
  },
  tabs: {
    articles: 'Bài viết',
    parties: 'Không gian',
  },
  empty: {
    articles: {
      title: 'Chưa xem bài viết nào',
      body: 'Bài viết bạn đã đọc sẽ hiện ở đây.',
    },
    parties: {
      title: 'Chưa ghé thăm không gian nào',
      body: 'Các không gian bạn đã tham gia sẽ hiện ở đây.',
      action: 'Xem ai đang live',
    },
  },
  party: {
    categories: {
      article: 'Bài viết',
      photo: 'Ảnh',
      question: 'Hỏi đáp',
    },
    offline: 'Ngoại tuyến',
  },
};
