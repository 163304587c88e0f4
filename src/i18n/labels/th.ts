/*
 * Holds the Thai words for the fortune modes, the bazi chart modes, the masters' papers and
 * specialties, and the article categories. The chart mode names are passed through two helpers
 * that give them the keys of the tabs and of the home page entries.
 */
import { baziTabLabels, homeBaziChartEntryLabels } from './bazi-chart-modes';

export const thFortuneModeLabels = {
  zodiac: 'จักรราศี',
  'eastern-fortune-telling': 'ปาจื่อ',
  'islamic-calendar': 'ปฏิทินอิสลาม',
  tarot: 'ไพ่ทาโรต์',
  vedic: 'โหราศาสตร์พระเวท',
};

/**
 * Has to be defined before the two calls below, which read it while the module loads. There
 * "ผังจร" becomes baziFlow and flow.
 */
export const thBaziChartModeLabels = {
  'birth-cal': 'ชาตะ',
  paipan: 'วางผัง',
  liupan: 'ผังจร',
  hepan: 'ผังคู่',
};
export const thHomeBaziChartEntryLabels = homeBaziChartEntryLabels(thBaziChartModeLabels);
export const thBaziTabLabels = baziTabLabels(thBaziChartModeLabels);

/**
 * The keys under specialties must stay those of MASTER_SPECIALTY_VALUE_BY_KEY, because translation
 * keys are built from them, as in skills.tarot.
 */
export const thMasterLabels = {
  idTypes: {
    malaysiaIdentityCard: 'บัตรประชาชนมาเลเซีย',
    malaysiaPassport: 'หนังสือเดินทางมาเลเซีย',
    chinaIdentityCard: 'บัตรประชาชนจีน',
    chinaPassport: 'หนังสือเดินทางจีน',
    other: 'อื่น ๆ',
  },
  specialties: {
    masterHeritage: 'สายครูอาจารย์',
    tarot: 'ไพ่ทาโรต์',
    bazi: 'ปาจื่อ',
    ziwei: 'จื่อเวย',
    qimen: 'ฉีเหมิน',
    dreams: 'ทำนายฝัน',
    recovery: 'ทบทวน',
    confidant: 'รับฟังเป็นเพื่อน',
    healing: 'เยียวยา',
    colorPsych: 'จิตวิทยาสี',
    support: 'กำลังใจ',
    longDistance: 'รักทางไกล',
    numerology: 'เลขศาสตร์',
    cleansing: 'ชำระพลัง',
    career: 'งานอาชีพ',
    relationships: 'ความสัมพันธ์',
    horoscope: 'ดวงชะตา',
    yijing: 'อี้จิง',
    wuxing: 'ห้าธาตุ',
    mianxiang: 'โหงวเฮ้ง',
    fengshui: 'ฮวงจุ้ย',
  },
};

/**
 * Of the keys shared with the specialties, only healing, recovery and confidant are worded
 * differently. The others repeat the same word, so a change to one usually belongs in both lists.
 */
export const thArticleLabels = {
  categories: {
    tarot: 'ไพ่ทาโรต์',
    bazi: 'ปาจื่อ',
    ziwei: 'จื่อเวย',
    qimen: 'ฉีเหมิน',
    healing: 'ฮีลลิง',
    dreams: 'ทำนายฝัน',
    recovery: 'ฟื้นใจ',
    confidant: 'เพื่อนรับฟัง',
    horoscope: 'ดวงชะตา',
    colorPsych: 'จิตวิทยาสี',
    support: 'กำลังใจ',
    longDistance: 'รักทางไกล',
    numerology: 'เลขศาสตร์',
    cleansing: 'ชำระพลัง',
    career: 'งานอาชีพ',
    study: 'การเรียน',
    relationships: 'ความสัมพันธ์',
    yijing: 'อี้จิง',
    wuxing: 'ห้าธาตุ',
    mianxiang: 'โหงวเฮ้ง',
    fengshui: 'ฮวงจุ้ย',
  },
};
