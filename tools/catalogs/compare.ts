import type { Catalog, CatalogValue } from '../../src/i18n/namespaces';

// A catalog as a list of its texts, by dotted key. A list of texts counts as one.
export function textsOf(catalog: Catalog, prefix = ''): Map<string, string> {
  const texts = new Map<string, string>();
  for (const [key, value] of Object.entries(catalog)) {
    const path = prefix + key;
    if (!isGroup(value)) texts.set(path, typeof value === 'string' ? value : JSON.stringify(value));
    else for (const [inner, text] of textsOf(value, `${path}.`)) texts.set(inner, text);
  }
  return texts;
}

const isGroup = (value: CatalogValue): value is Catalog => typeof value === 'object' && !Array.isArray(value);

const placeholdersOf = (text: string) =>
  [...new Set(text.match(/\{\{.*?\}\}/g))].sort((a, b) => a.localeCompare(b)).join(' ');

// Complete means that every English text has its own.
export function compareCatalogs(
  english: Catalog,
  other: Catalog,
  { complete }: { complete: boolean },
): string[] {
  const englishTexts = textsOf(english);
  const otherTexts = textsOf(other);
  const problems: string[] = [];
  for (const [key, text] of otherTexts) {
    const original = englishTexts.get(key);
    if (original === undefined) problems.push(`${key} has no English text`);
    else if (placeholdersOf(original) !== placeholdersOf(text)) {
      problems.push(`${key} has other placeholders than "${original}"`);
    }
  }
  if (complete) {
    for (const key of englishTexts.keys()) if (!otherTexts.has(key)) problems.push(`${key} is missing`);
  }
  return problems;
}
