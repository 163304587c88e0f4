import { clamp } from '@/core/clamp';
import type { WheelObject } from './chart-objects';
import {
  MIN_ANGULAR_SEARCH_STEP,
  PLANET_ASPECT_GAP,
  PLANET_GUIDE_RADIUS,
  PLANET_LABEL_COLLISION_GAP,
  toRadians,
} from './geometry';
import { estimatePlanetLabelBounds, getPlanetSymbol, type PlanetLabelBounds } from './planet-labels';

export interface PlanetPlacement {
  planet: WheelObject;
  symbol: string;
  bounds: PlanetLabelBounds;
  // Where the label is drawn, which may be beside the planet's own longitude.
  longitude: number;
  radius: number;
}

type Label = Omit<PlanetPlacement, 'radius'>;
type Spot = Pick<PlanetPlacement, 'bounds' | 'longitude' | 'radius'>;

// A degree aside costs as much as so many units inwards or outwards.
const COST_OF_A_DEGREE = 3;

const normalizeLongitude = (longitude: number) => ((longitude % 360) + 360) % 360;

function angularDistance(one: number, other: number): number {
  const distance = Math.abs(normalizeLongitude(one) - normalizeLongitude(other));
  return Math.min(distance, 360 - distance);
}

const getPreferredRadiusDistance = (radius: number, radii: readonly number[]) =>
  Math.min(...radii.map((preferred) => Math.abs(radius - preferred)));

// How much too close two labels are. Zero or less when they are apart.
function getOverlap(one: Spot, other: Spot): number {
  const halfAngle = toRadians(angularDistance(one.longitude, other.longitude)) / 2;
  const chord = 2 * Math.sqrt(one.radius * other.radius) * Math.sin(halfAngle);
  const needed = one.bounds.collisionRadius + other.bounds.collisionRadius + PLANET_LABEL_COLLISION_GAP;
  return needed - Math.hypot(one.radius - other.radius, chord);
}

export const doPlanetLabelsOverlap = (one: Spot, other: Spot): boolean => getOverlap(one, other) > 0;

const getPlacementOverlapPenalty = (spot: Spot, placed: readonly Spot[]) =>
  placed.reduce((penalty, other) => penalty + Math.max(0, getOverlap(spot, other)), 0);

function selectLeastOverlappingPlacement(candidates: readonly Spot[], placed: readonly Spot[]) {
  const penalties = candidates.map((spot) => getPlacementOverlapPenalty(spot, placed));
  return candidates[penalties.indexOf(Math.min(...penalties))];
}

function getLegalPreferredRadii(preferred: readonly number[], inner: number, outer: number): number[] {
  const radii = preferred.length > 0 ? preferred : [(inner + outer) / 2];
  return [...new Set(radii.map((radius) => clamp(radius, inner, outer)))];
}

// The preferred radii, innermost first, and then those between them.
function buildRadiusCandidates({ height }: PlanetLabelBounds, legalRadii: readonly number[]): number[] {
  const step = clamp(0.24 * height, 2, 4);
  const outermost = Math.max(...legalRadii);
  const radii = new Set(legalRadii);
  for (let radius = Math.min(...legalRadii); radius <= outermost; radius += step) radii.add(radius);
  const distanceOf = (radius: number) => getPreferredRadiusDistance(radius, legalRadii);
  return [...radii].sort((one, other) => distanceOf(one) - distanceOf(other) || one - other);
}

// The angle that a label and its gap take up at this radius.
function getAngularSearchStep({ width }: PlanetLabelBounds, radius: number): number {
  const halfAngle = Math.asin(Math.min(1, (width + PLANET_LABEL_COLLISION_GAP) / (2 * radius)));
  return Math.max(MIN_ANGULAR_SEARCH_STEP, (2 * halfAngle * 180) / Math.PI);
}

// Counted from the offset itself: in the turned longitude, rounding would decide between left and right.
const getPlacementDisplacementScore = (offset: number, radius: number, legalRadii: readonly number[]) =>
  COST_OF_A_DEGREE * Math.abs(offset) + getPreferredRadiusDistance(radius, legalRadii);

// The spots up to `spread` degrees to either side, the nearest first.
function buildPlacementCandidates(
  { longitude, bounds }: Label,
  radii: readonly number[],
  legalRadii: readonly number[],
  step: number,
  spread: number,
): Spot[] {
  const offsets = [0];
  for (let steps = 1; steps * step <= spread; steps++) offsets.push(steps * step, -steps * step);
  return radii
    .flatMap((radius) =>
      offsets.map((offset) => ({
        bounds,
        longitude: normalizeLongitude(longitude + offset),
        radius,
        score: getPlacementDisplacementScore(offset, radius, legalRadii),
      })),
    )
    .sort((one, other) => one.score - other.score);
}

function findPlanetPlacement(
  label: Label,
  legalRadii: readonly number[],
  placed: readonly Spot[],
): PlanetPlacement {
  const radii = buildRadiusCandidates(label.bounds, legalRadii);
  const outermost = Math.max(...legalRadii);
  const step = getAngularSearchStep(label.bounds, outermost);
  const within = (spread: number) => buildPlacementCandidates(label, radii, legalRadii, step, spread);
  const isFree = (spot: Spot) => !placed.some((other) => doPlanetLabelsOverlap(spot, other));

  const widening = Math.max(8, 2 * step);
  let spot: Spot | undefined;
  for (let pass = 1; !spot && pass * widening <= 180; pass++) spot = within(pass * widening).find(isFree);
  spot ??= selectLeastOverlappingPlacement(within(180), placed);
  return { ...label, longitude: spot?.longitude ?? label.longitude, radius: spot?.radius ?? outermost };
}

// Placing begins after the widest empty arc, so that a cluster is never entered in its middle.
function rotateAfterLargestLongitudeGap(sorted: readonly Label[]): Label[] {
  const gaps = sorted.map(({ longitude }, index) =>
    normalizeLongitude((sorted[(index + 1) % sorted.length]?.longitude ?? longitude) - longitude),
  );
  const first = gaps.indexOf(Math.max(...gaps)) + 1;
  return [...sorted.slice(first), ...sorted.slice(0, first)];
}

// Gives each label, in turn, the free spot that moves it least. `occupied` are labels already on the wheel.
export function buildPlanetPlacements(
  planets: readonly WheelObject[],
  preferredRadii: readonly number[],
  fontSize: number,
  aspectRadius: number,
  occupied: readonly PlanetPlacement[] = [],
): PlanetPlacement[] {
  const labels = planets.map((planet): Label => {
    const symbol = getPlanetSymbol(planet);
    const bounds = estimatePlanetLabelBounds(symbol, fontSize);
    return { planet, symbol, bounds, longitude: normalizeLongitude(planet.longitude) };
  });
  const extent = Math.max(0, ...labels.map(({ bounds }) => bounds.radialExtent));
  const inner = aspectRadius + extent + PLANET_ASPECT_GAP;
  const legalRadii = getLegalPreferredRadii(
    preferredRadii,
    inner,
    Math.max(inner, PLANET_GUIDE_RADIUS - extent),
  );

  const placed = [...occupied];
  const placements = new Map<Label, PlanetPlacement>();
  const byLongitude = [...labels].sort((one, other) => one.longitude - other.longitude);
  for (const label of rotateAfterLargestLongitudeGap(byLongitude)) {
    const placement = findPlanetPlacement(label, legalRadii, placed);
    placed.push(placement);
    placements.set(label, placement);
  }
  return labels.flatMap((label) => placements.get(label) ?? []);
}
