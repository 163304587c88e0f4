/*
 * Holds the Khmer words for the fortune modes, the bazi chart modes, the masters' papers and
 * specialties, and the article categories. The words are in Khmer script without Latin letters or
 * Chinese characters, so sanitizeDynamicText would let each of them through unchanged. A word that
 * mixed in another script would be replaced by the pending text there.
 */
import { baziTabLabels, homeBaziChartEntryLabels } from './bazi-chart-modes';

export const kmFortuneModeLabels = {
  zodiac: 'រាសីចក្រ',
  'eastern-fortune-telling': 'ប៉ាជី',
  'islamic-calendar': 'ប្រតិទិនអ៊ីស្លាម',
  tarot: 'តារ៉ូ',
  vedic: 'ហោរាសាស្ត្រវេទ',
};

/**
 * The only place in these labels where the chart modes are worded. The two sets below copy the
 * strings under other keys when the module loads.
 */
export const kmBaziChartModeLabels = {
  'birth-cal': 'កំណើត',
  paipan: 'ផែនទីប៉ាជី',
  liupan: 'លំហូរប៉ាជី',
  hepan: 'ផ្គូផ្គងប៉ាជី',
};
export const kmHomeBaziChartEntryLabels = homeBaziChartEntryLabels(kmBaziChartModeLabels);
export const kmBaziTabLabels = baziTabLabels(kmBaziChartModeLabels);

/**
 * Khmer letters are dropped when getMasterSpecialtyKey compares values, so these words cannot be
 * turned back into keys. Keep the key or the English value beside them.
 */
export const kmMasterLabels = {
  idTypes: {
    malaysiaIdentityCard: 'អត្តសញ្ញាណប័ណ្ណម៉ាឡេស៊ី',
    malaysiaPassport: 'លិខិតឆ្លងដែនម៉ាឡេស៊ី',
    chinaIdentityCard: 'អត្តសញ្ញាណប័ណ្ណចិន',
    chinaPassport: 'លិខិតឆ្លងដែនចិន',
    other: 'ផ្សេងទៀត',
  },
  specialties: {
    masterHeritage: 'បេតិកភណ្ឌគ្រូ',
    tarot: 'តារ៉ូ',
    bazi: 'ប៉ាជី',
    ziwei: 'ជឺវៃ',
    qimen: 'ឈីម៉ិន',
    dreams: 'បកស្រាយសុបិន',
    recovery: 'ពិនិត្យឡើងវិញ',
    confidant: 'ស្តាប់ និងរួមដំណើរ',
    healing: 'ព្យាបាលចិត្ត',
    colorPsych: 'ចិត្តវិទ្យាពណ៌',
    support: 'គាំទ្រអារម្មណ៍',
    longDistance: 'ស្នេហាចម្ងាយឆ្ងាយ',
    numerology: 'លេខវិទ្យា',
    cleansing: 'សម្អាតថាមពល',
    career: 'អាជីព',
    relationships: 'ទំនាក់ទំនង',
    horoscope: 'ហោរាសាស្ត្រ',
    yijing: 'អ៊ីឈីង',
    wuxing: 'ធាតុទាំងប្រាំ',
    mianxiang: 'មុខវិជ្ជាទស្សន៍មុខ',
    fengshui: 'ហុងស៊ុយ',
  },
};

/**
 * Some words are shorter than those of the specialties: colorPsych is "ពណ៌" here and
 * "ចិត្តវិទ្យាពណ៌" there.
 */
export const kmArticleLabels = {
  categories: {
    tarot: 'តារ៉ូ',
    bazi: 'ប៉ាជី',
    ziwei: 'ជឺវៃ',
    qimen: 'ឈីម៉ិន',
    healing: 'ព្យាបាលចិត្ត',
    dreams: 'សុបិន',
    recovery: 'ស្តារអារម្មណ៍',
    confidant: 'អ្នកស្តាប់',
    horoscope: 'ហោរាសាស្ត្រ',
    colorPsych: 'ពណ៌',
    support: 'គាំទ្រ',
    longDistance: 'ចម្ងាយឆ្ងាយ',
    numerology: 'លេខវិទ្យា',
    cleansing: 'ថាមពល',
    career: 'អាជីព',
    study: 'ការសិក្សា',
    relationships: 'ទំនាក់ទំនង',
    yijing: 'អ៊ីឈីង',
    wuxing: 'ធាតុទាំងប្រាំ',
    mianxiang: 'ទស្សន៍មុខ',
    fengshui: 'ហុងស៊ុយ',
  },
};
