/*
 * Regroups shared Malay label tables under home keys, adding no text.
 */
import { msArticleLabels, msFortuneModeLabels, msHomeBaziChartEntryLabels } from '../../../labels/ms';

/**
 * Values are references, so wording changes belong in the shared tables.
 */
export const labels = {
  fortuneModes: msFortuneModeLabels,
  chartEntries: msHomeBaziChartEntryLabels,
  pages: { articles: msArticleLabels },
};
