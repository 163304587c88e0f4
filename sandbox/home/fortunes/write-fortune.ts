import type { ChatRoleId } from '@orlavo/shared-types/chat';
import { type FortunePeriod, type FortuneYunshiLang, stableHash } from '@orlavo/shared-types/fortune';
import { luckyFoodNames, luckyJewelryNames, luckyNameIn } from '@orlavo/shared-types/lucky-items';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { DAY_MS } from '../../clock';
import { LANGUAGES } from '../../talk/characters/languages';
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

/** Whose fortune it is. A horoscope knows no more than the birthday, and all that the app shows must agree. */
export function birthdayOf(birthTime: string): string {
  const [, month, day] = birthTime.match(/\d+/g) ?? [];
  return `${Number(month)}-${Number(day)}`;
}

/** Low, middling or high. */
export const tideOf = (score: number) => (score < 71 ? 0 : score < 85 ? 1 : 2);

/** Each period has lines of its own and takes them in turn, so that none repeats another or the one before. */
const TURNS: Record<FortunePeriod, { from: number; to?: number }> = {
  annual: { from: 0, to: 2 },
  monthly: { from: 2, to: 4 },
  weekly: { from: 4, to: 7 },
  daily: { from: 7 },
};

// The low bits of this hash hardly differ between similar texts.
const rollFor = (seed: string, what: string, sides: number) =>
  (stableHash(`${what} ${seed} ${what}`) >>> 8) % sides;
const seedOf = (person: string, period: FortunePeriod, day: string) =>
  `${person} ${period} ${periodKeyOf(period, day)}`;
const rollOverall = (seed: string) => 62 + rollFor(seed, 'overall', 35);

const FIRST_DAY = '2025-01-01';
const tidesOf = new Map<string, number[]>();

/** How many days as good or as poor as this one a person has had: their lines are taken in this order. */
function countSuchDays(person: string, day: string): number {
  const count = numberOf('daily', day) - numberOf('daily', FIRST_DAY);
  const tides = tidesOf.get(person) ?? [];
  tidesOf.set(person, tides);
  while (tides.length <= count) {
    const next = new Date(Date.parse(FIRST_DAY) + tides.length * DAY_MS).toISOString().slice(0, 10);
    tides.push(tideOf(rollOverall(seedOf(person, 'daily', next))));
  }
  return tides.slice(0, Math.max(0, count)).filter((tide) => tide === tides[count]).length;
}

/** The same for the same `person` and period in every language, and another for any other. */
export function writeFortune(person: string, period: FortunePeriod, day: string, lang: FortuneYunshiLang) {
  const words = WORDS[toLanguage(lang)];
  const outlook = OUTLOOKS[toLanguage(lang)];
  const { subjects, characters, chart } = LANGUAGES[toLanguage(lang)];
  const seed = seedOf(person, period, day);
  const roll = (what: string, sides: number) => rollFor(seed, what, sides);
  const pick = (what: string, from: readonly string[], skip = 0) =>
    from[(roll(what, from.length) + skip) % from.length] ?? '';
  const pickTwo = (what: string, list: string) =>
    [0, 2].map((skip) => pick(what, list.split('|'), skip)).join(words.comma);

  const overall = rollOverall(seed);
  const score = (what: string) => Math.min(98, overall - 12 + roll(what, 25));
  const tide = tideOf(overall);
  const turn = numberOf(period, day);
  const takeTurn = (lines: readonly string[], place = turn) => lines[place % lines.length] ?? '';
  /** Everybody begins at another place of a list. */
  function chooseOwn(what: string, lines: readonly string[], days: readonly string[] = []) {
    const start = stableHash(`${what} ${person} ${what}`) >>> 8;
    const { from, to } = TURNS[period];
    const place = start % Math.max(1, lines.length);
    const own = [...lines.slice(place), ...lines.slice(0, place)].slice(from, to);
    return period === 'daily' ? takeTurn([...own, ...days], turn + start) : takeTurn(own);
  }
  const insightsOn = (subject: keyof typeof subjects, ...roles: ChatRoleId[]) => [
    ...subjects[subject].insights,
    ...roles.flatMap((role) => characters[role].says?.[subject] ?? []),
  ];
  const describe = (subject: 'love' | 'work' | 'money' | 'health') =>
    chooseOwn(
      subject,
      [...outlook[subject], ...insightsOn(subject, 'zodiac', 'orlavo')],
      outlook.days[subject],
    );
  const insight =
    period === 'daily'
      ? chooseOwn('whole', [], outlook.days.whole)
      : chooseOwn('self', insightsOn('self', 'zodiac', 'orlavo', 'vedic', 'bazi'));
  const openings = outlook.tides[period][tide];
  const opening = takeTurn(openings, period === 'daily' ? countSuchDays(person, day) : turn);
  const signs = chart.signs.map(([name]) => name);

  return {
    verdict: words.verdicts.split('|')[tide] ?? '',
    compatibleSign: pick('sign', signs),
    cautionarySign: pick('sign', signs, 3),
    info: {
      fortune_score: overall,
      love_score: score('love'),
      career_score: score('career'),
      wealth_score: score('wealth'),
      health_score: score('health'),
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
