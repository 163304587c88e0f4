import { viArticleLabels } from '../../../labels/articles';
import { viFortuneModeLabels, viHomeBaziChartEntryLabels } from '../../../labels/fortune-modes';

export const labels = {
  fortuneModes: viFortuneModeLabels,
  chartEntries: viHomeBaziChartEntryLabels,
  pages: { articles: viArticleLabels },
};
