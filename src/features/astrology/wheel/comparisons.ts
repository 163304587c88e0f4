/*
 * Rearranges the data of two charts into the one shape that NatalChart takes: an inner chart and
 * an overlay around it. Aspects between the charts are rewritten so that the primary planet
 * belongs to the inner chart and the secondary one to the outer. For 'transit', the outer side is
 * chart.transit, and an aspect's outer end is its transitObject.
 */
import type { MovedSky, MovedSkyWheelData, SynastryChartWheelData } from '../chart-data/models';
import {
  SYNASTRY_INNER_ASPECT_RADIUS,
  SYNASTRY_INNER_PLANET_RADII,
  SYNASTRY_OUTER_ASPECT_RADIUS,
  SYNASTRY_OUTER_PLANET_RADII,
} from './geometry';
import type { ComparisonAspect, ComparisonOverlay, WheelData, WheelSide } from './wheel-data';

interface Comparison {
  chartData: WheelData;
  comparisonOverlay: ComparisonOverlay;
}

/**
 * The inner chart's own aspects are emptied, which leaves only those between the charts.
 */
const compare = (inner: WheelSide, outer: WheelSide, aspects: ComparisonAspect[]): Comparison => ({
  chartData: { ...inner, aspects: [] },
  comparisonOverlay: {
    ...outer,
    aspects,
    primaryPlanetRadii: SYNASTRY_INNER_PLANET_RADII,
    secondaryPlanetRadii: SYNASTRY_OUTER_PLANET_RADII,
    primaryAspectRadius: SYNASTRY_INNER_ASPECT_RADIUS,
    secondaryAspectRadius: SYNASTRY_OUTER_ASPECT_RADIUS,
  },
});

// The active person stands inside. Between two people only the major aspects are drawn.
export function comparePeople({ a, b, aspects }: SynastryChartWheelData, activeSide?: 'a' | 'b'): Comparison {
  // Without an active side, b stands inside.
  const isA = activeSide === 'a';
  // The ends of an aspect are swapped together with the sides; otherwise each planet would be
  // looked up in the wrong chart.
  const major = aspects
    .filter(({ type }) => type !== 'quincunx' && type !== 'semisextile')
    .map(({ planetA, planetB, type }) => ({
      primaryPlanet: isA ? planetA : planetB,
      secondaryPlanet: isA ? planetB : planetA,
      type,
    }));
  return isA ? compare(a, b, major) : compare(b, a, major);
}

// The natal chart stands inside the chart of another moment.
export const compareWithMoment = <Sky extends MovedSky>(
  chart: MovedSkyWheelData<Sky>,
  sky: Sky,
): Comparison =>
  compare(
    chart.natal,
    chart[sky],
    chart.aspects.map((aspect) => ({
      primaryPlanet: aspect.natalObject,
      secondaryPlanet: aspect[`${sky}Object`],
      type: aspect.type,
    })),
  );
