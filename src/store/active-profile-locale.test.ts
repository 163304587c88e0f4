import { expect, test } from 'vitest';
import { getActiveProfileLocale } from './active-profile-locale';

test.each([
  [{ resolvedLanguage: 'zh-Hant-TW', i18nLanguage: 'th' }, 'zh-CN'],
  [{ resolvedLanguage: 'ZH-CN' }, 'zh-CN'],
  [{ i18nLanguage: 'id-ID', storeLocale: 'en' }, 'id'],
  [{ storeLocale: 'k' }, 'km'],
  [{ storeLocale: 'in' }, 'en'],
  [{ resolvedLanguage: '', storeLocale: 'ms' }, 'en'],
  [{}, 'en'],
])('%j is shown in %s', (sources, locale) => {
  expect(getActiveProfileLocale(sources)).toBe(locale);
});
