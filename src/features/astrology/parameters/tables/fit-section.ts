/*
 * Turns a section's table into one that fits a given room. Both kinds of table are reduced to
 * columns of texts, which fitColumns measures and breaks, and are then put back into their own
 * shape. The caller gets a section of the same kind, with the widths and the letter size beside
 * it.
 */
import type { FixedTable, FlexTableData, ParameterSection } from '../sections/section';
import { getCellIcon } from './cell-icon';
import { fitColumns } from './fit-columns';

export const ICON_SIZE = 16;
export const ICON_GAP = 6;

/** Under its column's title a house needs only its number. */
const shorten = (cell: string | number = '') => String(cell).replace(/^(?:House )?(\d+)宫?$/, '$1');

function fitFlexTable({ columns, rows }: FlexTableData, room: number) {
  // Rows become columns here, since a width depends on a column's longest text, and rows again
  // below. "House 12" and "12宫" both become "12", "House 5 Leo" stays, and a missing cell becomes
  // an empty text.
  const texts = columns.map(({ key, title }) => ({ title, cells: rows.map((row) => shorten(row[key])) }));
  const { fontSize, titles, cells, widths } = fitColumns(texts, room);
  const table = {
    columns: columns.map((column, index) => ({ ...column, title: titles[index] ?? '', flex: widths[index] })),
    rows: rows.map((_, row) =>
      Object.fromEntries(columns.map(({ key }, index) => [key, cells[index]?.[row]])),
    ),
  };
  return { table, widths, fontSize };
}

function fitFixedTable(table: FixedTable, iconSectionKey: ParameterSection['iconSectionKey'], room: number) {
  const texts = table.columns.map((title, column) => ({
    title,
    cells: table.rows.map((row) => shorten(row[column])),
    // No name with an icon has a space inside, so breaking a cell doesn't change the answer.
    getIconWidth: (cell: string) => (getCellIcon(iconSectionKey, column, cell) ? ICON_SIZE + ICON_GAP : 0),
  }));
  const { fontSize, titles, cells, widths } = fitColumns(texts, room);
  const rows = table.rows.map((_, row) => cells.map((column) => column[row] ?? ''));
  return { table: { ...table, columns: titles, rows }, widths, fontSize };
}

/** The section with its table as it stands in this room: its columns' widths, and the size of its letters. */
export function fitSection(section: ParameterSection, room: number) {
  if (section.kind === 'flex') {
    const { table, ...look } = fitFlexTable(section.table, room);
    return { section: { ...section, table }, ...look };
  }
  const { table, ...look } = fitFixedTable(section.table, section.iconSectionKey, room);
  return { section: { ...section, table }, ...look };
}
