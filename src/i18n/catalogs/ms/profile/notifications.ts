/**
 * Words the Malay notification list and the dialog that clears it. The dialog warns that clearing
 * deletes system and service notifications and cannot be undone, so this text has to stay in step
 * with what the button really deletes.
 */
export const notifications = {
  notifications: {
    title: 'Pemberitahuan',
    clearAll: 'Kosongkan semua pemberitahuan',
    unreadBadge: 'Belum dibaca',
    actions: { back: 'Kembali', retry: 'Cuba lagi', loadMore: 'Muatkan lagi' },
    error: { title: 'Pemberitahuan tidak tersedia', body: 'Tidak dapat dimuatkan. Sila cuba lagi.' },
    empty: {
      allTitle: 'Belum ada pemberitahuan',
      allBody: 'Berita tentang akaun dan konsultasi anda akan muncul di sini.',
    },
    modal: {
      title: 'Kosongkan semua pemberitahuan?',
      body: 'Semua pemberitahuan sistem dan perkhidmatan anda akan dipadam. Ini tidak boleh dibatalkan.',
      cancel: 'Batal',
      confirm: 'Kosongkan',
      failed: 'Pemberitahuan tidak dapat dikosongkan. Sila cuba lagi.',
    },
  },
};
