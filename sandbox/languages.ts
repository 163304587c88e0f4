import { everyLocale, languageOf, type TextsIn } from '@orlavo/shared-types/locales';

const COLUMNS = everyLocale(['en', 'zh-CN', 'ms', 'id', 'th', 'vi', 'km']);

/** A text in English, Chinese, Malay, Indonesian, Thai, Vietnamese and Khmer. */
export type Translated = TextsIn<typeof COLUMNS>;

/** English also speaks for every language that the app doesn't have. */
export const readIn = (texts: Translated, language?: string | null): string =>
  texts[COLUMNS.findIndex((column) => languageOf(column) === languageOf(language))] ?? texts[0];

/** By the languages' short names, such as "zh". */
export const byLanguage = (texts: Translated): Record<string, string> =>
  Object.fromEntries(COLUMNS.map((column, index) => [languageOf(column), texts[index] ?? texts[0]]));

export const inEveryLanguage = (write: (language: (typeof COLUMNS)[number]) => string) =>
  COLUMNS.map((column) => write(column)) as unknown as Translated;

/** A word and the blanks and marks behind it. Languages that write without blanks have words too. */
export function splitWords(text: string, language: string): string[] {
  const words: string[] = [];
  for (const { segment, isWordLike } of new Intl.Segmenter(language, { granularity: 'word' }).segment(text)) {
    if (isWordLike || words.length === 0) words.push(segment);
    else words[words.length - 1] += segment;
  }
  return words;
}
