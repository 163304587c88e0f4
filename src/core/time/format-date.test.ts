import { expect, it, vi } from 'vitest';
import { formatDate } from './format-date';

const DAY = { year: 'numeric', month: 'short', day: 'numeric' } as const;

it.each([
  ['th', DAY, '27 ธ.ค. 2026'],
  ['th', { year: 'numeric' }, '2026'],
  ['km', DAY, '27 ធ្នូ 2026'],
  ['zh-CN', DAY, '2026年12月27日'],
] as const)('writes a day as its readers do, in the years of the charts: %s', (locale, form, text) => {
  expect(formatDate(new Date(2026, 11, 27), locale, form)).toBe(text);
});

it('follows its reader into another time zone', () => {
  vi.useFakeTimers();
  vi.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-420);
  const noon = () => formatDate('2026-12-27T12:00Z', 'zh-CN', { timeStyle: 'short' });
  vi.stubEnv('TZ', 'Asia/Bangkok');
  expect(noon()).toBe('19:00');
  vi.stubEnv('TZ', 'Asia/Tokyo');
  vi.advanceTimersByTime(10_000);
  expect(noon()).toBe('21:00');
  vi.unstubAllEnvs();
  vi.restoreAllMocks();
  vi.useRealTimers();
});
