/*
 * Turns the focus and blur of routes and the presses of tabs into behaviour points. A tab press
 * only begins a move in the navigation object, and its point is sent once the target screen gains
 * focus. The points in the focus table go out when their screen newly shows. The focused screen is
 * remembered even while reporting is off, so that turning it on can catch up.
 */
import type { BehaviorPointId } from '@orlavo/shared-types/behavior';
import { type BehaviorNavigation, behaviorNavigation } from './behavior-navigation';
import { type BehaviorPoint, sendBehaviorEvent } from './behavior-points';

export type BehaviorTab = 'index' | 'party' | 'chat' | 'profile';

/**
 * The chat tab may show /chat before /ai-talk, so that page is listed as one that does not end the
 * move.
 */
const TABS: Record<BehaviorTab, { screen: string; via?: string[]; pointId: BehaviorPointId }> = {
  index: { screen: '/', pointId: 'sheet1.p12' },
  party: { screen: '/party', pointId: 'sheet1.p13' },
  chat: { screen: '/ai-talk', via: ['/chat'], pointId: 'sheet1.p14' },
  profile: { screen: '/profile', pointId: 'sheet1.p15' },
};

const POINTS_ON_FOCUS: Record<string, BehaviorPointId> = {
  '/user-profile-edit': 'sheet1.p23',
  '/party': 'sheet1.p30',
  '/master-chat/consult': 'sheet1.p31',
  '/master-voice-call-consult': 'sheet1.p31',
  '/my-wallet': 'sheet1.p34',
};

// Follows which screen is on show, and reports the screens and tabs that count.
export function createBehaviorRouteEvents(
  navigation: BehaviorNavigation,
  send: (point: BehaviorPoint) => void,
) {
  let isEnabled = false;
  let focused: string | null = null;

  function confirm(screen: string) {
    // A repeated focus of the current screen stops here, so its point is not sent again.
    if (!navigation.focus(screen)) return;
    if (screen === '/') navigation.coldHome();
    const pointId = POINTS_ON_FOCUS[screen];
    if (pointId) send({ pointId });
  }

  return {
    setEnabled(enabled: boolean): void {
      if (enabled === isEnabled) return;
      isEnabled = enabled;
      // A move begun before the pause must not be counted after it.
      if (!enabled) navigation.cancel();
      else if (focused) confirm(focused);
    },
    focus(screen: string): void {
      focused = screen;
      if (isEnabled) confirm(screen);
    },
    blur(screen: string): void {
      if (screen === focused) focused = null;
      if (isEnabled) navigation.blur(screen);
    },
    tabPress(tab: BehaviorTab, fromTab: BehaviorTab): void {
      if (!isEnabled || tab === fromTab) return;
      const { screen, via, pointId } = TABS[tab];
      // The navigation takes the move only if the screen of the tab being left is the current one.
      navigation.begin({ source: TABS[fromTab].screen, destination: screen, via, event: { pointId } });
    },
  };
}

/**
 * Shares its navigation state with the screens that report through useBehaviorScreen.
 */
export const behaviorRoutes = createBehaviorRouteEvents(
  behaviorNavigation,
  (point) => void sendBehaviorEvent(point),
);

/**
 * The tab group is no screen of its own and has no key. "bazi/index" becomes "/bazi"; "index"
 * becomes "/index", then an empty text, and so "/".
 */
export function behaviorScreenKey(routeName: string): string | null {
  if (routeName === '(tabs)') return null;
  return `/${routeName}`.replace(/\/index$/, '').replace(/\/$/, '') || '/';
}

// Focus and blur listeners for a screen of a navigator.
export function behaviorScreenListeners(routeName: string) {
  const screen = behaviorScreenKey(routeName);
  // Without listeners, the tab group cannot replace the screen inside it as the one on show.
  if (!screen) return {};
  return { focus: () => behaviorRoutes.focus(screen), blur: () => behaviorRoutes.blur(screen) };
}
