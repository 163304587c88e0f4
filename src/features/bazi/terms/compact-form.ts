/*
 * Shortens chart terms to labels that fit narrow cells. A text runs through a chain of rules, and
 * the first that gives an answer wins: lunar day, sequence of stems and branches, mixed lunar
 * forms, fixed phrase, known term. Whatever is left is put into its full form and cut. A rule
 * returns undefined to pass the text on. The stem and branch variants first ask their own table of
 * romanised names and then join the general path.
 */
import type { AppLocale } from '@/i18n';
import { localizeBaziDisplayText, localizeChineseLunarDay, localizePhrase } from './full-form';
import { COMPACT_LABELS, FULL_LABELS, type Label, type TermKey } from './labels';
import {
  BRANCHES,
  CJK,
  inLocale,
  lookupTerm,
  lookupTermAcrossLabels,
  normalizeAlias,
  normalizeBaziDisplayLocale,
  ROMANISED_BRANCHES,
  ROMANISED_STEMS,
  STEMS,
} from './lookup';

const BRANCH_WORD: Label = ['', 'Branch', 'Bu', 'Bu', 'กิ่ง', 'Chi', 'សាខា'];
const DAY_WORD: Label = ['初', 'Day ', 'Hari ', 'Hari ', 'วันที่ ', 'Ngày ', 'ថ្ងៃទី '];
const MONTH: Label = ['#月', 'M#', 'Bln #', 'Bln #', 'ด.#', 'Th.#', 'ខែ#'];
/**
 * The position plus one is the month number.
 */
const ORDINALS = 'First Second Third Fourth Fifth Sixth Seventh Eighth Ninth Tenth Eleventh Twelfth'.split(
  ' ',
);
/**
 * Characters kept of each term when several are joined. Locales not listed keep the whole label.
 */
const SEQUENCE_LENGTHS: Partial<Record<AppLocale, number>> = { en: 2, ms: 2, id: 2, vi: 3 };
const CHARACTERS = new RegExp(`^[${STEMS}${BRANCHES}]{2,}$`);

/**
 * Spreading splits by code point, so a surrogate pair is not torn apart.
 */
const cut = (text: string, length: number) => [...text].slice(0, length).join('');

function compactLabelOf(key: TermKey | undefined, locale: AppLocale) {
  const label = key && COMPACT_LABELS[key];
  return label && inLocale(label, locale);
}

/**
 * Brackets, commas and spaces become single spaces first. Chinese text keeps three characters,
 * several words shrink to at most three initials, and a single word keeps four letters: "Great
 * Virtue Star" gives "GVS" and "Nobleman" gives "Nobl".
 */
function compactUnknownDisplayText(value: string) {
  const text = value.replace(/[【】[\]（）(),，、\s]+/g, ' ').trim();
  if (CJK.test(text)) return cut(text, 3);
  const words = text.split(' ');
  return words.length > 1 ? cut(words.map((word) => cut(word, 1)).join(''), 3) : cut(text, 4);
}

function splitSequence(text: string) {
  if (CHARACTERS.test(text)) return [...text].map(lookupTerm);
  const words = text.match(/[A-Z][a-z]+/g) ?? [];
  // The capitalised words must account for the whole text apart from separators. "Jia-Zi" passes,
  // but "JiaZi3" leaves a 3 over and is no sequence.
  if (words.join('') !== text.replace(/[\s·-]/g, '')) return [];
  return words.map(
    (word) => ROMANISED_STEMS.get(word.toLowerCase()) ?? ROMANISED_BRANCHES.get(word.toLowerCase()),
  );
}

function localizeCompactTermSequence(text: string, locale: AppLocale) {
  const keys = splitSequence(text);
  // One unknown member rejects the whole sequence, so no partial label comes out.
  if (keys.length === 0 || keys.includes(undefined)) return;
  return keys
    .map((key) => cut(compactLabelOf(key, locale) ?? '', SEQUENCE_LENGTHS[locale] ?? Infinity))
    .join('');
}

function localizeCompactMixedLunarMonth(text: string, locale: AppLocale) {
  // Text that follows 初 without spaces or Chinese characters is kept as it stands: "初Day5" gives
  // "Day5".
  if (/^初[^\s\u3400-\u9fff]+$/.test(text)) return text.slice(1);
  const day = /^初(?:Day|Hari|วันที่|Ngày|Tháng|เดือน|Month)?\s*(\d\d?)$/.exec(text)?.[1];
  if (day) {
    // Number drops a leading zero, so "初Hari 05" becomes "Day 5" in English. Khmer gets its own
    // digits.
    const number = String(Number(day));
    return (
      inLocale(DAY_WORD, locale) +
      (locale === 'km' ? number.replace(/\d/g, (digit) => '០១២៣៤៥៦៧៨៩'.charAt(Number(digit))) : number)
    );
  }
  // "Third Lunar Month" has index 2 and becomes month 3, "M3" in English. No match gives -1 + 1 =
  // 0, which counts as no answer.
  const month = ORDINALS.indexOf(/^初?(\w+) Lunar Month$/.exec(text)?.[1] ?? '') + 1;
  return month ? inLocale(MONTH, locale).replace('#', String(month)) : undefined;
}

export function localizeBaziCompactDisplayText(value?: string | null, tag?: string): string {
  const text = value?.trim();
  if (!text) return value ?? '';
  // Without a locale no translation is tried and the text is only cut.
  if (!tag?.trim()) return compactUnknownDisplayText(text);
  const locale = normalizeBaziDisplayLocale(tag);
  // Handles a Chinese stem character followed by a translated word for branch: "干 Bu" becomes "Gan
  // Chi" in Vietnamese.
  if (locale !== 'zh-CN' && /^[干甘]\s*(Bu|Branch|Cabang|Cawangan|Chi|กิ่ง|សាខា)$/i.test(text))
    return `Gan ${inLocale(BRANCH_WORD, locale)}`;
  return (
    localizeChineseLunarDay(text) ??
    localizeCompactTermSequence(text, locale) ??
    localizeCompactMixedLunarMonth(text, locale) ??
    localizePhrase(text, locale) ??
    compactLabelOf(lookupTermAcrossLabels(text), locale) ??
    compactUnknownDisplayText(localizeBaziDisplayText(text, tag))
  );
}

export const localizeBaziCompactDisplayValues = (values?: readonly string[], tag?: string) =>
  values?.map((value) => localizeBaziCompactDisplayText(value, tag));

/**
 * A spelling such as "wu" names both a stem and a branch, so the table of the expected kind is
 * asked before the general lookup.
 */
const structured =
  (romanised: Map<string, TermKey>) =>
  (value?: string | null, tag?: string): string => {
    const text = value?.trim();
    if (!text) return '';
    const key = romanised.get(normalizeAlias(text)) ?? lookupTermAcrossLabels(text);
    if (!key) return localizeBaziCompactDisplayText(text, tag);
    // A term without a compact label falls back to its full Chinese one.
    return compactLabelOf(key, normalizeBaziDisplayLocale(tag)) ?? FULL_LABELS[key][0];
  };

export const localizeBaziCompactStem = structured(ROMANISED_STEMS);
export const localizeBaziCompactBranch = structured(ROMANISED_BRANCHES);
