import { signOf } from '../../../astrology/circle';
import { longitudeOf } from '../../../astrology/sky';
import { isTimeZone } from '../../../astrology/zones';
import { DAY_MS } from '../../../clock';
import { tideOf } from '../../../home/fortunes/write-fortune';
import { RULERS } from '../../../reports/site/outline';
import { fill } from '../describe';
import { findHour, rankMonths } from './calendar';
import type { Horizon } from './horizons';
import { type Reader, TODAY, type Verdict } from './open-charts';
import { dayIn, daysIn, timesIn } from './times';

export function chooseMonth(reader: Reader): Verdict {
  const { subject, open, now, birth, times, words, roleId, nameSign, tellScore, scoreOn, reasonsFor } =
    reader;
  const [horizon = TODAY] = open;
  const isOfMonths = open.length > 2 && horizon.period === 'monthly';
  const topic = subject === 'love' || subject === 'work' || subject === 'money' ? subject : 'self';
  const ruler = RULERS[topic].planet;
  const year = isOfMonths
    ? undefined
    : (horizon.year ?? now.getUTCFullYear() + (horizon.period === 'annual' ? horizon.ahead : 0));
  const dayOf = (month?: { middle: Date }) => (month?.middle ?? now).toISOString().slice(0, 10);
  const ranked = rankMonths(birth, ruler, now, year);
  const isOpen = (month: { middle: Date }) =>
    open.some((time) => dayIn(time, now).slice(0, 7) === dayOf(month).slice(0, 7));
  const months = isOfMonths ? ranked.filter(isOpen) : ranked;
  // Whoever asks about one of these months next is answered by its fortune.
  const agreeing = months.filter((month) => tideOf(scoreOn(dayOf(month), 'monthly')) > 0);
  const [first, next] = agreeing.length > 1 ? agreeing : months;
  const last = months.findLast((month) => !agreeing.includes(month)) ?? months.at(-1);
  const [best = '', second = '', low = ''] = [first, next, last].map(
    (month) => month && times.writeMonth(month.middle),
  );
  const sign = nameSign(signOf(longitudeOf(ruler, birth.moment)));
  const isKindest = first === months[0] && last === months.at(-1);
  const byPlanets = isKindest
    ? [
        fill(words.from.planets, { sign }),
        fill(words.from.marks, { best, low, high: first?.score ?? '', least: last?.score ?? '' }),
      ]
    : [tellScore(dayOf(first), best, 'monthly'), tellScore(dayOf(last), low, 'monthly')];
  const byElement = reasonsFor(dayOf(first), best, 'monthly', true);
  const [reason = '', ...why] =
    roleId === 'bazi' ? [...byElement, ...byPlanets] : [...byPlanets, ...byElement];
  const chosen = first?.middle ?? now;
  const time: Horizon = {
    period: 'monthly',
    ahead: 0,
    month: chosen.getUTCMonth(),
    year: chosen.getUTCFullYear(),
  };
  return { answer: fill(words.month, { best, second, low }), from: [reason], why, time };
}

/** One of the years that were named, or of the next three. */
export function chooseYear(reader: Reader): Verdict {
  const { open, now, words, times, tellScore, scoreOn, reasonsFor } = reader;
  const isOfYears = open.length > 1 && open[0]?.period === 'annual';
  const years = isOfYears ? open : timesIn({ period: 'annual', ahead: 0, count: 3 }, now);
  const scoreIn = (time: Horizon) => scoreOn(dayIn(time, now), 'annual');
  const ranked = years.toSorted((one, other) => scoreIn(other) - scoreIn(one));
  const [time = TODAY, next = time] = ranked;
  const [best, second, low] = [time, next, ranked.at(-1) ?? next].map(times.name);
  const day = dayIn(time, now);
  const why = reasonsFor(day, times.name(time), 'annual', true);
  return {
    answer: fill(words.month, { best: best ?? '', second: second ?? '', low: low ?? '' }),
    from: [tellScore(day, times.name(time), 'annual')],
    why,
    time,
  };
}

export function chooseDay(reader: Reader): Verdict {
  const {
    subject,
    now,
    days,
    open: openTimes,
    words,
    times,
    kindestOf,
    tellScore,
    reasonsFor,
    isNew,
  } = reader;
  const open = days ?? openTimes.flatMap((time) => daysIn(time, now));
  // Nobody asks for a rise on a Sunday.
  const ofWork = open.filter((day) => ![0, 6].includes(new Date(day).getUTCDay()));
  const day = kindestOf(subject === 'work' && ofWork.length > 0 ? ofWork : open);
  const then = fill(words.weekday, { day: times.writeWeekday(day) });
  const why = reasonsFor(day, then, 'daily', true);
  return {
    answer: fill(words.day, { day: times.writeDay(day) }),
    from: [tellScore(day, then), why.find(isNew) ?? ''],
    why,
    time: { period: 'daily', ahead: (Date.parse(day) - Date.parse(dayIn(TODAY, now))) / DAY_MS },
  };
}

export function chooseHour(reader: Reader): Verdict {
  const { now, horizon, birth, words, texts, times, tellScore, scoreOn, reasonsFor } = reader;
  const timeZone = isTimeZone(reader.timeZone) ? reader.timeZone : 'Asia/Shanghai';
  const hour = findHour(birth, now, timeZone, horizon.period === 'daily' ? horizon.ahead : 0);
  const time: Horizon = { period: 'daily', ahead: hour.daysAhead };
  const day = dayIn(time, now);
  const then = times.name(time.ahead > 2 ? { ...time, day } : time);
  const animal = texts.chart.animals[hour.animal] ?? '';
  const own = texts.chart.animals[birth.animal] ?? '';
  return {
    answer: fill(words.hour, { from: hour.from, to: hour.from + 2, when: then }),
    from: [fill(hour.isFriend ? words.from.friend : words.from.neighbour, { animal, own })],
    why: [tellScore(day, then), ...reasonsFor(day, then, 'daily', tideOf(scoreOn(day)) > 0)],
  };
}
