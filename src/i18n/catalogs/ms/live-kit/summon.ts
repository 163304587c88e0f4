/**
 * Supplies the text for a paid gift draw in a live room, from the price prompt to the records and
 * legal terms. The instructions describe draws of 1, 10 or 50, each giving one random gift, taken
 * one by one and sent in the room automatically. Separate messages tell apart a draw that failed,
 * is disabled, lacks coins or is still in progress. With gift "Mawar" and count 10, sent reads
 * "Menghantar Mawar x10". The line break in tile and bannerTitle splits the name over two lines.
 * Legal entries state rules, including the UTC+08:00 clock, so edit them with the feature.
 */
export const summon = {
  summon: {
    tile: 'Star Wish\nPanggilan',
    open: 'Panggil',
    summoning: 'Memanggil',
    coins: 'ORLAVO Coins',
    bannerTitle: 'Star Wish\nPanggilan',
    more: 'Lagi',
    records: 'Rekod',
    introduction: 'Pengenalan',
    rules: 'Peraturan',
    announcement: 'Anda berjaya membuat panggilan',
    value: 'Nilai',
    pity: 'Jaminan',
    recordsTitle: 'Rekod Panggilan',
    loading: 'Memuatkan konfigurasi panggilan…',
    recordsEmpty: 'Tiada panggilan berjaya lagi',
    summonNow: 'Panggil Sekarang',
    close: 'Tutup',
    successRate: 'Kadar kejayaan',
    legalStatement: 'Pernyataan undang-undang',
    failed: 'Panggilan gagal. Sila cuba lagi.',
    disabled: 'Panggilan tidak tersedia.',
    insufficient: 'ORLAVO Coins tidak mencukupi.',
    inFlight: 'Panggilan sebelumnya masih diproses.',
    notLoaded: 'Star Wish tidak dapat dimuatkan.',
    recordsNotLoaded: 'Rekod anda tidak dapat dimuatkan.',
    confirm: 'Panggilan ini berharga {{price}} ORLAVO Coins. Teruskan?',
    sent: 'Menghantar {{gift}} x{{count}}',
    instructions: {
      cost: 'Dalam Star Wish, anda boleh memanggil sekali, 10 kali atau 50 kali dengan jumlah ORLAVO Coins yang sepadan.',
      chance: 'Setiap panggilan memberikan 1 hadiah rawak daripada kumpulan hadiah.',
      giving: 'Hadiah yang diperoleh dihantar secara automatik di bilik siaran langsung ini.',
      many: 'Untuk beberapa panggilan, sistem mencabut hadiah satu demi satu dan menghantar semuanya di bilik siaran langsung.',
    },
    legal: {
      time: 'Semua masa aktiviti ini mengikut UTC+08:00.',
      gifts:
        'Reka bentuk hadiah dikemas kini dari semasa ke semasa. Nilai hadiah baharu tidak kurang daripada hadiah yang digantikan, dan ganjaran sebenar yang diterima adalah muktamad.',
      rewards:
        'Ganjaran hanya untuk hiburan biasa di Orlavo dan tidak boleh ditukar dengan wang tunai atau barang berharga lain. Jika ganjaran diniagakan di luar aplikasi, Orlavo boleh menghentikan perkhidmatan kepada akaun itu, mengosongkan barang mayanya dan menutupnya buat selama-lamanya, dan kerugian ditanggung oleh pemilik akaun.',
      conduct:
        'Jika Orlavo menemui tingkah laku yang melampaui batas munasabah atau data luar biasa semasa aktiviti, Orlavo boleh menyiasat dan mengambil tindakan seperti amaran, penyenyapan, log keluar paksa, sekatan log masuk, penutupan akaun, pengosongan ganjaran atau tindakan undang-undang.',
      organiser:
        'Aktiviti ini dianjurkan oleh Orlavo, yang boleh mengubahnya dan berhak membuat tafsiran muktamad. Aktiviti ini tiada kaitan dengan Apple Inc.',
    },
  },
};
