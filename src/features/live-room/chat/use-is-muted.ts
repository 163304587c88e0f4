import { useMemo } from 'react';
import type { BarrageMessage } from '@/features/live-kit/chat/barrage-message';
import type { LiveRoomModerationControl } from '@/features/live-kit/chat/notices';
import { useBarrageValue } from '@/features/live-kit/chat/use-barrage-state';
import { decodeLatestLiveRoomModeration } from '../hosting/controls/moderation-message';
import { createArrivals } from './create-arrivals';

/** Remembers the host's last word. */
function createModerationReader(liveID: string, ownerID: string, userID: string) {
  const arrivalsIn = createArrivals();
  let latest: LiveRoomModerationControl | null = null;
  return (messages: readonly BarrageMessage[]): boolean | undefined => {
    const control = decodeLatestLiveRoomModeration(arrivalsIn(messages), liveID, ownerID, userID);
    if (control && (control.sentAt ?? 0) >= (latest?.sentAt ?? 0)) latest = control;
    return latest?.muted;
  };
}

/** What the host has said last about whether somebody may write. Undefined if nothing, or of nobody. */
export function useHostsWord(liveID: string, ownerID = '', userID = ''): boolean | undefined {
  const read = useMemo(() => createModerationReader(liveID, ownerID, userID), [liveID, ownerID, userID]);
  return useBarrageValue(liveID, ({ messageList }) => (userID ? read(messageList) : undefined));
}

/** Whether the host keeps this viewer from writing: by the host's last word, or else by what the SDK says. */
export function useIsMuted(liveID: string, ownerID?: string, userID?: string): boolean {
  const isMuted = useHostsWord(liveID, ownerID, userID);
  return useBarrageValue(liveID, ({ allowSendMessage }) => isMuted ?? !allowSendMessage);
}
