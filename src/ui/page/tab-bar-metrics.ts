export const FLOATING_TAB_BAR_HEIGHT = 60;

type TabBarPlatform = 'android' | 'ios';

export function getFloatingTabBarBottom(platform: TabBarPlatform, bottomInset: number): number {
  return platform === 'ios' && bottomInset > 0 ? 24 : 8;
}

/** How far the bar's upper edge lies above the screen's lower edge. */
export const getFloatingTabBarTopOffset = (platform: TabBarPlatform, bottomInset: number): number =>
  getFloatingTabBarBottom(platform, bottomInset) + FLOATING_TAB_BAR_HEIGHT;
