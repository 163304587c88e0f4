import { cos } from '../../astrology/circle';
import { longitudeOf } from '../../astrology/sky';

const PASSING = ['Sun', 'Venus', 'Mars', 'Jupiter'] as const;

/** 1 for a conjunction or a trine, below 0 for a square or an opposition. */
const harmony = (angle: number) => 0.6 * cos(3 * angle) + 0.4 * cos(6 * angle);

/** Up to 100: how kindly the planets pass a point of the birth chart, in each of the twelve months to come. */
export const rateMonths = (longitude: number, from: Date) =>
  Array.from({ length: 12 }, (_, index) => {
    const middle = new Date(Date.UTC(from.getUTCFullYear(), from.getUTCMonth() + 1 + index, 15));
    const sum = PASSING.reduce(
      (total, planet) => total + harmony(longitudeOf(planet, middle) - longitude),
      0,
    );
    return { middle, score: Math.round(66 + 8 * sum) };
  });
