/*
 * Holds the Simplified Chinese words for the fortune modes, the bazi chart modes, the masters'
 * papers and specialties, and the article categories. One set of chart mode names feeds both the
 * tabs and the home page entries.
 */
import { baziTabLabels, homeBaziChartEntryLabels } from './bazi-chart-modes';

export const zhCNFortuneModeLabels = {
  zodiac: '星座',
  'eastern-fortune-telling': '八字',
  'islamic-calendar': '伊斯兰历',
  tarot: '塔罗',
  vedic: '印占',
};

/**
 * "流盘" is shown as flow in the tabs and as baziFlow on the home page, both taken from liupan.
 */
export const zhCNBaziChartModeLabels = {
  'birth-cal': '生辰',
  paipan: '排盘',
  liupan: '流盘',
  hepan: '合盘',
};
export const zhCNHomeBaziChartEntryLabels = homeBaziChartEntryLabels(zhCNBaziChartModeLabels);
export const zhCNBaziTabLabels = baziTabLabels(zhCNBaziChartModeLabels);

/**
 * For display only. getMasterSpecialtyKey keeps just Latin letters and digits, so "塔罗" leaves it
 * nothing to match and gives null.
 */
export const zhCNMasterLabels = {
  idTypes: {
    malaysiaIdentityCard: '马来西亚身份证',
    malaysiaPassport: '马来西亚护照',
    chinaIdentityCard: '中国身份证',
    chinaPassport: '中国护照',
    other: '其他',
  },
  specialties: {
    masterHeritage: '达人传承',
    tarot: '塔罗',
    bazi: '八字',
    ziwei: '紫微',
    qimen: '奇门',
    dreams: '解梦',
    recovery: '复盘',
    confidant: '倾听陪伴',
    healing: '疗愈',
    colorPsych: '色彩心理',
    support: '情绪支持',
    longDistance: '异地关系',
    numerology: '数字命理',
    cleansing: '净化',
    career: '事业',
    relationships: '关系',
    horoscope: '星座',
    yijing: '易经',
    wuxing: '五行',
    mianxiang: '面相',
    fengshui: '风水',
  },
};

/**
 * Often a different word from the specialty of the same key: career is "职场" here and "事业" for a
 * master.
 */
export const zhCNArticleLabels = {
  categories: {
    tarot: '塔罗',
    bazi: '八字',
    ziwei: '紫薇',
    qimen: '奇门',
    healing: '疗愈',
    dreams: '解梦',
    recovery: '情感',
    confidant: '树洞',
    horoscope: '星座',
    colorPsych: '色彩',
    support: '陪伴',
    longDistance: '异地',
    numerology: '灵数',
    cleansing: '能量',
    career: '职场',
    study: '学运',
    relationships: '人缘',
    yijing: '易经',
    wuxing: '五行',
    mianxiang: '面相',
    fengshui: '风水',
  },
};
