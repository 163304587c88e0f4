/*
 * Gathers three label sets kept in the shared Indonesian labels module under one home object,
 * without wording of its own.
 */
import { idArticleLabels, idFortuneModeLabels, idHomeBaziChartEntryLabels } from '../../../labels/id';

/**
 * The properties refer to the imported objects themselves, so wording is edited in the labels
 * module and a change there shows up here too.
 */
export const labels = {
  fortuneModes: idFortuneModeLabels,
  chartEntries: idHomeBaziChartEntryLabels,
  pages: { articles: idArticleLabels },
};
