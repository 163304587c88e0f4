/*
 * Pins the moments at which a chart changes, namely the start of spring and 23:00, as well as the
 * refusal of too late a year and the direction in which luck runs.
 */
import { expect, it } from 'vitest';
import { luckCycles } from './luck';
import { castChart } from './pillars';

it.each([
  ['just before spring begins', [2024, 2, 4, 16, 20], '癸卯 乙丑 戊戌 庚申'],
  ['just after it', [2024, 2, 4, 16, 30], '甲辰 丙寅 戊戌 庚申'],
  ['once the day has turned at 23:00', [2024, 2, 4, 23, 0], '甲辰 丙寅 己亥 甲子'],
])('casts the pillars %s', (_, digits, pillars) => {
  expect(castChart(...digits).eight.getName()).toBe(pillars);
});

it('refuses a year whose luck would run out of the calendar', () => {
  expect(() => castChart(9999, 2, 20, 12, 0)).toThrow('too far');
});

it.each([
  [true, '卯'],
  [false, '丑'],
])('runs the luck of a yang year by the sex (male: %s)', (isMale, branch) => {
  const cycles = luckCycles(castChart(2024, 2, 20, 12, 0), isMale).detail_info.dayun_info;
  // Entry 0 is childhood under the birth month 丙寅. The first decade then steps on to 丁卯 or back to
  // 乙丑.
  expect(cycles[1]?.dayun_year_dz).toBe(branch);
});
