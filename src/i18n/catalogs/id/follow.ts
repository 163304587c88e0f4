export const follow = {
  livePush: {
    promptTitle: 'Aktifkan pengingat siaran langsung?',
    promptBody:
      'Anda kini mengikuti host ini. Ingin diberi tahu saat host ini mulai siaran? Pengingat ini awalnya nonaktif dan dapat diubah di Mengikuti.',
    notNow: 'Nanti saja',
    enable: 'Aktifkan',
    switchLabel: 'Pengingat siaran langsung host',
    errorTitle: 'Gagal memperbarui',
    errorBody: 'Pengingat siaran langsung tidak dapat diubah. Silakan coba lagi nanti.',
  },
  relationships: {
    title: 'Pengikut / Mengikuti',
  },
  common: {
    emptyBio: 'Belum ada perkenalan.',
  },
  actions: {
    cancel: 'Batal',
    confirmUnfollow: 'Berhenti mengikuti',
    failedBody: 'Silakan coba lagi.',
    failedTitle: 'Status mengikuti gagal diperbarui',
    follow: 'Ikuti',
    messageUser: 'Kirim pesan ke {{name}}',
    ok: 'OK',
    unfollow: 'Mengikuti',
    unfollowConfirmBody: 'Orang ini akan dihapus dari daftar Mengikuti Anda.',
    unfollowConfirmTitle: 'Berhenti mengikuti orang ini?',
  },
  followers: {
    title: 'Pengikut',
    loading: 'Memuat pengikut...',
    error: 'Pengikut tidak dapat dimuat saat ini.',
    empty: 'Belum ada pengikut.',
    retry: 'Coba lagi',
    actions: {
      back: 'Kembali',
    },
  },
  following: {
    title: 'Mengikuti',
    loading: 'Memuat daftar yang diikuti...',
    error: 'Daftar yang diikuti tidak dapat dimuat saat ini.',
    empty: 'Anda belum mengikuti siapa pun.',
    retry: 'Coba lagi',
    actions: {
      back: 'Kembali',
    },
  },
};
