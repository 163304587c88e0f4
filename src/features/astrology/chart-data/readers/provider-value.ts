import { isRecord } from '@/core/is-record';

// The chart provider's answers have no fixed shape, so they are read by dotted paths and nothing here fails.

export type Paths = readonly string[];
export type TextReader = (value: unknown, paths: Paths) => string | undefined;

export const isContainer = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

export const readPath = (value: unknown, path: string): unknown =>
  path.split('.').reduce((current, step) => (isContainer(current) ? current[step] : undefined), value);

/** The first value that is there at all: a null or a blank text ends the search as well. */
export function readCandidate(value: unknown, paths: Paths): unknown {
  for (const path of paths) {
    const found = readPath(value, path);
    if (found !== undefined) return found;
  }
  return undefined;
}

export const readUntrimmedStringCandidate: TextReader = (value, paths) => {
  const found = readCandidate(value, paths);
  return typeof found === 'string' && found.trim() ? found : undefined;
};

export const readStringCandidate: TextReader = (value, paths) =>
  readUntrimmedStringCandidate(value, paths)?.trim();

export function readList(value: unknown, paths: Paths): unknown[] {
  const found = readCandidate(value, paths);
  return Array.isArray(found) ? found : [];
}

export const isNumber = (value: unknown): value is number => Number.isFinite(value);

/** Lenient: null and a blank text are 0, and true is 1. */
export function extractDecimal(value: unknown): number | undefined {
  const number = isRecord(value) ? undefined : Number(value);
  return isNumber(number) ? number : undefined;
}

/** Only a number, or a text that spells one. */
export const extractStrictDecimal = (value: unknown): number | undefined =>
  typeof value === 'number' || (typeof value === 'string' && value.trim())
    ? extractDecimal(value)
    : undefined;

const whole = (number: number | undefined) => (number === undefined ? undefined : Math.trunc(number));

export const extractInteger = (value: unknown) => whole(extractDecimal(value));
export const extractStrictInteger = (value: unknown) => whole(extractStrictDecimal(value));

export function normalizeLongitude(degrees: number): number {
  const rest = degrees % 360;
  return rest < 0 ? rest + 360 : rest;
}

export function extractNumber(value: unknown): number | undefined {
  const number = extractDecimal(value);
  return number === undefined ? undefined : normalizeLongitude(number);
}

/** Keeps the first of those with the same key. */
export function dedupe<Item>(items: Item[], keyOf: (item: Item) => string): Item[] {
  const seen = new Set<string>();
  return items.filter((item) => !seen.has(keyOf(item)) && seen.add(keyOf(item)));
}
