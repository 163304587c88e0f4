import { useMemo } from 'react';
import { type BarrageMessage, useBarrageValue } from '@/features/live-kit/public/barrage';
import type { LiveRoomModerationControl } from '@/features/live-kit/public/moderation';
import { decodeLatestLiveRoomModeration } from '../host-controls/moderation-message';

/** Remembers the host's last word, so that each message is read once. */
function createModerationReader(liveID: string, ownerID: string, userID: string) {
  let lastReadID: string | undefined;
  let latest: LiveRoomModerationControl | null = null;
  return (messages: readonly BarrageMessage[]): boolean | undefined => {
    const read = lastReadID ? messages.findLastIndex(({ messageID }) => messageID === lastReadID) : -1;
    const arrived = messages.slice(read + 1);
    const control = decodeLatestLiveRoomModeration(arrived, liveID, ownerID, userID);
    if (control && (control.sentAt ?? 0) >= (latest?.sentAt ?? 0)) latest = control;
    lastReadID = arrived.findLast(({ messageID }) => messageID)?.messageID ?? lastReadID;
    return latest?.muted;
  };
}

/** Whether the host keeps this viewer from writing: by the host's last word, or else by what the SDK says. */
export function useIsMuted(liveID: string, ownerID = '', userID = ''): boolean {
  const read = useMemo(() => createModerationReader(liveID, ownerID, userID), [liveID, ownerID, userID]);
  return useBarrageValue(
    liveID,
    ({ messageList, allowSendMessage }) => read(messageList) ?? !allowSendMessage,
  );
}
