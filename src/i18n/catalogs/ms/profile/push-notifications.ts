export const pushNotifications = {
  pushNotifications: {
    postLoginOpen: {
      title: 'Ada mesej belum dibaca',
      body: 'Mahu membacanya sekarang?',
      cancel: 'Nanti',
      confirm: 'Baca',
    },
  },
};
