/*
 * Checks the route events together with a real navigation object, driven by a clock that the tests
 * set by hand. Both report into one list, in which the common prefix of the point ids is cut off.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { createBehaviorNavigation } from './behavior-navigation';
import type { BehaviorPoint } from './behavior-points';
import { behaviorScreenKey, createBehaviorRouteEvents } from './behavior-routes';

let now: number;
let points: string[];
let routes: ReturnType<typeof createBehaviorRouteEvents>;

beforeEach(() => {
  vi.stubGlobal('localStorage', { getItem: () => null });
  now = 0;
  points = [];
  const emit = ({ pointId }: BehaviorPoint) => void points.push(pointId.replace('sheet1.', ''));
  routes = createBehaviorRouteEvents(createBehaviorNavigation({ emit, now: () => now }), emit);
  routes.setEnabled(true);
  routes.focus('/');
  // The first focus of the home screen has already emitted p01, so the list is emptied to leave
  // only what a test causes.
  points = [];
});

const goTo = (screen: string) => {
  routes.blur('/');
  routes.focus(screen);
};

it('counts a tab once its screen is reached within half a minute', () => {
  routes.tabPress('party', 'index');
  // One millisecond before the limit. The tab's p13 comes first because the navigation emits it
  // before the screen's own p30 is sent.
  now = 29_999;
  goTo('/party');
  expect(points).toEqual(['p13', 'p30']);
});

it('counts only the screen when it is reached too late', () => {
  routes.tabPress('party', 'index');
  // The deadline itself is already too late for p13, while p30 depends on the focus alone.
  now = 30_000;
  goTo('/party');
  expect(points).toEqual(['p30']);
});

it('allows the chat tab its own page on the way, and no other', () => {
  routes.tabPress('chat', 'index');
  goTo('/chat');
  routes.focus('/ai-talk');
  routes.focus('/');
  routes.tabPress('chat', 'index');
  // This screen is neither the destination nor on the way, so it ends the second move and /ai-talk
  // adds no further p14.
  routes.focus('/settings');
  routes.focus('/ai-talk');
  expect(points).toEqual(['p14']);
});

it('counts nothing again when the app comes back to the same screen', () => {
  goTo('/party');
  routes.tabPress('index', 'party');
  // Turning off cancels the move to the home screen, so p12 never comes. Turning on confirms
  // /party again, which is still current and gives no second p30.
  routes.setEnabled(false);
  routes.setEnabled(true);
  goTo('/');
  expect(points).toEqual(['p30']);
});

it('catches up on the screen that was opened while nothing was counted', () => {
  routes.setEnabled(false);
  goTo('/my-wallet');
  expect(points).toEqual([]);
  routes.setEnabled(true);
  expect(points).toEqual(['p34']);
});

it.each([
  ['index', '/'],
  ['bazi/index', '/bazi'],
  ['master-chat/consult', '/master-chat/consult'],
  ['(tabs)', null],
])('knows the route %s as %s', (route, screen) => {
  expect(behaviorScreenKey(route)).toBe(screen);
});
