/*
 * Compares a translation with English and returns each difference as a sentence; an empty list
 * means that none was found. Catalogs are first flattened into maps that keep the order of
 * writing, and placeholders, untranslated words, missing keys and order are all judged on those.
 * The comparison of files works on maps from key to file name instead.
 */
import type { Catalog, CatalogValue } from '../../src/i18n/namespaces';

// A catalog as a list of its texts, by dotted key. A list of texts counts as one.
export function textsOf(catalog: Catalog, prefix = ''): Map<string, string> {
  const texts = new Map<string, string>();
  for (const [key, value] of Object.entries(catalog)) {
    const path = prefix + key;
    // A group { actions: { back: 'Back' } } ends up as the key actions.back. A list is kept as
    // JSON, so a change in one of its items changes the whole text.
    if (!isGroup(value)) texts.set(path, typeof value === 'string' ? value : JSON.stringify(value));
    else for (const [inner, text] of textsOf(value, `${path}.`)) texts.set(inner, text);
  }
  return texts;
}

const isGroup = (value: CatalogValue): value is Catalog => typeof value === 'object' && !Array.isArray(value);

/**
 * Sorted and without repeats, so a translation may reorder them: "{{b}}, {{a}}, {{a}}" gives
 * "{{a}} {{b}}". Where nothing matches, null makes an empty set.
 */
const placeholdersOf = (text: string) =>
  [...new Set(text.match(/\{\{.*?\}\}/g))].sort((a, b) => a.localeCompare(b)).join(' ');

// What is left of "20 - 50 ORLAVO Coins {{unit}}" are its words.
const wordsOf = (text: string) =>
  text
    .replace(/\{\{.*?\}\}/g, '')
    .replace(/[^\p{L}\p{M}]+/gu, ' ')
    .trim();

// Most languages have one form for all numbers, and need none for "one".
const isExtraPlural = (key: string, texts: ReadonlyMap<string, string>) =>
  /_(zero|one)$/.test(key) && texts.has(key.replace(/_(zero|one)$/, '_other'));

interface Expected {
  mayLack?: ReadonlySet<string>;
  sameAsEnglish?: ReadonlySet<string>;
}

export function compareCatalogs(
  english: Catalog,
  other: Catalog,
  { mayLack = new Set(), sameAsEnglish = new Set() }: Expected = {},
): string[] {
  const englishTexts = textsOf(english);
  const otherTexts = textsOf(other);
  const problems: string[] = [];
  for (const [key, text] of otherTexts) {
    const original = englishTexts.get(key);
    if (original === undefined) problems.push(`${key} has no English text`);
    else if (placeholdersOf(original) !== placeholdersOf(text)) {
      problems.push(`${key} has other placeholders than "${original}"`);
    } else if (text === original && /[a-z]{2}/i.test(wordsOf(text)) && !sameAsEnglish.has(wordsOf(text))) {
      // Words are compared without placeholders, so "{{count}} ORLAVO Coins" is excused by "ORLAVO
      // Coins". A text with no two Latin letters in a row, such as "{{count}} %", may stay the
      // same.
      problems.push(`${key} isn't translated: "${text}" (or name it in tools/catalogs/expected.ts)`);
    }
  }
  for (const key of englishTexts.keys()) {
    if (!otherTexts.has(key) && !mayLack.has(key) && !isExtraPlural(key, otherTexts)) {
      problems.push(`${key} is missing`);
    }
  }
  // Both lists hold just the shared keys, so a missing or extra text doesn't shift the ones after
  // it.
  const order = [...englishTexts.keys()].filter((key) => otherTexts.has(key));
  const ownOrder = [...otherTexts.keys()].filter((key) => englishTexts.has(key));
  const misplaced = ownOrder.findIndex((key, place) => key !== order[place]);
  // Only the first difference is told, since one moved text can displace many that follow.
  if (misplaced >= 0) problems.push(`${ownOrder[misplaced]} stands where English has ${order[misplaced]}`);
  return problems;
}

type FileOfText = ReadonlyMap<string, string>;

export const compareFiles = (english: FileOfText, other: FileOfText): string[] =>
  [...other].flatMap(([key, file]) => {
    // A key that English lacks falls back to its own file and passes; compareCatalogs reports it.
    const expected = english.get(key) ?? file;
    return expected === file ? [] : [`${file}: ${key} belongs in ${expected}, as in English`];
  });
