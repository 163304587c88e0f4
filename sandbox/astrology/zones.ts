export type WallClock = readonly [year: number, month: number, day: number, hours: number, minute: number];

/** Nobody asks for a chart beyond, and the further away it is, the longer everybody waits for its planets. */
export const hasCharts = (year: number): boolean => year >= 1000 && year <= 3000;

// Making one takes long.
const formats = new Map<string, Intl.DateTimeFormat>();

function formatOf(timeZone: string): Intl.DateTimeFormat {
  const known = formats.get(timeZone);
  if (known) return known;
  const format = new Intl.DateTimeFormat('en', { timeZone, timeZoneName: 'longOffset' });
  formats.set(timeZone, format);
  return format;
}

function offsetAt(instant: number, timeZone: string): number {
  const name = formatOf(timeZone).format(instant);
  const [, sign, hours = 0, minutes = 0, seconds = 0] = /GMT([+-])(\d+):(\d+)(?::(\d+))?/.exec(name) ?? [];
  return (sign === '-' ? -1000 : 1000) * (Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds));
}

/** The moment at which the clocks of a zone showed this, by the zone's rules of that day. Throws for an unknown zone. */
export function instantOf([year, month, day, hours, minute]: WallClock, timeZone: string): Date {
  const shown = Date.UTC(year, month - 1, day, hours, minute);
  return new Date(shown - offsetAt(shown - offsetAt(shown, timeZone), timeZone));
}

export const isTimeZone = (name: string): boolean => {
  try {
    offsetAt(0, name);
    return true;
  } catch {
    return false;
  }
};

/** Such as "2026-04-18 13:52". */
export const showClock = (instant: Date, timeZone: string): string =>
  new Date(+instant + offsetAt(+instant, timeZone)).toISOString().slice(0, 16).replace('T', ' ');
