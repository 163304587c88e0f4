/*
 * Turns a chart, and an overlay if there is one, into plain coordinates and styles that NatalChart
 * can paint. Labels are placed first for the inner chart and then for the outer one, which has to
 * avoid them. Aspect lines are worked out apart from the labels. Both charts are turned by the
 * inner chart's ascendant, so equal longitudes lie in the same direction from the centre.
 */
import { getPlanetId, isAngleObject, type WheelObject } from './chart-objects';
import { ASPECT_COLORS, getPlanetColor } from './colors';
import { ASPECT_RADIUS, PLANET_RADII, turnedTo } from './geometry';
import { buildPlanetPlacements, type PlanetPlacement } from './label-placement';
import { getPlanetSymbolFontFamily } from './planet-labels';
import type { ComparisonAspect, ComparisonOverlay, WheelData } from './wheel-data';

/**
 * The y of SVG text is its baseline, so this much is added to bring a symbol down to the middle of
 * its spot.
 */
const SINGLE_LABELS = { name: 'natal-object', fontSize: 17, baseline: 5.5 };
const INNER_LABELS = { ...SINGLE_LABELS, fontSize: 16 };
const OUTER_LABELS = { name: 'natal-secondary-object', fontSize: 15, baseline: 5 };

/**
 * The lines are clipped to a circle of this radius, so an end further out would be cut off.
 */
const clampAspectRadius = (radius: number) => Math.min(radius, ASPECT_RADIUS);

const withoutAngles = (planets: readonly WheelObject[]) => planets.filter((planet) => !isAngleObject(planet));

// Where the labels and the aspect lines of a wheel go. Labels give way to each other; lines keep the true longitudes.
export function layOutWheel(chart: WheelData, overlay?: ComparisonOverlay, showAspects = true) {
  const pointAt = turnedTo(chart.ascendant);

  // Finds an object by its id, or by its name when it has no id; the first match wins. It gets the
  // full list of planets, angles included, so that an aspect to the midheaven still finds its end.
  const locate = (planets: readonly WheelObject[], radius: number) => (id: string) => {
    const planet = planets.find((candidate) => getPlanetId(candidate) === id);
    return planet && pointAt(planet.longitude, radius);
  };
  type Locate = ReturnType<typeof locate>;

  const toLines = (name: string, aspects: readonly ComparisonAspect[], start: Locate, end: Locate) =>
    aspects.flatMap(({ primaryPlanet, secondaryPlanet, type }, index) => {
      const [from, to] = [start(primaryPlanet), end(secondaryPlanet)];
      // An aspect with an end that isn't in the chart is left out. The index still counts it, so
      // the test ids keep the aspect's place in the list and may have gaps.
      if (!from || !to) return [];
      return {
        testID: `${name}-${index}`,
        x1: from.x,
        y1: from.y,
        x2: to.x,
        y2: to.y,
        stroke: ASPECT_COLORS[type],
      };
    });

  const toLabels = (placements: PlanetPlacement[], { name, fontSize, baseline }: typeof SINGLE_LABELS) =>
    placements.map(({ planet, symbol, longitude, radius }) => {
      // This is the longitude of the placement, which may be a few degrees beside the planet's.
      const { x, y } = pointAt(longitude, radius);
      const look = { fill: getPlanetColor(planet), fontFamily: getPlanetSymbolFontFamily(symbol), fontSize };
      return { ...look, testID: `${name}-${getPlanetId(planet)}`, x, y: y + baseline, symbol };
    });

  // The inner labels shrink from 17 to 16 to make room for a second ring of labels.
  const innerLook = overlay ? INNER_LABELS : SINGLE_LABELS;
  const innerRadius = clampAspectRadius(overlay?.primaryAspectRadius ?? ASPECT_RADIUS);
  const outerRadius = clampAspectRadius(overlay?.secondaryAspectRadius ?? ASPECT_RADIUS);
  const inner = buildPlanetPlacements(
    withoutAngles(chart.planets),
    overlay?.primaryPlanetRadii ?? PLANET_RADII,
    innerLook.fontSize,
    innerRadius,
  );
  // The inner placements go in as occupied spots, so the inner labels stay put and the outer ones
  // move aside. They aren't part of the result, so no label is drawn twice.
  const outer = overlay
    ? buildPlanetPlacements(
        withoutAngles(overlay.planets),
        overlay.secondaryPlanetRadii,
        OUTER_LABELS.fontSize,
        outerRadius,
        inner,
      )
    : [];

  const ownAspects = (showAspects ? chart.aspects : []).map(({ planet1, planet2, type }) => ({
    primaryPlanet: planet1,
    secondaryPlanet: planet2,
    type,
  }));
  // A chart's own aspects run from edge to edge of the full aspect circle. Those between charts
  // begin on the inner radius and end on the outer one, 74 and 86 for a bi-wheel.
  const onAspectCircle = locate(chart.planets, ASPECT_RADIUS);

  return {
    pointAt,
    lines: [
      ...toLines('natal-aspect', ownAspects, onAspectCircle, onAspectCircle),
      ...toLines(
        'natal-comparison-aspect',
        overlay?.aspects ?? [],
        locate(chart.planets, innerRadius),
        locate(overlay?.planets ?? [], outerRadius),
      ),
    ],
    innerLabels: toLabels(inner, innerLook),
    outerLabels: toLabels(outer, OUTER_LABELS),
  };
}

export type WheelLabel = ReturnType<typeof layOutWheel>['innerLabels'][number];
