import { createListeners } from '@/core/listeners';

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

let snapshot = createTabScrollTopSnapshot();
const listeners = createListeners();

function publish(next: TabScrollTopSnapshot) {
  snapshot = next;
  listeners.tell();
}

export const getTabScrollTopSnapshot = (): TabScrollTopSnapshot => snapshot;
export const selectTabRocketVisible = (): TabScrollTopSnapshot['visible'] => snapshot.visible;

export const subscribeTabScrollTop = listeners.add;

export const isTabScrollTopTab = (tab: string): tab is TabScrollTopTab =>
  TAB_SCROLL_TOP_TABS.some((name) => name === tab);

export function setTabRocketVisible(tab: TabScrollTopTab, visible: boolean): void {
  if (snapshot.visible[tab] === visible) return;
  publish({ ...snapshot, visible: { ...snapshot.visible, [tab]: visible } });
}

export function requestTabScrollToTop(tab: TabScrollTopTab): void {
  publish({ ...snapshot, requestIds: { ...snapshot.requestIds, [tab]: snapshot.requestIds[tab] + 1 } });
}

export const resetTabScrollTopState = (): void => publish(createTabScrollTopSnapshot());

export const isScrolledPastViewport = (offset: number, viewportHeight: number): boolean =>
  viewportHeight > 0 && offset >= viewportHeight;
