import { getCurrentAnalyticsRouteContext } from '@/core/analytics';
import { goBackOr } from '@/ui/page/go-back';
import type { RoomRoute } from './room-route';

export const PARTY_TAB = '/(tabs)/party';

const ROOM_ROUTES: RoomRoute[] = ['/party-room', '/video-room'];

/** Whether a room's screen is in view, or on its way there. */
export function isOnRoomScreen(route?: RoomRoute): boolean {
  const { routePath } = getCurrentAnalyticsRouteContext();
  return (route ? [route] : ROOM_ROUTES).some((each) => each === routePath);
}

/** For whoever has waited meanwhile: the user may have gone elsewhere. */
export function leaveRoomScreen(): void {
  if (isOnRoomScreen()) goBackOr(PARTY_TAB);
}
