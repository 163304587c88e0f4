/*
 * Follows the runtime store and cleans the cached room lists once the active room turns out to be
 * closed. The returned function ends the subscription, which lets useOpenRooms use it directly as
 * an effect.
 */
import { queryClient } from '@/core/query-client';
import { forgetEndedLiveRoom } from '@/features/live-room/public/discovery';
import {
  removeVoiceRoomSnapshotFromListCache,
  VOICE_ROOMS_QUERY_KEY,
} from '@/features/party-room/public/room-lists';
import { selectActiveRoom, useVoiceRoomRuntimeStore } from '@/features/party-room/public/runtime';
import { FOLLOWED_HOST_VOICE_ROOMS_QUERY_KEY } from './use-followed-host-rooms';

type Runtime = ReturnType<typeof useVoiceRoomRuntimeStore.getState>;

function findClosedRoomId(state: Runtime) {
  const room = selectActiveRoom(state);
  return room?.status === 'closed' ? room.roomId : null;
}

/** A party room that the user has closed, or found closed, goes from the lists before they are asked for again. */
export const forgetClosedRooms = (): (() => void) =>
  useVoiceRoomRuntimeStore.subscribe((state, before) => {
    const roomId = findClosedRoomId(state);
    // Acts once for each closing. While the same closed room stays active, later store changes
    // stop here and do not ask the server again.
    if (!roomId || roomId === findClosedRoomId(before)) return;
    removeVoiceRoomSnapshotFromListCache(queryClient, roomId);
    void queryClient.invalidateQueries({ queryKey: VOICE_ROOMS_QUERY_KEY });
    // Query keys match by their beginning, so this reaches the list for every set of followed ids.
    void queryClient.invalidateQueries({ queryKey: FOLLOWED_HOST_VOICE_ROOMS_QUERY_KEY });
    void forgetEndedLiveRoom({ businessDomain: 'legacy_voice_room', roomId, sessionId: null });
  });
