/*
 * Checks which language the live rooms start in and how they follow the app's language.
 */
import { beforeEach, expect, test, vi } from 'vitest';

const device = vi.hoisted(() => ({ getLocales: (): { languageTag: string }[] => [] }));
vi.mock('@/platform/app-info', () => ({ getDeviceLocales: () => device.getLocales() }));

// The device's language is read once, while the module loads, so each test needs a fresh copy.
beforeEach(() => vi.resetModules());

const load = () => import('./instance');

test.each([
  ['zh-Hant-TW', 'zh'],
  ['en-GB', 'en'],
  ['fr-FR', 'en'],
])('a device in %s starts in %s', async (languageTag, language) => {
  device.getLocales = () => [{ languageTag }];
  const { kitI18n } = await load();
  // Chinese texts load on demand, and the language changes only after they arrive.
  await vi.waitFor(() => expect(kitI18n.language).toBe(language));
});

test('starts in English when the device names no language', async () => {
  device.getLocales = () => {
    throw new Error('No locales');
  };
  expect((await load()).kitI18n.t('common.cancel')).toBe('Cancel');
});

test('speaks the language that the app speaks, and puts the values where that language has them', async () => {
  const { kitI18n, setKitLanguage } = await load();
  // The markup in the gift's name must come out as it went in, not escaped.
  const gift = { gift: '<b>Rose</b>', count: 3, receiver: 'Lin' };
  expect(kitI18n.t('anchor.giftTo', gift)).toBe('Sent <b>Rose</b> x3 to Lin');
  await setKitLanguage('zh-CN');
  expect(kitI18n.t('anchor.giftTo', gift)).toBe('送给Lin<b>Rose</b> x3');
});
