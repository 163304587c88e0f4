import { enArticleLabels } from '../../../labels/articles';
import { enFortuneModeLabels, enHomeBaziChartEntryLabels } from '../../../labels/fortune-modes';

export const labels = {
  fortuneModes: enFortuneModeLabels,
  chartEntries: enHomeBaziChartEntryLabels,
  pages: { articles: enArticleLabels },
};
