/*
 * Turns written terms into term keys and picks the label of a term for a locale. The maps are
 * built once, at import, from the alias and label tables. Text is normalised before it is
 * compared, first with the aliases and then, in the wider lookup, with the labels of every column.
 */
import { type AppLocale, resolveLocale } from '@/i18n';
import { ALIASES } from './aliases';
import { FULL_LABELS, LABEL_COLUMNS, type Label, type TermKey } from './labels';

export const STEMS = '甲乙丙丁戊己庚辛壬癸';
export const BRANCHES = '子丑寅卯辰巳午未申酉戌亥';
export const CJK = /[\u3400-\u9fff]/;

const TERMS = Object.keys(FULL_LABELS) as TermKey[];
/**
 * Lookups ask with normalised text, so an alias is found only if it is written in lower case with
 * single spaces. Of two terms with the same alias, the later one wins.
 */
export const ALIAS_TERMS = new Map(
  TERMS.flatMap((key) => ALIASES[key].map((alias) => [alias, key] as const)),
);

const romanise = (characters: string) =>
  new Map(
    TERMS.filter((key) => characters.includes(FULL_LABELS[key][0])).map((key) => [
      FULL_LABELS[key][1].toLowerCase(),
      key,
    ]),
  );
export const ROMANISED_STEMS = romanise(STEMS);
export const ROMANISED_BRANCHES = romanise(BRANCHES);

export const normalizeBaziDisplayLocale = (tag?: string): AppLocale => resolveLocale(tag);

/**
 * A locale without a column has index -1, which reads undefined, so the first label stands in.
 */
export const inLocale = (label: Label, locale: AppLocale) => label[LABEL_COLUMNS.indexOf(locale)] ?? label[0];

export const normalizeAlias = (text: string) =>
  text
    .trim()
    .toLowerCase()
    .replace(/[_\s-]+/g, ' ');

export const lookupTerm = (text: string) => ALIAS_TERMS.get(normalizeAlias(text));

export const lookupTermAcrossLabels = (text: string) =>
  lookupTerm(text) ??
  TERMS.find((key) => FULL_LABELS[key].some((label) => normalizeAlias(label) === normalizeAlias(text)));

/**
 * Relies on the order of FULL_LABELS: the terms from biJian to zhengCai must stay in one run.
 */
const TEN_GODS = TERMS.slice(TERMS.indexOf('biJian'), TERMS.indexOf('zhengCai') + 1);

export function normalizeBaziTenGodKey(value?: string | null): string | null {
  const key = lookupTermAcrossLabels(value ?? '');
  return key && TEN_GODS.includes(key) ? FULL_LABELS[key][0] : null;
}
