import { thArticleLabels } from '../../../labels/articles';
import { thFortuneModeLabels, thHomeBaziChartEntryLabels } from '../../../labels/fortune-modes';

export const labels = {
  fortuneModes: thFortuneModeLabels,
  chartEntries: thHomeBaziChartEntryLabels,
  pages: { articles: thArticleLabels },
};
