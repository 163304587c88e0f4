import type { MarketingContentItem, MarketingJump } from '@orlavo/shared-types/marketing';
import { beforeEach, expect, test, vi } from 'vitest';
import { setCurrentAnalyticsRouteContext } from '@/core/analytics/route-context';
import { signInAs } from '@/store/testing/device';
import { resetMarketingInboxClicks } from '../content/clicked-items';
import { loadMarketingContent } from '../content/marketing.service';
import { flushMarketingInboxClicks, markMarketingInboxClicked } from '../inbox/inbox-clicks';
import { ALL_ON, itemOf } from '../testing/items';
import { navigateMarketingJump } from './marketing-jump';
import { openMarketingItem } from './open-item';

const { navigate, apiGet, apiPost } = vi.hoisted(() => ({
  navigate: vi.fn(),
  apiGet: vi.fn(),
  apiPost: vi.fn(),
}));
vi.mock('expo-router', () => ({ router: { navigate } }));
vi.mock('@/i18n', () => ({}));
vi.mock('@/features/live-room/public/open-room', () => ({ openLiveRoom: async () => false }));
vi.mock('@/services/api', () => ({ apiGet, apiPost, apiPath: String.raw, buildApiUrl: String }));
vi.mock('../content/owner', async (original) => ({
  ...(await original<object>()),
  getAccessToken: () => 'token',
}));

let offered: MarketingContentItem[];
const events = () => apiPost.mock.calls.map(([, { eventId }]) => eventId);

beforeEach(() => {
  signInAs('lin');
  resetMarketingInboxClicks();
  offered = [];
  navigate.mockReset();
  apiGet
    .mockReset()
    .mockImplementation(async (url) => (url.endsWith('preferences') ? ALL_ON : { items: offered }));
  apiPost.mockReset().mockResolvedValue({ recorded: true });
});

test.each<[Omit<MarketingJump, 'fallbackPage'>, unknown]>([
  [
    { page: 'home', h5Url: 'https://a.example/' },
    { pathname: '/web-browser', params: { url: 'https://a.example/' } },
  ],
  [{ page: 'home', h5Url: 'http://a.example/' }, undefined],
  [{ page: 'home', h5Url: 'https://me:secret@a.example/' }, undefined],
  [{ page: 'home', destinationPage: 'ai' }, '/ai-talk'],
  [{ page: 'live_room', params: { roomId: 'closed' } }, '/my-wallet'],
  [{ page: 'activity', params: { activityId: 'any' } }, '/my-wallet'],
])('follows %j', async (jump, route) => {
  await navigateMarketingJump({ ...jump, fallbackPage: 'recharge' });
  expect(navigate.mock.lastCall?.[0]).toEqual(route);
});

test('opens items one after another, each once, and none that is gone', async () => {
  const slow = itemOf('slow', { channel: 'banner' });
  const quick = itemOf('quick', { channel: 'popup', jump: { page: 'home', fallbackPage: 'home' } });
  offered = [slow];
  const opens = [slow, slow, quick, itemOf('gone', { channel: 'banner' })].map(openMarketingItem);
  expect(await Promise.all(opens)).toEqual([true, true, true, false]);
  expect(navigate.mock.calls.flat()).toEqual(['/my-wallet', '/(tabs)']);
  expect(events()).toEqual(['slow:click', 'quick:click']);
});

const goTo = (routePath: string) =>
  setCurrentAnalyticsRouteContext({ routePath, screenName: routePath, routeParams: {} });

test.each([
  ['another user', () => signInAs('mei')],
  ['somebody who has gone to another page', () => goTo('/settings')],
])('leads %s nowhere', async (_who, meanwhile) => {
  apiPost.mockImplementation(async () => {
    meanwhile();
    return { recorded: true };
  });
  await openMarketingItem(itemOf('gift', { channel: 'popup' }));
  expect(navigate).not.toHaveBeenCalled();
});

test('keeps a clicked item read, and sends its click until the server has answered for good', async () => {
  offered = [itemOf('gone'), itemOf('kept')];
  offered.forEach(markMarketingInboxClicked);
  apiPost.mockRejectedValueOnce({ status: 404 }).mockRejectedValueOnce({ status: 500 });
  for (let round = 0; round < 3; round++) await flushMarketingInboxClicks();
  expect(events()).toEqual(['gone:click', 'kept:click', 'kept:click']);
  expect(await loadMarketingContent('in_app')).toMatchObject([{ isRead: true }, { isRead: true }]);

  signInAs('mei');
  expect(await loadMarketingContent('in_app')).toMatchObject([{ isRead: false }, { isRead: false }]);
});
