import { type FortunePeriod, type FortuneYunshiLang, stableHash } from '@orlavo/shared-types/fortune';
import { luckyFoodNames, luckyJewelryNames, luckyNameIn } from '@orlavo/shared-types/lucky-items';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import type { Subject } from '../../talk/characters/language';
import { LANGUAGES } from '../../talk/characters/languages';
import { WORDS } from './words';

const DAY_MS = 86_400_000;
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

/** The same for the same `person` and period in every language, and another for any other. */
export function writeFortune(person: string, period: FortunePeriod, day: string, lang: FortuneYunshiLang) {
  const words = WORDS[toLanguage(lang)];
  const { subjects, characters, chart } = LANGUAGES[toLanguage(lang)];
  const seed = `${person} ${period} ${periodKeyOf(period, day)}`;
  // The low bits of this hash hardly differ between similar texts.
  const roll = (what: string, sides: number) => (stableHash(`${what} ${seed} ${what}`) >>> 8) % sides;
  const pick = (what: string, from: readonly string[], skip = 0) =>
    from[(roll(what, from.length) + skip) % from.length] ?? '';
  const pickTwo = (what: string, list: string) =>
    [0, 2].map((skip) => pick(what, list.split('|'), skip)).join(words.comma);

  const overall = 62 + roll('overall', 35);
  const score = (what: string) => Math.min(98, overall - 12 + roll(what, 25));
  const tide = overall < 71 ? 0 : overall < 85 ? 1 : 2;
  const insightsOn = (subject: Subject) => [
    ...subjects[subject].insights,
    ...(characters.zodiac.says?.[subject] ?? []),
  ];
  const describe = (subject: Subject) =>
    [pick(subject, insightsOn(subject)), pick(`${subject} step`, subjects[subject].steps)].join(words.space);
  const signs = chart.signs.map(([name]) => name);
  const opening = words.tides.split('|')[tide]?.replace('{when}', words.periods[period]);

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
      fortune_description: [opening, describe(period === 'daily' ? 'today' : 'self')].join(words.space),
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
