/*
 * Puts shared Chinese label sets under home's own keys, so their wording is edited in the labels
 * module.
 */
import {
  zhCNArticleLabels,
  zhCNFortuneModeLabels,
  zhCNHomeBaziChartEntryLabels,
} from '../../../labels/zh-CN';

export const labels = {
  fortuneModes: zhCNFortuneModeLabels,
  chartEntries: zhCNHomeBaziChartEntryLabels,
  pages: { articles: zhCNArticleLabels },
};
