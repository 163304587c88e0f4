/*
 * Holds the Vietnamese words for the fortune modes, the bazi chart modes, the masters' papers and
 * specialties, and the article categories. The names of the tabs and of the home page entries are
 * derived from the chart modes and not written out again.
 */
import { baziTabLabels, homeBaziChartEntryLabels } from './bazi-chart-modes';

export const viFortuneModeLabels = {
  zodiac: 'Cung hoàng đạo',
  'eastern-fortune-telling': 'Bát Tự',
  'islamic-calendar': 'Lịch Hồi giáo',
  tarot: 'Tarot',
  vedic: 'Chiêm tinh Vệ Đà',
};

/**
 * "Hợp" reaches the screen under two other keys, compatibility and match, so a search for hepan
 * alone does not find each use.
 */
export const viBaziChartModeLabels = {
  'birth-cal': 'Sinh',
  paipan: 'Lập',
  liupan: 'Lưu',
  hepan: 'Hợp',
};
export const viHomeBaziChartEntryLabels = homeBaziChartEntryLabels(viBaziChartModeLabels);
export const viBaziTabLabels = baziTabLabels(viBaziChartModeLabels);

/**
 * ziwei is "Tử Vi" and horoscope is "Tử vi". They differ only in a capital letter, so specialties
 * must be told apart by key and never by the word shown.
 */
export const viMasterLabels = {
  idTypes: {
    malaysiaIdentityCard: 'CMND/CCCD Malaysia',
    malaysiaPassport: 'Hộ chiếu Malaysia',
    chinaIdentityCard: 'CMND/CCCD Trung Quốc',
    chinaPassport: 'Hộ chiếu Trung Quốc',
    other: 'Khác',
  },
  specialties: {
    masterHeritage: 'Truyền thừa Đại sư',
    tarot: 'Bài Tarot',
    bazi: 'Bát Tự',
    ziwei: 'Tử Vi',
    qimen: 'Kỳ Môn',
    dreams: 'Giải mộng',
    recovery: 'Rà soát lại',
    confidant: 'Lắng nghe đồng hành',
    healing: 'Chữa lành',
    colorPsych: 'Tâm lý màu sắc',
    support: 'Hỗ trợ cảm xúc',
    longDistance: 'Yêu xa',
    numerology: 'Thần số học',
    cleansing: 'Thanh lọc năng lượng',
    career: 'Sự nghiệp',
    relationships: 'Mối quan hệ',
    horoscope: 'Tử vi',
    yijing: 'Kinh Dịch',
    wuxing: 'Ngũ hành',
    mianxiang: 'Nhân tướng học',
    fengshui: 'Phong thủy',
  },
};

/**
 * Of the keys shared with the specialties, recovery, confidant and support have other words here:
 * support is "Hỗ trợ", and "Hỗ trợ cảm xúc" for a master.
 */
export const viArticleLabels = {
  categories: {
    tarot: 'Bài Tarot',
    bazi: 'Bát Tự',
    ziwei: 'Tử Vi',
    qimen: 'Kỳ Môn',
    healing: 'Chữa lành',
    dreams: 'Giải mộng',
    recovery: 'Phục hồi',
    confidant: 'Bạn tâm sự',
    horoscope: 'Tử vi',
    colorPsych: 'Tâm lý màu sắc',
    support: 'Hỗ trợ',
    longDistance: 'Yêu xa',
    numerology: 'Thần số học',
    cleansing: 'Thanh lọc năng lượng',
    career: 'Sự nghiệp',
    study: 'Học tập',
    relationships: 'Mối quan hệ',
    yijing: 'Kinh Dịch',
    wuxing: 'Ngũ hành',
    mianxiang: 'Nhân tướng học',
    fengshui: 'Phong thủy',
  },
};
