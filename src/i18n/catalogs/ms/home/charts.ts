/**
 * Names the astrology charts, their tabs and their date controls in Malay. The same chart terms
 * recur in quickActions, astrologyHome and the dateLabel entries, so a changed term such as "Arka
 * Suria" must be changed in each place. Every dateLabel ends in a preposition and is complete only
 * when a date follows, as in "Progresi hingga" plus a date. The synastry tabs cover overview,
 * houses and aspects, without the planets and angles found in natalTabs. The disclaimer presents
 * charts as reflection and entertainment, not as professional advice.
 */
export const charts = {
  quickActions: {
    natal: 'Natal',
    synastry: 'Sinastri',
    composite: 'Komposit',
    transit: 'Transit',
    progressed: 'Progresi',
    solarArc: 'Arka Suria',
    solarReturn: 'Balikan Suria',
    lunarReturn: 'Balikan Bulan',
    reports: 'Laporan',
    more: 'Lagi',
  },
  astrologyHome: {
    switcher: {
      synastry: 'Sinastri',
      synastryChart: 'Carta Sinastri',
      bazi: 'Bazi',
      baziCompatibility: 'Keserasian Bazi',
    },
    pairTabs: {
      synastryA: 'Sinastri A',
      synastryB: 'Sinastri B',
      composite: 'Komposit',
    },
    profileNeeded: {
      title: 'Carta bermula dengan butiran kelahiran anda',
      action: 'Lengkapkan profil saya',
    },
    noSubject: 'Butiran kelahiran untuk carta ini tiada.',
    unknownPlace: 'Tempat lahir ini tidak dijumpai. Sila pilih daripada senarai dalam profil kelahiran.',
  },
  natalTabs: {
    overview: 'Ringkasan',
    houses: 'Rumah',
    planets: 'Planet',
    aspects: 'Aspek',
    angles: 'Paksi',
  },
  synastryTabs: {
    overview: 'Ringkasan',
    houses: 'Rumah',
    aspects: 'Aspek',
  },
  natalDisclaimer:
    'Carta menunjukkan kecenderungan, bukan kepastian. Bacalah untuk renungan dan hiburan, bukan sebagai ganti nasihat perubatan, undang-undang atau kewangan.',
  parameters: {
    title: 'Parameter',
    chart: {
      unavailable: 'Carta ini tidak dapat dilukis sekarang.',
      innerRing: 'Gelang dalam',
      outerRing: 'Gelang luar',
    },
  },
  transit: {
    dateLabel: 'Langit pada',
  },
  progressed: {
    dateLabel: 'Progresi hingga',
  },
  solarArc: {
    dateLabel: 'Arka suria hingga',
  },
  solarReturn: {
    dateLabel: 'Balikan suria untuk',
  },
  lunarReturn: {
    dateLabel: 'Balikan bulan untuk',
  },
  datePicker: {
    cancel: 'Batal',
    selectDate: 'Pilih tarikh',
    selectTime: 'Pilih masa',
    done: 'Selesai',
  },
};
