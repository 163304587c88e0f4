/*
 * Picks the country the phone field starts with: first from the device's regions, then from its
 * languages, then the one remembered from before, and last the default.
 */
import type { AppLanguage } from '@orlavo/shared-types/locales';
import { getDeviceLocales } from '@/platform/app-info';
import { keyValueStore } from '@/platform/key-value-store';
import {
  DEFAULT_PHONE_COUNTRY,
  findPhoneCountryByIso2,
  isRealCountry,
  type PhoneCountry,
} from './phone-countries';

const STORAGE_KEY = 'auth.selected-phone-country';

const COUNTRY_BY_LANGUAGE: Record<string, string | undefined> = {
  zh: 'CN',
  ms: 'MY',
  th: 'TH',
  km: 'KH',
  en: 'US',
  // Theirs is the remembered one.
  id: undefined,
  vi: undefined,
} satisfies Record<AppLanguage, string | undefined>;

/**
 * Keeps the trial entry from being picked by a device setting. The remembered country is looked up
 * without this check, so it can be the trial one.
 */
function findRealCountry(iso2: string | null | undefined): PhoneCountry | undefined {
  const country = iso2 ? findPhoneCountryByIso2(iso2) : undefined;
  return country && isRealCountry(country) ? country : undefined;
}

function resolveDevicePhoneCountry(): PhoneCountry | undefined {
  const locales = getDeviceLocales();
  // Every region comes before any language: "th" without a region followed by "en-SG" tries SG
  // before TH.
  const candidates = [
    ...locales.map(({ regionCode }) => regionCode),
    ...locales.map(
      ({ languageTag }) => COUNTRY_BY_LANGUAGE[languageTag.toLowerCase().split('-', 1)[0] ?? ''],
    ),
  ];
  return candidates.map(findRealCountry).find(Boolean);
}

export const resolveInitialPhoneCountry = (): PhoneCountry =>
  resolveDevicePhoneCountry() ??
  findPhoneCountryByIso2(keyValueStore.get(STORAGE_KEY) ?? '') ??
  DEFAULT_PHONE_COUNTRY;

export const rememberPhoneCountry = ({ iso2 }: PhoneCountry): void => keyValueStore.set(STORAGE_KEY, iso2);
