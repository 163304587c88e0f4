import { cos } from '../../astrology/circle';
import { longitudeOf } from '../../astrology/sky';

/** The planet that looks after each area of life. */
export const PATRONS = { love: 'Venus', work: 'Mars', money: 'Jupiter', health: 'Sun' } as const;
export type Area = keyof typeof PATRONS;
export const AREAS = Object.keys(PATRONS) as Area[];

export type Scores = Record<Area | 'whole', number>;

const mean = (scores: readonly number[]) =>
  Math.round(scores.reduce((sum, score) => sum + score, 0) / scores.length);

/** Scores each area of a life, and the whole by them. */
export function scoreAreas(score: (area: Area) => number): Scores {
  const [love = 0, work = 0, money = 0, health = 0] = AREAS.map(score);
  return { love, work, money, health, whole: mean([love, work, money, health]) };
}

/** 1 for a conjunction or a trine, below 0 for a square or an opposition. */
const harmony = (angle: number) => 0.6 * cos(3 * angle) + 0.4 * cos(6 * angle);

/** Out of 100: how kindly the planets pass the Sun of a birthday such as "4-18" in a month such as "2026-03". */
export function scoreMonth(birthday: string, month: string): Scores {
  const [birthMonth = 1, birthDate = 1] = birthday.split('-').map(Number);
  const sun = longitudeOf('Sun', new Date(Date.UTC(2000, birthMonth - 1, birthDate, 12)));
  const middle = new Date(`${month}-15`);
  const passing = (area: Area) => harmony(longitudeOf(PATRONS[area], middle) - sun);
  const sum = AREAS.reduce((all, area) => all + passing(area), 0);
  // Ever slower towards the ends of the scale, so that few months are as good as can be.
  return scoreAreas((area) => Math.round(76 + 22 * Math.tanh((12 * passing(area) + 6 * sum) / 22)));
}

/** A year is as kind as its months. */
export function scoreYear(birthday: string, year: string): Scores {
  const months = Array.from({ length: 12 }, (_, index) =>
    scoreMonth(birthday, `${year}-${String(index + 1).padStart(2, '0')}`),
  );
  return scoreAreas((area) => mean(months.map((month) => month[area])));
}

/** The twelve months to come. */
export const monthsAfter = (date: Date) =>
  Array.from({ length: 12 }, (_, index) =>
    new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + 1 + index)).toISOString().slice(0, 7),
  );
