/*
 * Gathers label sets from the shared labels module under the names used here.
 */
import { enArticleLabels, enFortuneModeLabels, enHomeBaziChartEntryLabels } from '../../../labels/en';

/**
 * The sets are references, so their wording is edited in the labels module; article labels sit one
 * level deeper, under pages.articles.
 */
export const labels = {
  fortuneModes: enFortuneModeLabels,
  chartEntries: enHomeBaziChartEntryLabels,
  pages: { articles: enArticleLabels },
};
