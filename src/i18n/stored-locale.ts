/*
 * Settles the locale the app starts in: the one in memory, else the stored one, else the system's
 * choice matched to a supported locale.
 */
import { getDeviceLocales, getRunningAppLocale } from '@/platform/app-info';
import { keyValueStore } from '@/platform/key-value-store';
import { type AppLocale, isAppLocale, resolveLocale } from './locales';

const STORAGE_KEY = 'app.locale';

let currentLocale: AppLocale | null = null;

export function getPreferredLocale(): AppLocale {
  // An empty answer is passed over like null. With no device locale either, `resolveLocale` gives
  // the fallback.
  return resolveLocale(getRunningAppLocale() || getDeviceLocales()[0]?.languageTag);
}

export function getStoredLocale(): AppLocale | null {
  const stored = keyValueStore.get(STORAGE_KEY);
  // A stored value that isn't supported counts as none, so `getInitialLocale` replaces it.
  return isAppLocale(stored) ? stored : null;
}

export function setStoredLocale(locale: AppLocale): void {
  keyValueStore.set(STORAGE_KEY, locale);
  currentLocale = locale;
}

// The device's language decides only until a locale is stored, which the first start does.
export function getInitialLocale(): AppLocale {
  if (currentLocale) return currentLocale;
  const stored = getStoredLocale();
  const locale = stored ?? getPreferredLocale();
  if (!stored) setStoredLocale(locale);
  currentLocale = locale;
  return locale;
}
