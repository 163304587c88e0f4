/**
 * Gives the Malay text of the gift panel, from loading the catalog to sending and confirming a
 * gift. `otherPrice` tells the user the new price and asks for a second tap, so its wording relies
 * on nothing having been sent at the first one.
 */
export const gifts = {
  liveGifts: {
    title: 'Hadiah',
    send: 'Hantar',
    confirming: 'Menyemak sama ada hadiah anda sudah sampai...',
    retry: 'Cuba lagi',
    loadingCatalog: 'Memuatkan hadiah...',
    catalogEmpty: 'Tiada hadiah buat masa ini.',
    catalogError: 'Hadiah tidak dapat dimuatkan.',
    a11y: {
      openPanel: 'Buka hadiah',
      closePanel: 'Tutup hadiah',
      openRecharge: 'Tambah nilai syiling',
      selectGift: 'Pilih {{name}}',
      sendGift: 'Hantar hadiah',
    },
    errors: {
      generic: 'Hadiah tidak dihantar. Sila cuba lagi.',
      otherPrice: 'Hadiah ini kini berharga {{price}} syiling. Ketik sekali lagi untuk menghantarnya.',
      giftUnavailable: 'Hadiah ini tidak lagi tersedia.',
      insufficientBalance: 'ORLAVO Coins anda tidak mencukupi.',
      roomEnded: 'Bilik ini sudah tamat.',
    },
  },
};
