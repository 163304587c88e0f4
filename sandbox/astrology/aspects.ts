import { wayBetween } from './circle';
import { isAngle, isPlanet, type Point, type Sky } from './sky';

export const ASPECTS = {
  conjunction: { angle: 0, orb: 7 },
  semisextile: { angle: 30, orb: 1 },
  sextile: { angle: 60, orb: 4 },
  square: { angle: 90, orb: 6 },
  trine: { angle: 120, orb: 6 },
  quincunx: { angle: 150, orb: 2 },
  opposition: { angle: 180, orb: 7 },
};

export type AspectType = keyof typeof ASPECTS;

export interface Aspect {
  one: Point;
  other: Point;
  type: AspectType;
  /** How far it is from being exact. */
  orb: number;
  isApplying: boolean;
}

function findAspect(one: Point, other: Point, widestOrb = Number.POSITIVE_INFINITY): Aspect[] {
  const way = wayBetween(one.longitude, other.longitude);
  const widening = Math.sign(way) * (other.speed - one.speed);
  return (Object.keys(ASPECTS) as AspectType[]).flatMap((type) => {
    const beyond = Math.abs(way) - ASPECTS[type].angle;
    if (Math.abs(beyond) > Math.min(ASPECTS[type].orb, widestOrb)) return [];
    return [{ one, other, type, orb: Math.abs(beyond), isApplying: beyond * widening < 0 }];
  });
}

// The other two angles would only repeat the aspects of these.
const makesAspects = (point: Point) => isPlanet(point) || point.id === 'ASC' || point.id === 'MC';

/** Each aspect within one sky, once. */
export function aspectsWithin({ points }: Sky): Aspect[] {
  const actors = points.filter(makesAspects);
  return actors.flatMap((one, index) =>
    isAngle(one) ? [] : actors.slice(index + 1).flatMap((other) => findAspect(one, other)),
  );
}

// An angle of the sky that moves only ever goes forwards.
const inMotion = (point: Point): Point => (isAngle(point) ? { ...point, speed: 1 } : point);

/** From the points of one sky to those of a birth, which stand still. */
export const aspectsBetween = (sky: Sky, natal: Sky, widestOrb: number): Aspect[] =>
  sky.points
    .filter(makesAspects)
    .map(inMotion)
    .flatMap((one) =>
      natal.points
        .filter(makesAspects)
        .flatMap((other) => findAspect(one, { ...other, speed: 0 }, widestOrb)),
    );

export const touchesAngle = ({ one, other }: Aspect) => isAngle(one) || isAngle(other);
