/*
 * Runs the tracking functions with the platform's logEvent spied on and checks the parameters it
 * is given. The route context is module state, and the first test expects its initial value, so
 * that test must run before any other that sets the context.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { analytics } from '@/platform/analytics';
import { normalizeAnalyticsUserId, trackAnalyticsEvent, trackButtonPress, trackScreenView } from './events';
import { setCurrentAnalyticsRouteContext } from './route-context';
import { getScreenName } from './screen-name';

const logEvent = vi.spyOn(analytics, 'logEvent');
// Clears the recorded calls only; the spy itself stays in place.
beforeEach(() => logEvent.mockClear());

it('reports a press with the page it was made on', async () => {
  // A blank name sends nothing, which is why three presses give two calls.
  await trackButtonPress(' ');
  await trackButtonPress('home.menu.open');
  setCurrentAnalyticsRouteContext({
    routePath: '/master-detail',
    screenName: 'master_detail',
    routeParams: { masterId: 'm1', ticketId: 'secret', url: 'https://x', isNew: true, mode: '' },
  });
  // The route's ticketId, url and isNew fall out by key, its blank mode and the NaN note by value.
  // The caller's own screen_name replaces that of the route.
  await trackButtonPress({ name: ' consult ', params: { screen_name: 'own', price: 5, note: Number.NaN } });
  expect(logEvent.mock.calls.map(([, params]) => params)).toEqual([
    {
      app_environment: 'development',
      button_name: 'home.menu.open',
      route_path: '/',
      screen_name: 'unknown',
    },
    {
      app_environment: 'development',
      button_name: 'consult',
      route_path: '/master-detail',
      screen_name: 'own',
      route_param_masterId: 'm1',
      price: 5,
    },
  ]);
});

it('sends flags as numbers and leaves out what is no value', async () => {
  await trackScreenView({
    routePath: '/',
    screenName: 'home',
    routeParams: { id: true, tab: ' ', status: '0' },
  });
  // The flag true arrives as 1, while the text "0" stays a text.
  expect(logEvent.mock.calls[0]?.[1]).toMatchObject({ route_param_id: 1, route_param_status: '0' });
  expect(logEvent.mock.calls[0]?.[1]).not.toHaveProperty('route_param_tab');
});

it('never fails its caller', async () => {
  // Only the next call rejects, and the caller's promise must still resolve.
  logEvent.mockRejectedValueOnce(new Error('No SDK'));
  await expect(trackAnalyticsEvent('any')).resolves.toBeUndefined();
});

it('takes no e-mail address for a user id', () => {
  // The 257 characters are one over the limit, and "Email:lin" fails on its prefix, whose case
  // does not matter.
  const ids = [' u1 ', 'a@b.c', 'Email:lin', 'x'.repeat(257), '', null];
  expect(ids.map(normalizeAnalyticsUserId)).toEqual(['u1', null, null, null, null, null]);
});

// Segments in parentheses drop out. "rooms/[roomId]" loses its brackets and the ending Id, which
// leaves rooms_room.
it.each([
  [['(tabs)'], 'home'],
  [['(tabs)', 'party'], 'party'],
  [['user-profile-edit'], 'user_profile_edit'],
  [['master-chat', '[sessionId]'], 'master_chat_session'],
  [['rooms', '[roomId]'], 'rooms_room'],
])('names the route %j %s', (segments, name) => {
  expect(getScreenName(segments)).toBe(name);
});
