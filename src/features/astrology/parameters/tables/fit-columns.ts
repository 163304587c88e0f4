import { estimateTextWidth } from './text-width';

const TITLE_SIZE = 12;

export interface ColumnTexts {
  title: string;
  cells: string[];
  fontSize: number;
  /** What a cell shows beside its text. */
  getIconWidth?: (cell: string) => number;
}

export interface FittedColumn {
  cells: string[];
  width: number;
}

const widthOf = (lines: string[], fontSize: number) =>
  Math.max(...lines.map((line) => estimateTextWidth(line, fontSize)));

export const getTableWidth = (columns: FittedColumn[], gap: number) =>
  columns.reduce((total, { width }) => total + width + gap, -gap);

/** Breaks a text at the space next to its middle. "House 12" stays whole. */
function breakInTwo(text: string): string {
  const distance = (space: number) => Math.abs(2 * space - text.length);
  const [middle] = [...text.matchAll(/ (?!\d+$)/g)]
    .map(({ index }) => index)
    .sort((one, other) => distance(one) - distance(other));
  return middle === undefined ? text : `${text.slice(0, middle)}\n${text.slice(middle + 1)}`;
}

/**
 * Gives each column the room that its longest text takes. Where a row has less, the titles break between words. If that
 * isn't enough, the widest column of those whose every text can break has them in two lines ("Leo" above its degrees).
 */
export function fitColumns(texts: ColumnTexts[], room: number, gap: number): FittedColumn[] {
  const inTwoLines = new Set<number>();
  for (let titlesBreak = false; ; titlesBreak = true) {
    const columns = texts.map(({ title, cells, fontSize, getIconWidth = () => 0 }, index) => {
      const written = inTwoLines.has(index) ? cells.map(breakInTwo) : cells;
      const titleWidth = widthOf(titlesBreak ? title.split(' ') : [title], TITLE_SIZE);
      const cellWidths = written.map((cell) => getIconWidth(cell) + widthOf(cell.split('\n'), fontSize));
      return { cells: written, width: Math.ceil(Math.max(titleWidth, ...cellWidths)) };
    });
    if (getTableWidth(columns, gap) <= room) return columns;
    if (!titlesBreak) continue;
    const [next] = [...columns.entries()]
      .map(([index, { cells, width }]) => ({
        index,
        width,
        breaking: inTwoLines.has(index) ? 0 : cells.filter((cell) => breakInTwo(cell) !== cell).length,
      }))
      .filter(({ breaking }) => breaking > 0)
      .sort((one, other) => other.breaking - one.breaking || other.width - one.width);
    if (!next) return columns;
    inTwoLines.add(next.index);
  }
}
