/*
 * Describes what a wheel needs to be drawn and checks unknown data against it at run time. A
 * single chart is one side with aspects, while a comparison holds two sides under names of their
 * own and shares one list of aspects.
 */
import { isRecord } from '@/core/is-record';
import type { ChartAspect } from '../chart-data/models';
import type { WheelObject } from './chart-objects';

export interface WheelSide {
  ascendant: number;
  houses: readonly number[];
  planets: readonly WheelObject[];
}

export interface WheelData extends WheelSide {
  aspects: readonly Pick<ChartAspect, 'planet1' | 'planet2' | 'type'>[];
}

export interface ComparisonAspect {
  primaryPlanet: string;
  secondaryPlanet: string;
  type: ChartAspect['type'];
}

// A second chart around the first. Its own houses and ascendant aren't drawn.
export interface ComparisonOverlay extends WheelSide {
  aspects: readonly ComparisonAspect[];
  /**
   * When these are left out, the inner labels use the radii of a single wheel.
   */
  primaryPlanetRadii?: readonly number[];
  secondaryPlanetRadii: readonly number[];
  primaryAspectRadius: number;
  secondaryAspectRadius: number;
}

/**
 * Number.isFinite doesn't convert, so a longitude given as text is refused, as are NaN and a
 * missing planet. Names and ids aren't checked.
 */
const isRenderableSide = (side: unknown): boolean =>
  isRecord(side) &&
  Number.isFinite(side.ascendant) &&
  Array.isArray(side.houses) &&
  side.houses.length === 12 &&
  side.houses.every(Number.isFinite) &&
  Array.isArray(side.planets) &&
  side.planets.length > 0 &&
  side.planets.every((planet) => Number.isFinite(planet?.longitude));

export const isRenderableNatalChartData = (chart: unknown): boolean =>
  isRecord(chart) && Array.isArray(chart.aspects) && isRenderableSide(chart);

/**
 * The outer side needs its ascendant and twelve houses too, although they aren't drawn. Of the
 * aspects only the list itself is checked, not its entries.
 */
const hasSides =
  (inner: string, outer: string) =>
  (chart: unknown): boolean =>
    isRecord(chart) &&
    Array.isArray(chart.aspects) &&
    isRenderableSide(chart[inner]) &&
    isRenderableSide(chart[outer]);

export const isRenderableSynastryChartData = hasSides('a', 'b');
export const isRenderableTransitChartData = hasSides('natal', 'transit');
export const isRenderableProgressedChartData = hasSides('natal', 'progressed');
export const isRenderableSolarArcChartData = hasSides('natal', 'solarArc');
