/**
 * Supplies the follow button, the follower and following lists, and the prompt offering live
 * reminders after a follow. Following and reminders are presented as two separate choices:
 * promptBody says reminders are off by default and can be changed under Mengikuti, so it must
 * change if that default or place does. Each list carries its own loading, error, empty and retry
 * text, because an empty list and a failed load need different messages.
 */
export const follow = {
  livePush: {
    promptTitle: 'Aktifkan pengingat siaran langsung?',
    promptBody:
      'Anda sudah mengikuti host ini. Aktifkan notifikasi terpisah saat host ini mulai siaran? Pengingat ini mati secara default dan dapat diubah di Mengikuti.',
    notNow: 'Nanti saja',
    enable: 'Aktifkan',
    switchLabel: 'Pengingat siaran host yang diikuti',
    errorTitle: 'Gagal memperbarui',
    errorBody: 'Pengingat siaran belum dapat diubah. Coba lagi nanti.',
  },
  common: {
    emptyBio: 'Belum ada perkenalan.',
  },
  actions: {
    failedBody: 'Silakan coba lagi.',
    failedTitle: 'Status mengikuti gagal diperbarui',
    follow: 'Ikuti',
    ok: 'OK',
    unfollow: 'Batal',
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
    empty: 'Kamu belum mengikuti siapa pun.',
    retry: 'Coba lagi',
    actions: {
      back: 'Kembali',
    },
  },
};
