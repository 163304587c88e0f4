import { kmArticleLabels } from '../../../labels/articles';
import { kmFortuneModeLabels, kmHomeBaziChartEntryLabels } from '../../../labels/fortune-modes';

export const labels = {
  fortuneModes: kmFortuneModeLabels,
  chartEntries: kmHomeBaziChartEntryLabels,
  pages: { articles: kmArticleLabels },
};
