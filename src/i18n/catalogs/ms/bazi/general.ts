/*
 * Assembles the Malay text for the Bazi screens from two sources: term tables shared with other
 * code, and sentences written out here. The tab names, chart terms and flow terms are the shared
 * objects themselves, while the birth section copies the shared birth terms and then adds its own
 * keys. A wording change to a shared term therefore belongs in the label modules, and a change to
 * a message, reading or fallback belongs here.
 */
import { BAZI_TERMS } from '../../../labels/bazi-terms';
import { msBaziTabLabels } from '../../../labels/ms';

/**
 * Order matters in birth: the spread comes first, so a key written after it wins over a shared
 * term of the same name. The spread is also shallow, so an analysis object in the shared terms
 * would be replaced whole, not merged. Each patternCopy id needs both title and description, and
 * weiruge covers the reading that fits no single mould. In analysis most labels pair with a key
 * ending in Fallback, but fiveElements pairs with destinyFallback. The words for expand and
 * collapse appear in both birth and matchInterpretation, so change them together.
 */
export const general = {
  titleFallback: 'Bazi',
  common: {
    loading: 'Memuatkan...',
    empty: '--',
  },
  tabs: msBaziTabLabels,
  placeholder: {
    message: 'Tab ini belum tersedia.',
  },
  birth: {
    ...BAZI_TERMS.birth,
    expand: 'Buka',
    collapse: 'Tutup',
    loading: 'Memuatkan...',
    patternCopy: {
      zhengguan: {
        title: 'Teratur',
        description:
          'Anda dipercayai kerana berdisiplin dan adil. Beri ruang untuk berehat dan rancangan yang berubah.',
      },
      qisha: {
        title: 'Berani',
        description:
          'Anda bertindak pantas ketika tertekan. Pilih perjuangan anda, dan asah keberanian dengan kesabaran.',
      },
      zhengyin: {
        title: 'Bijak',
        description:
          'Anda belajar secara mendalam dan menjadi tempat rujukan. Yakinlah pada pertimbangan anda sendiri.',
      },
      pianyin: {
        title: 'Intuitif',
        description:
          'Anda nampak corak yang orang lain terlepas pandang. Kongsi idea lebih awal supaya tidak terpendam.',
      },
      zhengcai: {
        title: 'Stabil',
        description:
          'Anda membina kestabilan dengan sabar dan jujur. Nikmati hasilnya, dan ambil risiko kecil sekali-sekala.',
      },
      piancai: {
        title: 'Peluang',
        description:
          'Anda cepat nampak peluang dan mudah berkawan. Sediakan simpanan, kerana untung cepat boleh cepat hilang.',
      },
      shishen: {
        title: 'Kreatif',
        description:
          'Anda membawa kemesraan dan idea segar. Selesaikan yang dimulakan sebelum mengejar keseronokan baharu.',
      },
      shangguan: {
        title: 'Pembaru',
        description:
          'Anda tangkas, ekspresif dan berani berbeza. Lembutkan kata-kata supaya bakat anda pergi lebih jauh.',
      },
      jianlu: {
        title: 'Mandiri',
        description: 'Anda berdikari dan mampu membina dari kosong. Jangan segan meminta bantuan lebih awal.',
      },
      jiecai: {
        title: 'Sosial',
        description:
          'Anda mudah menghimpun orang untuk berusaha bersama. Persetujui soal wang dahulu supaya kepercayaan kekal.',
      },
      weiruge: {
        title: 'Jalan Bebas',
        description:
          'Anda tidak terikat pada satu acuan dan mudah menyesuaikan diri. Pilih satu arah dan asah kemahiran anda.',
      },
    },
    analysis: {
      dayMaster: 'Tafsiran Hari',
      dayMasterFallback: 'Tafsiran hari belum sedia.',
      personality: 'Personaliti',
      personalityFallback: 'Analisis personaliti belum sedia.',
      financial: 'Wang',
      financialFallback: 'Analisis wang belum sedia.',
      marriage: 'Jodoh',
      marriageFallback: 'Analisis jodoh belum sedia.',
      fortune: 'Nasib',
      fortuneFallback: 'Analisis nasib belum sedia.',
      fiveElements: 'Lima Unsur',
      destinyFallback: 'Analisis lima unsur belum sedia.',
    },
  },
  chart: BAZI_TERMS.chart,
  flow: BAZI_TERMS.flow,
  match: {
    interpretationTitle: 'Bacaan Padanan',
    detailCta: 'Butiran',
  },
  matchInterpretation: {
    back: 'Kembali',
    screenTitle: 'Bacaan Padanan',
    loading: 'Memuatkan bacaan padanan...',
    emptyPair: 'Pilih 2 profil untuk melihat bacaan padanan.',
    emptyData: 'Bacaan padanan belum sedia.',
    emptySection: 'Bacaan ini belum sedia.',
    expand: 'Buka',
    collapse: 'Tutup',
    cards: {
      love: 'Cinta',
      fortune: 'Nasib',
      wealth: 'Wang',
      health: 'Sihat',
      business: 'Bisnes',
      cooperate: 'Kerja sama',
    },
  },
};
