/*
 * Connects a coordinator to the signed-in user, the stored record, the live room service and the
 * query cache. Snapshots from confirming and ending pass through `keep`, so screens that read the
 * cache see the new status without another request.
 */
import type { LiveRoomSnapshot } from '@orlavo/shared-types/live-streaming';
import { queryClient } from '@/core/query-client';
import { newUuid } from '@/platform/ids';
import { getUserId } from '@/store/auth.store';
import {
  confirmLiveRoomStart,
  createLiveRoomStartIntent,
  endLiveRoom,
  getLiveRoomOperation,
} from '../../server/live-room.service';
import { LIVE_ROOM_DISCOVERY_KEY, liveRoomKey, liveRoomOperationKey } from '../../server/query-keys';
import { LiveRoomCoordinator } from './LiveRoomCoordinator';
import { clearPendingLiveRoom, readPendingLiveRoom, writePendingLiveRoom } from './pending-live-room';

export function createLiveRoomCoordinator(accountId: string): LiveRoomCoordinator {
  function keep(room: LiveRoomSnapshot) {
    queryClient.setQueryData(liveRoomKey(accountId, room.roomId), room);
    // Not awaited: the coordinator gets its snapshot without waiting for discovery to load again.
    void queryClient.invalidateQueries({ queryKey: LIVE_ROOM_DISCOVERY_KEY });
    return room;
  }
  return new LiveRoomCoordinator(accountId, {
    account: getUserId,
    read: readPendingLiveRoom,
    write: writePendingLiveRoom,
    clear: clearPendingLiveRoom,
    key: newUuid,
    start: createLiveRoomStartIntent,
    // Zero stale time makes the query ask the server even when an answer is cached, and a failure
    // reaches the coordinator at once, without retries.
    operation: (operationId) =>
      queryClient.fetchQuery({
        queryKey: liveRoomOperationKey(accountId, operationId),
        queryFn: () => getLiveRoomOperation(operationId),
        staleTime: 0,
        retry: false,
      }),
    confirm: async (roomId, result) => keep(await confirmLiveRoomStart(roomId, result)),
    end: async (roomId, request) => keep(await endLiveRoom(roomId, request)),
  });
}
