/*
 * Fetches the transit, progressed and solar arc charts, which all compare two skies. readSkies
 * takes the answer apart once into wheel rings, table rows and contacts, and each fetcher then
 * arranges these under the names its chart type uses. wheelOf does the same naming for the
 * drawing. A title from the server wins over the fixed English one, and the other base fields pass
 * through unchanged.
 */
import type {
  ChartRing,
  MovedSky,
  MovedSkyWheelData,
  ProgressedChartData,
  SolarArcChartData,
  TransitChartData,
} from './models';
import { type ChartReading, timedChartFetcher } from './read-chart';
import { readComparison } from './readers/chart-answer';
import { SOLAR_ARC_FORM, TIMED_FORM } from './readers/reader-forms';
import { emptySide } from './readers/rows';
import { extractChartRing, extractCrossAspects } from './readers/wheel';

// The charts in which a moving sky (A) stands over the natal one (B).

function readSkies({ payload, rows }: ChartReading) {
  // Sky a is the moving one and b the natal one; aInB holds the moving objects as they fall into
  // natal houses.
  const { a, b, aInB, aspects, angleContacts } = readComparison(payload);
  // Kept apart from side b because the fetchers also spread the contacts into the section of their
  // own chart type.
  const contacts = { overlays: rows.overlays(aInB), aspects: rows.crossAspects(aspects) };
  // The order of the spreads counts: side a starts out empty and its placements overwrite that, so
  // whatever placements don't supply stays at the empty value. Side b gets its remaining fields
  // from the contacts.
  return {
    wheel: { moving: extractChartRing(a), natal: extractChartRing(b), lines: extractCrossAspects(aspects) },
    a: { ...emptySide(), ...rows.placements(a) },
    b: { ...rows.placements(b), ...contacts },
    contacts,
    angles: rows.angleContacts(angleContacts),
  };
}

/**
 * The lines' ends are a for the moving object and b for the natal one, matching the two rings.
 */
interface Skies {
  moving: ChartRing;
  natal: ChartRing;
  lines: ReturnType<typeof extractCrossAspects>;
}

/**
 * The sky's name becomes part of the keys: 'transit' yields a ring under transit and aspects with
 * transitObject beside natalObject. TypeScript can't follow keys computed from a type parameter,
 * hence the cast.
 */
const wheelOf = <Sky extends MovedSky>(sky: Sky, { moving, natal, lines }: Skies) =>
  ({
    natal,
    [sky]: moving,
    aspects: lines.map(({ a, b, type }) => ({ [`${sky}Object`]: a, natalObject: b, type })),
  }) as MovedSkyWheelData<Sky>;

/**
 * The angle texts travel in housesBInA, so a reader of that field gets the narratives of the
 * 'angles' section.
 */
const readNarratives = ({ narratives }: ChartReading) => ({
  summary: narratives('summary'),
  housesAInB: narratives('houses'),
  housesBInA: narratives('angles'),
  aspectsNarrative: narratives('aspects'),
});

export const fetchTransitChart = timedChartFetcher(
  '/astrology/transit',
  TIMED_FORM,
  (reading): TransitChartData => {
    // The angle contacts are left out here; only the progressed chart uses them.
    const { wheel, a, b, contacts } = readSkies(reading);
    return {
      ...reading.base,
      summaryTitle: reading.base.summaryTitle ?? 'Transit',
      pairDetails: {
        mode: 'transit',
        ...readNarratives(reading),
        transitChart: wheelOf('transit', wheel),
      },
      pairParameters: {
        a,
        b,
        transit: {
          transitSignPlacements: a.signPlacements,
          natalHousePlacements: b.housePlacements,
          ...contacts,
        },
      },
    };
  },
);

export const fetchProgressedChart = timedChartFetcher(
  '/astrology/secondary-progression',
  TIMED_FORM,
  (reading): ProgressedChartData => {
    const { wheel, a, b, contacts, angles } = readSkies(reading);
    // Unlike a transit, this chart shows the moving sky's own houses, and it carries the
    // planet-in-sign texts besides the shared narratives.
    return {
      ...reading.base,
      summaryTitle: reading.base.summaryTitle ?? 'Progressed',
      pairDetails: {
        mode: 'progressed',
        ...readNarratives(reading),
        planetsNarrative: reading.narratives('planets.sign'),
        anglesNarrative: reading.narratives('angles'),
        progressedChart: wheelOf('progressed', wheel),
      },
      pairParameters: {
        a,
        b,
        progressed: {
          progressedSignPlacements: a.signPlacements,
          progressedHousePlacements: a.housePlacements,
          ...contacts,
          angles,
        },
      },
    };
  },
);

export const fetchSolarArcChart = timedChartFetcher(
  '/astrology/solar-arc',
  SOLAR_ARC_FORM,
  (reading): SolarArcChartData => {
    const { wheel, a, contacts } = readSkies(reading);
    // The house narratives are set to empty lists and not read from the answer. Side b stays empty
    // as well, so the contacts are found only under solarArc.
    return {
      ...reading.base,
      summaryTitle: reading.base.summaryTitle ?? 'Solar Arc',
      pairDetails: {
        mode: 'solarArc',
        summary: reading.narratives('summary'),
        housesAInB: [],
        housesBInA: [],
        aspectsNarrative: reading.narratives('aspects'),
        anglesNarrative: reading.narratives('angles'),
        solarArcChart: wheelOf('solarArc', wheel),
      },
      pairParameters: {
        a,
        b: emptySide(),
        solarArc: {
          natalSignPlacements: a.signPlacements,
          natalHousePlacements: a.housePlacements,
          ...contacts,
        },
      },
    };
  },
);
