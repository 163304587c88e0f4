import { cos } from '../../astrology/circle';
import { longitudeOf } from '../../astrology/sky';

/** The planet that looks after each area of life. */
export const PATRONS = { love: 'Venus', work: 'Mars', money: 'Jupiter', health: 'Sun' } as const;
export type Area = keyof typeof PATRONS;

/** 1 for a conjunction or a trine, below 0 for a square or an opposition. */
const harmony = (angle: number) => 0.6 * cos(3 * angle) + 0.4 * cos(6 * angle);

/** Out of 100: how kindly the planets pass the Sun of a birthday such as "4-18" in a month such as "2026-03". */
export function scoreMonth(birthday: string, month: string): Record<Area | 'whole', number> {
  const [birthMonth = 1, birthDate = 1] = birthday.split('-').map(Number);
  const sun = longitudeOf('Sun', new Date(Date.UTC(2000, birthMonth - 1, birthDate, 12)));
  const middle = new Date(`${month}-15`);
  const passing = (area: Area) => harmony(longitudeOf(PATRONS[area], middle) - sun);
  const [love, work, money, health] = [passing('love'), passing('work'), passing('money'), passing('health')];
  const sum = love + work + money + health;
  // Ever slower towards the ends of the scale, so that few months are as good as can be.
  const score = (own: number) => Math.round(76 + 22 * Math.tanh((12 * own + 6 * sum) / 22));
  return {
    whole: score(sum / 4),
    love: score(love),
    work: score(work),
    money: score(money),
    health: score(health),
  };
}

/** The twelve months to come. */
export const monthsAfter = (date: Date) =>
  Array.from({ length: 12 }, (_, index) =>
    new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + 1 + index)).toISOString().slice(0, 7),
  );
