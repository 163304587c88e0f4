/**
 * Supplies Indonesian text for contacting support by email. The noMailApp text refers to "this
 * address" without containing one, so it makes sense only with the address displayed beside it.
 */
export const customerService = {
  customerService: {
    title: 'Layanan Pelanggan',
    description:
      'Ada kendala, atau pertanyaan soal pembayaran? Tulis kepada kami, dan ceritakan apa yang Anda lakukan dan apa yang Anda lihat.',
    noMailApp:
      'Aplikasi email tidak dapat dibuka. Silakan kirim ke alamat ini dari email yang biasa Anda pakai.',
  },
};
