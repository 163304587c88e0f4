import { LANGUAGES } from '../languages';

/** Stands before a month, so that "may I", "a Mac" and a friend called June aren't heard as months. */
const BEFORE =
  '(?<=^|(?<!\\p{L})(?:in|by|is|will|or|for|until|about|and|next|this|of|early|late|bulan|pada|atau|dan|hingga|kalau) )';

const nameMonth = (language: string, month: number) =>
  new Date(Date.UTC(2026, month)).toLocaleDateString(language, {
    month: 'long',
    calendar: 'gregory',
    timeZone: 'UTC',
  });

function hearMonth(month: number): RegExp {
  const names = new Set(Object.keys(LANGUAGES).map((language) => nameMonth(language, month)));
  const heard = [...names].map((name) =>
    /^\p{Script=Latin}/u.test(name)
      ? `${/\d/.test(name) ? '' : BEFORE}${name}(?![\\p{L}\\d]| i(?!\\p{L})| we(?!\\p{L}))|(?<!\\p{L})${name}(?= 20\\d\\d)`
      : `(?<!十)${name}份?`,
  );
  return new RegExp([...heard, `(?<!\\d)${month + 1}月份?`].join('|'), 'iu');
}

/** The months by their names, in all languages at once. */
export const NAMED_MONTHS = Array.from({ length: 12 }, (_, month) => hearMonth(month));
