export const pushNotifications = {
  pushNotifications: {
    postLoginOpen: {
      title: 'Ada pesan belum dibaca',
      body: 'Mau membacanya sekarang?',
      cancel: 'Nanti',
      confirm: 'Baca',
    },
  },
};
