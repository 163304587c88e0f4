import { type LiveRoomErrorCode, liveRoomErrorCodeSchema } from '@orlavo/shared-types/live-streaming';
import { VOICE_ROOM_ACCESS_ERROR_CODES } from '@orlavo/shared-types/voice-room';
import { getErrorCode } from '@/core/failure';
import { isRecord } from '@/core/is-record';
import type { TextKey } from '@/i18n';

/** A refusal of the app's own, with the code that the server would give. */
export class LiveRoomRefusal extends Error {
  constructor(readonly code: LiveRoomErrorCode) {
    super(code);
  }
}

/** What the server said about the room. Null for whatever else went wrong. */
export const liveRoomBusinessErrorCode = (error: unknown): LiveRoomErrorCode | null =>
  liveRoomErrorCodeSchema.safeParse(getErrorCode(error)).data ?? null;

const ENDED: (LiveRoomErrorCode | null)[] = [
  'LIVE_ROOM_NOT_JOINABLE',
  'LIVE_ROOM_SESSION_STALE',
  'LIVE_ROOM_NOT_FOUND',
];

export const isLiveRoomOver = (error: unknown): boolean => ENDED.includes(liveRoomBusinessErrorCode(error));

const BLOCKS: Record<string, TextKey> = {
  [VOICE_ROOM_ACCESS_ERROR_CODES.REQUESTER_BLOCKED_HOST]: 'party:voiceRoom.toast.blockedHostRoom',
  [VOICE_ROOM_ACCESS_ERROR_CODES.HOST_BLOCKED_REQUESTER]: 'party:voiceRoom.toast.removedByBlock',
};

/** Why this user may not enter. Null when the failure is another one. */
export function resolveLiveRoomAdmissionToastKey(error: unknown): TextKey | null {
  if (liveRoomBusinessErrorCode(error) !== 'LIVE_ROOM_ACCESS_DENIED') return null;
  const data = isRecord(error) && isRecord(error.data) ? error.data : {};
  return BLOCKS[String(data.reasonCode)] ?? 'tencentLive:business.accessDenied';
}
