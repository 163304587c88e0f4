/**
 * Introduces the natal chart in Indonesian, addressing the reader informally as "kamu". The page
 * runs from a hero through three sections, with revealItems explaining the sun sign, the moon sign
 * and the ascendant. The section whatCanItReveal has a title and no body, because those three
 * items are its content; code that walks the sections must therefore allow for a missing body.
 */
export const natalInfo = {
  natalInfo: {
    actions: {
      back: 'Kembali',
    },
    title: 'Pengantar Peta Bintang',
    hero: {
      title: 'Kebijaksanaan Semesta',
      subtitle: 'Cetak biru jiwamu',
    },
    sections: {
      whatIsNatalChart: {
        title: 'Apa itu Bagan Kelahiran?',
        body: 'Bagan kelahiran adalah bagan astrologi yang digambar dari posisi benda langit tepat saat kamu lahir. Bagan ini mencatat letak planet, zodiak, dan rumah di langit pada saat itu. Bagan kelahiran adalah dasar astrologi dan ibarat peta hidup yang mengungkap sifat bawaan, bakat, tantangan hidup, dan hal penting lainnya tentang dirimu.',
      },
      whatCanItReveal: {
        title: 'Apa yang bisa diungkap?',
      },
      secretOfLife: {
        title: 'Rahasia Hidupmu',
        body: 'Memahami sifat batin dan lahir seseorang, memperkirakan arah masa depan, dan menjelajahi perkembangan sebuah hubungan bisa dimulai dari bagan kelahiran. Langkah pertamanya adalah mengenali unsur-unsurnya, arti setiap unsur, dan kaitannya satu sama lain.',
      },
    },
    revealItems: {
      sunSign: {
        title: 'Zodiak Matahari',
        description: 'Jati diri dan daya hidupmu.',
      },
      moonSign: {
        title: 'Zodiak Bulan',
        description: 'Emosi dan dunia batinmu.',
      },
      ascendant: {
        title: 'Ascendant',
        description: 'Wajah sosial dan kesan pertamamu.',
      },
    },
  },
};
