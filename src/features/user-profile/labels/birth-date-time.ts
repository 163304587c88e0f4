// The date of birth and the clock at the place of birth are kept as they were said, in no time zone.
// While they are picked they are the UTC fields of an instant: the device's own zone would skip some hours.
const UNSAID = Date.UTC(2000, 0, 1, 12);

export function parseBirthDateTime(date: string, time: string): Date {
  const instant = new Date(`${date}T${time || '12:00'}Z`);
  return Number.isNaN(instant.getTime()) ? new Date(UNSAID) : instant;
}

export const formatDateValue = (instant: Date): string => instant.toISOString().slice(0, 10);
export const formatTimeValue = (instant: Date): string => instant.toISOString().slice(11, 16);

export const formatBirthTime = (date: string, time: string): string => `${date}T${time}+00:00`;

const ADULT_AGE = 18;

export function calculateAgeFromBirthDate(date: string, now = new Date()): number | null {
  const [year = Number.NaN, month = 0, day = 0] = date.split('-').map((part) => Number.parseInt(part, 10));
  if (Number.isNaN(year) || !(month >= 1 && month <= 12 && day >= 1 && day <= 31)) return null;
  const thisMonth = now.getMonth() + 1;
  const isBeforeBirthday = thisMonth < month || (thisMonth === month && now.getDate() < day);
  return now.getFullYear() - year - Number(isBeforeBirthday);
}

export const isAdultBirthDate = (date: string, now = new Date()): boolean =>
  (calculateAgeFromBirthDate(date, now) ?? 0) >= ADULT_AGE;
