/**
 * Supplies Indonesian text for sharing an invitation code and browsing the people who joined with
 * it. Branches of invited people open and close separately, so {{name}} tells a listener whose
 * branch a control affects, and retryBranch is a failure text for a single branch. The
 * shareAppUnavailable toast states that the link has already been copied, so it is true only after
 * that copy has succeeded; copyFailed covers the other outcome.
 */
export const inviteFriends = {
  inviteFriends: {
    title: 'Undang teman',
    invited: '{{count}} teman diundang',
    guestName: 'Pengguna ORLAVO',
    shareCode: 'Bagikan kode ke teman',
    inviteCode: 'Kode undangan Anda',
    invitationHistory: 'Riwayat undangan',
    emptyHistory: 'Belum ada yang bergabung dengan kode Anda.',
    shareWith: 'Bagikan lewat',
    actions: {
      back: 'Kembali',
      share: 'Bagikan',
      copy: 'Salin',
      viewAll: 'Lihat semua',
      retry: 'Coba lagi',
      retryBranch: 'Gagal memuat. Coba lagi',
      loadMore: 'Muat lainnya',
      expandBranch: 'Tampilkan orang yang diundang {{name}}',
      collapseBranch: 'Sembunyikan orang yang diundang {{name}}',
    },
    errors: {
      phoneRequired: 'Tautkan nomor telepon ke akun Anda untuk mendapatkan kode undangan.',
    },
    toasts: {
      codeCopied: 'Kode undangan disalin.',
      codeCopyFailed: 'Kode gagal disalin. Silakan coba lagi.',
      copyFailed: 'Tautan gagal disalin. Silakan coba lagi.',
      shareAppUnavailable: 'Aplikasi itu tidak dapat dibuka. Tautan sudah disalin: tempel di mana saja.',
      domesticShareUnavailable: 'Berbagi belum tersedia di wilayah Anda. Silakan salin kode Anda.',
    },
  },
};
