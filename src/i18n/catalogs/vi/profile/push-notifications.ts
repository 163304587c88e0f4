export const pushNotifications = {
  pushNotifications: {
    postLoginOpen: {
      title: 'Bạn có tin nhắn chưa đọc',
      body: 'Bạn có muốn đọc ngay không?',
      cancel: 'Để sau',
      confirm: 'Đọc ngay',
    },
  },
};
