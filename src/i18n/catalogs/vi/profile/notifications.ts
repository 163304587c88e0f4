/**
 * Provides the notification list's texts and the dialog shown before clearing it. The dialog warns
 * that deletion can't be undone, so it has to come before the action. error covers a failed load,
 * and modal.failed a failed deletion.
 */
export const notifications = {
  notifications: {
    title: 'Thông báo',
    clearAll: 'Xóa tất cả thông báo',
    unreadBadge: 'Chưa đọc',
    actions: { back: 'Quay lại', retry: 'Thử lại', loadMore: 'Tải thêm' },
    error: { title: 'Thông báo không khả dụng', body: 'Không thể tải. Vui lòng thử lại.' },
    empty: {
      allTitle: 'Chưa có thông báo',
      allBody: 'Tin về tài khoản và các buổi tư vấn của bạn sẽ hiện ở đây.',
    },
    modal: {
      title: 'Xóa tất cả thông báo?',
      body: 'Tất cả thông báo hệ thống và dịch vụ sẽ bị xóa. Không thể hoàn tác.',
      cancel: 'Hủy',
      confirm: 'Xóa tất cả',
      failed: 'Không thể xóa thông báo. Vui lòng thử lại.',
    },
  },
};
