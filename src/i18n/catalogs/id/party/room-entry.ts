export const roomEntry = {
  voiceRoom: {
    a11y: {
      acceptInvite: 'Terima undangan',
      dismissInvite: 'Tutup undangan',
      expandMinimizedRoom: 'Kembali ke ruang',
      exitMinimizedRoom: 'Keluar dari ruang',
    },
    errors: {
      activeRoomCreationBlocked: 'Keluar dulu dari ruangmu saat ini.',
      hostActiveRoomJoinBlocked: 'Tutup dulu ruangmu sebelum masuk ke ruang lain.',
      inviteLoad: 'Undangan ini tidak dapat dibuka.',
    },
    inviteSheet: {
      copy: 'Kamu diundang duduk di {{roomTitle}}.',
      defaultRoomTitle: 'ruang ini',
      accept: 'Gabung sekarang',
      joinCopy: 'Kamu diundang ke {{roomTitle}}.',
      join: 'Masuk sekarang',
    },
    permission: {
      microphoneTitle: 'Perlu akses mikrofon',
      microphoneBody: 'Izinkan mikrofon di pengaturan agar orang lain bisa mendengarmu.',
      openSettings: 'Buka Pengaturan',
      cancel: 'Batal',
    },
    toast: {
      blockedHostRoom: 'Kamu memblokir host ini. Buka blokirnya untuk masuk.',
      removedByBlock: 'Ruang ini tidak tersedia untukmu.',
      removedFromRoom: 'Host mengeluarkanmu dari ruang ini.',
    },
  },
};
