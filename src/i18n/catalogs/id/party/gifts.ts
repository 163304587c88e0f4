/**
 * Words the live gift panel. confirming covers a send whose result is still unknown, whereas
 * errors.generic states that the gift was not sent, so the two must not be swapped. otherPrice
 * with price 30 tells the user the gift now costs 30 coins and asks for a second tap, which serves
 * as consent to the new price.
 */
export const gifts = {
  liveGifts: {
    title: 'Hadiah',
    send: 'Kirim',
    confirming: 'Memeriksa apakah hadiahmu sudah sampai...',
    retry: 'Coba lagi',
    loadingCatalog: 'Memuat hadiah...',
    catalogEmpty: 'Belum ada hadiah saat ini.',
    catalogError: 'Hadiah tidak dapat dimuat.',
    a11y: {
      openPanel: 'Buka hadiah',
      closePanel: 'Tutup hadiah',
      openRecharge: 'Isi ulang koin',
      selectGift: 'Pilih {{name}}',
      sendGift: 'Kirim hadiah',
    },
    errors: {
      generic: 'Hadiah belum terkirim. Silakan coba lagi.',
      otherPrice: 'Hadiah ini sekarang seharga {{price}} koin. Ketuk lagi untuk mengirimnya.',
      giftUnavailable: 'Hadiah ini sudah tidak tersedia.',
      insufficientBalance: 'ORLAVO Coins kamu tidak cukup.',
      roomEnded: 'Ruang ini sudah berakhir.',
    },
  },
};
