/**
 * Provides the Malay text for hosts managing blocked people and the moderation history of their
 * rooms. `recordActions` names each logged action, mostly in do and undo pairs, while removal from
 * a room stands alone. The blocked heading shows use against the limit: a count of 3 and a max of
 * 50 give "Disekat (3/50)". The footer's limit of 10 rooms is written into the sentence, so it
 * does not follow a changed limit by itself.
 */
export const roomManagement = {
  liveRoomManagement: {
    titles: {
      home: 'Urus Bilik',
      blacklist: 'Orang yang Disekat',
      records: 'Sejarah Moderasi',
    },
    home: {
      about: 'Pastikan bilik anda mesra: lihat siapa yang anda sekat dan tindakan dalam setiap bilik.',
      blacklist: 'Orang yang disekat',
      records: 'Sejarah moderasi',
    },
    actions: {
      back: 'Kembali',
      retry: 'Cuba lagi',
      block: 'Sekat',
      unblock: 'Nyahsekat',
    },
    errors: {
      loadFailed: 'Tidak dapat dimuatkan. Sila cuba lagi.',
      updateBlacklistFailed: 'Senarai sekatan tidak dapat dikemas kini. Sila cuba lagi.',
    },
    records: {
      empty: 'Belum ada moderasi.',
      footer: 'Hanya 10 bilik terkini anda ditunjukkan.',
      sessionFallback: 'Bilik terdahulu',
      host: 'Tetamu',
    },
    recordActions: {
      chatMute: 'Sembang disenyapkan',
      chatUnmute: 'Sembang dibenarkan',
      micBan: 'Mikrofon dilarang',
      micUnban: 'Mikrofon dibenarkan',
      messageHide: 'Mesej disembunyikan',
      messageUnhide: 'Mesej ditunjukkan',
      remove: 'Dikeluarkan dari bilik',
      globalBlock: 'Disekat',
      globalUnblock: 'Dinyahsekat',
    },
    blacklist: {
      heading: 'Disekat ({{count}}/{{max}})',
      empty: 'Anda belum menyekat sesiapa.',
      noMore: 'Itu sahaja.',
      unblockSuccess: 'Telah dinyahsekat.',
    },
  },
};
