/*
 * Covers the scroll state of the tabs and the way back from the AI talk. The scroll state is reset
 * before each test; the remembered tab is not, so its test sets it first.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { followLastNonChatTab, getLastNonChatTabHref } from './last-tab';
import {
  getTabScrollTopSnapshot,
  isScrolledPastViewport,
  requestTabScrollToTop,
  resetTabScrollTopState,
  setTabRocketVisible,
  subscribeTabScrollTop,
} from './tab-scroll-top';

beforeEach(resetTabScrollTopState);

it('publishes a new snapshot for every change and none for what holds already', () => {
  // Kept to show that later changes make new objects and leave this one as it was.
  const before = getTabScrollTopSnapshot();
  const listener = vi.fn();
  const unsubscribe = subscribeTabScrollTop(listener);

  setTabRocketVisible('index', false);
  expect(listener).not.toHaveBeenCalled();
  setTabRocketVisible('index', true);
  requestTabScrollToTop('index');
  unsubscribe();
  requestTabScrollToTop('party');

  // Showing the rocket and the request for 'index' count. The first call changed nothing, and
  // 'party' came after the end of the subscription.
  expect(listener).toHaveBeenCalledTimes(2);
  expect(before.visible.index).toBe(false);
  expect(getTabScrollTopSnapshot()).toEqual({
    requestIds: { index: 1, party: 1 },
    visible: { index: true, party: false },
  });
});

it('offers the way back from one screen height on', () => {
  expect(isScrolledPastViewport(800, 800)).toBe(true);
  expect(isScrolledPastViewport(799, 800)).toBe(false);
  expect(isScrolledPastViewport(800, 0)).toBe(false);
});

it('returns from the AI talk to the tab before it, and from pages outside the tabs to home', () => {
  followLastNonChatTab(['(tabs)', 'party']);
  // 'chat' isn't a tab to return to, so 'party' stays.
  followLastNonChatTab(['(tabs)', 'chat']);
  expect(getLastNonChatTabHref()).toBe('/party');
  // With no second segment, the tab falls back to 'index'.
  followLastNonChatTab(['ai-talk']);
  expect(getLastNonChatTabHref()).toBe('/');
});
