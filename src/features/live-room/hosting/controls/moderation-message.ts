import type { BarrageMessage } from '@/features/live-kit/chat/barrage-message';
import {
  type LiveRoomModerationControl,
  parseLiveRoomModerationControl,
} from '@/features/live-kit/chat/notices';

/** In this order on the wire. */
interface ModerationPayload {
  liveID: string;
  userID: string;
  userName?: string;
  muted: boolean;
  /** In milliseconds. */
  sentAt: number;
}

/** Tells everybody in the room that somebody may no longer write, or may again. */
export const encodeLiveRoomModeration = (payload: ModerationPayload): string =>
  JSON.stringify({ v: 1, ...payload });

/** What the host has said last about somebody. */
export function decodeLatestLiveRoomModeration(
  messages: readonly BarrageMessage[],
  liveID: string,
  ownerUserID: string,
  userID: string,
): LiveRoomModerationControl | null {
  let latest: LiveRoomModerationControl | null = null;
  for (const message of messages) {
    const control = parseLiveRoomModerationControl(message, { liveID, ownerUserID });
    if (control?.userID !== userID || control.sentAt === undefined) continue;
    if (!latest || control.sentAt >= (latest.sentAt ?? 0)) latest = control;
  }
  return latest;
}
