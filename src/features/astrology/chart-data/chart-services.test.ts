/*
 * Runs the chart services and their readers on made-up provider answers, with only the API call
 * mocked. The fixtures describe one small sky, Mars square the Sun, in a single and a compared
 * layout. The tests follow it from the request body to the wheel, the parameter tables and the
 * descriptions, and check how failed answers are told from real charts.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { apiPost } from '@/services/api';
import { UnknownBirthPlace } from './chart-requests';
import type { ChartProfile } from './models';
import { fetchNatalChart } from './natal-chart.service';
import { fetchPairChart } from './pair-chart.service';
import { extractChartLongitude, extractNatalChartWheelData } from './readers/wheel';
import { fetchLunarReturnChart, fetchSolarReturnChart } from './return-chart.service';
import { fetchProgressedChart, fetchSolarArcChart, fetchTransitChart } from './timed-chart.service';

vi.mock('@/services/api', () => ({ apiPost: vi.fn(), buildApiUrl: (path: string) => path }));

const post = vi.mocked(apiPost);
/**
 * Wraps chart data in the provider's envelope, with the errcode 0 of a success.
 */
const answer = (chart_data: object, chart_description = {}) =>
  post.mockResolvedValue({ errcode: 0, data: { detail_info: { chart_data, chart_description } } });

/**
 * Ana has a latitude but no longitude, so her requests carry no coordinates and she counts as
 * someone with an unknown place.
 */
const ana: ChartProfile = {
  id: 'a',
  name: 'Ana',
  gender: 'female',
  birthTime: '1990-05-17T08:30+08:00',
  birthPlace: { address: 'Ipoh', latitude: 4.6, timezone: 'Asia/Kuala_Lumpur' },
};
const ben: ChartProfile = { ...ana, id: 'b', name: 'Ben', gender: 'male' };

const sign = { sign_id: 5, sign_english: 'Leo', sign_chinese: '狮子座', deg: 5, min: 7, sec: 0 };
const square = { aspect_english: 'square', aspect_chinese: '刑相', in_out: '1', deg: 1, min: 2, sec: 3 };
const sunNames = { planet_english: 'Sun', planet_chinese: '太阳' };
const marsNames = { planet_english: 'Mars', planet_chinese: '火星' };
/**
 * The Sun lists its square to Mars and Mars lists the same square to the Sun, so the raw data
 * holds this aspect twice.
 */
const sun = { ...sunNames, sign, house_id: 1, planet_allow_degree: [{ ...marsNames, ...square }] };
const mars = {
  ...marsNames,
  sign,
  house_id: 10,
  is_retrograde: true,
  planet_allow_degree: [{ ...sunNames, ...square }],
};
/**
 * The ruler's sign is there in any case; the house it falls in is there only when a test adds it.
 */
const houseWith = (fall: object) => ({
  house_id: 1,
  sign,
  ruler_fly_into: [{ fall_sign_english: 'Virgo', ...fall }],
});
const single = { planetData: [mars, sun], housesData: [houseWith({})] };
/**
 * Serves synastry and transit alike: in a transit, person A is the moving sky and person B the
 * natal one. The sides differ in planet, in overlay house and in the ruler's house, so a mix-up of
 * the two shows.
 */
const compared = {
  person_a_natal: { planetData: [mars], housesData: [houseWith({})] },
  person_b_natal: { planetData: [sun], housesData: [houseWith({ fall_house_id: 2 })] },
  synastry: {
    planet_aspects: [{ planet_a: marsNames, planet_b: sunNames, aspect: square }],
    house_overlay_a_in_b: [{ planet: mars, house_id: 3 }],
    house_overlay_b_in_a: [{ planet: sun, house_id: 4 }],
  },
};

beforeEach(() => {
  post.mockReset();
  answer(single);
});

// A sign counts 30 degrees from its id: 3 with 15°30' gives 60 + 15.5 = 75.5. Pisces at 29°59'60"
// adds up to 360 and wraps to 0, as -30 wraps to 330. An id of 13 is out of range and the valid
// name beside it does not rescue it. A null longitude falls back to the sign, and a blank one is
// not read as 0.
test.each([
  [{ longitude: -30 }, 330],
  [{ sign: { sign_id: 3, deg: '15', min: '30' } }, 75.5],
  [{ sign: { sign_chinese: '雙魚', deg: 29, min: 59, sec: 60 } }, 0],
  [{ sign: { sign_id: 13, sign_english: 'Leo', deg: 1 } }, undefined],
  [{ longitude: null, sign: { sign_id: 2, deg: 1 } }, 31],
  [{ longitude: ' ' }, undefined],
])('the longitude of %j is %s', (entry, longitude) => {
  expect(extractChartLongitude(entry)).toBe(longitude);
});

test('a wheel names its objects by any spelling, sorts its houses and drops what has no position', () => {
  const planetData = [
    { planet_chinese: '太陽', longitude: 45.5, retrograde: 'Rx' },
    { code_name: 'Chiron', planet_chinese: '凯龙星', longitude: 1 },
    { planet_english: '', planet_chinese: '月亮', longitude: 1 },
    { planet_english: 'Venus' },
    null,
  ];
  // House 2 has no cusp and is dropped; the others are sorted by number, even where it is a
  // string, and the first cusp is the ascendant.
  const housesData = [{ house_id: 3, longitude: 70 }, { house_id: 2 }, { house_id: '1', longitude: 10 }];
  expect(extractNatalChartWheelData({ planetData, housesData })).toMatchObject({
    ascendant: 10,
    houses: [10, 70],
    planets: [
      { id: 'Sun', name: 'Sun', symbol: '☉', degree: 15, minute: 30, retrograde: true },
      { id: 'chiron', name: '凯龙星', symbol: '⚷' },
    ],
  });
});

describe('requests', () => {
  test('a birth is sent as its clock showed it, and a target as the device’s does', async () => {
    // Built from local parts, the target reads 9:05 in whatever zone the test runs. Month index 2
    // is sent as 3, and the 59 seconds are left out.
    await fetchProgressedChart(ana, 'ms', new Date(2025, 2, 7, 9, 5, 59));
    expect(post.mock.lastCall?.slice(0, 2)).toEqual([
      '/astrology/secondary-progression',
      {
        ...{ name: 'Ana', sex: 1, year: 1990, month: 5, day: 17, hours: 8, minute: 30 },
        ...{ timezone: 'Asia/Kuala_Lumpur', city: 'Ipoh', lang: 'en-us' },
        ...{ target_year: 2025, target_month: 3, target_day: 7, target_hours: 9, target_minute: 5 },
        ...{ houseSystem: 'P', additionalObjects: '1,2,7', orbModel: '2', compress: 1 },
      },
    ]);
  });

  // The format check throws while the request is being built, before anything is posted.
  test('no natal chart is asked for a birth time with seconds', async () => {
    await expect(fetchNatalChart({ ...ana, birthTime: '1990-05-17T08:30:00Z' }, 'en')).rejects.toThrow(
      'precise to the minute',
    );
    expect(post).not.toHaveBeenCalled();
  });

  // An error code counts even beside complete chart data, and an answer without data or with an
  // empty planet list fails without any code.
  test.each([
    { errcode: 1, data: { detail_info: { chart_data: single } } },
    { errcode: 0, data: null },
    { detail_info: { chart_data: { planetData: [] } } },
  ])('%j is never taken for an empty chart', async (failure) => {
    post.mockResolvedValue(failure);
    for (const fetching of [
      () => fetchNatalChart(ana, 'en'),
      () => fetchPairChart('composite', [ana, ben], 'en'),
      () => fetchSolarReturnChart(ana, 'en'),
    ]) {
      // For Ana the first case raises UnknownBirthPlace, which carries the same message, so one
      // check fits all three.
      await expect(fetching()).rejects.toThrow('Astrology chart request failed');
    }
  });
});

test.each([
  ['en', { planet: 'Mars', sign: `Leo 5°7'0"`, house: 'House 10', retrograde: true }],
  ['zh-CN', { planet: '火星', sign: `狮子座 5°7'0"`, house: '10宫', retrograde: true }],
])('a natal chart in %s draws an aspect once and lists it under both planets', async (locale, row) => {
  answer(single);
  const { aspects, parameters } = await fetchNatalChart(ana, locale);
  // The wheel merges the two mentions of the square into one line, while the table keeps a row for
  // each planet.
  expect([aspects.length, parameters?.aspects.length]).toEqual([1, 2]);
  expect(parameters?.signPlacements[0]).toEqual(row);
});

// Side A lists B's planets in A's houses, so the Sun in house 4 comes from house_overlay_b_in_a.
test('each side of a synastry shows the other’s planets first', async () => {
  answer(compared);
  const { pairDetails, pairParameters, summaryTitle } = await fetchPairChart('synastry', [ana, ben], 'en');
  expect(post.mock.lastCall?.[1]).toMatchObject({
    personA: { name: 'Ana' },
    personB: { name: 'Ben', sex: 0 },
  });
  expect(summaryTitle).toBe('Ana 与 Ben比较盘');
  expect(pairDetails.synastryChart?.aspects).toEqual([{ planetA: 'Mars', planetB: 'Sun', type: 'square' }]);
  expect(pairParameters.a.overlays).toEqual([{ planet: 'Sun', sign: 'Leo', house: 'House 4' }]);
  expect([pairParameters.a.aspects[0]?.planet1, pairParameters.b.aspects[0]?.planet1]).toEqual([
    'Sun',
    'Mars',
  ]);
});

test('a transit shows the moving planets in the natal houses', async () => {
  answer(compared);
  const { pairDetails, pairParameters } = await fetchTransitChart(ana, 'th');
  expect(pairDetails.transitChart).toMatchObject({
    natal: { planets: [{ id: 'Sun' }] },
    transit: { planets: [{ id: 'Mars' }] },
  });
  // The fly-into house 2 exists only on person B, which proves that the houses are the natal ones.
  // Signs are cut to padded minutes here, and the orb of 1, 2 and 3 becomes 1°02'03".
  expect(pairParameters.transit).toEqual({
    transitSignPlacements: [{ planet: 'Mars', sign: 'Leo 5°07', house: 'House 10', retrograde: true }],
    natalHousePlacements: [{ house: 'House 1', cusp: 'Leo 5°07', ruler: '', flyInto: 'House 2 Virgo' }],
    overlays: [{ planet: 'Mars', sign: 'Leo', house: 'House 3', retrograde: true }],
    aspects: [{ planet1: 'Mars', aspect: 'square', planet2: 'Sun', direction: 'Applying', orb: `1°02'03"` }],
  });
});

test('only a progressed chart shows a ruler’s sign without its house', async () => {
  // One answer carries both layouts, so all four services can read it.
  answer({ ...single, ...compared });
  const rows = [
    (await fetchProgressedChart(ana, 'en')).pairParameters.progressed?.progressedHousePlacements,
    (await fetchSolarArcChart(ana, 'en')).pairParameters.solarArc?.natalHousePlacements,
    (await fetchLunarReturnChart(ana, 'en')).pairParameters.lunarReturn?.housePlacements,
    (await fetchNatalChart(ana, 'en')).parameters?.housePlacements,
  ];
  expect(rows.map((houses) => houses?.[0]?.flyInto)).toEqual(['Virgo', '', '', '']);
});

test('a solar return explains its rows only when the server tells nothing at all', async () => {
  // With no descriptions from the server, the rows are written from the tables: one angle for the
  // one house, and two aspects because each planet lists the square.
  answer(single);
  const { descriptions } = await fetchSolarReturnChart(ana, 'en');
  expect(descriptions.planets[0]).toEqual({
    target: 'Mars · Leo 5°07',
    description: expect.stringMatching(/\.\nHouse: House 10\nRetrograde: Rx$/),
  });
  expect(descriptions.houses[0]?.description).toContain('\nRuler: -\n');
  expect([descriptions.angles.length, descriptions.aspects.length]).toEqual([1, 2]);

  // A single narrative is enough to switch the written rows off: the other three lists stay empty
  // instead of being filled in.
  const aspects = [{ target: 'Mars square Sun', description: 'Friction.' }];
  answer(single, { aspects });
  expect(await fetchSolarReturnChart(ana, 'ms')).toMatchObject({
    summaryTitle: 'Pulangan Suria',
    descriptions: { aspects, houses: [], planets: [], angles: [] },
  });
});

test('tells an unknown birth place from a chart that failed', async () => {
  post.mockResolvedValue({ errcode: 1, errmsg: 'failed' });
  // The longitude completes the pair of coordinates, so the same error code now means a failed
  // calculation.
  const placed = { ...ana, birthPlace: { ...ana.birthPlace, longitude: 101 } };
  await expect(fetchNatalChart(placed, 'en')).rejects.not.toBeInstanceOf(UnknownBirthPlace);
  await expect(fetchNatalChart(ana, 'en')).rejects.toBeInstanceOf(UnknownBirthPlace);
  // One person without coordinates is enough to blame the birth place for the whole pair.
  await expect(fetchPairChart('synastry', [placed, ben], 'en')).rejects.toBeInstanceOf(UnknownBirthPlace);
});
