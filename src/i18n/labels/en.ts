/*
 * Holds the English words for the fortune modes, the bazi chart modes, the masters' papers and
 * specialties, and the article categories. The tab names and the home page names are both derived
 * from one set of chart mode names, so they cannot drift apart.
 */
import { baziTabLabels, homeBaziChartEntryLabels } from './bazi-chart-modes';
import { MASTER_SPECIALTY_VALUE_BY_KEY } from './master-specialties';

export const enFortuneModeLabels = {
  zodiac: 'Zodiac',
  'eastern-fortune-telling': 'Vere Zezo',
  'islamic-calendar': 'Islamic Calendar',
  tarot: 'Tarot',
  vedic: 'Vedic Astrology',
};

export const enBaziChartModeLabels = {
  'birth-cal': 'Birth Cal',
  paipan: 'Bazi Chart',
  liupan: 'Bazi Flow',
  hepan: 'Bazi Match',
};
export const enHomeBaziChartEntryLabels = homeBaziChartEntryLabels(enBaziChartModeLabels);
export const enBaziTabLabels = baziTabLabels(enBaziChartModeLabels);

/**
 * Here specialties is the very table that getMasterSpecialtyKey matches against, so new English
 * wording there also changes which values are recognised.
 */
export const enMasterLabels = {
  idTypes: {
    malaysiaIdentityCard: 'Malaysia Identity Card',
    malaysiaPassport: 'Malaysia Passport',
    chinaIdentityCard: 'China Identity Card',
    chinaPassport: 'China Passport',
    other: 'Other',
  },
  specialties: MASTER_SPECIALTY_VALUE_BY_KEY,
};

/**
 * Has study where the specialties have masterHeritage. The other keys are the same in both.
 */
export const enArticleLabels = {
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
    wuxing: 'Five Elements',
    mianxiang: 'Physiognomy',
    fengshui: 'Feng Shui',
  },
};
