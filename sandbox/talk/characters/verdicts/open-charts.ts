import type { ChatRoleId } from '@orlavo/shared-types/chat';
import type { FortunePeriod } from '@orlavo/shared-types/fortune';
import type { UserProfile } from '@orlavo/shared-types/profile';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { fortuneOf, tideOf } from '../../../home/fortunes/write-fortune';
import { readBirth } from '../birth';
import { fill } from '../describe';
import type { Subject } from '../language';
import { LANGUAGES } from '../languages';
import { craftIn, type Speech, wasSaid } from '../speech';
import type { Wish } from './asked-words';
import { isScored, SCORES, toFortuneLang } from './fortune-fields';
import type { Horizon } from './horizons';
import { findReasons } from './reasons';
import { dayIn, daysIn, timesIn, timeWriter } from './times';
import type { LuckyThing } from './verdict-words';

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
  /** What the asker's scores have gained today, as the home shows them. */
  raises?: Speech['raises'];
  /** Whether a line hasn't been said yet. */
  isNew?: (line: string) => boolean;
}

/** What a talk brings along to each of its questions. */
export const askedIn = (speech: Speech, profile: UserProfile) => ({
  profile,
  language: speech.language,
  roleId: craftIn(speech),
  now: new Date(speech.talk.clock.now()),
  timeZone: speech.question.timeZone ?? 'UTC',
  raises: speech.raises,
  isNew: (line: string) => !wasSaid(speech.talk, line),
});

export interface Verdict {
  answer: string;
  /** What it was read from. */
  from: string[];
  /** What else speaks for it, for whoever asks why. */
  why: string[];
  /** The month or the day that was chosen. */
  time?: Horizon;
}

export const TODAY: Horizon = { period: 'daily', ahead: 0 };

/** Looks into the fortunes and the chart of whoever asks. */
export function openCharts(asked: Asked) {
  const { subject, profile, roleId, language, now, raises, isNew = () => true } = asked;
  const texts = LANGUAGES[language];
  const words = texts.verdicts;
  const birth = readBirth(profile);
  const nameSign = (place: number) => texts.chart.signs[place]?.[0] ?? '';
  const times = timeWriter(language);

  function fortuneOn(day: string, period: FortunePeriod = 'daily') {
    const { info } = fortuneOf(profile, period, day, toFortuneLang(language));
    const isToday = period === 'daily' && day === dayIn(TODAY, now);
    if (!raises || !isToday || !profile.defaultUserProfile) return info;
    const raised = { ...info };
    for (const area of Object.keys(raises) as (keyof typeof raises)[])
      raised[area] = Math.min(100, info[area] + raises[area]);
    return raised;
  }
  const scoreOn = (day: string, period?: FortunePeriod) =>
    fortuneOn(day, period)[isScored(subject) ? SCORES[subject] : 'fortune_score'];
  const kindestOf = (days: string[]) =>
    days.reduce((best, day) => (scoreOn(day) > scoreOn(best) ? day : best));

  // Of several times, the kindest comes first and answers the question.
  const scoreIn = (time: Horizon) => scoreOn(dayIn(time, now), time.period);
  const open = timesIn(asked.horizon ?? TODAY, now).sort((one, other) => scoreIn(other) - scoreIn(one));
  const [horizon = TODAY] = open;
  /** A day of the next seven by its weekday. */
  const call = (time: Horizon) =>
    time.day && daysIn(undefined, now).includes(time.day)
      ? fill(words.weekday, { day: times.writeWeekday(time.day) })
      : times.name(time);
  const when = call(horizon);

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
    const isBright = tideOf(fortuneOn(day, period).fortune_score) > 0;
    return findReasons(roleId, language, { birth, day, period, when: then, isBright, isGood });
  }

  return {
    ...asked,
    isNew,
    words,
    texts,
    open,
    call,
    scoreIn,
    horizon,
    birth,
    times,
    when,
    nameSign,
    fortuneOn,
    scoreOn,
    kindestOf,
    tellScore,
    reasonsFor,
  };
}

export type Reader = ReturnType<typeof openCharts>;
