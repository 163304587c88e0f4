// Every wheel is drawn in this square, and scaled to the room that it is given.
export const VIEWBOX_SIZE = 358;
export const CENTER = VIEWBOX_SIZE / 2;

export const CHART_BACKGROUND_RADIUS = 154;
export const RING_INNER_RADIUS = 150;
export const ZODIAC_RADIUS = 165;
export const PLANET_GUIDE_RADIUS = 136;
export const ASPECT_RADIUS = 86;
export const PLANET_ASPECT_GAP = 5;

// Where labels would like to stand: on a single wheel, and on the two rings of a bi-wheel.
export const PLANET_RADII = [127, 115, 103];
export const SYNASTRY_INNER_PLANET_RADII = [105, 98, 91];
export const SYNASTRY_OUTER_PLANET_RADII = [127, 120, 113];

export const SYNASTRY_INNER_ASPECT_RADIUS = 74;
export const SYNASTRY_OUTER_ASPECT_RADIUS = 86;

export const PLANET_LABEL_COLLISION_GAP = 1.5;
export const MIN_ANGULAR_SEARCH_STEP = 1;

export const ASPECT_CLIP_PATH_ID = 'natal-aspect-boundary';

export const toRadians = (degrees: number): number => (degrees * Math.PI) / 180;

// The ascendant lies on the left, and the zodiac runs counter-clockwise from there.
export function longitudeToXY(longitude: number, ascendant: number, radius: number, cx: number, cy: number) {
  const angle = toRadians(ascendant - longitude + 180);
  return { x: cx + radius * Math.cos(angle), y: cy + radius * Math.sin(angle) };
}

export type PointAt = (longitude: number, radius: number) => { x: number; y: number };

export const turnedTo =
  (ascendant: number): PointAt =>
  (longitude, radius) =>
    longitudeToXY(longitude, ascendant, radius, CENTER, CENTER);
