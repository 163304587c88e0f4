/*
 * Checks when the chart hooks send a request, when they answer from the cache and what a
 * cancellation aborts. The hooks and the query client are real and only the API call is mocked, so
 * the number of posts shows how the query keys and cache times behave.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { createElement } from 'react';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { renderHook } from '@/core/testing/render-hook';
import { apiPost } from '@/services/api';
import { ASTROLOGY_MODES, type AstrologyMode } from '../modes';
import * as queries from './chart-queries';
import type { ChartProfile } from './models';

vi.mock('@/services/api', () => ({ apiPost: vi.fn(), buildApiUrl: (path: string) => path }));

const ana: ChartProfile = {
  id: 'a',
  name: 'Ana',
  gender: 'female',
  birthTime: '1990-05-17T08:30+08:00',
  birthPlace: { address: 'Ipoh', timezone: 'Asia/Kuala_Lumpur' },
};
const ben: ChartProfile = { ...ana, id: 'b', name: 'Ben' };
const ASKED = { profiles: [ana, ben], locale: 'en', target: new Date('2025-03-07T09:05Z'), enabled: true };
type Asked = typeof ASKED;

const timed = ({ profiles, locale, target, enabled }: Asked) =>
  [profiles[0], locale, target, enabled] as const;
/**
 * Gives the hooks one common signature so that the same steps can run for each mode. The Record
 * type makes a new mode fail to compile until it has its hook here.
 */
const HOOKS: Record<AstrologyMode, (asked: Asked) => unknown> = {
  natal: ({ profiles, locale, enabled }) => queries.useNatalChart(profiles[0], locale, enabled),
  synastry: ({ profiles, locale, enabled }) => queries.usePairChart('synastry', profiles, locale, enabled),
  composite: ({ profiles, locale, enabled }) => queries.usePairChart('composite', profiles, locale, enabled),
  transit: (asked) => queries.useTransitChart(...timed(asked)),
  progressed: (asked) => queries.useProgressedChart(...timed(asked)),
  'solar-arc': (asked) => queries.useSolarArcChart(...timed(asked)),
  'solar-return': (asked) => queries.useSolarReturnChart(...timed(asked)),
  'lunar-return': (asked) => queries.useLunarReturnChart(...timed(asked)),
};

const post = vi.mocked(apiPost);
let client: QueryClient;

const show = (useCharts: (asked: Asked) => unknown) =>
  renderHook(useCharts, (children) => createElement(QueryClientProvider, { client }, children));

// Fake timers let half an hour pass at once, and a new client keeps charts cached by one test out
// of the next.
beforeEach(() => {
  vi.useFakeTimers();
  client = new QueryClient();
  post.mockReset().mockResolvedValue({ planetData: [{}] });
});
afterEach(() => vi.useRealTimers());

describe.each(ASTROLOGY_MODES)('the %s chart', (mode) => {
  test('is asked for anew only for another birth or language, or after half an hour', async () => {
    const hook = show(HOOKS[mode]);
    const moved = { ...ana, birthPlace: { ...ana.birthPlace, timezone: 'Asia/Bangkok' } };
    // The counts are running totals. Swapping the two people is a new chart for single modes,
    // which use the first person, and for pairs, whose key keeps the order. After 29 minutes the
    // first chart is still fresh, so the total stays 5; two minutes later the "th" chart is 31
    // minutes old and is loaded again.
    const steps: [change: Partial<Asked>, requests: number, minutesLater?: number][] = [
      [{ profiles: [] }, 0],
      [{ enabled: false }, 0],
      [{}, 1],
      [{ locale: 'th' }, 2],
      [{ profiles: [{ ...ana, birthTime: '1990-05-17T08:31+08:00' }, ben] }, 3],
      [{ profiles: [moved, ben] }, 4],
      [{ profiles: [ben, ana] }, 5],
      [{}, 5, 29],
      [{ locale: 'th' }, 6, 2],
    ];
    for (const [change, requests, minutesLater = 0] of steps) {
      await hook.wait(minutesLater * 60_000);
      await hook.render({ ...ASKED, ...change });
      expect(post).toHaveBeenCalledTimes(requests);
    }
  });

  test('is aborted alone when it is cancelled', async () => {
    // A request that never ends is still running when the cancellation comes.
    post.mockReturnValue(new Promise(() => {}));
    // All modes run side by side in one client, so a key prefix that reached too far would abort a
    // second path.
    await show((asked) => ASTROLOGY_MODES.map((each) => HOOKS[each](asked))).render(ASKED);
    await queries.cancelChartQueries(client, mode);
    const aborted = post.mock.calls.filter(([, , options]) => options?.signal?.aborted).map(([path]) => path);
    // The progressed chart is the one whose path differs from its mode name.
    expect(aborted).toEqual([`/astrology/${mode === 'progressed' ? 'secondary-progression' : mode}`]);
  });
});

test('another target moment is another chart, and three people are no pair', async () => {
  const hook = show((asked) => [HOOKS.transit(asked), HOOKS.synastry(asked)]);
  const three = { ...ASKED, profiles: [ana, ben, ana] };
  // Going back to the first moment is answered from the cache, hence two transit requests for
  // three renders. The synastry hook gets three profiles and sends none.
  for (const target of [ASKED.target, new Date('2025-03-08T09:05Z'), ASKED.target])
    await hook.render({ ...three, target });
  expect(post.mock.calls.map(([path]) => path)).toEqual(['/astrology/transit', '/astrology/transit']);
});
