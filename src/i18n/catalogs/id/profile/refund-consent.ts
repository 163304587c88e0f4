/**
 * Supplies Indonesian text asking consent to share in-app purchase usage with Apple during a
 * refund review. The wording promises that nothing is shared without consent and that consent can
 * be withdrawn at any time, so the toggle's behavior must stay in line with it. One error text
 * serves both loading and saving.
 */
export const refundConsent = {
  appleRefundDataConsent: {
    back: 'Kembali',
    title: 'Berbagi data pengembalian dana',
    body: 'Saat Anda meminta Apple mengembalikan dana pembelian dalam aplikasi, Apple dapat menanyakan kepada kami berapa banyak yang telah dipakai.',
    detail:
      'Kami membagikannya hanya dengan persetujuan Anda, dan hanya untuk peninjauan pengembalian dana. Anda dapat menarik persetujuan di sini kapan saja.',
    toggleLabel: 'Bagikan pemakaian dengan Apple',
    toggleCaption: 'Hanya saat Anda meminta pengembalian dana',
    error: 'Pilihan Anda tidak dapat dimuat atau disimpan.',
    retry: 'Coba lagi',
  },
};
