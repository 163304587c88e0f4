/**
 * Malay text for a page introducing the natal chart to beginners. Two sections carry a title and a
 * body, while whatCanItReveal has a title alone; the revealItems entries beside sections answer
 * its question with the sun sign, moon sign and ascendant. Each of those pairs a title with a
 * one-line description, so a new entry needs both. Nothing is interpolated here, so the wording
 * can change without touching any caller's values.
 */
export const natalInfo = {
  natalInfo: {
    actions: {
      back: 'Kembali',
    },
    title: 'Pengenalan Carta Bintang',
    hero: {
      title: 'Kebijaksanaan Semesta',
      subtitle: 'Pelan jiwa anda',
    },
    sections: {
      whatIsNatalChart: {
        title: 'Apakah itu Carta Natal?',
        body: 'Carta natal ialah carta astrologi yang dilukis daripada kedudukan cakerawala pada saat anda dilahirkan. Ia merekodkan kedudukan tepat planet, tanda zodiak dan rumah di langit ketika itu. Carta natal ialah asas astrologi dan ibarat peta kehidupan yang mendedahkan sifat semula jadi, bakat, cabaran hidup dan maklumat penting lain tentang anda.',
      },
      whatCanItReveal: {
        title: 'Apa yang boleh didedahkan?',
      },
      secretOfLife: {
        title: 'Rahsia Kehidupan Anda',
        body: 'Memahami sifat dalaman dan luaran seseorang, meramal arah masa depan dan meneroka perkembangan sesuatu hubungan, semuanya boleh bermula dengan carta natal. Langkah pertama ialah mengenali unsur-unsurnya, maksud setiap unsur dan kaitannya antara satu sama lain.',
      },
    },
    revealItems: {
      sunSign: {
        title: 'Tanda Matahari',
        description: 'Jati diri dan daya hidup anda.',
      },
      moonSign: {
        title: 'Tanda Bulan',
        description: 'Emosi dan dunia dalaman anda.',
      },
      ascendant: {
        title: 'Ascendant',
        description: 'Wajah sosial dan kesan pertama anda.',
      },
    },
  },
};
