/*
 * Turns a jump into a route: an h5Url wins, then a live room with its id, then a named page.
 */
import type { MarketingJump } from '@orlavo/shared-types/marketing';
import type { Href } from 'expo-router';

const PAGES = {
  home: '/(tabs)',
  recharge: '/my-wallet',
  live_list: { pathname: '/(tabs)/party', params: { surface: 'party' } },
  ai: '/ai-talk',
  invite: '/invite-friends',
} as const satisfies Record<string, Href>;

export function resolveMarketingJump({
  page,
  destinationPage,
  params,
  h5Url,
  fallbackPage,
}: MarketingJump): Href {
  if (h5Url) return { pathname: '/web-browser', params: { url: h5Url } };
  if (page === 'live_room' && params?.roomId)
    return { pathname: '/live-room-entry', params: { roomId: params.roomId } };
  // A live_room that got this far, or an activity, has no entry in PAGES and gives way to
  // fallbackPage.
  const wanted = destinationPage ?? page;
  return PAGES[wanted === 'live_room' || wanted === 'activity' ? fallbackPage : wanted];
}
