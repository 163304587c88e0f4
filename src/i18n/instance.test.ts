/*
 * Checks the shared i18n instance against real catalogs: plurals, fallback, inserted values, late
 * additions, speed and the language of a first visit. The tests share one instance, so a test that
 * changes its language has to change it back. The last one builds a fresh instance instead.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { appI18n } from './instance';
import { loadCatalogs } from './resources';

beforeAll(async () => {
  // Lookups below that pass no lng expect English, whatever language the test machine prefers.
  await appI18n.changeLanguage('en');
  await loadCatalogs('zh-CN');
  await loadCatalogs('ms');
  await loadCatalogs('th');
});

/**
 * The part before the colon is the namespace, and the dots walk down the nested keys. Given a
 * count, i18next adds a plural suffix to the last key.
 */
const ORDERS = 'master:masterIncomeDetails.services.textChat.orders';

// English needs two forms, and 0 takes the plural one: "0 Orders" but "1 Order".
test.each([
  ['en', 0, '0 Orders'],
  ['en', 1, '1 Order'],
  ['en', 5, '5 Orders'],
  ['zh-CN', 0, '0 笔订单'],
  ['zh-CN', 1, '1 笔订单'],
  ['zh-CN', 5, '5 笔订单'],
  ['th', 1, '1 รายการ'],
])('counts in %s: %i', (lng, count, text) => {
  expect(appI18n.t(ORDERS, { lng, count })).toBe(text);
});

test('shows a text that a language lacks in English', () => {
  // The ms catalogs are loaded by now, so this falls back for a single text; the fr case below has
  // had nothing loaded here.
  expect(appI18n.t('cancel', { lng: 'ms' })).toBe('Cancel');
  expect(appI18n.t('cancel', { lng: 'fr' })).toBe('Cancel');
});

// The key comes back without its namespace, and a default still gets its values filled in.
test('answers a missing text with its key, or with the given default', () => {
  // @ts-expect-error No catalog has this key.
  expect(appI18n.t('party:nowhere.to.be.found')).toBe('nowhere.to.be.found');
  // @ts-expect-error No catalog has this key.
  expect(appI18n.t('party:nowhere', { defaultValue: 'Hello {{name}}', name: 'Lin' })).toBe('Hello Lin');
});

test('puts values in as they are but for what would turn the words around them, and keeps a placeholder without a value', () => {
  // Holds nesting syntax, HTML and a replacement pattern, each of which would change the result if
  // it were interpreted.
  const name = '$t(common:cancel) <b>$&</b>';
  expect(appI18n.t('follow:actions.messageUser', { name })).toBe(`Message ${name}`);
  // U+202E reverses the direction of the text after it, so it must not reach the message.
  expect(appI18n.t('follow:actions.messageUser', { name: '\u202Enil' })).toBe('Message nil');
  // No value is passed at all, so the placeholder stays visible.
  expect(appI18n.t('reports:unlocked')).toBe('{{count}} unlocked');
});

test('groups numbers alike in every language', () => {
  for (const lng of ['en', 'zh-CN', 'th'])
    expect(appI18n.t('reports:accessibility.price', { lng, coins: 12840 })).toContain('12,840 ');
});

test('finds texts that a feature adds later, also after the language has changed', async () => {
  // The two flags merge deeply and overwrite existing keys.
  appI18n.addResourceBundle('en', 'livePk', { start: 'Start' }, true, true);
  appI18n.addResourceBundle('zh-CN', 'livePk', { start: '开始' }, true, true);
  await appI18n.changeLanguage('zh-CN');
  // @ts-expect-error No catalog has this key.
  expect(appI18n.t('livePk:start')).toBe('开始');
  // The ordinary catalogs must follow the language change as well, not just the added bundle.
  expect(appI18n.t('auth:loginPhone.continue')).toBe('继续');
  // Also puts the shared instance back to English for the tests that follow.
  await appI18n.changeLanguage('en');
  // @ts-expect-error No catalog has this key.
  expect(appI18n.t('livePk:start')).toBe('Start');
});

test('looks up a thousand texts in no time that anyone could feel', () => {
  const measure = () => {
    const start = performance.now();
    // The changing value makes each round fill in a new text. The limit of 50 ms per thousand
    // allows 0.05 ms for one lookup.
    for (let index = 0; index < 1000; index += 1) appI18n.t('auth:loginOtp.resendWait', { seconds: index });
    return performance.now() - start;
  };
  // The rest of the machine may hold up some of the rounds.
  expect(Math.min(...Array.from({ length: 10 }, measure))).toBeLessThan(50);
});

test('knows the language of a visit by itself once its texts are there', async () => {
  // The instance picks its language while its module loads, so the reset and the stub must both
  // come before the imports below.
  vi.resetModules();
  vi.stubGlobal('navigator', { languages: ['km-KH'] });
  const { loadFirstVisitTexts } = await import('./first-visit');
  // This resolves even when loading fails, so a failure shows only in the language checked next.
  await loadFirstVisitTexts();
  // With no reset in between, this import yields the same instance that first-visit used.
  expect((await import('./instance')).appI18n.resolvedLanguage).toBe('km');
});
