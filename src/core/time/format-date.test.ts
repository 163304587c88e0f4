import { expect, it, vi } from 'vitest';
import { formatDate } from './format-date';

it.each([
  ['th', '27 ธ.ค. 2026'],
  ['km', '27 ធ្នូ 2026'],
  ['zh-CN', '2026年12月27日'],
])('writes a day as its readers do, in the years of the charts: %s', (locale, text) => {
  expect(
    formatDate(new Date(2026, 11, 27), locale, { year: 'numeric', month: 'short', day: 'numeric' }),
  ).toBe(text);
});

it('follows its reader into another time zone', () => {
  const noon = () => formatDate('2026-12-27T12:00Z', 'zh-CN', { timeStyle: 'short' });
  vi.stubEnv('TZ', 'Asia/Bangkok');
  expect(noon()).toBe('19:00');
  vi.stubEnv('TZ', 'Asia/Tokyo');
  expect(noon()).toBe('21:00');
  vi.unstubAllEnvs();
});
