/*
 * Checks the astrology wheel from label spots to line ends, without rendering anything. Small
 * builders turn a map of names and longitudes into planets and rings, and the expectations compare
 * rounded coordinates with numbers written out by hand. Comparisons go through the same path as
 * the code under test: a comparison function makes chart data and an overlay, and layOutWheel
 * turns both into lines. The last group tests which data is refused before any drawing.
 */
import { describe, expect, it } from 'vitest';
import type { ChartPlanet, ChartRing } from '../chart-data/models';
import { comparePeople, compareWithMoment } from './comparisons';
import { PLANET_RADII, SYNASTRY_INNER_PLANET_RADII, SYNASTRY_OUTER_PLANET_RADII } from './geometry';
import { buildPlanetPlacements, doPlanetLabelsOverlap } from './label-placement';
import { layOutWheel } from './lay-out-wheel';
import { getPlanetSymbol } from './planet-labels';
import { isRenderableNatalChartData, isRenderableSynastryChartData } from './wheel-data';

/**
 * The name doubles as the id, and the order of the keys becomes the order of the planets.
 */
const planets = (longitudes: Record<string, number>): ChartPlanet[] =>
  Object.entries(longitudes).map(([name, longitude]) => ({
    id: name,
    name,
    longitude,
    degree: 0,
    minute: 0,
    retrograde: false,
  }));

/**
 * Cusps aren't wrapped at 360: an ascendant of 100 gives a twelfth cusp of 430.
 */
const ring = (ascendant: number, longitudes: Record<string, number>): ChartRing => ({
  ascendant,
  houses: Array.from({ length: 12 }, (_, house) => ascendant + 30 * house),
  planets: planets(longitudes),
});

/**
 * Whole numbers keep the expected ends readable, as "x1,y1,x2,y2".
 */
const endsOf = ({ lines }: ReturnType<typeof layOutWheel>) =>
  lines.map(({ x1, y1, x2, y2 }) => [x1, y1, x2, y2].map(Math.round).join());

describe('labels', () => {
  it.each<[Record<string, number>, string[]]>([
    [{ Sun: 10, Moon: 12, Mars: 200 }, ['10 103', '19.3876 125.1077', '200 103']],
    [{ Sun: 10, Moon: 10, Mercury: 10 }, ['2.6124 125.1077', '10 103', '17.3876 125.1077']],
    [{ Sun: 1, Moon: 359 }, ['8.3876 125.1077', '359 103']],
    [{ Sun: -10, vertex: 90 }, ['350 103.9429', '90 103.9429']],
  ])('places %o', (longitudes, spots) => {
    // Spots come back in input order. Three planets at 10 share it out: one stays, the others move
    // 7.3876 degrees to either side and to a larger radius. A longitude of -10 comes back as 350.
    const placements = buildPlanetPlacements(planets(longitudes), PLANET_RADII, 17, 86);
    expect(
      placements.map(({ longitude, radius }) => `${+longitude.toFixed(4)} ${+radius.toFixed(4)}`),
    ).toEqual(spots);
  });

  it('keeps two crowded rings apart', () => {
    const names = [
      'Sun',
      'Moon',
      'Mercury',
      'Venus',
      'Mars',
      'Jupiter',
      'Saturn',
      'Uranus',
      'Neptune',
      'Pluto',
    ];
    // Runs from 355 to 364, so the crowd crosses the zero point.
    const crowd = planets(Object.fromEntries(names.map((name, index) => [name, 355 + index])));
    const inner = buildPlanetPlacements(crowd, SYNASTRY_INNER_PLANET_RADII, 16, 74);
    // The outer ring is given the inner placements, so that it can keep clear of them as well as
    // of its own labels.
    const all = [...inner, ...buildPlanetPlacements(crowd, SYNASTRY_OUTER_PLANET_RADII, 15, 86, inner)];
    expect(all).toHaveLength(20);
    expect(
      all.filter((one) => all.some((other) => one !== other && doPlanetLabelsOverlap(one, other))),
    ).toEqual([]);
  });

  // Only distinct spots are asked for here, not labels free of overlap.
  it('loses none on a wheel that is too full', () => {
    const crowd = Array.from({ length: 70 }, () => ({ name: 'Sun', longitude: 0 }));
    const placements = buildPlanetPlacements(crowd, PLANET_RADII, 17, 86);
    expect(new Set(placements.map(({ longitude, radius }) => `${longitude} ${radius}`)).size).toBe(70);
  });

  // A given symbol wins even when empty, and an id can decide where the name is unknown.
  // "constructor" must not find what plain objects inherit.
  it.each([
    [{ name: 'Part of Fortune' }, '⊗'],
    [{ id: 'mean_node', name: '北交点' }, '☊'],
    [{ name: 'Sun', symbol: '' }, ''],
    [{ name: ' black moon lilith' }, 'BM'],
    [{ name: 'constructor' }, 'C'],
    [{ name: '  ' }, '•'],
  ])('writes %o as "%s"', (planet, symbol) => {
    expect(getPlanetSymbol({ ...planet, longitude: 0 })).toBe(symbol);
  });
});

describe('lines', () => {
  // Moon and Sun are too close for both labels to stay put, yet the Sun's line ends exactly 90
  // degrees from the ascendant. The aspect to Chiron, which the ring lacks, draws nothing.
  it('end on true longitudes and on angles, which get no label', () => {
    const wheel = layOutWheel({
      ...ring(100, { Moon: 189, Sun: 190, Ascendant: 100 }),
      aspects: [
        { planet1: 'Sun', planet2: 'Chiron', type: 'trine' },
        { planet1: 'Sun', planet2: 'Ascendant', type: 'square' },
      ],
    });
    expect(endsOf(wheel)).toEqual(['179,265,93,179']);
    expect(wheel.innerLabels.map(({ symbol }) => symbol)).toEqual(['☽', '☉']);
  });

  it('run from the active person outwards, on a wheel turned by that person', () => {
    const { chartData, comparisonOverlay } = comparePeople(
      {
        a: ring(0, { Sun: 180, Moon: 5 }),
        b: ring(90, { Sun: 7, Moon: 90 }),
        aspects: [
          { planetA: 'Sun', planetB: 'Moon', type: 'square' },
          { planetA: 'Sun', planetB: 'Sun', type: 'quincunx' },
        ],
      },
      'b',
    );
    // Moon of b lies on b's ascendant, hence the left end at 105. Sun of a, 90 degrees further,
    // ends on the outer circle. The quincunx is left out.
    expect(endsOf(layOutWheel(chartData, comparisonOverlay))).toEqual(['105,179,179,265']);
  });

  it('show the minor aspects of a transit', () => {
    const aspects = [{ natalObject: 'Sun', transitObject: 'Mars', type: 'quincunx' as const }];
    const { chartData, comparisonOverlay } = compareWithMoment(
      { natal: ring(0, { Sun: 0 }), transit: ring(40, { Mars: 150 }), aspects },
      'transit',
    );
    // The natal ascendant of 0 turns this wheel, although the transit is named: the Sun at 0 is at
    // the far left.
    expect(endsOf(layOutWheel(chartData, comparisonOverlay))).toEqual(['105,179,253,222']);
  });
});

describe('what can be drawn', () => {
  const whole = ring(0, { Sun: 0 });

  it('needs no aspects in a ring', () => {
    expect(isRenderableNatalChartData({ ...whole, aspects: [] })).toBe(true);
    expect(isRenderableSynastryChartData({ a: whole, b: whole, aspects: [] })).toBe(true);
  });

  it.each([
    { houses: whole.houses.slice(1) },
    { houses: ['0', ...whole.houses.slice(1)] },
    { ascendant: Number.NaN },
    { planets: [] },
  ])('refuses %o', (flaw) => {
    expect(isRenderableNatalChartData({ ...whole, aspects: [], ...flaw })).toBe(false);
    // One flawed ring is enough to refuse the pair.
    expect(isRenderableSynastryChartData({ a: whole, b: { ...whole, ...flaw }, aspects: [] })).toBe(false);
  });
});
