import type { UserProfile } from '@orlavo/shared-types/profile';
import { signOf } from '../../astrology/circle';
import { longitudeOf } from '../../astrology/sky';
import { instantOf, isTimeZone } from '../../astrology/zones';
import { extremesOf, weighElements, weighMaster } from '../../bazi/elements';
import { castChart } from '../../bazi/pillars';

/** What the crafts read from a moment of birth. Numbers are places in the lists of a language. */
export interface Birth {
  moment: Date;
  sign: number;
  animal: number;
  /** The heavenly stem of the day, which stands for the person. */
  master: { stem: string; element: number; isYang: boolean };
  mostElement: number;
  leastElement: number;
  /** As the bazi chart judges the day master, with the elements that help it and those that don't, the scarcest first. */
  isStrong: boolean;
  helpful: number[];
  harmful: number[];
  weekday: number;
  /** A card of the major arcana: the digits of the date, added up. */
  card: number;
}

const known = new Map<string, Birth>();

/** `birthTime` is written as the clock showed it, such as "1996-04-18T07:30+08:00". */
export function readBirth({ birthTime, birthPlace: { timezone = '' } }: UserProfile): Birth {
  const key = `${birthTime} ${timezone}`;
  const birth = known.get(key) ?? computeBirth(birthTime, timezone);
  known.set(key, birth);
  return birth;
}

function computeBirth(birthTime: string, timezone: string): Birth {
  const [year = 2000, month = 1, day = 1, hour = 12, minute = 0] = (birthTime.match(/\d+/g) ?? []).map(
    Number,
  );
  const chart = castChart(year, month, day, hour, minute);
  const { time, eight, master } = chart;
  const shares = weighElements(chart);
  const { most, least } = extremesOf(shares);
  const { isStrong, helpful, harmful } = weighMaster(chart, shares);
  const byShare = (one: number, other: number) => (shares[one] ?? 0) - (shares[other] ?? 0);
  // The same moment as in the astrology chart: on the day of a change of signs, the date alone doesn't tell.
  const moment =
    timezone && isTimeZone(timezone)
      ? instantOf([year, month, day, hour, minute], timezone)
      : new Date(birthTime);
  return {
    moment,
    sign: signOf(longitudeOf('Sun', moment)),
    animal: eight.getYear().getEarthBranch().getZodiac().getIndex(),
    master: {
      stem: master.getName(),
      element: master.getElement().getIndex(),
      isYang: master.getIndex() % 2 === 0,
    },
    mostElement: most,
    leastElement: least,
    isStrong,
    helpful: helpful.toSorted(byShare),
    harmful: harmful.toSorted(byShare),
    weekday: time.getSolarDay().getWeek().getIndex(),
    card: birthCard(`${year}${month}${day}`),
  };
}

export function birthCard(digits: string): number {
  const sum = [...digits].reduce((total, digit) => total + Number(digit), 0);
  return sum > 22 ? birthCard(String(sum)) : sum % 22;
}

/** Animals of the years and the hours: the pairs of the old calendar, and those a third of the circle apart. */
export const areFriends = (one: number, other: number) =>
  (one + other) % 12 === 1 || (one !== other && (one - other) % 4 === 0);

/** How two charts go together: alike, one feeding the other, or different. */
export function comparePair(one: Birth, other: Birth): 0 | 1 | 2 {
  const distance = (one.master.element - other.master.element + 5) % 5;
  if (distance === 0) return 0;
  return distance === 1 || distance === 4 ? 1 : 2;
}
