/**
 * Supplies the text for choosing a first interest. The question is cut into before, highlight and
 * after so the middle can be styled separately; joined, they form one sentence, with the line
 * break at the end of before. The progress "1 / 2" is fixed text, so adding a step means editing
 * it.
 */
export const onboarding = {
  interest: {
    actions: {
      continue: 'Teruskan',
      skip: 'Langkau',
    },
    description: 'Pilih perkara yang paling penting bagi anda sekarang.',
    progress: '1 / 2',
    title: {
      before: 'Apakah yang ingin anda\n',
      highlight: 'terokai dahulu',
      after: '?',
    },
    options: {
      love: {
        title: 'Cinta',
        description: 'Fahami hubungan anda',
      },
      career: {
        title: 'Kerjaya',
        description: 'Terokai laluan masa depan anda',
      },
      wealth: {
        title: 'Kekayaan',
        description: 'Temui peluang kewangan',
      },
      personalGrowth: {
        title: 'Kemajuan Diri',
        description: 'Cungkil potensi anda',
      },
      currentStatus: {
        title: 'Situasi Semasa',
        description: 'Lihat apa yang sedang berubah',
      },
      comprehensive: {
        title: 'Menyeluruh',
        description: 'Lihat gambaran yang lebih besar',
      },
    },
  },
};
