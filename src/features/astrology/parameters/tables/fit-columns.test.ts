import { expect, test } from 'vitest';
import { fitColumns } from './fit-columns';

const COLUMNS = [
  { title: 'House', cells: ['House 1', 'House 12'], fontSize: 10 },
  { title: 'Ruling planet', cells: ['Sun', 'Mars'], fontSize: 10 },
  { title: 'Cusp', cells: ['Leo 7°19', 'Sagittarius 29°58'], fontSize: 10 },
];

test.each([
  [260, 80, 'Leo 7°19'],
  [200, 42, 'Leo 7°19'],
  [180, 42, 'Leo\n7°19'],
  [20, 42, 'Leo\n7°19'],
])('in %i points the second column takes about %i, and a cusp reads %j', (room, width, cusp) => {
  const [house, ruler, sign] = fitColumns(COLUMNS, room, 8);
  expect(Math.abs((ruler?.width ?? 0) - width)).toBeLessThan(8);
  expect([house?.cells[1], sign?.cells[0]]).toEqual(['House 12', cusp]);
});
