/*
 * Turns one question into an answer, what it was read from and the reasons for it. The charts are
 * opened once, and the wish then picks one entry from a table of functions that all read them. By
 * then the horizon is already the kindest of the times asked about, so the entries judge that one
 * time. Questions of a best year, month, day or hour hand the same charts on.
 */
import { signOf } from '../../../astrology/circle';
import { longitudeOf } from '../../../astrology/sky';
import { OUTLOOKS } from '../../../home/fortunes/outlooks';
import { tideOf } from '../../../home/fortunes/write-fortune';
import { describeBirth, fill } from '../describe';
import type { Wish } from './asked-words';
import { chooseDay, chooseHour, chooseMonth, chooseYear } from './choose-time';
import { DESCRIPTIONS, isScored, LUCKY_THINGS } from './fortune-fields';
import { type Asked, openCharts, TODAY, type Verdict } from './open-charts';
import { findReasons } from './reasons';
import { dayAfter, dayIn } from './times';

export function giveVerdict(asked: Asked): Verdict {
  const charts = openCharts(asked);
  const { wish, subject, language, now, horizon, birth, when, words, texts, times, nameSign } = charts;
  const { open, call, scoreIn, fortuneOn, scoreOn, kindestOf, tellScore, reasonsFor, isNew } = charts;

  /** By the score of that time: low, middling or high. */
  function decide(ways: readonly (readonly [low: string, middling: string, high: string])[]): Verdict {
    const day = dayIn(horizon, now);
    const tide = tideOf(scoreOn(day, horizon.period));
    // The tide is the place in each triple: 0 takes the low wording, 1 the middling, 2 the high.
    const answers = ways.map((answer) => fill(answer[tide], { when: times.nameWithin(horizon) }));
    // Only a high score asks for reasons in favour; a middling one is explained by what speaks
    // against it.
    const why = reasonsFor(day, when, horizon.period, tide === 2);
    // The six days after the one in question, compared by their daily scores. On a tie the earlier
    // day stays.
    const better = kindestOf([1, 2, 3, 4, 5, 6].map((days) => dayAfter(day, days)));
    const isPutOff = wish === 'yesNo' && tide === 0 && horizon.period === 'daily';
    // The first wording that hasn't been said wins; once all of them have been, the first is said
    // again.
    return {
      answer: answers.find(isNew) ?? answers[0] ?? '',
      from: [
        tellScore(day, when, horizon.period),
        why.find(isNew) ?? '',
        isPutOff ? fill(words.better, { day: times.writeDay(better) }) : '',
      ],
      why,
    };
  }

  // These are functions so that only the chosen wish is worked out.
  const verdicts: Record<Wish, () => Verdict> = {
    // Whoever goes on asking hears the other way of saying it as well.
    yesNo: () => decide([...words.yesNo, ...words.will]),
    will: () => decide([...words.will, ...words.yesNo]),
    is: () => decide(words.is),
    feared: () => decide([words.feared]),
    // The tarot craft is asked whoever is speaking, because it puts the card first among its
    // reasons; the rest become the why. Passing isBright as isGood keeps those reasons on the side
    // of the card's orientation.
    card() {
      const day = dayIn(horizon, now);
      const isBright = tideOf(fortuneOn(day).fortune_score) > 0;
      const time = { birth, day, period: 'daily', when, isBright, isGood: isBright } as const;
      const [card = '', ...why] = findReasons('tarot', language, time);
      return { answer: card, from: [], why };
    },
    fullMoon() {
      // The cosine of the angle between Moon and Sun is 1 at new moon, 0 at a quarter and -1 at
      // full moon, so the smallest value is the fullest.
      const fullness = (day: string) => {
        const moment = new Date(`${day}T12:00:00Z`);
        return Math.cos(((longitudeOf('Moon', moment) - longitudeOf('Sun', moment)) * Math.PI) / 180);
      };
      // Thirty days from today on cover a whole lunation of about 29.5 days, whatever time was
      // asked about.
      const month = Array.from({ length: 30 }, (_, days) => dayAfter(dayIn(TODAY, now), days));
      const day = month.reduce((fullest, each) => (fullness(each) < fullness(fullest) ? each : fullest));
      return { answer: `**${times.writeDay(day)}**`, from: [], why: [] };
    },
    retrograde() {
      const isBackwards = (day: string) => {
        const [now, next] = [day, dayAfter(day, 1)].map((each) => longitudeOf('Mercury', new Date(each)));
        // The step to the next day is brought into 0 to 360, so that crossing 0° doesn't look like
        // a turn: 359 to 1 gives 2, forwards, while 100 to 99 gives 359, backwards.
        return ((next ?? 0) - (now ?? 0) + 360) % 360 > 180;
      };
      const days = Array.from({ length: 200 }, (_, after) => dayAfter(dayIn(TODAY, now), after));
      const first = days.findIndex(isBackwards);
      // The first day of forward motion after the start. If Mercury is backwards today, the start
      // is today.
      const end = days.findIndex((day, after) => after > first && !isBackwards(day));
      const dates = [days[first], days[end]].map((day) => day && times.writeDay(day));
      return { answer: `**${dates.join(' – ')}**`, from: [], why: [] };
    },
    // A low score takes the first wording, a middling or high one the second.
    either: () => decide([[words.either[0], words.either[1], words.either[1]]]),
    year: () => chooseYear(charts),
    month: () => chooseMonth(charts),
    day: () => chooseDay(charts),
    hour: () => chooseHour(charts),
    // Love reads Venus at birth, which stays the same whenever it is asked; other subjects read
    // the Moon of the day in question. Signs four apart share a line, so 1, 5 and 9 describe the
    // same people.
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
        answer: fill(words.luck[thing], {
          when: times.nameWithin(horizon),
          thing: fortuneOn(day, horizon.period)[LUCKY_THINGS[thing]],
        }),
        from: [],
        why: reasonsFor(day, when, horizon.period, true),
      };
    },
    outlook() {
      const day = dayIn(horizon, now);
      const area = isScored(subject) ? DESCRIPTIONS[subject] : 'fortune_description';
      const { days, ...outlook } = OUTLOOKS[language];
      const known = isScored(subject)
        ? [...texts.subjects[subject].insights, ...outlook[subject], ...days[subject]]
        : [...texts.subjects.self.insights, ...days.whole];
      // Lines that were already said are cut out of the description. If nothing is left of it, a
      // step that hasn't been said takes its place below.
      const description = known
        .filter((line) => !isNew(line))
        .reduce((text, line) => text.replace(line, ''), fortuneOn(day, horizon.period)[area]);
      // The open times are sorted from the kindest down, so the last is the poorest. It is only
      // named where there was more than one.
      const least = open.length > 1 ? open.at(-1) : undefined;
      return {
        answer: tellScore(day, when, horizon.period),
        from: [
          least ? fill(words.from.least, { when: call(least), score: scoreIn(least) }) : '',
          description.trim() ||
            (texts.subjects[isScored(subject) ? subject : 'self'].steps.find(isNew) ?? ''),
        ],
        why: reasonsFor(day, when, horizon.period, tideOf(scoreOn(day, horizon.period)) > 0),
      };
    },
  };
  return verdicts[wish]();
}
