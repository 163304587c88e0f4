/*
 * Turns the error codes of a refused entry into the toast text that explains them.
 */
import {
  VOICE_ROOM_ACCESS_ERROR_CODES,
  VOICE_ROOM_TARGET_REMOVED_CODE,
} from '@orlavo/shared-types/voice-room';
import type { TextKey } from '@/i18n';
import { ApiError } from '@/services/api';

type Restriction = Extract<TextKey<'party'>, `voiceRoom.toast.${string}`>;

/**
 * Undefined is admitted as a key so that an error's code can be looked up unchecked. It has no
 * entry, so it ends as null.
 */
const RESTRICTIONS = new Map<string | undefined, Restriction>([
  [VOICE_ROOM_TARGET_REMOVED_CODE, 'voiceRoom.toast.removedFromRoom'],
  [VOICE_ROOM_ACCESS_ERROR_CODES.REQUESTER_BLOCKED_HOST, 'voiceRoom.toast.blockedHostRoom'],
  [VOICE_ROOM_ACCESS_ERROR_CODES.HOST_BLOCKED_REQUESTER, 'voiceRoom.toast.removedByBlock'],
]);

/** What to tell somebody who may not enter a room. Any other failure gives null. */
export const resolveVoiceRoomEntryRestrictionToastKey = (error: unknown): Restriction | null =>
  (error instanceof ApiError && RESTRICTIONS.get(error.code)) || null;
