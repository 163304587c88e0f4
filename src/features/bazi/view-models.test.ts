/*
 * Checks the view models of the birth, chart and match screens with small handmade results. The
 * translate functions passed in give back the key or the value, so those expectations don't depend
 * on a language catalogue.
 */
import { describe, expect, it } from 'vitest';
import type { Translate } from '@/i18n';
import { buildBirthViewModel, buildTenGodBars } from './birth/birth-view-model';
import { buildBaziChartViewModel } from './chart/chart-view-model';
import { buildMatchViewModel, buildStars } from './match/match-view-model';
import { TONE_COLORS } from './terms/elements';

// Without the day master, eight gods count. The Chinese and the English name of 七杀 add up to two,
// which is 25%; one 比肩 is 12.5%, rounded to 13; five 正财 are 62.5%, rounded to 63. A bar is full,
// at 132, from 25% on, and its height follows the rounded share: 13 / 25 * 132 is 68.64, so 69.
it('fills a bar of the ten gods at a quarter, and leaves the day master out', () => {
  const bars = buildTenGodBars(['日主', '七杀', 'Seven Killings', '比肩', ...Array(5).fill('正财')]);
  const shares = Object.fromEntries(bars.map(({ key, percent, fillHeight }) => [key, [percent, fillHeight]]));
  expect(shares).toMatchObject({ 七杀: [25, 132], 比肩: [13, 69], 正财: [63, 132], 正官: [0, 0] });
  expect(buildTenGodBars([]).map(({ percent }) => percent)).toEqual(Array(10).fill(0));
});

it.each([
  [
    '甲',
    { wood: '比肩 劫财', fire: '食神 伤官', earth: '偏财 正财', metal: '七杀 正官', water: '正印 偏印' },
  ],
  [
    '辛',
    { metal: '比肩 劫财', water: '食神 伤官', wood: '偏财 正财', fire: '七杀 正官', earth: '正印 偏印' },
  ],
])('puts the ten gods beside the elements that they are for a day master %s', (tg, expected) => {
  // All ten gods are handed in at once, so each element has to pick out its own two. The pairs
  // move with the element of the day master: 比肩 and 劫财 stand at wood for 甲 and at metal for 辛.
  const dz_god = '比肩 劫财 食神 伤官 偏财 正财 七杀 正官 正印 偏印'.split(' ');
  const t = ((key: string) => key) as unknown as Translate<'bazi'>;
  const result = { data: { detail_info: { sizhu_info: { day: { tg, dz_god } } } } };
  const { wuxingItems } = buildBirthViewModel({ result, t, uiT: t });
  expect(Object.fromEntries(wuxingItems.map(({ key, tags }) => [key, tags.join(' ')]))).toEqual(expected);
});

it('writes a chart that the server has left half empty', () => {
  // The month has a stem but no branch, hidden stems or stars, and the day and hour are absent
  // altogether.
  const detail_info = {
    sizhu: { year: { tg: '丙', dz: '子' }, month: { tg: '壬' } },
    canggan: { year: ['癸', '甲'] },
    fuxing: { year: ['偏印', '劫财'] },
  };
  const view = buildBaziChartViewModel({
    profile: { birthTime: '1990-05-06T07:08+08:00' },
    result: { data: { detail_info } },
    t: ((key: string, values?: { value: string }) => values?.value ?? key) as unknown as Translate<'bazi'>,
  });
  // The time is shown as it was written, without its offset. The month lacks a branch and adds
  // nothing to the pillars.
  expect([view.solarLabel, view.birthPillarsLabel]).toEqual(['1990-05-06 07:08', '丙子']);
  const [year, month] = view.pillarRows.find(({ key }) => key === 'secondaryStar')?.values ?? [];
  expect(year?.colorHints?.map((hint) => TONE_COLORS.element(hint))).toEqual(['#237FDB', '#2F9C77']);
  // A pillar without stars still gets one line.
  expect(month?.lines).toHaveLength(1);
});

describe('a match', () => {
  // Stars come in halves: 7 of 20 is 1.75 stars and gives 2, 13 of 20 is 3.25 and gives 3.5. A
  // score above the maximum stays at 5 and one below zero at 0.
  it.each([
    [0, 20, 0],
    [7, 20, 2],
    [13, 20, 3.5],
    [25, 20, 5],
    [3, 10, 1.5],
    [-4, 10, 0],
  ])('gives %i of %i points %d stars', (score, maximum, stars) => {
    expect(buildStars(score, maximum).reduce((sum, { lit }) => sum + lit, 0)).toBe(stars);
  });

  it('counts a god for the first group that claims it', () => {
    // The day master isn't counted and the bar separates two gods, so three remain, a third each.
    // 伤官 shares a character with 官杀 and 劫财 with 财星, yet both of those groups stay at 0.
    const male = { tg_cg_god: ['伤官', '日主'], dz_cg_god: ['劫财|正印'] };
    const { tenGodItems } = buildMatchViewModel({ data: { male } }, [], 'zh-CN');
    expect(tenGodItems.map(({ label, left }) => `${label} ${left.percent}`)).toEqual([
      '比劫 33',
      '食伤 33',
      '财星 0',
      '官杀 0',
      '印星 33',
    ]);
  });
});
