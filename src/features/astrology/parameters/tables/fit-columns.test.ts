/*
 * Checks how a four-column table gives way as its room shrinks: smaller letters first, then cells
 * in two lines, and at last a table wider than its room.
 */
import { expect, test } from 'vitest';
import { fitColumns } from './fit-columns';

const COLUMNS = [
  { title: 'House', cells: ['5', '12'] },
  { title: 'Cusp', cells: ['Leo 7°19', 'Sagittarius 29°58\'57"'] },
  { title: 'Ruling planet', cells: ['Sun', 'Neptune'] },
  { title: 'Ruler in', cells: ['House 5 Leo', 'Capricorn House 12'] },
];

test.each([
  [420, 12, 'Leo 7°19', 'House 5 Leo'],
  [348, 11, 'Leo 7°19', 'House 5 Leo'],
  [278, 12, 'Leo\n7°19', 'House 5\nLeo'],
])('in %i points the letters have %i, and a row reads %j and %j', (room, size, cusp, rulerIn) => {
  const { fontSize, cells, widths } = fitColumns(COLUMNS, room);
  expect([fontSize, cells[1]?.[0], cells[3]?.[0]]).toEqual([size, cusp, rulerIn]);
  // The gaps are fractions, so their sum may miss the room by a rounding error.
  expect(widths.reduce((sum, width) => sum + width)).toBeCloseTo(room);
});

test.each([190, 150, 120])('the edge cuts through a column of a table that %i points can’t hold', (room) => {
  const { widths } = fitColumns(COLUMNS, room);
  const starts = widths.map((_, index) => widths.slice(0, index).reduce((sum, width) => sum + width, 0));
  // The last column to start inside the room is the one that its edge cuts.
  const shown = room - (starts.findLast((start) => start < room) ?? 0);
  expect(shown).toBeGreaterThan(8);
  expect(shown).toBeLessThan(40);
});
