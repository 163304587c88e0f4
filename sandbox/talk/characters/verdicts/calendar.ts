import { showClock } from '../../../astrology/zones';
import { castChart } from '../../../bazi/pillars';
import { areFriends, type Birth } from '../birth';

const HOURS = [7, 9, 11, 13, 15, 17, 19, 21];

const isFoe = (one: number, other: number) => Math.abs(one - other) === 6;
const harmony = (one: number, other: number) =>
  Number(areFriends(one, other)) - 2 * Number(isFoe(one, other));

/** The best two hours of a day that are still to come, or of the day after. */
export function findHour(birth: Birth, now: Date, timeZone: string, daysAhead: number) {
  const day = new Date(`${showClock(now, timeZone).replace(' ', 'T')}Z`);
  const hours = HOURS.filter((hour) => daysAhead > 0 || hour > day.getUTCHours());
  if (hours.length === 0) return findHour(birth, now, timeZone, 1);
  day.setUTCDate(day.getUTCDate() + daysAhead);
  const { eight } = castChart(day.getUTCFullYear(), day.getUTCMonth() + 1, day.getUTCDate(), 12, 0);
  const today = eight.getDay().getEarthBranch();
  const rated = hours.map((from) => {
    const animal = ((from + 1) / 2) % 12;
    const branch = today.next(animal - today.getIndex());
    const isNeeded = branch.getElement().getIndex() === birth.helpful[0];
    const score =
      4 * harmony(animal, birth.animal) + 2 * harmony(animal, today.getIndex()) + Number(isNeeded);
    return { from, animal, score, isFriend: areFriends(animal, birth.animal), daysAhead };
  });
  return rated.reduce((best, hour) => (hour.score > best.score ? hour : best));
}
