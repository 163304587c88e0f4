import type { VoiceRoomEndedSummary, VoiceRoomSnapshot } from '@orlavo/shared-types/voice-room';
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffectEvent } from 'react';
import { clearActiveVoiceRoom } from '../../runtime/room';
import { createLiveRoomEndedRoute } from './ended-route';

interface EndedNavigation {
  currentUserId?: string;
  endedSummary?: VoiceRoomEndedSummary;
  replace: (route: ReturnType<typeof createLiveRoomEndedRoute>) => void;
  snapshot: VoiceRoomSnapshot | null;
}

/**
 * Goes from a room's screen to the page about the ended room, once the room has closed. Whoever has gone on to
 * another page meanwhile finds it when they come back.
 */
export function useLiveRoomEndedNavigation({
  currentUserId,
  endedSummary,
  replace,
  snapshot,
}: EndedNavigation): void {
  const route =
    snapshot?.room.status === 'closed'
      ? createLiveRoomEndedRoute(snapshot, currentUserId, endedSummary)
      : null;
  const key = route && JSON.stringify(route.params);
  const leave = useEffectEvent(() => {
    if (!route) return;
    replace(route);
    clearActiveVoiceRoom();
  });
  useFocusEffect(
    useCallback(() => {
      if (key) leave();
    }, [key]),
  );
}
