/*
 * Groups shared Vietnamese labels by reference, so wording changes belong in labels/vi.
 */
import { viArticleLabels, viFortuneModeLabels, viHomeBaziChartEntryLabels } from '../../../labels/vi';

export const labels = {
  fortuneModes: viFortuneModeLabels,
  chartEntries: viHomeBaziChartEntryLabels,
  pages: { articles: viArticleLabels },
};
