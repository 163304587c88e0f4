import type { ProgressedChartData, SolarArcChartData, TransitChartData } from './models';
import { type ChartReading, timedChartFetcher } from './read-chart';
import { readComparison } from './readers/chart-answer';
import { SOLAR_ARC_FORM, TIMED_FORM } from './readers/reader-forms';
import { emptySide } from './readers/rows';
import { extractChartRing, extractCrossAspects } from './readers/wheel';

// The charts in which a moving sky (A) stands over the natal one (B).

function readSkies({ payload, rows }: ChartReading) {
  const { a, b, aInB, aspects, angleContacts } = readComparison(payload);
  const contacts = { overlays: rows.overlays(aInB), aspects: rows.crossAspects(aspects) };
  return {
    moving: extractChartRing(a),
    natal: extractChartRing(b),
    lines: extractCrossAspects(aspects),
    a: { ...emptySide(), ...rows.placements(a) },
    b: { ...rows.placements(b), ...contacts },
    contacts,
    angles: rows.angleContacts(angleContacts),
  };
}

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
    const { moving, natal, lines, a, b, contacts } = readSkies(reading);
    const aspects = lines.map((line) => ({ transitObject: line.a, natalObject: line.b, type: line.type }));
    return {
      ...reading.base,
      summaryTitle: reading.base.summaryTitle ?? 'Transit',
      pairDetails: {
        mode: 'transit',
        ...readNarratives(reading),
        transitChart: { natal, transit: moving, aspects },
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
    const { moving, natal, lines, a, b, contacts, angles } = readSkies(reading);
    const aspects = lines.map((line) => ({ progressedObject: line.a, natalObject: line.b, type: line.type }));
    return {
      ...reading.base,
      summaryTitle: reading.base.summaryTitle ?? 'Progressed',
      pairDetails: {
        mode: 'progressed',
        ...readNarratives(reading),
        planetsNarrative: reading.narratives('planets.sign'),
        anglesNarrative: reading.narratives('angles'),
        progressedChart: { natal, progressed: moving, aspects },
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
    const { moving, natal, lines, a, contacts } = readSkies(reading);
    const aspects = lines.map((line) => ({ solarArcObject: line.a, natalObject: line.b, type: line.type }));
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
        solarArcChart: { natal, solarArc: moving, aspects },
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
