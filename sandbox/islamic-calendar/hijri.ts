import {
  AngleBetween,
  Body,
  Equator,
  Horizon,
  Observer,
  SearchMoonPhase,
  SearchRiseSet,
} from 'astronomy-engine';
import { DAY_MS, HOUR_MS } from '../clock';

// Malaysia's rule: a month begins on the day after the first sunset at which the young Moon can be seen.
const LANGKAWI = new Observer(6.35, 99.8, 0);
const LEAST_ALTITUDE = 3;
const LEAST_ELONGATION = 6.4;
const UTC_OFFSET_MS = 8 * HOUR_MS;

// Its days differ from Malaysia's, so it is asked only what a month is called, in the middle of it.
const UMM_AL_QURA = new Intl.DateTimeFormat('en-u-ca-islamic-umalqura', {
  year: 'numeric',
  month: 'numeric',
  timeZone: 'UTC',
});

function isCrescentVisible(sunset: Date) {
  const moon = Equator(Body.Moon, sunset, LANGKAWI, true, true);
  const sun = Equator(Body.Sun, sunset, LANGKAWI, true, true);
  return (
    Horizon(sunset, LANGKAWI, moon.ra, moon.dec).altitude >= LEAST_ALTITUDE &&
    AngleBetween(moon.vec, sun.vec) >= LEAST_ELONGATION
  );
}

function found<T>(event: T | null): T {
  if (!event) throw new Error('The search of the sky found nothing');
  return event;
}

function firstDayAfter(newMoon: Date): number {
  const sunsetAfter = (time: number) => found(SearchRiseSet(Body.Sun, LANGKAWI, -1, new Date(time), 2)).date;
  let sunset = sunsetAfter(newMoon.getTime());
  while (!isCrescentVisible(sunset)) sunset = sunsetAfter(sunset.getTime() + HOUR_MS);
  return (Math.floor((sunset.getTime() + UTC_OFFSET_MS) / DAY_MS) + 1) * DAY_MS;
}

/** The first days of the four months from the one before this day's on. */
function monthStartsAround(day: number): number[] {
  let from = day - 36 * DAY_MS;
  return Array.from({ length: 4 }, () => {
    const newMoon = found(SearchMoonPhase(0, new Date(from), 31)).date;
    from = newMoon.getTime() + DAY_MS;
    return firstDayAfter(newMoon);
  });
}

/** Each day of a Gregorian month, as its midnight in UTC, with its Hijri date. */
export function hijriDatesOf(year: number, month: number) {
  const first = Date.UTC(year, month - 1, 1);
  const starts = monthStartsAround(first);
  return Array.from({ length: (Date.UTC(year, month, 1) - first) / DAY_MS }, (_, index) => {
    const time = first + index * DAY_MS;
    const start = Math.max(...starts.filter((each) => each <= time));
    const parts = UMM_AL_QURA.formatToParts(start + 14 * DAY_MS);
    const part = (name: string) => Number(parts.find(({ type }) => type === name)?.value);
    return {
      date: new Date(time),
      year: part('year'),
      month: part('month'),
      day: (time - start) / DAY_MS + 1,
    };
  });
}
