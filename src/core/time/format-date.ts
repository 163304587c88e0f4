import { keepFormats } from '../text/kept-formats';
import { getDeviceTimeZone } from './device-time-zone';

// Browsers have no Khmer. Its dates are of the same order as British ones.
const KHMER_NAMES: Record<string, string> = {
  Jan: 'មករា',
  Feb: 'កុម្ភៈ',
  Mar: 'មីនា',
  Apr: 'មេសា',
  May: 'ឧសភា',
  Jun: 'មិថុនា',
  Jul: 'កក្កដា',
  Aug: 'សីហា',
  Sep: 'កញ្ញា',
  Oct: 'តុលា',
  Nov: 'វិច្ឆិកា',
  Dec: 'ធ្នូ',
  Sun: 'អាទិត្យ',
  Mon: 'ចន្ទ',
  Tue: 'អង្គារ',
  Wed: 'ពុធ',
  Thu: 'ព្រហស្បតិ៍',
  Fri: 'សុក្រ',
  Sat: 'សៅរ៍',
};

const formatsOf = keepFormats(Intl.DateTimeFormat);

// Thai counts the years from the Buddha's death, and phones can't be asked for another calendar.
const THAI_YEAR = /(?:พ\.ศ\. )?\b(2[4-6]\d\d)\b/;
const THAI_YEARS_AHEAD = 543;

const LOOK_EVERY_MS = 10_000;
let zone = { name: '', readAt: Number.NEGATIVE_INFINITY };

/** By a new format: `Date` keeps on phones to the time zone that the app was started in. */
function getZone(): string {
  const now = Date.now();
  if (Math.abs(now - zone.readAt) >= LOOK_EVERY_MS) zone = { name: getDeviceTimeZone(), readAt: now };
  return zone.name;
}

/**
 * A day, a time or both, in any of the app's languages, or the device's. In its time zone, unless the form names one:
 * name UTC for a stored day, since phones shift old local ones. The years are those of birthdays, charts and reports.
 */
export function formatDate(
  date: Date | string | number,
  locale: string | undefined,
  form: Intl.DateTimeFormatOptions,
): string {
  const isKhmer = locale?.startsWith('km');
  const time = new Date(date);
  if (Number.isNaN(time.getTime())) return '';
  // A kept format stays in the time zone that it was made in.
  const text = formatsOf(isKhmer ? 'en-GB' : locale, form, getZone())
    .format(time)
    .replace(THAI_YEAR, (_, year) => String(Number(year) - THAI_YEARS_AHEAD));
  return isKhmer ? text.replace(/[A-Z][a-z]{2,}/g, (name) => KHMER_NAMES[name.slice(0, 3)] ?? name) : text;
}
