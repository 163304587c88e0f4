/**
 * Supplies Indonesian text for the notification list and for clearing it. The modal warns that
 * clearing removes system and service notifications and cannot be undone, so it belongs before the
 * deletion, with failed reserved for a deletion that did not go through.
 */
export const notifications = {
  notifications: {
    title: 'Notifikasi',
    clearAll: 'Hapus semua notifikasi',
    unreadBadge: 'Belum dibaca',
    actions: { back: 'Kembali', retry: 'Coba lagi', loadMore: 'Muat lagi' },
    error: { title: 'Notifikasi tidak tersedia', body: 'Gagal memuat. Silakan coba lagi.' },
    empty: {
      allTitle: 'Belum ada notifikasi',
      allBody: 'Kabar tentang akun dan konsultasi Anda akan muncul di sini.',
    },
    modal: {
      title: 'Hapus semua notifikasi?',
      body: 'Semua notifikasi sistem dan layanan Anda akan dihapus. Ini tidak dapat dibatalkan.',
      cancel: 'Batal',
      confirm: 'Hapus semua',
      failed: 'Notifikasi gagal dihapus. Silakan coba lagi.',
    },
  },
};
