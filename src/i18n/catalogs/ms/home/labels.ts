import { msArticleLabels } from '../../../labels/articles';
import { msFortuneModeLabels, msHomeBaziChartEntryLabels } from '../../../labels/fortune-modes';

export const labels = {
  fortuneModes: msFortuneModeLabels,
  chartEntries: msHomeBaziChartEntryLabels,
  pages: { articles: msArticleLabels },
};
