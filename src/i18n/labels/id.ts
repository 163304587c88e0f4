/*
 * Holds the Indonesian words for the fortune modes, the bazi chart modes, the masters' papers and
 * specialties, and the article categories. The chart modes are named once, and the tabs and home
 * page entries take their names from there.
 */
import { baziTabLabels, homeBaziChartEntryLabels } from './bazi-chart-modes';

export const idFortuneModeLabels = {
  zodiac: 'Zodiak',
  'eastern-fortune-telling': 'Bazi',
  'islamic-calendar': 'Kalender Islam',
  tarot: 'Tarot',
  vedic: 'Astrologi Weda',
};

/**
 * The helpers below require these four keys. "Gabung", for example, comes out as compatibility on
 * the home page and as match in the tabs.
 */
export const idBaziChartModeLabels = {
  'birth-cal': 'Lahir',
  paipan: 'Bagan',
  liupan: 'Alur',
  hepan: 'Gabung',
};
export const idHomeBaziChartEntryLabels = homeBaziChartEntryLabels(idBaziChartModeLabels);
export const idBaziTabLabels = baziTabLabels(idBaziChartModeLabels);

/**
 * The specialties have the keys of MASTER_SPECIALTY_VALUE_BY_KEY, but their words are for display
 * only. getMasterSpecialtyKey knows keys and English names, so "Lima Elemen" gives null.
 */
export const idMasterLabels = {
  idTypes: {
    malaysiaIdentityCard: 'Kartu Identitas Malaysia',
    malaysiaPassport: 'Paspor Malaysia',
    chinaIdentityCard: 'Kartu Identitas Tiongkok',
    chinaPassport: 'Paspor Tiongkok',
    other: 'Lainnya',
  },
  specialties: {
    masterHeritage: 'Warisan Guru',
    tarot: 'Kartu Tarot',
    bazi: 'Bazi',
    ziwei: 'Ziwei',
    qimen: 'Qimen',
    dreams: 'Tafsir Mimpi',
    recovery: 'Tinjauan Ulang',
    confidant: 'Pendengar Pendamping',
    healing: 'Penyembuhan',
    colorPsych: 'Psikologi Warna',
    support: 'Dukungan Emosi',
    longDistance: 'Hubungan Jarak Jauh',
    numerology: 'Numerologi',
    cleansing: 'Pembersihan Energi',
    career: 'Karier',
    relationships: 'Hubungan',
    horoscope: 'Horoskop',
    yijing: 'I Ching',
    wuxing: 'Lima Elemen',
    mianxiang: 'Fisiognomi',
    fengshui: 'Feng Shui',
  },
};

/**
 * Worded apart from the specialties even where the key is the same: dreams is "Mimpi" here and
 * "Tafsir Mimpi" for a master.
 */
export const idArticleLabels = {
  categories: {
    tarot: 'Tarot',
    bazi: 'Bazi',
    ziwei: 'Ziwei',
    qimen: 'Qimen',
    healing: 'Healing',
    dreams: 'Mimpi',
    recovery: 'Pemulihan',
    confidant: 'Teman Curhat',
    horoscope: 'Horoskop',
    colorPsych: 'Psikologi Warna',
    support: 'Dukungan',
    longDistance: 'Jarak Jauh',
    numerology: 'Numerologi',
    cleansing: 'Pembersihan Energi',
    career: 'Karier',
    study: 'Studi',
    relationships: 'Hubungan',
    yijing: 'I Ching',
    wuxing: 'Lima Elemen',
    mianxiang: 'Fisiognomi',
    fengshui: 'Feng Shui',
  },
};
