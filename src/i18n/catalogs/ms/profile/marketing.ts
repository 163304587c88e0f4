/**
 * Provides the Malay text for choosing how news and offers arrive. The description promises that
 * order and account messages still come, whatever is chosen. `conflict` is kept apart from
 * `saveError` because it tells the user the setting changed on another device and should be looked
 * at before retrying.
 */
export const marketing = {
  marketing: {
    title: 'Berita dan tawaran',
    description:
      'Pilih cara kami memaklumkan berita dan tawaran. Mesej tentang pesanan dan akaun anda tetap dihantar.',
    signIn: 'Log masuk untuk memilih cara menerima berita dan tawaran.',
    loadError: 'Pilihan anda tidak dapat dimuatkan.',
    inboxError: 'Berita dan tawaran tidak dapat dimuatkan.',
    retry: 'Cuba lagi',
    saving: 'Menyimpan…',
    conflict: 'Tetapan ini telah diubah pada peranti lain. Sila semak dan cuba lagi.',
    saveError: 'Pilihan anda tidak dapat disimpan. Sila cuba lagi.',
    open: 'Lihat',
    dismiss: 'Bukan sekarang',
    openError: 'Tidak dapat dibuka. Sila cuba lagi.',
    gone: 'Tawaran ini sudah tamat.',
    channels: {
      email: 'E-mel',
      push: 'Pemberitahuan tolak',
      popup: 'Tetingkap timbul',
      in_app: 'Mesej dalam aplikasi',
      banner: 'Sepanduk laman utama',
    },
  },
};
