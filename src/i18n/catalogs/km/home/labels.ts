/*
 * Regroups shared Khmer labels for the home page without copying them, so their wording is edited
 * in the label module.
 */
import { kmArticleLabels, kmFortuneModeLabels, kmHomeBaziChartEntryLabels } from '../../../labels/km';

/**
 * The article labels sit one level deeper than the others, under pages.articles, and a lookup must
 * follow that path.
 */
export const labels = {
  fortuneModes: kmFortuneModeLabels,
  chartEntries: kmHomeBaziChartEntryLabels,
  pages: { articles: kmArticleLabels },
};
