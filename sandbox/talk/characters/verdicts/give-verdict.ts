import type { ChatRoleId } from '@orlavo/shared-types/chat';
import type { FortunePeriod } from '@orlavo/shared-types/fortune';
import type { UserProfile } from '@orlavo/shared-types/profile';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { signOf } from '../../../astrology/circle';
import { longitudeOf } from '../../../astrology/sky';
import { isTimeZone } from '../../../astrology/zones';
import { OUTLOOKS } from '../../../home/fortunes/outlooks';
import { birthdayOf, tideOf, writeFortune } from '../../../home/fortunes/write-fortune';
import { RULERS } from '../../../reports/site/outline';
import { readBirth } from '../birth';
import { describeBirth, fill } from '../describe';
import type { Subject } from '../language';
import { LANGUAGES } from '../languages';
import type { Wish } from './asked-words';
import { findHour, rankMonths } from './calendar';
import { DESCRIPTIONS, isScored, LUCKY_THINGS, SCORES, toFortuneLang } from './fortune-fields';
import type { Horizon } from './horizons';
import { findReasons } from './reasons';
import { dayAfter, dayIn, daysIn, timeWriter } from './times';
import type { LuckyThing } from './verdict-words';
import { VERDICT_WORDS } from './words';

export interface Asked {
  wish: Wish;
  horizon?: Horizon;
  /** The days to choose from, if there are only these. */
  days?: string[];
  /** What is to bring luck. */
  thing?: LuckyThing;
  subject: Subject;
  profile: UserProfile;
  roleId: ChatRoleId;
  language: TranslationLanguage;
  now: Date;
  timeZone: string;
  /** Whether a line hasn't been said yet. */
  isNew?: (line: string) => boolean;
}

const TODAY: Horizon = { period: 'daily', ahead: 0 };

interface Verdict {
  answer: string;
  /** What it was read from. */
  from: string[];
  /** What else speaks for it, for whoever asks why. */
  why: string[];
  /** Those of the month that was chosen. */
  days?: string[];
}

export function giveVerdict(asked: Asked): Verdict {
  const { wish, subject, profile, roleId, language, now, isNew = () => true } = asked;
  const words = VERDICT_WORDS[language];
  const texts = LANGUAGES[language];
  const horizon = asked.horizon ?? TODAY;
  const birth = readBirth(profile);
  const own = texts.chart.animals[birth.animal] ?? '';
  const animalAt = (place = 0) => texts.chart.animals[place] ?? '';
  const nameSign = (place: number) => texts.chart.signs[place]?.[0] ?? '';
  const { name, writeDay, writeWeekday, writeMonth } = timeWriter(language);
  const when = name(horizon);

  const fortuneOn = (day: string, period: FortunePeriod = 'daily') =>
    writeFortune(birthdayOf(profile.birthTime), period, day, toFortuneLang(language)).info;
  const scoreOn = (day: string, period?: FortunePeriod) =>
    fortuneOn(day, period)[isScored(subject) ? SCORES[subject] : 'fortune_score'];
  const kindestOf = (days: string[]) =>
    days.reduce((best, day) => (scoreOn(day) > scoreOn(best) ? day : best));

  /** The fortune of that time, as the home shows it. */
  function tellScore(day: string, then: string, period?: FortunePeriod) {
    const topic = texts.subjects[subject].label;
    const values = {
      Topic: topic,
      topic: topic.toLocaleLowerCase(language),
      when: then,
      score: scoreOn(day, period),
    };
    return fill(isScored(subject) ? words.from.area : words.from.whole, values);
  }

  function reasonsFor(day: string, then: string, period: FortunePeriod, isGood: boolean) {
    const isBright = tideOf(fortuneOn(day).fortune_score) > 0;
    return findReasons(roleId, language, { birth, day, period, when: then, isBright, isGood });
  }

  /** By the score of that time: low, middling or high. */
  function decide(ways: readonly (readonly [low: string, middling: string, high: string])[]): Verdict {
    const day = dayIn(horizon, now);
    const tide = tideOf(scoreOn(day, horizon.period));
    const answers = ways.map((answer) => fill(answer[tide], { when }));
    const why = reasonsFor(day, when, horizon.period, tide === 2);
    const better = kindestOf([1, 2, 3, 4, 5, 6].map((days) => dayAfter(day, days)));
    const isPutOff = wish === 'yesNo' && tide === 0 && horizon.period === 'daily';
    return {
      answer: answers.find(isNew) ?? answers[0] ?? '',
      from: [
        tellScore(day, when, horizon.period),
        why.find(isNew) ?? '',
        isPutOff ? fill(words.better, { day: writeDay(better) }) : '',
      ],
      why,
    };
  }

  const verdicts: Record<Wish, () => Verdict> = {
    // Whoever goes on asking hears the other way of saying it as well.
    yesNo: () => decide([...words.yesNo, ...words.will]),
    will: () => decide([...words.will, ...words.yesNo]),
    is: () => decide(words.is),
    feared: () => decide([words.feared]),
    card() {
      const day = dayIn(horizon, now);
      const isBright = tideOf(fortuneOn(day).fortune_score) > 0;
      const time = { birth, day, period: 'daily', when, isBright, isGood: isBright } as const;
      const [card = '', ...why] = findReasons('tarot', language, time);
      return { answer: card, from: [], why };
    },
    either: () => decide([[words.either[0], words.either[1], words.either[1]]]),
    month() {
      const topic = subject === 'love' || subject === 'work' || subject === 'money' ? subject : 'self';
      const ruler = RULERS[topic].planet;
      const year = horizon.year ?? now.getUTCFullYear() + (horizon.period === 'annual' ? horizon.ahead : 0);
      const months = rankMonths(birth, ruler, now, year);
      const [first, next, last] = [months[0], months[1], months.at(-1)];
      const [best = '', second = '', low = ''] = [first, next, last].map(
        (month) => month && writeMonth(month.middle),
      );
      const sign = nameSign(signOf(longitudeOf(ruler, birth.moment)));
      const byPlanets = [
        fill(words.from.planets, { sign }),
        fill(words.from.marks, { best, low, high: first?.score ?? '', least: last?.score ?? '' }),
      ];
      const byElement = first
        ? reasonsFor(first.middle.toISOString().slice(0, 10), best, 'monthly', true)
        : [];
      const [reason = '', ...why] =
        roleId === 'bazi' ? [...byElement, ...byPlanets] : [...byPlanets, ...byElement];
      const days = Array.from({ length: 28 }, (_, day) => {
        const date = first?.middle ?? now;
        return new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth(), day + 1))
          .toISOString()
          .slice(0, 10);
      });
      return { answer: fill(words.month, { best, second, low }), from: [reason], why, days };
    },
    day() {
      const day = kindestOf(asked.days ?? daysIn(asked.horizon, now));
      // The name of the day is enough for the next seven.
      const isSoon = day < dayAfter(dayIn(TODAY, now), 7);
      const then = fill(words.weekday, { day: isSoon ? writeWeekday(day) : writeDay(day) });
      const why = reasonsFor(day, then, 'daily', true);
      return {
        answer: fill(words.day, { day: writeDay(day) }),
        from: [tellScore(day, then), why.find(isNew) ?? ''],
        why,
      };
    },
    hour() {
      const timeZone = isTimeZone(asked.timeZone) ? asked.timeZone : 'Asia/Shanghai';
      const hour = findHour(birth, now, timeZone, horizon.period === 'daily' ? horizon.ahead : 0);
      const time: Horizon = { period: 'daily', ahead: hour.daysAhead ? 1 : 0 };
      const then = name(time);
      const day = dayIn(time, now);
      const animal = animalAt(hour.animal);
      return {
        answer: fill(words.hour, { from: hour.from, to: hour.from + 2, when: then }),
        from: [fill(hour.isFriend ? words.from.friend : words.from.neighbour, { animal, own })],
        why: [tellScore(day, then), ...reasonsFor(day, then, 'daily', tideOf(scoreOn(day)) > 0)],
      };
    },
    who() {
      const isLove = subject === 'love';
      const sign = signOf(
        isLove ? longitudeOf('Venus', birth.moment) : longitudeOf('Moon', new Date(dayIn(horizon, now))),
      );
      return {
        answer: words.people[sign % 4] ?? '',
        from: [fill(isLove ? words.from.venus : words.from.moon, { sign: nameSign(sign) })],
        why: [fill(texts.chart.facts.zodiac, describeBirth(texts, birth))],
      };
    },
    luck() {
      const thing = asked.thing ?? 'colour';
      const day = dayIn(horizon, now);
      return {
        answer: fill(words.luck[thing], { when, thing: fortuneOn(day, horizon.period)[LUCKY_THINGS[thing]] }),
        from: [],
        why: reasonsFor(day, when, horizon.period, true),
      };
    },
    outlook() {
      const day = dayIn(horizon, now);
      const area = isScored(subject) ? DESCRIPTIONS[subject] : 'fortune_description';
      const known = isScored(subject)
        ? [...texts.subjects[subject].insights, ...OUTLOOKS[language][subject]]
        : texts.subjects.self.insights;
      const description = known
        .filter((line) => !isNew(line))
        .reduce((text, line) => text.replace(line, ''), fortuneOn(day, horizon.period)[area]);
      return {
        answer: tellScore(day, when, horizon.period),
        from: [description.trim()],
        why: reasonsFor(day, when, horizon.period, tideOf(scoreOn(day, horizon.period)) > 0),
      };
    },
  };
  return verdicts[wish]();
}
