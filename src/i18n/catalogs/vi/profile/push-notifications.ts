/**
 * Handles three push situations: a notification whose content has ended, notifications switched
 * off in the system, and unread messages after login. The last two offer a way to postpone.
 */
export const pushNotifications = {
  pushNotifications: {
    staleTitle: 'Nội dung không còn hiệu lực',
    staleBody: 'Nội dung của thông báo này đã kết thúc hoặc bị xóa.',
    dismiss: 'Đóng',
    systemDisabled: {
      title: 'Bật thông báo',
      body: 'Thông báo đang tắt nên bạn có thể bỏ lỡ cuộc gọi, đơn tư vấn và buổi phát trực tiếp.',
      cancel: 'Để sau',
      confirm: 'Mở cài đặt',
    },
    postLoginOpen: {
      title: 'Bạn có tin nhắn chưa đọc',
      body: 'Bạn có muốn đọc ngay không?',
      cancel: 'Để sau',
      confirm: 'Đọc ngay',
    },
  },
};
