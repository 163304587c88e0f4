/*
 * Regroups shared Thai label objects under home keys, keeping references instead of retyping text.
 */
import { thArticleLabels, thFortuneModeLabels, thHomeBaziChartEntryLabels } from '../../../labels/th';

export const labels = {
  fortuneModes: thFortuneModeLabels,
  chartEntries: thHomeBaziChartEntryLabels,
  pages: { articles: thArticleLabels },
};
