import type { AppInfo, DeviceLocale } from './types';

// The server and its contracts know phones only, so the browser build speaks as an Android app.
export const appInfo: AppInfo = {
  platform: 'android',
  applicationId: 'tech.orlavo.app',
  version: '1.0.0',
  buildNumber: '1',
  deviceMaker: 'Browser',
  osVersion: '14',
};

export function getDeviceLocales(): DeviceLocale[] {
  // Unit tests have no browser.
  const { languages, language } = globalThis.navigator ?? {};
  const tags = languages?.length ? languages : [language || 'en'];
  return tags.map((languageTag) => ({ languageTag, regionCode: regionOf(languageTag) }));
}

export const getRunningAppLocale = (): string | null => null;

function regionOf(languageTag: string): string | null {
  try {
    return new Intl.Locale(languageTag).region ?? null;
  } catch {
    return null;
  }
}
