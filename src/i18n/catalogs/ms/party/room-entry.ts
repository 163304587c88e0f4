export const roomEntry = {
  voiceRoom: {
    a11y: {
      acceptInvite: 'Terima jemputan',
      dismissInvite: 'Tutup jemputan',
      expandMinimizedRoom: 'Kembali ke bilik',
      exitMinimizedRoom: 'Keluar dari bilik',
    },
    errors: {
      activeRoomCreationBlocked: 'Keluar dari bilik semasa dahulu.',
      hostActiveRoomJoinBlocked: 'Tutup bilik anda sebelum menyertai bilik lain.',
      inviteLoad: 'Jemputan ini tidak dapat dibuka.',
    },
    inviteSheet: {
      copy: 'Anda dijemput duduk di {{roomTitle}}.',
      defaultRoomTitle: 'bilik ini',
      accept: 'Sertai sekarang',
      joinCopy: 'Anda dijemput ke {{roomTitle}}.',
      join: 'Masuk sekarang',
    },
    permission: {
      microphoneTitle: 'Akses mikrofon diperlukan',
      microphoneBody: 'Benarkan mikrofon dalam tetapan supaya orang lain dapat mendengar anda.',
      openSettings: 'Buka Tetapan',
      cancel: 'Batal',
    },
    toast: {
      blockedHostRoom: 'Anda menyekat hos ini. Nyahsekat untuk masuk.',
      removedByBlock: 'Bilik ini tidak tersedia untuk anda.',
      removedFromRoom: 'Hos telah mengeluarkan anda dari bilik ini.',
    },
  },
};
