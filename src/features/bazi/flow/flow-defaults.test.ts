/*
 * Pins down the rounding, fallback and clamping of the flow-defaults helpers with fixed numbers
 * and dates.
 */
import { expect, it } from 'vitest';
import { getCenteredScrollOffset, hourToShichenBranch, resolveFlowJingpanDefaults } from './flow-defaults';

it('turns the hours at odd numbers, and around midnight', () => {
  expect([23, 0, 1.9, 22, -1].map(hourToShichenBranch).join('')).toBe('子子丑亥子');
});

// The cycles have no children, so only starts count: 2025 lies past them all and gets the last
// index, 1995 gets the next start, 2000.
it.each([
  [2025, 2],
  [1995, 1],
])('finds the cycle of %i by the start years alone', (year, index) => {
  const cycles = [1990, 2000, 2010].map((requestYear) => ({ id: `${requestYear}`, requestYear }));
  expect(resolveFlowJingpanDefaults(cycles, new Date(year, 5)).dayunIndex).toBe(index);
});

// The raw offsets are -10, 354 and 822; the limits 0 and 656 cut the first and the last.
it.each([
  [3, 0],
  [10, 354],
  [19, 656],
])('centres item %i as far as the row allows', (selectedIndex, offset) => {
  const row = { contentInsetStart: 3, itemCount: 20, itemWidth: 52, viewportWidth: 390 };
  expect(getCenteredScrollOffset({ ...row, selectedIndex })).toBe(offset);
});
