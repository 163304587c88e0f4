import { type FortunePeriod, type FortuneYunshiLang, stableHash } from '@orlavo/shared-types/fortune';
import { luckyFoodNames, luckyJewelryNames, luckyNameIn } from '@orlavo/shared-types/lucky-items';
import type { UserProfile } from '@orlavo/shared-types/profile';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { DAY_MS } from '../../clock';
import { LANGUAGES } from '../../talk/characters/languages';
import { type Area, type Scores, scoreAreas, scoreMonth, scoreYear } from './months';
import { OUTLOOKS } from './outlooks';
import { WORDS } from './words';

const FOODS = Object.keys(luckyFoodNames).filter((key) => !/pork|wine/.test(key));
const JEWELRY = Object.keys(luckyJewelryNames);

const toLanguage = (lang: FortuneYunshiLang): TranslationLanguage =>
  lang === 'en-us' ? 'en' : lang === 'zh-cn' || lang === 'zh-tw' ? 'zh-CN' : lang;

/** The period that holds a day, named by the day, by its Monday, its month or its year. */
export function periodKeyOf(period: FortunePeriod, day: string): string {
  if (period !== 'weekly') return day.slice(0, { daily: 10, monthly: 7, annual: 4 }[period]);
  const date = new Date(day);
  return new Date(date.getTime() - ((date.getUTCDay() + 6) % 7) * DAY_MS).toISOString().slice(0, 10);
}

/** The place of a period among all of its kind: tomorrow's number is one higher than today's. */
function numberOf(period: FortunePeriod, day: string): number {
  const date = new Date(day);
  const days = Math.floor(date.getTime() / DAY_MS);
  const years = date.getUTCFullYear();
  // The first of January 1970 was a Thursday.
  const weeks = Math.floor((days + 3) / 7);
  return { daily: days, weekly: weeks, monthly: 12 * years + date.getUTCMonth(), annual: years }[period];
}

/** When and where somebody was born, by the clock there. */
export type Birth = Pick<UserProfile, 'birthTime'> & {
  birthPlace: Pick<UserProfile['birthPlace'], 'address' | 'latitude' | 'longitude'>;
};

/** Whose fortune it is. A day's follows the whole birth; of a longer time, a horoscope knows only the birthday. */
export function personIn(period: FortunePeriod, { birthTime, birthPlace }: Birth): string {
  const [year, month, day, hour, minute] = (birthTime.match(/\d+/g) ?? []).map(Number);
  if (period !== 'daily') return `${month}-${day}`;
  const { address, latitude, longitude } = birthPlace;
  const place = latitude === undefined || longitude === undefined ? address : `${latitude} ${longitude}`;
  return [year, month, day, hour, minute, place].join(' ');
}

/** Low, middling or high. */
export const tideOf = (score: number) => (score < 71 ? 0 : score < 85 ? 1 : 2);

/** Longer periods share their lines, and take their own in turn: none repeats another or the one before. */
const TURNS = { annual: [0, 2], monthly: [2, 5], weekly: [5, 8] } as const;

// The low bits of this hash hardly differ between similar texts.
const rollFor = (seed: string, what: string, sides: number) =>
  (stableHash(`${what} ${seed} ${what}`) >>> 8) % sides;
const seedOf = (person: string, period: FortunePeriod, day: string) =>
  `${person} ${period} ${periodKeyOf(period, day)}`;

function scoresOf(person: string, period: FortunePeriod, day: string): Scores {
  if (period === 'monthly') return scoreMonth(person, periodKeyOf(period, day));
  if (period === 'annual') return scoreYear(person, periodKeyOf(period, day));
  const seed = seedOf(person, period, day);
  const level = 62 + rollFor(seed, 'overall', 35);
  return scoreAreas((area) => Math.min(98, level - 12 + rollFor(seed, area, 25)));
}

const FIRST_DAY = '2025-01-01';
const tidesOf = new Map<string, number[]>();

/** How many days as good or as poor as this one a person has had: their lines are taken in this order. */
function countSuchDays(person: string, day: string): number {
  const count = numberOf('daily', day) - numberOf('daily', FIRST_DAY);
  const tides = tidesOf.get(person) ?? [];
  tidesOf.set(person, tides);
  while (tides.length <= count) {
    const next = new Date(Date.parse(FIRST_DAY) + tides.length * DAY_MS).toISOString().slice(0, 10);
    tides.push(tideOf(scoresOf(person, 'daily', next).whole));
  }
  return tides.slice(0, Math.max(0, count)).filter((tide) => tide === tides[count]).length;
}

export const fortuneOf = (birth: Birth, period: FortunePeriod, day: string, lang: FortuneYunshiLang) =>
  writeFortune(personIn(period, birth), period, day, lang);

/** The same for the same `person` and period in every language, and another for any other. */
export function writeFortune(person: string, period: FortunePeriod, day: string, lang: FortuneYunshiLang) {
  const words = WORDS[toLanguage(lang)];
  const outlook = OUTLOOKS[toLanguage(lang)];
  const { subjects, chart } = LANGUAGES[toLanguage(lang)];
  const seed = seedOf(person, period, day);
  const roll = (what: string, sides: number) => rollFor(seed, what, sides);
  const pick = (what: string, from: readonly string[], skip = 0) =>
    from[(roll(what, from.length) + skip) % from.length] ?? '';
  const pickTwo = (what: string, list: string) =>
    [0, 2].map((skip) => pick(what, list.split('|'), skip)).join(words.comma);

  const scores = scoresOf(person, period, day);
  const tide = tideOf(scores.whole);
  const turn = numberOf(period, day);
  const takeTurn = (lines: readonly string[], place = turn) => lines[place % lines.length] ?? '';
  /** Everybody begins at another place of a list. */
  function chooseOwn(what: string, lines: readonly string[], days: readonly string[]) {
    const start = stableHash(`${what} ${person} ${what}`) >>> 8;
    if (period === 'daily') return takeTurn(days, turn + start);
    const place = start % lines.length;
    return takeTurn([...lines.slice(place), ...lines.slice(0, place)].slice(...TURNS[period]));
  }
  const describe = (area: Area) =>
    chooseOwn(area, [...outlook[area], ...subjects[area].insights], outlook.days[area]);
  const insight = chooseOwn('self', subjects.self.insights, outlook.days.whole);
  const openings = outlook.tides[period][tide];
  const opening = takeTurn(openings, period === 'daily' ? countSuchDays(person, day) : turn);
  const signs = chart.signs.map(([name]) => name);

  return {
    verdict: words.verdicts.split('|')[tide] ?? '',
    compatibleSign: pick('sign', signs),
    cautionarySign: pick('sign', signs, 3),
    info: {
      fortune_score: scores.whole,
      love_score: scores.love,
      career_score: scores.work,
      wealth_score: scores.money,
      health_score: scores.health,
      fortune_description: [opening, insight].join(words.space),
      love_description: describe('love'),
      career_description: describe('work'),
      wealth_description: describe('money'),
      health_description: describe('health'),
      lucky_yi: pickTwo('good', words.good),
      lucky_ji: pickTwo('bad', words.bad),
      lucky_color: pick('colour', words.colours.split('|')),
      lucky_number: String(1 + roll('number', 9)),
      lucky_accessory: luckyNameIn(luckyJewelryNames, pick('jewelry', JEWELRY), lang),
      lucky_directions: pick('direction', words.directions.split('|')),
      lucky_foods: luckyNameIn(luckyFoodNames, pick('food', FOODS), lang),
    },
  };
}
