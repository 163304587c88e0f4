import type { FortuneYunshiLang } from '../fortune';

/** By an item's key, the names under which the fortune server writes it. The key is its English name. */
export type LuckyNames = Record<string, readonly string[]>;

const COLUMNS: Record<Exclude<FortuneYunshiLang, 'en-us'>, number> = {
  'zh-cn': 0,
  'zh-tw': 1,
  ms: 2,
  id: 3,
  th: 4,
  vi: 5,
  km: 6,
};

/** A line for each item: its key, then its name in the language of each column. */
export const readNames = (table: string): LuckyNames =>
  Object.fromEntries(
    table
      .trim()
      .split('\n')
      .map((row) => row.split('|'))
      .map(([key, ...names]) => [key, names]),
  );

export const luckyNameIn = (names: LuckyNames, key: string, lang: FortuneYunshiLang): string =>
  (lang !== 'en-us' && names[key]?.[COLUMNS[lang]]) ||
  key.replaceAll('-', ' ').replace(/^./, (letter) => letter.toUpperCase());
