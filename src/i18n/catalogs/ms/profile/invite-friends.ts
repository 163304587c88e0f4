/**
 * Supplies the Malay text for inviting friends by code and browsing who joined. `invited` has no
 * plural suffix because the Malay noun stays the same: 3 gives "3 rakan dijemput". Branch labels
 * take the inviter's `name`, so a screen reader can tell one expandable row from another.
 * `shareAppUnavailable` says the link has already been copied, so it fits just the case where that
 * copy succeeded.
 */
export const inviteFriends = {
  inviteFriends: {
    title: 'Jemput rakan',
    invited: '{{count}} rakan dijemput',
    guestName: 'Pengguna ORLAVO',
    shareCode: 'Kongsi kod dengan rakan',
    inviteCode: 'Kod jemputan anda',
    invitationHistory: 'Sejarah jemputan',
    emptyHistory: 'Belum ada yang menyertai dengan kod anda.',
    shareWith: 'Kongsi melalui',
    actions: {
      back: 'Kembali',
      share: 'Kongsi',
      copy: 'Salin',
      viewAll: 'Lihat semua',
      retry: 'Cuba lagi',
      retryBranch: 'Gagal dimuatkan. Cuba lagi',
      loadMore: 'Lihat lagi',
      expandBranch: 'Tunjukkan orang yang dijemput {{name}}',
      collapseBranch: 'Sembunyikan orang yang dijemput {{name}}',
    },
    errors: {
      phoneRequired: 'Pautkan nombor telefon pada akaun anda untuk mendapatkan kod jemputan.',
    },
    toasts: {
      codeCopied: 'Kod jemputan disalin.',
      codeCopyFailed: 'Kod tidak dapat disalin. Sila cuba lagi.',
      copyFailed: 'Pautan tidak dapat disalin. Sila cuba lagi.',
      shareAppUnavailable:
        'Aplikasi itu tidak dapat dibuka. Pautan telah disalin: tampalkannya di mana-mana.',
      domesticShareUnavailable: 'Perkongsian tidak tersedia di rantau anda. Sila salin kod anda.',
    },
  },
};
