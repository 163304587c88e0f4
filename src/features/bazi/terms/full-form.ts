/*
 * Translates chart texts into their full wording for a locale. Rules that recognise a whole text,
 * such as a date, a luck duration, a lunar day or a pillar, are tried first, and undefined means
 * that a rule does not apply. If none answers, known terms are replaced one by one inside the
 * text. The lookup maps and patterns are built once at load from the label and alias tables, and
 * the compact form reuses the phrase and lunar day rules.
 */
import { formatLunarDayCn, formatLunarMonthCn } from '@/features/user-profile/public/lunar-labels';
import type { AppLocale } from '@/i18n';
import { FULL_LABELS, type Label, type TermKey } from './labels';
import {
  ALIAS_TERMS,
  BRANCHES,
  inLocale,
  lookupTerm,
  normalizeBaziDisplayLocale,
  ROMANISED_BRANCHES,
  ROMANISED_STEMS,
  STEMS,
} from './lookup';

/**
 * Label slots run Chinese, English, Malay, Indonesian, Thai, Vietnamese, Khmer.
 */
const PHRASES = new Map<string, Label>([
  [
    '后交运',
    ['后交运', 'luck changes', 'nasib bertukar', 'nasib berganti', 'เปลี่ยนรอบดวง', 'giao vận', 'ប្តូរវដ្ត'],
  ],
]);
/**
 * The leading space separates the word from the term it is appended to; Chinese needs none.
 */
const PATTERN: Label = ['格', ' Pattern', ' Pattern', ' Pattern', ' รูปแบบ', ' Cách', ' គំរូ'];
const AGE: Label = ['岁', ' yrs', ' thn', ' thn', ' ปี', ' tuổi', ' ឆ្នាំ'];
/**
 * Used as replacement strings: $1 to $3 are years, months and days, and '$&' puts the whole match
 * back, leaving Chinese unchanged.
 */
const LUCK_START: Label = [
  '$&',
  'Luck starts after $1y $2m $3d',
  'Nasib bermula selepas $1 thn $2 bln $3 hari',
  'Nasib mulai setelah $1 thn $2 bln $3 hari',
  'เริ่มดวงหลัง $1 ปี $2 เดือน $3 วัน',
  'Khởi vận sau $1 năm $2 tháng $3 ngày',
  'ចាប់ផ្តើមវដ្តក្រោយ $1 ឆ្នាំ $2 ខែ $3 ថ្ងៃ',
];

const DIGITS = [...'一二三四五六七八九'];
const numbered = (names: string[], first: number) =>
  names.map((name, index) => [name, first + index] as const);
/**
 * decade('廿', 20) gives 廿 = 20, 廿一 = 21 and so on up to 廿九 = 29.
 */
const decade = (prefix: string, first: number) =>
  numbered([prefix, ...DIGITS.map((digit) => prefix + digit)], first);
const LUNAR_DAYS = new Map([
  ...numbered(DIGITS, 1),
  ...decade('十', 10),
  ...decade('二十', 20),
  ...decade('廿', 20),
  ['三十', 30],
  ['卅', 30],
]);
/**
 * The string runs from 正 = 1 through 十 = 10 to 冬 = 11 and 腊 = 12; other spellings of the last two
 * follow.
 */
const LUNAR_MONTHS = new Map([
  ...numbered([...'正二三四五六七八九十冬腊'], 1),
  ['十一', 11],
  ['十二', 12],
  ['臘', 12],
]);
/**
 * Captures the two-character year, the leap mark, month, day and hour, as in 庚午年 二月十一日 巳时.
 */
const LUNAR_DATE =
  /^(..)年\s*(闰?)(正|[一二三四五六七八九十冬腊臘]+)月\s*(初[一二三四五六七八九十]|[十廿][一二三四五六七八九]?|[二三]十|卅)日\s*(.)[时時]$/u;
const RELATION = new RegExp(`^([${STEMS}${BRANCHES}]+)([合冲])$`);
/**
 * Either three or more branches, or one stem followed by one branch.
 */
const PILLAR = new RegExp(`^(?:[${BRANCHES}]{3,}|[${STEMS}][${BRANCHES}])$`);
/**
 * Single characters from this list are kept out of replacement inside running text, though a whole
 * text can still match them by lookup. Longer aliases go first, so a short one cannot break up a
 * longer one that contains it.
 */
const FREE_ALIASES = [...ALIAS_TERMS]
  .filter(([alias]) => alias.length > 1 || !'比劫食伤枭印杀官才财'.includes(alias))
  .sort(([one], [other]) => other.length - one.length);

type Rule = (text: string, locale: AppLocale) => string | undefined;

const labelOf = (key: TermKey | undefined, locale: AppLocale) => key && inLocale(FULL_LABELS[key], locale);
const spell = (characters: string, locale: AppLocale) =>
  [...characters].map((one) => labelOf(lookupTerm(one), locale)).join('');

export const localizePhrase: Rule = (text, locale) => {
  const label = PHRASES.get(text);
  return label && inLocale(label, locale);
};

/**
 * Strips a leading 初, so 三 and 初三 are both day 3. There is no locale parameter: the day label is
 * Chinese for all readers.
 */
export function localizeChineseLunarDay(text: string) {
  const day = LUNAR_DAYS.get(text.replace(/^初/, ''));
  return day ? formatLunarDayCn(day) : undefined;
}

const localizeChineseDateTime: Rule = (text, locale) => {
  const match = /^(\d{4})年(\d\d?)月(\d\d?)日\s*(\d\d?)时(\d\d?)分(?:(\d\d?)秒)?$/.exec(text);
  if (!match || locale === 'zh-CN') return;
  // Seconds are optional and drop out when absent: 1990年3月7日 9时5分 becomes "1990-03-07 09:05".
  const parts = match
    .slice(1)
    .filter(Boolean)
    .map((part) => part.padStart(2, '0'));
  return `${parts.slice(0, 3).join('-')} ${parts.slice(3).join(':')}`;
};

const localizeChineseLuckDuration: Rule = (text, locale) => {
  // 3年2个月5天后起运 becomes "Luck starts after 3y 2m 5d" in English.
  const form = /^(\d+)年(\d+)个?月(\d+)天后?起运$/;
  return form.test(text) ? text.replace(form, inLocale(LUCK_START, locale)) : undefined;
};

const localizeChineseTransitionTime: Rule = (text, locale) => {
  // 2031-04-05后交运 becomes "2031-04-05 luck changes" in English.
  const time = /^(\d{4}-\d\d-\d\d(?: \d\d:\d\d:\d\d)?)后交运$/.exec(text)?.[1];
  return time && locale !== 'zh-CN' ? `${time} ${localizePhrase('后交运', locale)}` : undefined;
};

const localizeChineseLunarDate: Rule = (text, locale) => {
  const [, year, leap, month = '', day = '', hour] = LUNAR_DATE.exec(text) ?? [];
  if (!year) return;
  // Returning the text rather than undefined keeps later rules from altering a Chinese date. In
  // other locales month and day are put into one standard Chinese spelling, while year and hour
  // stay as written.
  if (locale === 'zh-CN') return text;
  const number = LUNAR_MONTHS.get(month);
  const monthLabel = number ? formatLunarMonthCn(number, Boolean(leap)) : `${leap}${month}月`;
  return `${year}年 ${monthLabel}${localizeChineseLunarDay(day)}日 ${hour}时`;
};

const localizeChineseRelationLabel: Rule = (text, locale) => {
  const [, characters, relation = ''] = RELATION.exec(text) ?? [];
  return characters && spell(characters, locale) + (localizePhrase(relation, locale) ?? relation);
};

const localizePillarLabel: Rule = (text, locale) => {
  if (PILLAR.test(text)) return spell(text, locale);
  // Romanised pillars are two capitalised syllables, such as "JiaZi". The first must be a stem and
  // the second a branch, or the rule gives no answer.
  const [, first = '', second = ''] = /^([A-Z][a-z]+)([A-Z][a-z]+)$/.exec(text) ?? [];
  const stem = labelOf(ROMANISED_STEMS.get(first.toLowerCase()), locale);
  const branch = labelOf(ROMANISED_BRANCHES.get(second.toLowerCase()), locale);
  return stem && branch && stem + branch;
};

/**
 * Latin aliases match whole words in any case. A single Chinese character matches only without
 * Chinese neighbours, so it is not replaced inside a longer word; longer Chinese aliases match
 * anywhere.
 */
function patternOf(alias: string) {
  if (/^[a-z ]+$/.test(alias)) return new RegExp(`\\b${alias}\\b`, 'gi');
  return new RegExp(alias.length > 1 ? alias : `(?<![\u3400-\u9fff])${alias}(?![\u3400-\u9fff])`, 'g');
}
const REPLACEMENTS = [
  ...PHRASES,
  ...FREE_ALIASES.map(([alias, key]) => [alias, FULL_LABELS[key]] as const),
].map(([alias, label]) => ({ pattern: patternOf(alias), label }));

/**
 * Each replacement works on the result of the one before, so the order of the list counts. A final
 * 格 is turned into the pattern word last, after the term in front of it.
 */
const replaceKnownTerms = (text: string, locale: AppLocale) =>
  REPLACEMENTS.reduce(
    (left, { pattern, label }) => left.replace(pattern, inLocale(label, locale)),
    text,
  ).replace(/格$/, inLocale(PATTERN, locale));

/**
 * Without a locale, or for blank text, the value comes back untrimmed, and null becomes empty
 * text. Exact lookups stand before the piecewise replacement, which always yields a text and so
 * must stay last.
 */
export function localizeBaziDisplayText(value?: string | null, tag?: string): string {
  const text = value?.trim();
  if (!text || !tag?.trim()) return value ?? '';
  const locale = normalizeBaziDisplayLocale(tag);
  return (
    localizeChineseDateTime(text, locale) ??
    localizeChineseLuckDuration(text, locale) ??
    localizeChineseTransitionTime(text, locale) ??
    localizeChineseLunarDate(text, locale) ??
    localizeChineseLunarDay(text) ??
    localizeChineseRelationLabel(text, locale) ??
    labelOf(lookupTerm(text), locale) ??
    localizePhrase(text, locale) ??
    localizePillarLabel(text, locale) ??
    replaceKnownTerms(text, locale)
  );
}

/**
 * Age 0 is a real age and gives "0 yrs" in English; null, undefined and blank text give "--".
 */
export function localizeBaziAgeLabel(age?: number | string | null, tag?: string): string {
  const text = String(age ?? '').trim();
  return text ? text + inLocale(AGE, normalizeBaziDisplayLocale(tag)) : '--';
}
