import type { AstrologyBasePerson, AstrologyTransitRequest } from '@orlavo/shared-types/astrology';
import { checkNames } from '../limits';
import { findPlaces } from '../places/gazetteer';
import type { Birth } from './derived-skies';
import type { Place } from './sky';
import { hasCharts, instantOf, isTimeZone, type WallClock } from './zones';

/** The person whose chart is cast. */
export interface Native extends Birth {
  name: string;
  timeZone: string;
}

/** The request is well formed, but no sky belongs to it. */
export class NoChart extends Error {}

function placeOf({ latitude, longitude, city = '' }: AstrologyBasePerson): Place {
  if (latitude !== undefined && longitude !== undefined) return { latitude, longitude };
  const name = city.split(/[,，]/)[0]?.trim();
  const [known] = name ? findPlaces(name, 'en') : [];
  if (!known) throw new NoChart('The birth place is unknown');
  return known;
}

/** A month or an hour can be as far away as a year. */
function momentOf(clock: WallClock, timeZone: string): Date {
  const [year, month, day, hours, minute] = clock;
  const shown = new Date(Date.UTC(year, month - 1, day, hours, minute));
  if (!hasCharts(shown.getUTCFullYear())) throw new NoChart('The year is too far away');
  return instantOf(clock, timeZone);
}

export function readNative(person: AstrologyBasePerson): Native {
  const { name = '', timezone: timeZone = 'UTC', year, month, day, hours, minute } = person;
  checkNames(name);
  if (!isTimeZone(timeZone)) throw new NoChart('The time zone is unknown');
  return {
    name,
    timeZone,
    place: placeOf(person),
    moment: momentOf([year, month, day, hours, minute], timeZone),
  };
}

/** A target comes without a zone, and is read in that of the birth place. */
export const readTarget = (request: AstrologyTransitRequest, { timeZone }: Native): Date =>
  momentOf(
    [
      request.target_year,
      request.target_month,
      request.target_day,
      request.target_hours,
      request.target_minute,
    ],
    timeZone,
  );
