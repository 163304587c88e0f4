/*
 * Puts the host's live together from the real services: builds one sync over the coordinator and
 * passes it both to createHosting() and, through attend, to attendRoom(), so that they work on the
 * same state. The caller gets both objects and has to keep them, as each call builds a new pair.
 */
import { systemClock } from '@/core/time/clock';
import { hostKit } from '@/features/live-kit/session/host-kit';
import { newUuid } from '@/platform/ids';
import { getLiveRoomBusinessCapabilities } from '../entry/lists/discovery.service';
import {
  getLiveRoom,
  getLiveRoomOperation,
  heartbeatLiveRoom,
  requestLiveRoomAdmission,
  sendLiveRoomStatisticsEvent,
} from '../server/live-room.service';
import type { BusinessLiveContext } from '../stay/business-live-context';
import { attendRoom } from './attend-room';
import { createHosting } from './create-hosting';
import { createCameraLive } from './sdk/camera-live';
import { createVoiceLive } from './sdk/voice-live';
import { createLiveRoomHostSync } from './server/create-live-room-host-sync';

export function openHosting(context: BusinessLiveContext) {
  const { accountId, coordinator, isCurrent } = context;
  const sync = createLiveRoomHostSync({
    coordinator,
    heartbeat: heartbeatLiveRoom,
    statisticsEvent: sendLiveRoomStatisticsEvent,
    makeRequestId: newUuid,
    isCurrent,
    clock: systemClock,
  });
  const hosting = createHosting({
    context,
    sync,
    server: {
      admit: requestLiveRoomAdmission,
      getRoom: getLiveRoom,
      getOperation: getLiveRoomOperation,
      getCapabilities: getLiveRoomBusinessCapabilities,
    },
    rooms: { video: createCameraLive(hostKit, systemClock), voice: createVoiceLive(hostKit) },
    // Adds the account and the sync, which createHosting() doesn't pass on; the returned function
    // stops the attending.
    attend: (room, onEnded) => attendRoom(accountId, room, sync, onEnded),
  });
  return { hosting, sync };
}
