/**
 * Explains in Malay why usage data may be shared with Apple during a refund check, and labels the
 * switch for it. The text promises sharing by consent alone, which can be withdrawn at any time.
 */
export const refundConsent = {
  appleRefundDataConsent: {
    back: 'Kembali',
    title: 'Perkongsian data bayaran balik',
    body: 'Apabila anda meminta Apple membayar balik pembelian dalam aplikasi, Apple mungkin bertanya kepada kami berapa banyak yang telah digunakan.',
    detail:
      'Kami berkongsi data ini hanya dengan persetujuan anda, dan hanya untuk semakan bayaran balik. Anda boleh menariknya balik di sini pada bila-bila masa.',
    toggleLabel: 'Kongsi penggunaan dengan Apple',
    toggleCaption: 'Hanya apabila anda meminta bayaran balik',
    error: 'Pilihan anda tidak dapat dimuatkan atau disimpan.',
    retry: 'Cuba lagi',
  },
};
