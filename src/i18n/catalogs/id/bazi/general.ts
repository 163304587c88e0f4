/*
 * Builds the Indonesian texts for the Bazi screens: birth data, chart, flow and the joint reading
 * of two profiles. Terms that are shared come from BAZI_TERMS and the tab names from the
 * Indonesian labels, while the prose is written here. The chart and flow groups are passed on
 * whole, so a change to the shared terms reaches this catalog without an edit. The texts address
 * the reader formally as "Anda".
 */
import { BAZI_TERMS } from '../../../labels/bazi-terms';
import { idBaziTabLabels } from '../../../labels/id';

/**
 * In birth the shared terms are spread first, so a key written below wins over a shared one of the
 * same name; with the spread last, the shared value would win. The spread is shallow, so a local
 * group replaces a shared group entirely. The patternCopy keys are romanized pattern names, and
 * weiruge is the entry for no fixed pattern. In analysis a title's key plus "Fallback" gives its
 * not-ready text, as with marriage and marriageFallback, but fiveElements goes with
 * destinyFallback, so that key can't be built from the title's.
 */
export const general = {
  titleFallback: 'Bazi',
  common: {
    loading: 'Memuat...',
    empty: '--',
  },
  tabs: idBaziTabLabels,
  placeholder: {
    message: 'Tab ini belum tersedia.',
  },
  birth: {
    ...BAZI_TERMS.birth,
    expand: 'Buka',
    collapse: 'Tutup',
    loading: 'Memuat...',
    patternCopy: {
      zhengguan: {
        title: 'Tertib',
        description:
          'Anda dipercaya karena disiplin dan adil. Sisakan ruang untuk istirahat dan rencana yang berubah.',
      },
      qisha: {
        title: 'Berani',
        description:
          'Anda bertindak cepat di bawah tekanan. Pilih perjuangan Anda, dan asah keberanian dengan kesabaran.',
      },
      zhengyin: {
        title: 'Bijak',
        description:
          'Anda belajar dengan mendalam dan menjadi tempat bertanya. Percayalah pada penilaian Anda sendiri.',
      },
      pianyin: {
        title: 'Intuitif',
        description:
          'Anda melihat pola yang terlewat oleh orang lain. Bagikan ide sejak awal agar tidak hanya tersimpan di kepala.',
      },
      zhengcai: {
        title: 'Stabil',
        description:
          'Anda membangun rasa aman dengan sabar dan jujur. Nikmati hasilnya, dan sesekali ambil risiko kecil.',
      },
      piancai: {
        title: 'Peluang',
        description:
          'Anda cepat melihat peluang dan mudah berteman. Siapkan cadangan, karena untung cepat bisa cepat pergi.',
      },
      shishen: {
        title: 'Kreatif',
        description:
          'Anda membawa kehangatan dan ide segar. Selesaikan yang sudah dimulai sebelum beralih ke kesenangan baru.',
      },
      shangguan: {
        title: 'Pembaru',
        description:
          'Anda tangkas, ekspresif, dan berani berbeda. Lembutkan kata-kata agar bakat Anda melangkah lebih jauh.',
      },
      jianlu: {
        title: 'Mandiri',
        description:
          'Anda mengandalkan diri sendiri dan membangun dari nol. Jangan ragu meminta bantuan lebih awal.',
      },
      jiecai: {
        title: 'Sosial',
        description:
          'Anda mudah mengumpulkan orang untuk berkarya bersama. Sepakati soal uang dahulu agar kepercayaan terjaga.',
      },
      weiruge: {
        title: 'Jalur Bebas',
        description:
          'Anda tidak terikat satu pola dan mudah beradaptasi. Pilih satu arah dan biarkan keahlian Anda tumbuh.',
      },
    },
    analysis: {
      dayMaster: 'Analisis Hari',
      dayMasterFallback: 'Analisis hari belum siap.',
      personality: 'Kepribadian',
      personalityFallback: 'Analisis kepribadian belum siap.',
      financial: 'Keuangan',
      financialFallback: 'Analisis keuangan belum siap.',
      marriage: 'Jodoh',
      marriageFallback: 'Analisis jodoh belum siap.',
      fortune: 'Nasib',
      fortuneFallback: 'Analisis nasib belum siap.',
      fiveElements: 'Lima Unsur',
      destinyFallback: 'Analisis lima unsur belum siap.',
    },
  },
  chart: BAZI_TERMS.chart,
  flow: BAZI_TERMS.flow,
  match: {
    interpretationTitle: 'Baca Gabungan',
    detailCta: 'Detail',
  },
  matchInterpretation: {
    back: 'Kembali',
    screenTitle: 'Baca Gabungan',
    loading: 'Memuat bacaan gabungan...',
    emptyPair: 'Pilih 2 profil untuk melihat bacaan gabungan.',
    emptyData: 'Bacaan gabungan belum siap.',
    emptySection: 'Bacaan ini belum siap.',
    expand: 'Buka',
    collapse: 'Tutup',
    cards: {
      love: 'Cinta',
      fortune: 'Nasib',
      wealth: 'Uang',
      health: 'Sehat',
      business: 'Bisnis',
      cooperate: 'Kerja sama',
    },
  },
};
