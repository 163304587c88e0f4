import { useState } from 'react';
import { useBarrageState } from '@/features/live-kit/public/barrage';
import { LIVE_ROOM_MODERATION_BUSINESS_ID } from '@/features/live-kit/public/moderation';
import type { LiveUser } from '@/features/live-kit/public/state';
import { decodeLatestLiveRoomModeration, encodeLiveRoomModeration } from './moderation-message';

/** Who may write in the room. What this host has said since they opened it counts before what the chat remembers. */
export function useViewerModeration(liveID: string, ownerUserID = '') {
  const { messageList, sendCustomMessage } = useBarrageState(liveID);
  const [said, setSaid] = useState<ReadonlyMap<string, boolean>>(new Map());
  return {
    isMuted: (userID: string): boolean =>
      said.get(userID) ??
      decodeLatestLiveRoomModeration(messageList, liveID, ownerUserID, userID)?.muted ??
      false,

    /** Tells the whole room. */
    async announce({ userID, userName }: LiveUser, muted: boolean) {
      setSaid((before) => new Map(before).set(userID, muted));
      const data = encodeLiveRoomModeration({ liveID, userID, userName, muted, sentAt: Date.now() });
      await sendCustomMessage({ liveID, businessID: LIVE_ROOM_MODERATION_BUSINESS_ID, data });
    },
  };
}
