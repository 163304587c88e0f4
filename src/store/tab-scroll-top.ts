/*
 * Lets a tab's list and whatever offers the way back to its top work together without knowing each
 * other. One side reports whether the list is far enough down, the other raises a request number,
 * and both are read from one shared snapshot. Changes replace objects instead of altering them, so
 * comparing references shows what changed.
 */
import { createStore } from 'zustand/vanilla';

export const TAB_SCROLL_TOP_TABS = ['index', 'party'] as const;

export type TabScrollTopTab = (typeof TAB_SCROLL_TOP_TABS)[number];

interface TabScrollTopSnapshot {
  // Raised with each request to scroll the tab's list to its top.
  requestIds: Record<TabScrollTopTab, number>;
  // Whether the tab's list is far enough down to offer the way back.
  visible: Record<TabScrollTopTab, boolean>;
}

export const createTabScrollTopSnapshot = (): TabScrollTopSnapshot => ({
  requestIds: { index: 0, party: 0 },
  visible: { index: false, party: false },
});

const { getState, setState, subscribe } = createStore(createTabScrollTopSnapshot);

export const getTabScrollTopSnapshot = getState;
export const selectTabRocketVisible = (): TabScrollTopSnapshot['visible'] => getState().visible;
export const subscribeTabScrollTop = subscribe;

export const isTabScrollTopTab = (tab: string): tab is TabScrollTopTab =>
  TAB_SCROLL_TOP_TABS.some((name) => name === tab);

export function setTabRocketVisible(tab: TabScrollTopTab, isVisible: boolean): void {
  const { visible } = getState();
  // Scrolling may report the same value again and again; subscribers hear only of a change.
  if (visible[tab] !== isVisible) setState({ visible: { ...visible, [tab]: isVisible } });
}

export function requestTabScrollToTop(tab: TabScrollTopTab): void {
  const { requestIds } = getState();
  // A number, unlike a flag, needs no resetting: going from 1 to 2 is a new request.
  setState({ requestIds: { ...requestIds, [tab]: requestIds[tab] + 1 } });
}

export const resetTabScrollTopState = (): void => setState(createTabScrollTopSnapshot());

/**
 * With a height of 800, an offset of 800 counts and 799 doesn't. A height of 0 gives false at any
 * offset.
 */
export const isScrolledPastViewport = (offset: number, viewportHeight: number): boolean =>
  viewportHeight > 0 && offset >= viewportHeight;
