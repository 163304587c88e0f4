import {
  AsYouType,
  type CountryCode,
  getCountryCallingCode,
  isValidPhoneNumber,
} from 'libphonenumber-js/min';
import { PHONE_COUNTRY_NAMES } from './phone-country-names';

export interface PhoneCountry {
  iso2: string;
  dialCode: string;
  name: string;
  emoji: string;
}

// Trial numbers of the operations console belong to no country.
const TRIAL_NUMBERS: PhoneCountry = { iso2: 'ZZ', dialCode: '+999', name: 'Trial number', emoji: '🧪' };

const HOME_MARKETS = ['MY', 'SG', 'ID', 'TH', 'VN', 'KH', 'CN'];

const flagOf = (iso2: string) =>
  String.fromCodePoint(...Array.from(iso2, (letter) => 0x1f1a5 + letter.charCodeAt(0)));

const marketRank = ({ iso2 }: PhoneCountry) => HOME_MARKETS.indexOf(iso2) + 1 || 99;

const PHONE_COUNTRIES: readonly PhoneCountry[] = [
  ...Object.entries(PHONE_COUNTRY_NAMES)
    .map(([iso2, name]) => ({
      iso2,
      dialCode: `+${getCountryCallingCode(iso2 as CountryCode)}`,
      name,
      emoji: flagOf(iso2),
    }))
    .sort((a, b) => marketRank(a) - marketRank(b)),
  TRIAL_NUMBERS,
];

export const isRealCountry = (country: PhoneCountry): boolean => country !== TRIAL_NUMBERS;

export const findPhoneCountryByIso2 = (iso2: string): PhoneCountry | undefined =>
  PHONE_COUNTRIES.find((country) => country.iso2 === iso2);

export const DEFAULT_PHONE_COUNTRY = findPhoneCountryByIso2('MY') ?? TRIAL_NUMBERS;

const foldText = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

export function filterPhoneCountries(query: string): readonly PhoneCountry[] {
  const wanted = foldText(query.trim());
  if (!wanted) return PHONE_COUNTRIES;
  return PHONE_COUNTRIES.filter(
    ({ iso2, dialCode, name }) =>
      foldText(name).includes(wanted) || dialCode.includes(wanted) || iso2.toLowerCase() === wanted,
  );
}

const digitsOf = (text: string) => text.replace(/\D/g, '');

// Behind the calling code most people leave out the first zero. Read as a number that is dialled at home, a
// mobile number without it would look like a toll-free one.
function formatTyped({ dialCode }: PhoneCountry, text: string, typing: AsYouType): string {
  const formatted = typing.input(text);
  if (!/^[1-9]/.test(text)) return formatted;
  return new AsYouType()
    .input(dialCode + digitsOf(text))
    .slice(dialCode.length)
    .trim();
}

// A number pasted or filled in with the calling code of its own country, without that code.
function readNumber(country: PhoneCountry, text: string) {
  const typing = new AsYouType(country.iso2 as CountryCode);
  // A separator at the end could never be deleted: the next formatting would put it back.
  const formatted = formatTyped(country, text, typing).replace(/\D+$/, '');
  const number = typing.getNumber();
  const isOfCountry = `+${number?.countryCallingCode}` === country.dialCode;
  return {
    formatted,
    isOfCountry,
    nationalDigits: number && isOfCountry ? number.nationalNumber : digitsOf(text),
  };
}

export function isPhoneNumberValidForCountry(country: PhoneCountry, text: string): boolean {
  if (!isRealCountry(country)) return digitsOf(text) !== '';
  return readNumber(country, text).isOfCountry && isValidPhoneNumber(text, country.iso2 as CountryCode);
}

export const normalizePhoneDigitsForCountry = (country: PhoneCountry, text: string): string =>
  isRealCountry(country) ? readNumber(country, text).nationalDigits : digitsOf(text);

/** As the server is asked for it, such as "+60 123000001". */
export const requestNumberOf = (country: PhoneCountry, text: string): string =>
  `${country.dialCode} ${normalizePhoneDigitsForCountry(country, text)}`;

export function formatPhoneNumberForCountry(country: PhoneCountry, text: string): string {
  if (!isRealCountry(country)) return digitsOf(text);
  const { formatted, isOfCountry, nationalDigits } = readNumber(country, text);
  const repeatsDialCode = isOfCountry && formatted.startsWith('+');
  return repeatsDialCode ? readNumber(country, nationalDigits).formatted : formatted;
}
