import { router } from 'expo-router';
import { useLiveRoomKeepAwake } from '@/features/rooms/public/keep-awake';
import { useAdjustFeatureViewed } from '@/services/adjust/use-adjust-feature-viewed';
import { useUserId } from '@/store/auth.store';
import { getLiveRoomRoute } from '../entry/room-route';
import { useRoomEntry } from '../entry/use-room-entry';
import { useLiveRoomEndedNavigation } from '../leaving/ended/use-ended-navigation';
import { useRoomPresentation } from '../leaving/minimize-room';
import { useRoomClosing } from '../leaving/use-room-closing';
import { selectActiveSnapshot } from '../runtime/room-state';
import { useShownRoom } from '../runtime/shown-room';
import type { RoomKind } from './room-kinds';

/** All that the screen of a room does whatever its kind: it enters the room, shows it, and leaves for the page about its end. */
export function useOpenRoom({ route, testID, closing: { failure } }: RoomKind) {
  const joining = useRoomEntry(route);
  const snapshot = useShownRoom(selectActiveSnapshot);
  const closing = useRoomClosing(failure);
  const isOpen = snapshot?.room.status === 'open';
  // Another kind of room has a screen of its own.
  const openRoom = isOpen && getLiveRoomRoute(snapshot.room.mediaMode) === route ? snapshot : null;
  useRoomPresentation();
  useLiveRoomKeepAwake(openRoom !== null);
  useAdjustFeatureViewed({ eventName: 'roomViewed', screenKey: testID, ready: openRoom !== null });
  useLiveRoomEndedNavigation({
    currentUserId: useUserId(),
    endedSummary: closing.endedSummary.current,
    replace: router.replace,
    snapshot,
  });
  return { joining, snapshot, openRoom, closing };
}
