import { idArticleLabels } from '../../../labels/articles';
import { idFortuneModeLabels, idHomeBaziChartEntryLabels } from '../../../labels/fortune-modes';

export const labels = {
  fortuneModes: idFortuneModeLabels,
  chartEntries: idHomeBaziChartEntryLabels,
  pages: { articles: idArticleLabels },
};
