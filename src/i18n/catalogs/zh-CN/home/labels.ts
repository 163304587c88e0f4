import { zhCNArticleLabels } from '../../../labels/articles';
import { zhCNFortuneModeLabels, zhCNHomeBaziChartEntryLabels } from '../../../labels/fortune-modes';

export const labels = {
  fortuneModes: zhCNFortuneModeLabels,
  chartEntries: zhCNHomeBaziChartEntryLabels,
  pages: { articles: zhCNArticleLabels },
};
