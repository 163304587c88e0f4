/*
 * Drives the real store with a mocked service and a fake clock, to check when a fortune is
 * fetched, served and dropped. The tests ask through the store's action and read through the
 * cache's selector. The store and the learned server time outlive a test, so they are reset around
 * each one.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { learnServerTime } from '@/core/time/server-time';
import { fetchBaziDailyFortune, fetchZodiacFortuneBundle } from './fortune.service';
import { selectCurrentFortune } from './fortune-cache';
import type { FortunePayload, FortunePeriod } from './fortune-payload';
import { useHomeFortuneStore } from './home-fortune.store';

// Vitest hoists this call above the imports, so the store already gets the mocks when it loads.
vi.mock('./fortune.service', () => ({ fetchBaziDailyFortune: vi.fn(), fetchZodiacFortuneBundle: vi.fn() }));

const MODE = 'eastern-fortune-telling';
const store = useHomeFortuneStore.getState;
const fortune = (summary: string) => ({ summary }) as FortunePayload;
const ensure = (period: FortunePeriod) =>
  store().ensureFortune(MODE, period, { id: 'lin' } as UserProfile, 'en');
const served = (period: FortunePeriod) =>
  selectCurrentFortune(store(), MODE, period, 'lin', 'en')?.payload.summary;

/** The server counts its days in UTC+8. */
const MIDNIGHT = Date.parse('2026-12-31T16:00:00Z');
const HOUR = 3_600_000;

beforeEach(() => {
  // Five seconds before the server's midnight, so that the 8000 ms of a case below cross it.
  vi.useFakeTimers({ now: MIDNIGHT - 5000 });
  vi.mocked(fetchBaziDailyFortune).mockReset().mockResolvedValue(fortune('today'));
  store().clearState();
});
afterEach(() => {
  // Told the device's own time, so that a difference learned in one test doesn't reach the next.
  learnServerTime(new Date().toUTCString());
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

it.each([
  ['the cache is cleared', () => store().clearProfileFortuneCache('lin')],
  ['midnight passes', () => vi.advanceTimersByTime(8000)],
])('asks once, and again when %s before the answer', async (_, meanwhile) => {
  // The second call finds the first one running and returns without a fetch.
  const asking = Promise.all([ensure('daily'), ensure('daily')]);
  meanwhile();
  await asking;
  // After a clear the answer is dropped. After midnight it is stored, but under the day that has
  // ended.
  expect(served('daily')).toBeUndefined();
  await ensure('daily');
  await ensure('daily');
  expect(served('daily')).toBe('today');
  // One fetch for the pair and one for the next call. The last call finds the entry in the cache.
  expect(fetchBaziDailyFortune).toHaveBeenCalledTimes(2);
});

it.each([
  ['in Los Angeles', 'America/Los_Angeles', 0],
  ['on Kiritimati', 'Pacific/Kiritimati', 0],
  ['whose clock is two days behind', 'Asia/Bangkok', -48 * HOUR],
  ['whose clock is ten hours ahead', 'Asia/Bangkok', 10 * HOUR],
])("serves the day's fortune until the server's midnight on a device %s", async (_, zone, ahead) => {
  vi.stubEnv('TZ', zone);
  const setTime = (server: number) => vi.setSystemTime(server + ahead);
  setTime(MIDNIGHT - 23 * HOUR);
  // The server's time is taught without `ahead`, which shifts only the device's clock.
  learnServerTime(new Date(MIDNIGHT - 23 * HOUR).toUTCString());
  await ensure('daily');
  setTime(MIDNIGHT - 60_000);
  expect(served('daily')).toBe('today');
  setTime(MIDNIGHT + 60_000);
  expect(served('daily')).toBeUndefined();
});

it('serves of a bundle only the periods that were asked for', async () => {
  for (const each of [fortune('first'), fortune('second')])
    vi.mocked(fetchZodiacFortuneBundle).mockResolvedValueOnce({
      daily: each,
      weekly: each,
      monthly: each,
      annual: each,
    });
  await ensure('weekly');
  expect(served('monthly')).toBeUndefined();
  await ensure('monthly');
  // Had the first answer filled the month too, the second call wouldn't have fetched, and both
  // would be "first".
  expect([served('weekly'), served('monthly')]).toEqual(['first', 'second']);
});
