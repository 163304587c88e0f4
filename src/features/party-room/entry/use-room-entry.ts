import { useFocusEffect, usePathname } from 'expo-router';
import { useCallback, useEffect } from 'react';
import { goBackOr } from '@/ui/page/go-back';
import { getActiveRoom, useVoiceRoomRuntimeStore } from '../runtime/room-state';
import { isOnRoomScreen, PARTY_TAB } from './leave-room-screen';
import { useVoiceRoomAccessContextStore } from './password/access-context';
import { roomEntry } from './room-entry';
import { getLiveRoomRoute, type RoomRoute } from './room-route';

function isAnythingToShow(route: RoomRoute) {
  const { pendingJoinRoomId } = useVoiceRoomRuntimeStore.getState();
  if (pendingJoinRoomId || roomEntry.useJoining.getState().joining) return true;
  const room = getActiveRoom();
  return room !== null && getLiveRoomRoute(room.mediaMode) === route;
}

/** Enters the room that somebody has asked for. Gives that room until it is there. */
export function useRoomEntry(route: RoomRoute) {
  const isInView = usePathname() === route;
  // Without it, nobody would ask for the password of a locked room.
  const isPasswordAsked = useVoiceRoomAccessContextStore(({ pathname }) => pathname === route);
  const pendingRoomId = useVoiceRoomRuntimeStore((state) => state.pendingJoinRoomId);
  const pendingCategory = useVoiceRoomRuntimeStore((state) => state.pendingJoinRoomCategory);
  const joining = roomEntry.useJoining((state) => state.joining);

  useEffect(() => {
    if (!isInView || !isPasswordAsked || !pendingRoomId || joining) return;
    // Whoever opens a room from another one is about to go to its own screen.
    const timer = setTimeout(() => void roomEntry.start(route));
    return () => clearTimeout(timer);
  }, [route, isInView, isPasswordAsked, pendingRoomId, joining]);

  // A reload brings no room, and neither does the way back to a screen whose room has gone.
  useFocusEffect(
    useCallback(() => {
      if (!isAnythingToShow(route)) goBackOr(PARTY_TAB);
    }, [route]),
  );

  // Another room's screen may take this one's place, and goes on with the entry.
  useEffect(() => () => void setTimeout(() => isOnRoomScreen() || roomEntry.abandon()), []);

  if (joining) return joining;
  return pendingRoomId ? { roomId: pendingRoomId, category: pendingCategory } : null;
}
