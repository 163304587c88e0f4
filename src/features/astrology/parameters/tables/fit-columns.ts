import { clamp } from '@/core/clamp';
import { estimateTextWidth } from './text-width';

export interface ColumnTexts {
  title: string;
  cells: string[];
  /** What a cell shows beside its text. */
  getIconWidth?: (cell: string) => number;
}

interface FittedColumn {
  title: string;
  cells: string[];
  width: number;
}

// Some browsers draw letters a little wider than they are, so the last column has a gap behind it, too.
const LARGEST_END_GAP = 12;

// Two lines in usual letters read better than one in the smallest, which only save a table from scrolling.
const SIZES = [
  { fontSize: 12, leastGap: 10, cellsBreak: false },
  { fontSize: 11, leastGap: 6, cellsBreak: false },
  { fontSize: 12, leastGap: 10, cellsBreak: true },
  { fontSize: 11, leastGap: 6, cellsBreak: true },
  { fontSize: 10, leastGap: 6, cellsBreak: true },
];
type Size = (typeof SIZES)[number];

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);
const getTextWidth = (columns: FittedColumn[]) => sum(columns.map(({ width }) => width));
const getEqualGap = (columns: FittedColumn[], room: number) =>
  (room - getTextWidth(columns)) / columns.length;

/** Breaks a text at the space next to its middle. "House 12" stays whole. */
function breakInTwo(text: string): string {
  const distance = (space: number) => Math.abs(2 * space - text.length);
  const [middle] = [...text.matchAll(/ (?!\d+(?!\S))/g)]
    .map(({ index }) => index)
    .sort((one, other) => distance(one) - distance(other));
  return middle === undefined ? text : `${text.slice(0, middle)}\n${text.slice(middle + 1)}`;
}

/** Puts as many words into each line as it can hold. */
const breakToWidth = (text: string, width: number, fontSize: number) =>
  text.split(' ').reduce((lines, word) => {
    const longer = `${lines} ${word}`;
    const lastLine = longer.slice(longer.lastIndexOf('\n') + 1);
    return estimateTextWidth(lastLine, fontSize) <= width ? longer : `${lines}\n${word}`;
  });

/**
 * Gives each column the room that its longest text takes. Where a row has less, the titles break between words. If that
 * isn't enough and the cells may break, the widest column of those whose every text can has them in two lines ("Leo"
 * above its degrees).
 */
function writeColumns(texts: ColumnTexts[], room: number, { fontSize, leastGap, cellsBreak }: Size) {
  const widthOf = (lines: string[]) => Math.max(...lines.map((line) => estimateTextWidth(line, fontSize)));
  const inTwoLines = new Set<number>();
  for (let titlesBreak = false; ; titlesBreak = true) {
    const columns = texts.map(({ title, cells, getIconWidth = () => 0 }, index) => {
      const written = inTwoLines.has(index) ? cells.map(breakInTwo) : cells;
      const titleWidth = widthOf(titlesBreak ? title.split(' ') : [title]);
      const cellWidths = written.map((cell) => getIconWidth(cell) + widthOf(cell.split('\n')));
      const width = Math.ceil(Math.max(titleWidth, ...cellWidths));
      return { title: breakToWidth(title, width, fontSize), cells: written, width };
    });
    if (getEqualGap(columns, room) >= leastGap) return columns;
    if (!titlesBreak) continue;
    const [next] = [...columns.entries()]
      .map(([index, { cells, width }]) => ({
        index,
        width,
        breaking: inTwoLines.has(index) ? 0 : cells.filter((cell) => breakInTwo(cell) !== cell).length,
      }))
      .filter(({ breaking }) => breaking > 0)
      .sort((one, other) => other.breaking - one.breaking || other.width - one.width);
    if (!next || !cellsBreak) return columns;
    inTwoLines.add(next.index);
  }
}

/** The gap with which the edge of the room cuts through a column, so that everybody sees the table go on. */
function getCuttingGap(columns: FittedColumn[], room: number, leastGap: number): number {
  const gaps = columns.map(
    ({ width }, index) => (room - getTextWidth(columns.slice(0, index)) - width / 2) / index,
  );
  return gaps.slice(1).findLast((gap) => gap >= leastGap) ?? leastGap;
}

/** Lays a table out in the largest letters that it has room for. A column's width includes the gap behind it. */
export function fitColumns(texts: ColumnTexts[], room: number) {
  let fitted = { fontSize: 0, leastGap: 0, columns: [] as FittedColumn[] };
  for (const size of SIZES) {
    fitted = { ...size, columns: writeColumns(texts, room, size) };
    if (getEqualGap(fitted.columns, room) >= size.leastGap) break;
  }
  const { fontSize, leastGap, columns } = fitted;
  const last = columns.length - 1;
  const equalGap = getEqualGap(columns, room);
  const endGap = clamp(equalGap, leastGap, LARGEST_END_GAP);
  const gap =
    equalGap < leastGap
      ? getCuttingGap(columns, room, leastGap)
      : (room - endGap - getTextWidth(columns)) / last;
  return {
    fontSize,
    titles: columns.map(({ title }) => title),
    cells: columns.map(({ cells }) => cells),
    widths: columns.map(({ width }, index) => width + (index < last ? gap : endGap)),
  };
}
