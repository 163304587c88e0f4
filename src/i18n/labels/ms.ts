/*
 * Holds the Malay words for the fortune modes, the bazi chart modes, the masters' papers and
 * specialties, and the article categories. Tabs and home page entries get their names from the one
 * set of chart modes, through the two imported helpers.
 */
import { baziTabLabels, homeBaziChartEntryLabels } from './bazi-chart-modes';

export const msFortuneModeLabels = {
  zodiac: 'Zodiak',
  'eastern-fortune-telling': 'Ramalan Timur',
  'islamic-calendar': 'Kalendar Islam',
  tarot: 'Tarot',
  vedic: 'Astrologi Veda',
};

/**
 * Change a mode's name here and not in the sets below. "Carta Bazi" becomes baziChart on the home
 * page and chart in the tabs.
 */
export const msBaziChartModeLabels = {
  'birth-cal': 'Kelahiran',
  paipan: 'Carta Bazi',
  liupan: 'Aliran Bazi',
  hepan: 'Padanan Bazi',
};
export const msHomeBaziChartEntryLabels = homeBaziChartEntryLabels(msBaziChartModeLabels);
export const msBaziTabLabels = baziTabLabels(msBaziChartModeLabels);

/**
 * A master's specialty is stored by its English value, which these words do not replace:
 * getMasterSpecialtyKey finds wuxing from "Five Elements" but gives null for "Lima Elemen".
 */
export const msMasterLabels = {
  idTypes: {
    malaysiaIdentityCard: 'Kad Pengenalan Malaysia',
    malaysiaPassport: 'Pasport Malaysia',
    chinaIdentityCard: 'Kad Pengenalan China',
    chinaPassport: 'Pasport China',
    other: 'Lain-lain',
  },
  specialties: {
    masterHeritage: 'Warisan Master',
    tarot: 'Tarot',
    bazi: 'Bazi',
    ziwei: 'Ziwei',
    qimen: 'Qimen',
    dreams: 'Mimpi',
    recovery: 'Pemulihan',
    confidant: 'Teman Bicara',
    healing: 'Penyembuhan',
    colorPsych: 'Psikologi Warna',
    support: 'Sokongan',
    longDistance: 'Jarak Jauh',
    numerology: 'Numerologi',
    cleansing: 'Pembersihan',
    career: 'Kerjaya',
    relationships: 'Hubungan',
    horoscope: 'Horoskop',
    yijing: 'Ching',
    wuxing: 'Lima Elemen',
    mianxiang: 'Fisiognomi',
    fengshui: 'Feng Shui',
  },
};

/**
 * A separate list with its own copy of each word. "Lima Elemen" stands in both, so a better word
 * for wuxing has to be entered twice.
 */
export const msArticleLabels = {
  categories: {
    tarot: 'Tarot',
    bazi: 'Bazi',
    ziwei: 'Ziwei',
    qimen: 'Qimen',
    healing: 'Healing',
    dreams: 'Dreams',
    recovery: 'Recovery',
    confidant: 'Confidant',
    horoscope: 'Horoscope',
    colorPsych: 'Color Psych',
    support: 'Support',
    longDistance: 'Long Distance',
    numerology: 'Numerology',
    cleansing: 'Cleansing',
    career: 'Career',
    study: 'Study',
    relationships: 'Relationships',
    yijing: 'Ching',
    wuxing: 'Lima Elemen',
    mianxiang: 'Fisiognomi',
    fengshui: 'Feng Shui',
  },
};
