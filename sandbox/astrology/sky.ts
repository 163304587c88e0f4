/*
 * Computes where the planets, the lunar node, the angles and Fortune stand at a moment, seen from
 * a place. `skyAt` first finds how the sky is turned there, and `castSky` derives the cusps from
 * that, the angles from the cusps, and Fortune last of all. The two steps are separate so that a
 * caller can cast a sky with a meridian of its own.
 */
import {
  Body,
  Ecliptic,
  e_tilt,
  GeoMoonState,
  GeoVector,
  MakeTime,
  RotateState,
  Rotation_EQJ_ECT,
  SiderealTime,
} from 'astronomy-engine';
import { DAY_MS } from '../clock';
import { around, atan2, wayBetween } from './circle';
import { castCusps, houseOf, type Meridian } from './houses';

export const PLANETS = [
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
] as const;
/** Each angle is the cusp of this house. */
const ANGLES = { ASC: 1, IC: 4, DSC: 7, MC: 10 } as const;

export type Planet = (typeof PLANETS)[number];
export type Angle = keyof typeof ANGLES;
export type PointId = Planet | Angle | 'Node' | 'Fortune';

export interface Point {
  id: PointId;
  /** Tropical, as seen from the Earth. */
  longitude: number;
  /** Degrees a day. */
  speed: number;
  retrograde: boolean;
}

export interface Sky {
  points: Point[];
  /**
   * House n begins at `cusps[n - 1]`, so the ascendant comes first.
   */
  cusps: number[];
}

export interface Place {
  latitude: number;
  longitude: number;
}

export const isAngle = ({ id }: Point) => id in ANGLES;
export const isPlanet = ({ id }: Point) => PLANETS.some((planet) => planet === id);

/**
 * Needs only the points, so it also works on a sky that is still being put together.
 */
export function pointOf({ points }: Pick<Sky, 'points'>, id: PointId): Point {
  const point = points.find((one) => one.id === id);
  if (!point) throw new Error(`This sky has no ${id}`);
  return point;
}

export const longitudeOf = (planet: Planet, moment: Date): number =>
  Ecliptic(GeoVector(Body[planet], moment, true)).elon;

/** The true node: where the plane of the Moon's present orbit rises through the ecliptic. */
function nodeLongitude(moment: Date): number {
  const { x, y, z, vx, vy, vz } = RotateState(Rotation_EQJ_ECT(moment), GeoMoonState(moment));
  // Position times velocity gives the normal of the orbit. The node lies at right angles to it
  // within the ecliptic, at (-y, x) of that normal.
  return atan2(y * vz - z * vy, x * vz - z * vx);
}

function track(id: PointId, moment: Date, longitudeAt: (moment: Date) => number): Point {
  const STEP_DAYS = 0.01;
  const after = (days: number) => longitudeAt(new Date(+moment + days * DAY_MS));
  // Measured from just before to just after the moment, by the shorter way, so that passing 0
  // Aries does no harm: from 359.9 to 0.16 is 0.26 degrees in 0.02 days, or 13 a day.
  const speed = wayBetween(after(-STEP_DAYS), after(STEP_DAYS)) / (2 * STEP_DAYS);
  return { id, longitude: longitudeAt(moment), speed, retrograde: speed < 0 };
}

/**
 * Sidereal time comes in hours of 15 degrees, and eastern longitudes add to it: 10 hours at 120
 * east give 270.
 */
export const meridianAt = (moment: Date, { latitude, longitude }: Place): Meridian => ({
  ramc: around(SiderealTime(moment) * 15 + longitude),
  obliquity: e_tilt(MakeTime(moment)).tobl,
  latitude,
});

export const fixedPoint = (id: PointId, longitude: number): Point => ({
  id,
  longitude: around(longitude),
  speed: 0,
  retrograde: false,
});

export const anglesOf = (cusps: number[]): Point[] =>
  Object.entries(ANGLES).map(([id, house]) => fixedPoint(id as Angle, cusps[house - 1] ?? 0));

export function castSky(moment: Date, meridian: Meridian): Sky {
  const cusps = castCusps(meridian);
  const points = [
    ...PLANETS.map((planet) => track(planet, moment, (at) => longitudeOf(planet, at))),
    track('Node', moment, nodeLongitude),
    ...anglesOf(cusps),
  ];
  const at = (id: PointId) => pointOf({ points }, id).longitude;
  // Houses 7 to 12 lie above the horizon.
  const byDay = houseOf(at('Sun'), cusps) > 6;
  // By day the way from the Sun to the Moon is added to the ascendant, by night it is taken off.
  // With the ascendant at 100, the Sun at 10 and the Moon at 50, it is day and Fortune stands at
  // 140.
  const fortune = at('ASC') + (byDay ? 1 : -1) * (at('Moon') - at('Sun'));
  return { cusps, points: [...points, fixedPoint('Fortune', fortune)] };
}

export const skyAt = (moment: Date, place: Place): Sky => castSky(moment, meridianAt(moment, place));
