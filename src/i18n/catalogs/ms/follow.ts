/**
 * Provides the text for following hosts, for the follower and following lists, and for the
 * separate choice to be alerted when a followed host goes live. The prompt states that alerts are
 * off by default and can be changed under "Mengikuti", which is also following.title, so rename
 * both together. Each list keeps its failed-load message apart from its empty one.
 */
export const follow = {
  livePush: {
    promptTitle: 'Hidupkan peringatan siaran langsung?',
    promptBody:
      'Anda telah mengikuti hos ini. Hidupkan pemberitahuan berasingan apabila hos ini mula bersiaran? Peringatan dimatikan secara lalai dan boleh diubah dalam Mengikuti.',
    notNow: 'Bukan sekarang',
    enable: 'Hidupkan',
    switchLabel: 'Peringatan siaran hos diikuti',
    errorTitle: 'Tidak dapat dikemas kini',
    errorBody: 'Peringatan siaran tidak dapat diubah. Cuba lagi kemudian.',
  },
  common: {
    emptyBio: 'Belum ada pengenalan.',
  },
  actions: {
    failedBody: 'Sila cuba lagi.',
    failedTitle: 'Status ikutan tidak dapat dikemas kini',
    follow: 'Ikut',
    ok: 'OK',
    unfollow: 'Nyahikut',
  },
  followers: {
    title: 'Pengikut',
    loading: 'Memuatkan pengikut...',
    error: 'Pengikut tidak dapat dimuatkan sekarang.',
    empty: 'Belum ada pengikut lagi.',
    retry: 'Cuba lagi',
    actions: {
      back: 'Kembali',
    },
  },
  following: {
    title: 'Mengikuti',
    loading: 'Memuatkan senarai diikuti...',
    error: 'Senarai ikutan tidak dapat dimuatkan sekarang.',
    empty: 'Anda belum mengikuti sesiapa lagi.',
    retry: 'Cuba lagi',
    actions: {
      back: 'Kembali',
    },
  },
};
