/*
 * Runs typed and pasted numbers through formatting, then feeds the formatted text to the digit and
 * validity checks, as a field holding its own formatted value would. A second test covers the
 * country search.
 */
import { expect, it } from 'vitest';
import {
  filterPhoneCountries,
  findPhoneCountryByIso2,
  formatPhoneNumberForCountry,
  isPhoneNumberValidForCountry,
  normalizePhoneDigitsForCountry,
  type PhoneCountry,
} from './phone-countries';

it.each([
  ['MY', '0123456789', '012-345 6789', '123456789', true],
  ['MY', '+60123456789', '12 345 6789', '123456789', true],
  ['MY', '177001122', '17 700 1122', '177001122', true],
  ['MY', '+8613800138000', '+86 138 0013 8000', '8613800138000', false],
  ['MY', '012', '012', '12', false],
  // A closing bracket would come back with every attempt to delete it.
  ['US', '(213', '(213', '213', false],
  ['IT', '0612345678', '06 1234 5678', '0612345678', true],
  ['ZZ', '12 34', '1234', '1234', true],
])('reads a number of %s: %s', (iso2, text, formatted, digits, isValid) => {
  const country = findPhoneCountryByIso2(iso2) as PhoneCountry;
  expect(formatPhoneNumberForCountry(country, text)).toBe(formatted);
  // The home zero goes for Malaysia, 012-345 6789 giving 123456789, but stays for Italy, where it
  // is part of the number.
  expect(normalizePhoneDigitsForCountry(country, formatted)).toBe(digits);
  expect(isPhoneNumberValidForCountry(country, formatted)).toBe(isValid);
});

it('finds a country by its name, calling code or letters', () => {
  const names = (query: string) => filterPhoneCountries(query).map(({ name }) => name);
  expect(names(' COTE ')).toEqual(["Côte d'Ivoire"]);
  expect(names('+855')).toEqual(['Cambodia']);
  // Other names containing "th" match too, but Thailand is a home market and ranks before them.
  expect(names('th')[0]).toBe('Thailand');
});
