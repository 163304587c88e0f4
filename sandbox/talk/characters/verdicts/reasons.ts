import type { ChatRoleId } from '@orlavo/shared-types/chat';
import type { FortunePeriod } from '@orlavo/shared-types/fortune';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { signOf } from '../../../astrology/circle';
import { longitudeOf } from '../../../astrology/sky';
import { castChart } from '../../../bazi/pillars';
import { type Birth, birthCard } from '../birth';
import { meaningOf } from '../cards';
import { fill } from '../describe';
import { LANGUAGES } from '../languages';
import { timeWriter } from './times';

type Craft = 'elements' | 'moon' | 'card' | 'planet';

/** A character begins with their own craft, and only one of them reads cards. */
const CRAFTS: Record<ChatRoleId, Craft[]> = {
  orlavo: ['elements', 'moon', 'planet'],
  tarot: ['card', 'elements', 'moon'],
  vedic: ['planet', 'elements', 'moon'],
  zodiac: ['moon', 'elements', 'planet'],
  bazi: ['elements', 'planet', 'moon'],
};

/** By the day of birth, from Sunday on: the days whose planets are friends of its planet, and those that aren't. */
const FRIENDS = ['0124', '013', '0124', '035', '0124', '356', '356'];
const FOES = ['56', '', '3', '1', '35', '01', '012'];

/** The element that rules a time: that of its day, its month or its year. */
function elementOf(day: string, period: FortunePeriod): number {
  const [year = '', month = ''] = day.split('-');
  // Months and years of the calendar change a little after ours.
  const middle = period === 'annual' ? `${year}-07-15` : period === 'monthly' ? `${year}-${month}-15` : day;
  const { eight } = castChart(...middle.split('-'), 12, 0);
  const pillar =
    period === 'daily' ? eight.getDay() : period === 'annual' ? eight.getYear() : eight.getMonth();
  return pillar.getHeavenStem().getElement().getIndex();
}

/** Whether the element that rules a time is one of those that help somebody. */
export const isHelped = (birth: Birth, day: string, period: FortunePeriod) =>
  birth.helpful.includes(elementOf(day, period));

interface Time {
  birth: Birth;
  day: string;
  period: FortunePeriod;
  when: string;
  /** Whether the day is a good one as a whole. */
  isBright: boolean;
  /** What the reasons are to speak for. */
  isGood: boolean;
}

const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/**
 * Why a time is good or poor for somebody. All of it is true of the time: if its element speaks against that, this is
 * said last, and as such.
 */
export function findReasons(roleId: ChatRoleId, language: TranslationLanguage, time: Time): string[] {
  const { birth, day, period, when, isBright, isGood } = time;
  const { chart, tarot, verdicts } = LANGUAGES[language];
  const { because } = verdicts;
  const side = isGood ? 0 : 1;
  const date = new Date(day);
  const nameSign = (sign: number) => chart.signs[sign]?.[0] ?? '';
  const nameElement = (element: number) => chart.elements[element]?.[0] ?? '';
  const isAgreeing = isHelped(birth, day, period) === isGood;

  function tellElement(side: 0 | 1) {
    const element = elementOf(day, period);
    // Each element feeds the next one and presses on the one after.
    const line = because.elements[(birth.master.element - element + 5) % 5]?.[side] ?? '';
    return fill(line, { when, element: nameElement(element), own: nameElement(birth.master.element) });
  }

  const tell: Record<Craft, () => string> = {
    elements: () => (isAgreeing ? capitalized(tellElement(side)) : ''),
    moon() {
      const moon = signOf(longitudeOf('Moon', date));
      // Fire and air get on, and so do earth and water.
      const isFriend = (moon - birth.sign) % 2 === 0;
      const values = { moon: nameSign(moon), sign: nameSign(birth.sign) };
      return isFriend === isGood ? fill(because.moon[side], values) : '';
    },
    card() {
      const card = birthCard(`${birth.card}${day.replaceAll('-', '')}`);
      return fill(because.card, {
        when,
        card: tarot.majors[card]?.[0] ?? '',
        orientation: (isBright ? tarot.upright : tarot.reversed).toLocaleLowerCase(language),
        meaning: meaningOf(LANGUAGES[language], card, !isBright),
      });
    },
    planet() {
      const weekday = date.getUTCDay();
      const planet = chart.planets[weekday]?.[0] ?? '';
      const agreeing = (isGood ? FRIENDS : FOES)[birth.weekday] ?? '';
      const values = { planet, weekday: timeWriter(language).nameWeekday(birth.weekday) };
      return agreeing.includes(String(weekday)) ? fill(because.planet[side], values) : '';
    },
  };
  // The Moon and the planet of a day say nothing of a month.
  const crafts = CRAFTS[roleId].filter(
    (craft) => period === 'daily' || craft === 'elements' || craft === 'card',
  );
  const still = isAgreeing ? '' : fill(because.still, { reason: tellElement(isGood ? 1 : 0) });
  return [...crafts.map((craft) => tell[craft]()), still].filter(Boolean);
}
