import type { UserProfile } from '@orlavo/shared-types/profile';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fetchBaziDailyFortune, fetchZodiacFortuneBundle } from './fortune.service';
import { selectCurrentFortune } from './fortune-cache';
import type { FortunePayload, FortunePeriod } from './fortune-payload';
import { useHomeFortuneStore } from './home-fortune.store';

vi.mock('./fortune.service', () => ({ fetchBaziDailyFortune: vi.fn(), fetchZodiacFortuneBundle: vi.fn() }));

const MODE = 'eastern-fortune-telling';
const store = useHomeFortuneStore.getState;
const fortune = (summary: string) => ({ summary }) as FortunePayload;
const ensure = (period: FortunePeriod) =>
  store().ensureFortune(MODE, period, { id: 'lin' } as UserProfile, 'en');
const served = (period: FortunePeriod) =>
  selectCurrentFortune(store(), MODE, period, 'lin', 'en')?.payload.summary;

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 11, 31, 23, 59, 55) });
  vi.mocked(fetchBaziDailyFortune).mockReset().mockResolvedValue(fortune('today'));
  store().clearState();
});
afterEach(() => vi.useRealTimers());

it.each([
  ['the cache is cleared', () => store().clearProfileFortuneCache('lin')],
  ['midnight passes', () => vi.advanceTimersByTime(8000)],
])('asks once, and again when %s before the answer', async (_, meanwhile) => {
  const asking = Promise.all([ensure('daily'), ensure('daily')]);
  meanwhile();
  await asking;
  expect(served('daily')).toBeUndefined();
  await ensure('daily');
  await ensure('daily');
  expect(served('daily')).toBe('today');
  expect(fetchBaziDailyFortune).toHaveBeenCalledTimes(2);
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
  expect([served('weekly'), served('monthly')]).toEqual(['first', 'second']);
});
