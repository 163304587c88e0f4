/*
 * Works out whether a viewer is muted and spreads a change to the room. A change is first noted
 * locally, then sent as a custom message that carries the time, by which readers pick the latest
 * one.
 */
import { useState } from 'react';
import { LIVE_ROOM_MODERATION_BUSINESS_ID } from '@/features/live-kit/chat/notices';
import { sendCustomMessage } from '@/features/live-kit/chat/use-barrage-state';
import type { LiveUser } from '@/features/live-kit/session/live-user';
import { useHostsWord } from '../../chat/use-is-muted';
import { encodeLiveRoomModeration } from './moderation-message';

/** Whether a viewer is muted. What this host has said since they opened the room counts before what the chat remembers. */
export function useViewerMute(liveID: string, ownerUserID: string | undefined, userID = '') {
  const remembered = useHostsWord(liveID, ownerUserID, userID);
  const [said, setSaid] = useState<ReadonlyMap<string, boolean>>(new Map());
  // A local false wins over a remembered true, because ?? passes over only null and undefined.
  return {
    isMuted: said.get(userID) ?? remembered ?? false,
    // Copies the map, since React skips the update when it gets the same object back.
    remember: (userID: string, muted: boolean) => setSaid((before) => new Map(before).set(userID, muted)),
  };
}

export function useViewerModeration(liveID: string, ownerUserID: string | undefined, userID?: string) {
  const { isMuted, remember } = useViewerMute(liveID, ownerUserID, userID);
  return {
    isMuted,

    /** Tells the whole room. */
    async announce({ userID, userName }: LiveUser, muted: boolean) {
      // Noted before the sending, so the host's own view doesn't wait for the message.
      remember(userID, muted);
      const data = encodeLiveRoomModeration({ liveID, userID, userName, muted, sentAt: Date.now() });
      await sendCustomMessage({ liveID, businessID: LIVE_ROOM_MODERATION_BUSINESS_ID, data });
    },
  };
}
