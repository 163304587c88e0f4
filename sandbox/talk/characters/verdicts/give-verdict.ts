import type { ChatRoleId } from '@orlavo/shared-types/chat';
import { type FortunePeriod, type FortuneYunshiLang, getBeijingDayKey } from '@orlavo/shared-types/fortune';
import type { UserProfile } from '@orlavo/shared-types/profile';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { signOf } from '../../../astrology/circle';
import { longitudeOf } from '../../../astrology/sky';
import { isTimeZone } from '../../../astrology/zones';
import { castChart } from '../../../bazi/pillars';
import { OUTLOOKS } from '../../../home/fortunes/outlooks';
import { birthdayOf, tideOf, writeFortune } from '../../../home/fortunes/write-fortune';
import { RULERS } from '../../../reports/site/outline';
import { birthCard, readBirth } from '../birth';
import { describeBirth, fill } from '../describe';
import type { Subject } from '../language';
import { LANGUAGES } from '../languages';
import { findHour, rankMonths } from './calendar';
import { dayAfter, dayIn, timeWriter } from './times';
import type { Horizon, Wish } from './wishes';
import { VERDICT_WORDS } from './words';

export interface Asked {
  wish: Wish;
  horizon?: Horizon;
  subject: Subject;
  profile: UserProfile;
  roleId: ChatRoleId;
  language: TranslationLanguage;
  now: Date;
  timeZone: string;
  /** Whether a line hasn't been said yet. */
  isNew?: (line: string) => boolean;
}

const SCORES = { love: 'love_score', work: 'career_score', money: 'wealth_score' } as const;
const DESCRIPTIONS = {
  love: 'love_description',
  work: 'career_description',
  money: 'wealth_description',
} as const;
const TODAY: Horizon = { period: 'daily', ahead: 0 };

const toFortuneLang = (language: TranslationLanguage): FortuneYunshiLang =>
  language === 'en' ? 'en-us' : language === 'zh-CN' ? 'zh-cn' : language;

const isScored = (subject: Subject): subject is keyof typeof SCORES => subject in SCORES;

/** The answer itself, and then what it was read from. */
export function giveVerdict(asked: Asked): string[] {
  const { wish, subject, profile, roleId, language, now, isNew = () => true } = asked;
  const words = VERDICT_WORDS[language];
  const texts = LANGUAGES[language];
  const horizon = asked.horizon ?? TODAY;
  const birth = readBirth(profile);
  const own = texts.chart.animals[birth.animal] ?? '';
  const animalAt = (place: number) => texts.chart.animals[place] ?? '';
  const signAt = (moment: Date, planet: 'Moon' | 'Venus') => signOf(longitudeOf(planet, moment));
  const nameSign = (place: number) => texts.chart.signs[place]?.[0] ?? '';
  const { name, writeDay, writeWeekday, writeMonth } = timeWriter(language);

  const fortuneOn = (day: string, period: FortunePeriod = 'daily') =>
    writeFortune(birthdayOf(profile.birthTime), period, day, toFortuneLang(language)).info;
  const scoreOn = (day: string, period?: FortunePeriod) =>
    fortuneOn(day, period)[isScored(subject) ? SCORES[subject] : 'fortune_score'];
  const kindestOf = (days: string[]) =>
    days.reduce((best, day) => (scoreOn(day) > scoreOn(best) ? day : best));

  /** The fortune of that time, as the home shows it. */
  function tellScore(day: string, when: string, period?: FortunePeriod) {
    const topic = texts.subjects[subject].label;
    const values = {
      Topic: topic,
      topic: topic.toLocaleLowerCase(language),
      when,
      score: scoreOn(day, period),
    };
    return fill(isScored(subject) ? words.from.area : words.from.whole, values);
  }

  const verdicts: Record<Wish, () => string[]> = {
    // Whoever goes on asking hears the other way of saying it as well.
    yesNo: () => decide([...words.yesNo, ...words.will]),
    will: () => decide([...words.will, ...words.yesNo]),
    either: () => decide([[words.either[0], words.either[1], words.either[1]]]),
    month() {
      const topic = subject === 'love' || subject === 'work' || subject === 'money' ? subject : 'self';
      const ruler = RULERS[topic].planet;
      const months = rankMonths(birth, ruler, now, roleId === 'bazi');
      const [best = '', second = '', low = ''] = [0, 1, -1].map((rank) => {
        const middle = months.at(rank)?.middle;
        return middle && writeMonth(middle);
      });
      const sign = nameSign(signOf(longitudeOf(ruler, birth.moment)));
      const animal = animalAt(months[0]?.animal ?? 0);
      return [
        fill(words.month, { best, second, low }),
        fill(roleId === 'bazi' ? words.from.animal : words.from.planets, { sign, animal, own }),
      ];
    },
    day() {
      const first = horizon.period === 'weekly' ? 7 * horizon.ahead : 0;
      const today = getBeijingDayKey(now);
      const day = kindestOf([0, 1, 2, 3, 4, 5, 6].map((days) => dayAfter(today, first + days)));
      return [
        fill(words.day, { day: writeDay(day) }),
        tellScore(day, fill(words.weekday, { day: writeWeekday(day) })),
      ];
    },
    hour() {
      const timeZone = isTimeZone(asked.timeZone) ? asked.timeZone : 'Asia/Shanghai';
      const hour = findHour(birth, now, timeZone, horizon.period === 'daily' ? horizon.ahead : 0);
      const then: Horizon = { period: 'daily', ahead: hour.daysAhead ? 1 : 0 };
      const animal = animalAt(hour.animal);
      return [
        fill(words.hour, { from: hour.from, to: hour.from + 2, when: name(then.ahead, 'daily') }),
        fill(hour.isFriend ? words.from.friend : words.from.neighbour, { animal, own }),
        tellScore(dayIn(then, now), name(then.ahead, 'daily')),
      ];
    },
    who() {
      const day = dayIn(horizon, now);
      const isLove = subject === 'love';
      const sign = isLove ? signAt(birth.moment, 'Venus') : signAt(new Date(day), 'Moon');
      const direction = fortuneOn(day, horizon.period).lucky_directions;
      return [
        words.people[sign % 4] ?? '',
        fill(isLove ? words.from.venus : words.from.moon, { sign: nameSign(sign) }),
        fill(words.from.direction, { when: name(horizon.ahead, horizon.period), direction }),
      ];
    },
    luck() {
      const when = name(horizon.ahead, horizon.period);
      const fortune = fortuneOn(dayIn(horizon, now), horizon.period);
      return [
        fill(words.luck, { when, colour: fortune.lucky_color, number: fortune.lucky_number }),
        fill(words.from.direction, { when, direction: fortune.lucky_directions }),
      ];
    },
    outlook() {
      const day = dayIn(horizon, now);
      const area = isScored(subject) ? DESCRIPTIONS[subject] : 'fortune_description';
      const { insights, steps } = texts.subjects[isScored(subject) ? subject : 'self'];
      const lines = [...insights, ...(isScored(subject) ? OUTLOOKS[language][subject] : [])];
      // What to do comes after the answer.
      const spent = [...steps, ...lines.filter((line) => !isNew(line))];
      const description = spent.reduce(
        (text, line) => text.replace(line, ''),
        fortuneOn(day, horizon.period)[area],
      );
      const score = tellScore(day, name(horizon.ahead, horizon.period), horizon.period);
      return ['', score, description.trim()];
    },
  };
  const [answer = '', ...reasons] = verdicts[wish]();
  return [answer, ...reasons.filter(isNew)].filter(Boolean);

  function decide(ways: readonly (readonly [low: string, middling: string, high: string])[]) {
    const day = dayIn(horizon, now);
    const when = name(horizon.ahead, horizon.period);
    const tide = tideOf(scoreOn(day, horizon.period));
    const isDay = horizon.period === 'daily';
    const better = kindestOf([1, 2, 3, 4, 5, 6].map((days) => dayAfter(day, days)));
    const answers = ways.map((answer) => fill(answer[tide], { when }));
    return [
      answers.find(isNew) ?? answers[0] ?? '',
      tellScore(day, when, horizon.period),
      isDay ? fill(words.from.day[roleId], describeDay(day)) : '',
      isDay && tide === 0 && wish === 'yesNo' ? fill(words.better, { day: writeDay(better) }) : '',
    ];
  }

  function describeDay(day: string) {
    const date = new Date(day);
    const { master } = castChart(...day.split('-'), 12, 0);
    const [card = '', cardMeaning = ''] =
      texts.tarot.majors[birthCard(`${birth.card}${day.replaceAll('-', '')}`)] ?? [];
    return {
      before: scoreOn(dayAfter(day, -1)),
      previous: name(horizon.ahead - 1, 'daily'),
      card,
      cardMeaning,
      planet: texts.chart.planets[date.getUTCDay()]?.[0] ?? '',
      moon: nameSign(signAt(date, 'Moon')),
      element: texts.chart.elements[master.getElement().getIndex()]?.[0] ?? '',
      master: describeBirth(texts, birth).master,
    };
  }
}
