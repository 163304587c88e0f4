import {
  VOICE_ROOM_MANAGEMENT_INVITE_COOLDOWN_SECONDS,
  VOICE_ROOM_MANAGEMENT_INVITE_WINDOW_SECONDS,
} from '@orlavo/shared-types/voice-room-management';
import { getServerTime } from '@/core/time/server-time';

/** How long an invitation holds its seat, and how long the same person isn't invited again. */
export const VOICE_ROOM_INVITE_UI_DURATION_MS = VOICE_ROOM_MANAGEMENT_INVITE_WINDOW_SECONDS * 1000;
export const VOICE_ROOM_INVITE_COOLDOWN_UI_DURATION_MS = VOICE_ROOM_MANAGEMENT_INVITE_COOLDOWN_SECONDS * 1000;

type IsoTime = string | null | undefined;

// All times are the server's, also those that this device makes up: its own clock may be wrong by more than
// an invitation lasts.

/** Whole seconds, rounded up. None without a readable deadline. */
export function getVoiceRoomInviteRemainingSeconds(deadline: IsoTime, now = getServerTime()): number {
  const end = deadline ? Date.parse(deadline) : Number.NaN;
  return Number.isFinite(end) ? Math.max(0, Math.ceil((end - now) / 1000)) : 0;
}

const deadlineAfter = (duration: number) => (createdAt: IsoTime, now: number) => {
  const start = createdAt ? Date.parse(createdAt) : Number.NaN;
  return new Date((Number.isFinite(start) ? start : now) + duration).toISOString();
};

const uiDeadline = deadlineAfter(VOICE_ROOM_INVITE_UI_DURATION_MS);
const cooldownDeadline = deadlineAfter(VOICE_ROOM_INVITE_COOLDOWN_UI_DURATION_MS);

export const createVoiceRoomInviteUiDeadline = (now = getServerTime()) => uiDeadline(null, now);
export const getVoiceRoomInviteUiDeadline = (createdAt: IsoTime, now = getServerTime()) =>
  uiDeadline(createdAt, now);
export const createVoiceRoomInviteCooldownUiDeadline = (now = getServerTime()) => cooldownDeadline(null, now);
export const getVoiceRoomInviteCooldownUiDeadline = (createdAt: IsoTime, now = getServerTime()) =>
  cooldownDeadline(createdAt, now);
