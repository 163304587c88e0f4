/**
 * Supplies Malay prompts tied to push notifications: one for a notification whose subject has
 * ended, one for notifications being switched off, and one offering unread messages after login.
 */
export const pushNotifications = {
  pushNotifications: {
    staleTitle: 'Ini tidak lagi terkini',
    staleBody: 'Perkara dalam pemberitahuan ini telah tamat atau dipadam.',
    dismiss: 'Tutup',
    systemDisabled: {
      title: 'Hidupkan pemberitahuan',
      body: 'Pemberitahuan dimatikan, jadi anda mungkin terlepas panggilan, pesanan dan siaran langsung.',
      cancel: 'Bukan sekarang',
      confirm: 'Buka tetapan',
    },
    postLoginOpen: {
      title: 'Ada mesej belum dibaca',
      body: 'Mahu membacanya sekarang?',
      cancel: 'Nanti',
      confirm: 'Baca',
    },
  },
};
