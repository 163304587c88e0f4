import { DAY_MS } from '../clock';
import { around, atan2, cos, midpoint, sin, wayBetween } from './circle';
import {
  anglesOf,
  castSky,
  fixedPoint,
  isAngle,
  longitudeOf,
  meridianAt,
  type Place,
  pointOf,
  type Sky,
  skyAt,
} from './sky';

export interface Birth {
  moment: Date;
  place: Place;
}

const DAYS_A_YEAR = 365.24219;
const DEGREES_A_DAY = { Sun: 360 / DAYS_A_YEAR, Moon: 360 / 27.32158 };

export const natalSky = ({ moment, place }: Birth) => skyAt(moment, place);

/** Midpoints throughout. The cusps are counted from the ascendants, which keeps them in order. */
export function compositeSky(one: Sky, other: Sky): Sky {
  const [first, second] = [pointOf(one, 'ASC').longitude, pointOf(other, 'ASC').longitude];
  const cusps = one.cusps.map((cusp, index) =>
    around(midpoint(first, second) + (around(cusp - first) + around((other.cusps[index] ?? 0) - second)) / 2),
  );
  const points = one.points
    .filter((point) => !isAngle(point))
    .map(({ id, longitude }) => fixedPoint(id, midpoint(longitude, pointOf(other, id).longitude)));
  return { cusps, points: [...points, ...anglesOf(cusps)] };
}

/** Each year of a life is one day after the birth. The arc is the way that the Sun has made in those days. */
function progress({ moment }: Birth, target: Date) {
  const day = new Date(+moment + (+target - +moment) / DAYS_A_YEAR);
  return { day, arc: wayBetween(longitudeOf('Sun', moment), longitudeOf('Sun', day)) };
}

/** The midheaven moves on by the solar arc, and the houses follow it at the birth place. */
export function progressedSky(birth: Birth, target: Date): Sky {
  const { day, arc } = progress(birth, target);
  const meridian = meridianAt(birth.moment, birth.place);
  const midheaven = pointOf(natalSky(birth), 'MC').longitude + arc;
  return castSky(day, { ...meridian, ramc: atan2(sin(midheaven) * cos(meridian.obliquity), cos(midheaven)) });
}

export function solarArcSky(birth: Birth, target: Date): Sky {
  const { arc } = progress(birth, target);
  const { points, cusps } = natalSky(birth);
  return {
    points: points.map((point) => ({
      ...point,
      longitude: around(point.longitude + arc),
      speed: 1 / DAYS_A_YEAR,
    })),
    cusps: cusps.map((cusp) => around(cusp + arc)),
  };
}

/** The last moment before the target at which the Sun or the Moon stood where it did at the birth. */
export function lastReturn(light: 'Sun' | 'Moon', birth: Birth, target: Date): Date {
  const natal = longitudeOf(light, birth.moment);
  const back = (from: Date, degrees: number) => new Date(+from - (degrees / DEGREES_A_DAY[light]) * DAY_MS);
  let moment = back(target, around(longitudeOf(light, target) - natal));
  for (let round = 0; round < 8; round++)
    moment = back(moment, wayBetween(natal, longitudeOf(light, moment)));
  return moment;
}
