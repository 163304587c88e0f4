import { tw } from '@/ui/look/tw';
import type { FixedTable, FlexTableData, ParameterSection } from '../sections/section';
import { getCellIcon } from './cell-icon';
import { fitColumns, getTableWidth } from './fit-columns';

export const ICON_SIZE = 16;
export const ICON_GAP = 6;
const GAP = 8;
// For a table that would otherwise miss a few points. Texts take less than is estimated, so some gap remains.
const LEAST_GAP = -1;

const getFontSize = (className?: string) => Number(tw.style(className).fontSize);

function fitFlexTable({ columns, rows }: FlexTableData, room: number) {
  const texts = columns.map(({ key, title, cellClassName }) => ({
    title,
    cells: rows.map((row) => String(row[key] ?? '')),
    fontSize: getFontSize(cellClassName),
  }));
  const fitted = fitColumns(texts, room, GAP);
  const isTight = getTableWidth(fitted, LEAST_GAP) <= room;
  const width = Math.max(room, getTableWidth(fitted, isTight ? LEAST_GAP : GAP));
  const gap = (width - getTableWidth(fitted, 0)) / (columns.length - 1);
  return {
    width,
    table: {
      columns: columns.map((column, index) => {
        const isLast = index === columns.length - 1;
        return { ...column, flex: (fitted[index]?.width ?? 0) + (isLast ? 0 : gap) };
      }),
      rows: rows.map((_, row) =>
        Object.fromEntries(columns.map(({ key }, index) => [key, fitted[index]?.cells[row]])),
      ),
    },
  };
}

function fitFixedTable(table: FixedTable, iconSectionKey: ParameterSection['iconSectionKey'], room: number) {
  const { columns, rows, columnClassNames, rowTextClassNames } = table;
  const texts = columns.map((title, column) => ({
    title,
    cells: rows.map((row) => row[column] ?? ''),
    fontSize: getFontSize(rowTextClassNames[column]),
    getIconWidth: (cell: string) => (getCellIcon(iconSectionKey, column, cell) ? ICON_SIZE + ICON_GAP : 0),
  }));
  // The boxes have half of the gap on each side.
  const fitted = fitColumns(texts, room - GAP, GAP);
  return {
    width: getTableWidth(fitted, GAP) + GAP,
    table: {
      ...table,
      columnClassNames: fitted.map(
        ({ width }, column) => `${columnClassNames[column]} min-w-[${width + GAP}px]`,
      ),
      rows: rows.map((_, row) => fitted.map(({ cells }) => cells[row] ?? '')),
    },
  };
}

/** The section with its table as it stands in this room, and the width that the table takes. */
export function fitSection(section: ParameterSection, room: number) {
  if (section.kind === 'flex') {
    const { table, width } = fitFlexTable(section.table, room);
    return { section: { ...section, table }, width };
  }
  const { table, width } = fitFixedTable(section.table, section.iconSectionKey, room);
  return { section: { ...section, table }, width };
}
