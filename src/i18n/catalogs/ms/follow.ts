export const follow = {
  livePush: {
    promptTitle: 'Hidupkan peringatan siaran langsung?',
    promptBody:
      'Anda kini mengikuti hos ini. Mahu dimaklumkan apabila hos ini mula bersiaran? Tetapan ini dimatikan secara lalai dan boleh diubah dalam Mengikuti.',
    notNow: 'Bukan sekarang',
    enable: 'Hidupkan',
    switchLabel: 'Peringatan siaran langsung hos',
    errorTitle: 'Tidak dapat dikemas kini',
    errorBody: 'Peringatan siaran langsung tidak dapat diubah. Sila cuba lagi nanti.',
  },
  relationships: {
    title: 'Pengikut / Mengikuti',
  },
  common: {
    emptyBio: 'Belum ada pengenalan.',
  },
  actions: {
    cancel: 'Batal',
    confirmUnfollow: 'Nyahikut',
    failedBody: 'Sila cuba lagi.',
    failedTitle: 'Status ikutan tidak dapat dikemas kini',
    follow: 'Ikut',
    messageUser: 'Hantar mesej kepada {{name}}',
    ok: 'OK',
    unfollow: 'Mengikuti',
    unfollowConfirmBody: 'Orang ini akan dikeluarkan daripada senarai Mengikuti anda.',
    unfollowConfirmTitle: 'Nyahikut orang ini?',
  },
  followers: {
    title: 'Pengikut',
    loading: 'Memuatkan pengikut...',
    error: 'Pengikut tidak dapat dimuatkan sekarang.',
    empty: 'Belum ada pengikut.',
    retry: 'Cuba lagi',
    actions: {
      back: 'Kembali',
    },
  },
  following: {
    title: 'Mengikuti',
    loading: 'Memuatkan senarai ikutan...',
    error: 'Senarai ikutan tidak dapat dimuatkan sekarang.',
    empty: 'Anda belum mengikuti sesiapa.',
    retry: 'Cuba lagi',
    actions: {
      back: 'Kembali',
    },
  },
};
