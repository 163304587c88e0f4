/*
 * Translates a failed management request into the key of a text, plus the seconds to wait where
 * the server gives them. The context picks a table, the error's code picks a text from it, and
 * whatever isn't listed falls back to that table's general text. It returns keys and not
 * sentences, so the caller does the translating.
 */
import { isRecord } from '@/core/is-record';
import type { TextKey } from '@/i18n';
import { ApiError } from '@/services/api';

type Context = 'action' | 'invite-send' | 'invite-accept';

export interface ManagementErrorFeedback {
  /**
   * Values come only with the cooldown text that has a number in it; other keys stand alone.
   */
  key: TextKey<'party'>;
  values?: { seconds: string };
}

/**
 * Partial makes a lookup possibly undefined, so the compiler insists on a fallback for unknown
 * codes.
 */
type Texts = Partial<Record<string, TextKey<'party'>>>;

/**
 * Shared by action and invite-send. Accepting doesn't include it, so a code such as
 * VOICE_ROOM_MANAGEMENT_CONFLICT gets the general text there.
 */
const COMMON: Texts = {
  VOICE_ROOM_MANAGEMENT_FORBIDDEN: 'voiceRoom.errors.managementForbidden',
  VOICE_ROOM_MANAGEMENT_SESSION_ENDED: 'voiceRoom.errors.managementSessionEnded',
  VOICE_ROOM_MANAGEMENT_TARGET_NOT_FOUND: 'voiceRoom.errors.managementTargetNotFound',
  VOICE_ROOM_MANAGEMENT_BLACKLIST_LIMIT_REACHED: 'voiceRoom.errors.blacklistLimitReached',
  SAFETY_ACCOUNT_BLOCK_LIMIT_REACHED: 'voiceRoom.errors.blacklistLimitReached',
  VOICE_ROOM_MANAGEMENT_CONFLICT: 'voiceRoom.errors.managementConflict',
  LIVE_ROOM_ACCESS_DENIED: 'voiceRoom.errors.managementForbidden',
  LIVE_ROOM_NOT_FOUND: 'voiceRoom.errors.managementSessionEnded',
  LIVE_ROOM_SESSION_STALE: 'voiceRoom.errors.managementSessionEnded',
  LIVE_ROOM_NOT_JOINABLE: 'voiceRoom.errors.managementSessionEnded',
};

/**
 * The type demands an otherwise for each context, which is why a lookup always ends in some text.
 */
const TEXTS: Record<Context, Texts & { otherwise: TextKey<'party'> }> = {
  action: { ...COMMON, otherwise: 'voiceRoom.userManagement.errors.actionFailed' },
  'invite-send': {
    ...COMMON,
    VOICE_ROOM_MANAGEMENT_ACTIVE_INVITE: 'voiceRoom.errors.inviteActive',
    VOICE_ROOM_MANAGEMENT_INVITE_COOLDOWN: 'voiceRoom.errors.inviteCooldownFallback',
    VOICE_ROOM_MANAGEMENT_SEAT_OCCUPIED: 'voiceRoom.errors.inviteSeatOccupied',
    VOICE_ROOM_MANAGEMENT_SEAT_RESERVED: 'voiceRoom.errors.inviteSeatReserved',
    VOICE_ROOM_MANAGEMENT_NO_AVAILABLE_SEAT: 'voiceRoom.errors.inviteNoAvailableSeat',
    VOICE_ROOM_MANAGEMENT_MIC_BANNED: 'voiceRoom.errors.inviteMicBanned',
    otherwise: 'voiceRoom.managementInviteList.errors.sendFailed',
  },
  'invite-accept': {
    VOICE_ROOM_MANAGEMENT_SESSION_ENDED: 'voiceRoom.errors.managementSessionEnded',
    VOICE_ROOM_MANAGEMENT_MIC_BANNED: 'voiceRoom.errors.inviteMicBanned',
    VOICE_ROOM_MANAGEMENT_INVITE_EXPIRED: 'voiceRoom.errors.inviteExpired',
    VOICE_ROOM_MANAGEMENT_INVITE_NOT_FOUND: 'voiceRoom.errors.inviteExpired',
    otherwise: 'voiceRoom.errors.inviteConnectFailed',
  },
};

/**
 * Rounds up so that nobody is told to retry too early: 4.2 becomes 5 and -3 becomes 0. A missing,
 * non-numeric or infinite value gives null.
 */
function secondsToWait({ data }: ApiError): number | null {
  const seconds = isRecord(data) ? data.retryAfterSeconds : null;
  return typeof seconds === 'number' && Number.isFinite(seconds) ? Math.max(0, Math.ceil(seconds)) : null;
}

/** What to tell a host, or somebody they have invited, when the server refuses. */
export function resolveVoiceRoomManagementErrorFeedback(
  error: unknown,
  context: Context,
): ManagementErrorFeedback {
  const texts = TEXTS[context];
  // Errors of another kind, and API errors without a code, can't be looked up.
  if (!(error instanceof ApiError) || !error.code) return { key: texts.otherwise };
  const key = texts[error.code] ?? texts.otherwise;
  // Compares the chosen text and not the code, so only contexts that list the cooldown can show
  // seconds. Zero is a valid number here and still gives the counted text; only null keeps the
  // fallback.
  const seconds = key === 'voiceRoom.errors.inviteCooldownFallback' ? secondsToWait(error) : null;
  return seconds === null
    ? { key }
    : { key: 'voiceRoom.errors.inviteCooldown', values: { seconds: String(seconds) } };
}
