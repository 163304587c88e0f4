/**
 * Builds the interest-picking step of onboarding. The title is split in three so its middle can be
 * styled: before ends in \n, giving "Apa yang ingin Anda" on one line and "jelajahi terlebih
 * dahulu?" on the next. progress is a fixed "1 / 2", so adding or reordering steps means editing
 * it by hand. Option keys identify the choice, while the titles are free to change.
 */
export const onboarding = {
  interest: {
    actions: {
      continue: 'Lanjutkan',
      skip: 'Lewati',
    },
    description: 'Pilih yang paling penting bagi Anda saat ini.',
    progress: '1 / 2',
    title: {
      before: 'Apa yang ingin Anda\n',
      highlight: 'jelajahi terlebih dahulu',
      after: '?',
    },
    options: {
      love: {
        title: 'Cinta',
        description: 'Pahami hubungan Anda',
      },
      career: {
        title: 'Karier',
        description: 'Jelajahi jalan masa depan Anda',
      },
      wealth: {
        title: 'Keuangan',
        description: 'Temukan peluang keuangan',
      },
      personalGrowth: {
        title: 'Pengembangan Diri',
        description: 'Wujudkan potensi Anda',
      },
      currentStatus: {
        title: 'Kondisi Saat Ini',
        description: 'Lihat yang sedang berubah',
      },
      comprehensive: {
        title: 'Menyeluruh',
        description: 'Lihat gambaran yang lebih besar',
      },
    },
  },
};
