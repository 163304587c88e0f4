/**
 * Labels the astrology and Bazi charts, their tabs, ring parameters and date picker. The dateLabel
 * texts are sentence openings that expect a date after them, and their prepositions differ by
 * chart: "Langit pada" for a moment, "Progresi hingga" for a date reached, "Balik surya untuk" for
 * a return. One shared label would therefore read wrongly. natalTabs has planets and angles
 * entries that synastryTabs lacks, so a tab list built for one can't be reused for the other.
 * noSubject means birth data is absent, whereas unknownPlace means the place was given but not
 * found.
 */
export const charts = {
  quickActions: {
    natal: 'Natal',
    synastry: 'Sinastri',
    composite: 'Komposit',
    transit: 'Transit',
    progressed: 'Progresi',
    solarArc: 'Busur Surya',
    solarReturn: 'Balik Surya',
    lunarReturn: 'Balik Bulan',
    reports: 'Laporan',
    more: 'Lainnya',
  },
  astrologyHome: {
    switcher: {
      synastry: 'Sinastri',
      synastryChart: 'Bagan Sinastri',
      bazi: 'Bazi',
      baziCompatibility: 'Kecocokan Bazi',
    },
    pairTabs: {
      synastryA: 'Sinastri A',
      synastryB: 'Sinastri B',
      composite: 'Komposit',
    },
    profileNeeded: {
      title: 'Bagan dimulai dari data kelahiranmu',
      action: 'Lengkapi profilku',
    },
    noSubject: 'Data kelahiran untuk bagan ini belum ada.',
    unknownPlace: 'Tempat lahir ini tidak ditemukan. Pilih dari daftar di profil kelahiran.',
  },
  natalTabs: {
    overview: 'Ringkasan',
    houses: 'Rumah',
    planets: 'Planet',
    aspects: 'Aspek',
    angles: 'Sumbu',
  },
  synastryTabs: {
    overview: 'Ringkasan',
    houses: 'Rumah',
    aspects: 'Aspek',
  },
  natalDisclaimer:
    'Bagan menunjukkan kecenderungan, bukan kepastian. Bacalah untuk renungan dan hiburan, bukan sebagai pengganti nasihat medis, hukum, atau keuangan.',
  parameters: {
    title: 'Parameter',
    chart: {
      unavailable: 'Bagan ini belum bisa digambar.',
      innerRing: 'Lingkar dalam',
      outerRing: 'Lingkar luar',
    },
  },
  transit: {
    dateLabel: 'Langit pada',
  },
  progressed: {
    dateLabel: 'Progresi hingga',
  },
  solarArc: {
    dateLabel: 'Busur surya hingga',
  },
  solarReturn: {
    dateLabel: 'Balik surya untuk',
  },
  lunarReturn: {
    dateLabel: 'Balik bulan untuk',
  },
  datePicker: {
    cancel: 'Batal',
    selectDate: 'Pilih tanggal',
    selectTime: 'Pilih waktu',
    done: 'Selesai',
  },
};
