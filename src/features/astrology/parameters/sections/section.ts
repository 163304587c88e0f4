/*
 * Wraps a finished table in a section with all that the screen needs to show it: heading data,
 * test id, counts, wrapping and batching. The counts are taken once when the section is made, and
 * later decisions rest on them: whether it is shown, whether its rows come in batches and how many
 * rows are deferred.
 */
import type { FlexTableColumn, FlexTableRow } from '../tables/FlexTable';
import type { ProgressiveRendering } from '../tables/use-visible-row-count';

type ParameterSectionId = 'sign-placements' | 'overlays' | 'house-placements' | 'aspects';

export interface FixedTable {
  columns: string[];
  rows: string[][];
  rowTextClassNames: readonly string[];
}

export interface SectionHead {
  id: ParameterSectionId;
  title: string;
  iconSectionKey: 'signPlacements' | 'overlays' | 'housePlacements' | 'aspects' | 'pairAspects';
  accentColor: string;
}

export type FlexTableData = { columns: FlexTableColumn[]; rows: FlexTableRow[] };

export type ParameterSection = SectionHead & {
  testID: string;
  /**
   * These are not updated with the table, so code that changes a section's rows must make the
   * section anew.
   */
  metrics: { rowCount: number; cellCount: number };
  presentation: { shouldAllowWrap: boolean };
  performance: { progressiveRendering?: ProgressiveRendering };
} & ({ kind: 'fixed'; table: FixedTable } | { kind: 'flex'; table: FlexTableData });

const MOST_ROWS_AT_ONCE = 30;
const ROW_BATCHES = { initialRows: 20, batchSize: 20 };
const SECTIONS_AT_ONCE = 2;

// A cut position would read as another one, so every table wraps.
export const buildParameterSectionPresentation = (_id: ParameterSectionId) => ({ shouldAllowWrap: true });

/**
 * Only aspects can grow long enough to be split: 30 rows appear at once, while 31 start with 20
 * and the rest follow as one batch.
 */
export const buildParameterSectionPerformance = (id: ParameterSectionId, rowCount: number) =>
  id === 'aspects' && rowCount > MOST_ROWS_AT_ONCE ? { progressiveRendering: ROW_BATCHES } : {};

const describe = (head: SectionHead, rowCount: number, cellCount: number) => ({
  ...head,
  testID: `parameters-${head.id}-section`,
  metrics: { rowCount, cellCount },
  presentation: buildParameterSectionPresentation(head.id),
  performance: buildParameterSectionPerformance(head.id, rowCount),
});

/**
 * Counts the cells that are really there, so rows of unequal length are counted right. A flex
 * table has rows times columns.
 */
export const createFixedSection = (head: SectionHead, table: FixedTable): ParameterSection => ({
  ...describe(head, table.rows.length, table.rows.flat().length),
  kind: 'fixed',
  table,
});

export const createFlexSection = (head: SectionHead, table: FlexTableData): ParameterSection => ({
  ...describe(head, table.rows.length, table.rows.length * table.columns.length),
  kind: 'flex',
  table,
});

export const hasParameterSectionRows = ({ metrics }: ParameterSection) => metrics.rowCount > 0;

/** The first sections fill the screen. The others can follow when it stands. */
export function buildParameterSectionRenderPlan(sections: ParameterSection[]) {
  // With row counts of 10, 12, 12 and 30 the last two sections are deferred, and deferredRowCount
  // is 42. Two sections or fewer leave it at 0.
  const deferredSections = sections.slice(SECTIONS_AT_ONCE);
  return {
    immediateSections: sections.slice(0, SECTIONS_AT_ONCE),
    deferredSections,
    deferredRowCount: deferredSections.reduce((sum, { metrics }) => sum + metrics.rowCount, 0),
  };
}
