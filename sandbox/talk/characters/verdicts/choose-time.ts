import { isTimeZone } from '../../../astrology/zones';
import { DAY_MS } from '../../../clock';
import { monthsAfter } from '../../../home/fortunes/months';
import { tideOf } from '../../../home/fortunes/write-fortune';
import { fill } from '../describe';
import { findHour } from './calendar';
import type { Horizon } from './horizons';
import { type Reader, TODAY, type Verdict } from './open-charts';
import { isHelped } from './reasons';
import { dayIn, daysIn, timesIn } from './times';

/** One of the months that were named, of a year to come, or of the next twelve. */
export function chooseMonth(reader: Reader): Verdict {
  const { open, now, birth, words, times, roleId, nameSign, scoreOn, reasonsFor } = reader;
  const [horizon = TODAY] = open;
  const isOfMonths = open.length > 2 && horizon.period === 'monthly';
  const thisYear = now.getUTCFullYear();
  const year = horizon.year ?? thisYear + (horizon.period === 'annual' ? horizon.ahead : 0);
  const months = isOfMonths
    ? open.map((time) => dayIn(time, now))
    : monthsAfter(year > thisYear ? new Date(Date.UTC(year - 1, 11)) : now).map((month) => `${month}-01`);
  const rated = months.map((day) => ({
    day,
    name: times.writeMonth(new Date(day)),
    score: scoreOn(day, 'monthly'),
  }));
  const ranked = rated.sort((one, other) => other.score - one.score);
  const [best, second = best] = ranked;
  const low = ranked.at(-1);
  if (!best || !second || !low) throw new Error('There is always a month to come');
  const byPlanets = [
    fill(words.from.planets, { sign: nameSign(birth.sign) }),
    fill(words.from.marks, { best: best.name, low: low.name, high: best.score, least: low.score }),
  ];
  const byElement = reasonsFor(best.day, best.name, 'monthly', true);
  const isOfBazi = roleId === 'bazi' && isHelped(birth, best.day, 'monthly');
  const [reason = '', ...why] = isOfBazi ? [...byElement, ...byPlanets] : [...byPlanets, ...byElement];
  const chosen = new Date(best.day);
  return {
    answer: fill(words.month, { best: best.name, second: second.name, low: low.name }),
    from: [reason],
    why,
    time: { period: 'monthly', ahead: 0, month: chosen.getUTCMonth(), year: chosen.getUTCFullYear() },
  };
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
