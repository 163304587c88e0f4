/*
 * Turns fortune values such as lucky signs and colours into short words in the reader's language.
 * A value is cut to its first item, then looked up in the table that the locale selects. Khmer has
 * entries for signs and colours and Thai for signs, while other locales get the cut value as it
 * came.
 */
import { hasForeignDynamicText, isKhmerLocale, KHMER_PENDING_SHORT_TEXT } from '@/i18n/khmer-text';

type Words = ReadonlyMap<string, string>;

/**
 * Keys stay in lower case, because the lookup lower-cases a value before it asks the map.
 */
export const KHMER_LUCKY_BOOST_VALUES: Words = new Map(
  Object.entries({
    aquarius: 'កុម្ភៈ',
    aries: 'មេសា',
    cancer: 'កក្កដា',
    capricorn: 'មករ',
    gemini: 'មិថុន',
    leo: 'សីហៈ',
    libra: 'តុលា',
    pisces: 'មីន',
    sagittarius: 'ធ្នូ',
    scorpio: 'វិច្ឆិកា',
    taurus: 'ឧសភា',
    virgo: 'កញ្ញា',
    black: 'ខ្មៅ',
    blue: 'ខៀវ',
    brown: 'ត្នោត',
    cyan: 'ខៀវបៃតង',
    gold: 'មាស',
    gray: 'ប្រផេះ',
    green: 'បៃតង',
    orange: 'ទឹកក្រូច',
    pink: 'ផ្កាឈូក',
    purple: 'ស្វាយ',
    red: 'ក្រហម',
    silver: 'ប្រាក់',
    white: 'ស',
    yellow: 'លឿង',
    'dark green': 'បៃតងចាស់',
    'deep green': 'បៃតងចាស់',
    狮子座: 'សីហៈ',
    天蝎座: 'វិច្ឆិកា',
    深绿色: 'បៃតងចាស់',
  }),
);

export const THAI_LUCKY_BOOST_VALUES: Words = new Map(
  Object.entries({
    aquarius: 'กุมภ์',
    aries: 'เมษ',
    cancer: 'กรกฎ',
    capricorn: 'มังกร',
    gemini: 'เมถุน',
    leo: 'สิงห์',
    libra: 'ตุล',
    pisces: 'มีน',
    sagittarius: 'ธนู',
    scorpio: 'พิจิก',
    taurus: 'พฤษภ',
    virgo: 'กันย์',
  }),
);

const LOCALIZED_KEYS = ['compatibleSign', 'cautionarySign', 'luckyColor', 'luckyAccessory'];

export const compactPrimaryValue = (value: string) => (value.split(/[、,，]/)[0] ?? '').trim();

export function getLuckyBoostValueMap(locale: string): Words | undefined {
  if (isKhmerLocale(locale)) return KHMER_LUCKY_BOOST_VALUES;
  return locale.toLowerCase().startsWith('th') ? THAI_LUCKY_BOOST_VALUES : undefined;
}

/** By the whole value, or else by the first of its Latin words that is known. */
export function resolveMappedLuckyBoostValue(value: string, map: Words): string | undefined {
  // The whole text goes first, so that "dark green" finds its own entry before "green" can win.
  // "Navy blue" misses as a whole and at "navy", then takes the entry for "blue" in the Khmer map.
  const key = value.trim().toLowerCase();
  return [key, ...(key.match(/[a-z]+/g) ?? [])].map((word) => map.get(word)).find(Boolean);
}

export function localizeLuckyBoostValue(key: string, value: string, locale: string): string {
  const primary = compactPrimaryValue(value);
  const map = getLuckyBoostValueMap(locale);
  if (!map || !LOCALIZED_KEYS.includes(key)) return primary;
  const isUnreadable = isKhmerLocale(locale) && hasForeignDynamicText(primary);
  // A Khmer miss that hasForeignDynamicText flags becomes the pending text. A Thai miss, such as a
  // colour, keeps the word it came with.
  return resolveMappedLuckyBoostValue(primary, map) ?? (isUnreadable ? KHMER_PENDING_SHORT_TEXT : primary);
}
