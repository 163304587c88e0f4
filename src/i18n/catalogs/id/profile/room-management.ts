/**
 * Supplies Indonesian text for a host managing blocked people and reading past moderation. Most
 * recordActions keys form pairs of an action and its reversal, such as micBan and micUnban; remove
 * has no reversal. The footer has the number 10 written into the sentence, so it must be edited if
 * the number of rooms listed changes. The blacklist heading takes two values: a count of 3 and a
 * max of 50 give "Diblokir (3/50)".
 */
export const roomManagement = {
  liveRoomManagement: {
    titles: {
      home: 'Kelola Ruang',
      blacklist: 'Orang yang Diblokir',
      records: 'Riwayat Moderasi',
    },
    home: {
      about: 'Jaga ruang Anda tetap ramah: lihat siapa yang Anda blokir dan tindakan di setiap ruang.',
      blacklist: 'Orang yang diblokir',
      records: 'Riwayat moderasi',
    },
    actions: {
      back: 'Kembali',
      retry: 'Coba lagi',
      block: 'Blokir',
      unblock: 'Buka blokir',
    },
    errors: {
      loadFailed: 'Tidak dapat dimuat. Silakan coba lagi.',
      updateBlacklistFailed: 'Daftar blokir tidak dapat diperbarui. Silakan coba lagi.',
    },
    records: {
      empty: 'Belum ada moderasi.',
      footer: 'Hanya 10 ruang terakhir Anda yang ditampilkan.',
      sessionFallback: 'Ruang sebelumnya',
      host: 'Tamu',
    },
    recordActions: {
      chatMute: 'Obrolan dibisukan',
      chatUnmute: 'Obrolan diizinkan',
      micBan: 'Mikrofon dilarang',
      micUnban: 'Mikrofon diizinkan',
      messageHide: 'Pesan disembunyikan',
      messageUnhide: 'Pesan ditampilkan',
      remove: 'Dikeluarkan dari ruang',
      globalBlock: 'Diblokir',
      globalUnblock: 'Blokir dibuka',
    },
    blacklist: {
      heading: 'Diblokir ({{count}}/{{max}})',
      empty: 'Anda belum memblokir siapa pun.',
      noMore: 'Itu semuanya.',
      unblockSuccess: 'Blokir dibuka.',
    },
  },
};
