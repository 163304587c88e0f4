/*
 * Checks how a language tag becomes one of the app's locales, and how the first locale is chosen
 * and kept.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { resolveLocale } from './locales';

// Case, underscores, regions and extensions do not matter. Blank or unsupported tags give English.
test.each([
  [undefined, 'en'],
  ['  ', 'en'],
  ['zh', 'zh-CN'],
  ['zh_Hant_HK', 'zh-CN'],
  ['EN-us', 'en'],
  ['ms_MY', 'ms'],
  ['th-TH-u-nu-thai', 'th'],
  ['pt-BR', 'en'],
])('%s is shown in %s', (tag, locale) => {
  expect(resolveLocale(tag)).toBe(locale);
});

/**
 * Hoisted because vi.mock is moved above the imports and its factories need this object.
 */
const device = vi.hoisted(() => ({ stored: null as string | null, languageTag: 'th-TH' }));

vi.mock('@/platform/key-value-store', () => ({
  keyValueStore: {
    get: () => device.stored,
    set: (_key: string, value: string) => {
      device.stored = value;
    },
  },
}));
vi.mock('@/platform/app-info', () => ({
  getRunningAppLocale: () => null,
  getDeviceLocales: () => [{ languageTag: device.languageTag, regionCode: null }],
}));

beforeEach(() => vi.resetModules());

// A stored value must match a locale exactly: "zh-cn" is passed over for the device's Thai.
test.each([
  { stored: null, locale: 'th' },
  { stored: 'zh-CN', locale: 'zh-CN' },
  { stored: 'zh-cn', locale: 'th' },
  { stored: 'fr', locale: 'th' },
])('starts in $locale when "$stored" is stored on a Thai device', async ({ stored, locale }) => {
  device.stored = stored;
  const { getInitialLocale } = await import('./stored-locale');
  expect(getInitialLocale()).toBe(locale);
  expect(device.stored).toBe(locale);

  // A later change of the device's language must not alter the locale already chosen.
  device.languageTag = 'vi-VN';
  expect(getInitialLocale()).toBe(locale);
  device.languageTag = 'th-TH';
});
