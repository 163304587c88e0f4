/**
 * Supplies Indonesian text for three push notification situations: content that has expired or
 * been removed, notifications switched off in the system, and unread messages after sign-in. The
 * last two offer a choice, so they have cancel and confirm labels, while the first can only be
 * dismissed.
 */
export const pushNotifications = {
  pushNotifications: {
    staleTitle: 'Ini sudah tidak berlaku',
    staleBody: 'Isi notifikasi ini sudah berakhir atau dihapus.',
    dismiss: 'Tutup',
    systemDisabled: {
      title: 'Aktifkan notifikasi',
      body: 'Notifikasi mati, jadi Anda bisa melewatkan panggilan, pesanan, dan siaran langsung.',
      cancel: 'Nanti saja',
      confirm: 'Buka pengaturan',
    },
    postLoginOpen: {
      title: 'Ada pesan belum dibaca',
      body: 'Mau membacanya sekarang?',
      cancel: 'Nanti',
      confirm: 'Baca',
    },
  },
};
