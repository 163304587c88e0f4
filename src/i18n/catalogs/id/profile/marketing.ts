/**
 * Supplies Indonesian text for choosing how news and offers arrive, and for the offers themselves.
 * The description promises that order and account messages continue whatever is chosen, so these
 * choices must not switch those off. The conflict text covers settings changed meanwhile on
 * another device and asks the user to check before retrying, whereas saveError simply asks for
 * another try. Channel keys are identifiers, so in_app keeps its underscore.
 */
export const marketing = {
  marketing: {
    title: 'Kabar dan penawaran',
    description:
      'Pilih cara kami mengirim kabar dan penawaran. Pesan tentang pesanan dan akun Anda tetap dikirim.',
    signIn: 'Masuk untuk memilih cara menerima kabar dan penawaran.',
    loadError: 'Pilihan Anda gagal dimuat.',
    inboxError: 'Kabar dan penawaran gagal dimuat.',
    retry: 'Coba lagi',
    saving: 'Menyimpan…',
    conflict: 'Pengaturan ini diubah di perangkat lain. Periksa lalu coba lagi.',
    saveError: 'Pilihan Anda gagal disimpan. Silakan coba lagi.',
    open: 'Lihat',
    dismiss: 'Nanti saja',
    openError: 'Tidak dapat dibuka. Silakan coba lagi.',
    gone: 'Penawaran ini sudah berakhir.',
    channels: {
      email: 'Email',
      push: 'Notifikasi push',
      popup: 'Pop-up',
      in_app: 'Pesan dalam aplikasi',
      banner: 'Banner beranda',
    },
  },
};
