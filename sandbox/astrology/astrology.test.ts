/*
 * Checks the sandbox's astrology from the bare sky up to the written narratives. Most tests share
 * two births, ana and ben, and one target moment, and near compares longitudes to a tenth of a
 * degree. Positions, cusps and time zones are held to fixed figures first, and the derived skies,
 * aspects and texts that build on them follow.
 */
import { astrologyProviderLangSchema } from '@orlavo/shared-types/astrology';
import { expect, test } from 'vitest';
import { DAY_MS } from '../clock';
import { PROFILES } from '../profiles/seed';
import { readBirth } from '../talk/characters/birth';
import { aspectsBetween } from './aspects';
import { NoChart, readNative } from './birth';
import { compositeChart, natalChart, returnChart, synastryChart, timedChart } from './charts';
import { around, wayBetween } from './circle';
import { compositeSky, lastReturn, natalSky, progressedSky, solarArcSky } from './derived-skies';
import { fixedPoint, longitudeOf, type PointId, pointOf, type Sky, skyAt } from './sky';
import { instantOf } from './zones';

const birth = { name: 'Ana', sex: 1, year: 1961, month: 7, day: 1, hours: 19, minute: 45 };
const ana = readNative({ ...birth, latitude: 52.8333, longitude: 0.5, timezone: 'Europe/London' });
const ben = readNative({
  ...birth,
  name: 'Ben',
  year: 1975,
  city: 'Ipoh, Malaysia',
  timezone: 'Asia/Kuala_Lumpur',
});
const target = new Date('2025-03-07T09:05Z');

/**
 * A missing longitude becomes NaN, which is never less than 0.1, so the check fails instead of
 * passing as zero.
 */
const near = (longitude: number | undefined, expected: number) =>
  expect(Math.abs(wayBetween(longitude ?? Number.NaN, expected))).toBeLessThan(0.1);
const at = (sky: Sky, id: PointId) => pointOf(sky, id).longitude;

test('the planets stand where an ephemeris has them at noon on 1 January 2000', () => {
  const sky = skyAt(new Date('2000-01-01T12:00Z'), ana.place);
  const ephemeris = {
    Sun: 280.37,
    Moon: 223.32,
    Mercury: 271.89,
    Venus: 241.57,
    Mars: 327.96,
    Jupiter: 25.25,
    Saturn: 40.4,
    Uranus: 314.81,
    Neptune: 303.19,
    Pluto: 251.45,
    Node: 123.95,
  };
  for (const [id, longitude] of Object.entries(ephemeris)) near(at(sky, id as PointId), longitude);
  expect(sky.points.filter((point) => point.retrograde).map(({ id }) => id)).toEqual(['Saturn', 'Node']);
});

test('the cusps are those of the Placidus tables, for a birth in summer time', () => {
  const { cusps } = natalSky(ana);
  for (const [index, cusp] of [258.4, 299.8, 348.37, 23.05, 46.05, 63.3].entries()) near(cusps[index], cusp);
});

// Placidus cusps can't all be found inside the polar circles. Sizes in order add up to 360, while
// a cusp out of turn adds at least another 360.
test.each([69.65, -78])('the houses stay in order at latitude %d, and in a composite', (latitude) => {
  for (let hour = 0; hour < 24; hour += 2) {
    const polar = skyAt(new Date(Date.UTC(1990, 0, 1, hour)), { latitude, longitude: 19 });
    for (const { cusps } of [polar, compositeSky(polar, natalSky(ana))]) {
      const sizes = cusps.map((cusp, index) => around((cusps[(index + 1) % 12] ?? 0) - cusp));
      expect(sizes.reduce((sum, size) => sum + size)).toBeCloseTo(360);
    }
  }
});

// Noon less 7:30 hours is 04:30. Shanghai kept summer time in 1988, nine hours ahead, but not in
// 1995.
test.each([
  [1975, 'Asia/Kuala_Lumpur', '04:30'],
  [1988, 'Asia/Shanghai', '03:00'],
  [1995, 'Asia/Shanghai', '04:00'],
])('noon in July %d in %s was at %s UTC', (year, zone, time) => {
  expect(instantOf([year, 7, 1, 12, 0], zone)).toEqual(new Date(`${year}-07-01T${time}Z`));
});

test.each([{ year: 60_000 }, { month: 700_000 }, { hours: Number.MAX_VALUE }])(
  'nobody waits for a chart of %j',
  (far) => {
    expect(() => readNative({ ...birth, city: 'Ipoh', ...far })).toThrow(NoChart);
  },
);

// The days are slightly more than one round of each light, so an earlier return would fall outside
// them.
test.each([
  ['Sun', 366],
  ['Moon', 27.6],
] as const)('the return of the %s is the last one before the target', (light, days) => {
  const moment = lastReturn(light, ana, target);
  expect(longitudeOf(light, moment)).toBeCloseTo(longitudeOf(light, ana.moment), 3);
  expect(+target - +moment).toBeGreaterThan(0);
  expect(+target - +moment).toBeLessThan(days * DAY_MS);
});

test('a year is a day in a progression, and the solar arc moves every point by the way of that Sun', () => {
  const [progressed, directed] = [progressedSky, solarArcSky].map((cast) =>
    cast(ana, new Date('1991-07-02T00:00Z')),
  ) as [Sky, Sky];
  // Thirty years after the birth stand for thirty days, from 1 July to 31 July. 19:45 in British
  // summer time is 18:45 UTC.
  near(at(progressed, 'Moon'), longitudeOf('Moon', new Date('1961-07-31T18:45Z')));
  near(at(directed, 'Sun'), at(progressed, 'Sun'));
  near(at(directed, 'MC'), at(progressed, 'MC'));
  // In those thirty days the Sun moves about 0.954 degrees a day, which makes 28.63.
  near(at(directed, 'Pluto') - at(natalSky(ana), 'Pluto'), 28.63);
});

// From 268 to 0 is 92 degrees, 2 beyond a square, and forward motion narrows it, so it applies.
// From 272 it is 88, and only backward motion widens it towards 90. The ASC is given speed 0 but
// counts as moving forwards.
test.each([
  ['Mars', 268, 1, true],
  ['Mars', 272, 1, false],
  ['Mars', 272, -1, true],
  ['ASC', 268, 0, true],
  ['ASC', 272, 0, false],
] as const)('%s at %d with speed %d squares a Sun at 0, applying: %s', (id, longitude, speed, isApplying) => {
  const moving = { cusps: [], points: [{ ...fixedPoint(id, longitude), speed }] };
  const sun = { cusps: [], points: [fixedPoint('Sun', 0)] };
  expect(aspectsBetween(moving, sun, 3)).toMatchObject([{ type: 'square', orb: 2, isApplying }]);
});

test('a narrative speaks of its placement', () => {
  const { planets, houses } = natalChart(ana, 'en-us').chart_description;
  expect([planets.sign[1]?.target, planets.house[0]?.target]).toEqual(['Moon in Aquarius', 'Sun in house 7']);
  // The first cusp, 258.4, lies in Sagittarius, which Jupiter rules.
  expect(houses[0]?.description).toContain('Its ruler, Jupiter, stands in house 2');
});

test('a progression says nothing of the slow planets that have never left their places', () => {
  const { aspects } = timedChart('progressed', ana, target, 'en-us').chart_description;
  expect(aspects.length).toBeGreaterThan(0);
  // The \1 finds the same slow planet named twice. The check on length keeps an empty list from
  // passing.
  expect(aspects.filter((told) => /(Neptune|Pluto|Saturn|Uranus).*\1/.test(told.target))).toEqual([]);
});

test.each(astrologyProviderLangSchema.options)('no narrative in %s has a gap', (lang) => {
  const charts = [
    natalChart(ana, lang),
    synastryChart(ana, ben, lang),
    compositeChart(ana, ben, lang),
    timedChart('solarArc', ana, target, lang),
    returnChart('Moon', ana, target, lang),
  ];
  // A space before a full stop or comma betrays a word that was left out.
  expect(JSON.stringify(charts.map((chart) => chart.chart_description))).not.toMatch(/{{|undefined|""| [.,]/);
});

test('the characters of the talk know the hour at which the Sun changes its sign', () => {
  // The equinox of 2000 was at 15:35 in Malaysia.
  const signs = ['15:00', '16:00'].flatMap((time) =>
    PROFILES.slice(0, 1).map(
      (profile) => readBirth({ ...profile, birthTime: `2000-03-20T${time}+08:00` }).sign,
    ),
  );
  // Signs count from 0 at Aries, so 15:00 is still Pisces, 11, and 16:00 is Aries.
  expect(signs).toEqual([11, 0]);
});
