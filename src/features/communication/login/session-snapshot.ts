/*
 * Defines the snapshot that live screens read and the pure functions that derive one from another.
 * A recovery is attached to a snapshot with a state and a deadline in milliseconds, whereas
 * expiresAt is in seconds. Unchanged input gives back the same object where possible.
 */
import type { LiveStreamingSessionErrorCode } from './session-error';

/** How long a live screen waits at least, after the kit has reported itself logged out. */
export const LIVE_STREAMING_LOGIN_EVENT_WAIT_MS = 5000;
export const LIVE_STREAMING_LOGIN_SETTLE_MS = 5000;
export const LIVE_STREAMING_LOGIN_RECOVERY_MS = 60_000;

export interface LoginRecovery {
  state: 'pending' | 'settling' | 'kicked' | 'failed';
  deadlineAt: number;
}

/** The live side of the session, as screens read it. */
export interface LiveStreamingSessionSnapshot {
  status: 'idle' | 'connecting' | 'ready' | 'stopping' | 'failed';
  accountId: string | null;
  canBroadcast: boolean;
  /** Unix time in seconds. */
  expiresAt: number | null;
  errorCode: LiveStreamingSessionErrorCode | null;
  recovery?: LoginRecovery;
}

export const INITIAL_SNAPSHOT: LiveStreamingSessionSnapshot = {
  status: 'idle',
  accountId: null,
  canBroadcast: false,
  expiresAt: null,
  errorCode: null,
};

/**
 * Without an error code the account is dropped too, and the result is the idle snapshot.
 */
export const endedSnapshot = (
  errorCode: LiveStreamingSessionErrorCode | null,
  accountId: string | null = null,
): LiveStreamingSessionSnapshot =>
  errorCode ? { ...INITIAL_SNAPSHOT, status: 'failed', accountId, errorCode } : INITIAL_SNAPSHOT;

/**
 * Goes over the fields of both, so a recovery that just one of them has counts as a difference.
 * Recovery objects are compared by reference, not by content.
 */
export const isSameSnapshot = (one: LiveStreamingSessionSnapshot, other: LiveStreamingSessionSnapshot) =>
  (Object.keys({ ...one, ...other }) as (keyof typeof one)[]).every((field) => one[field] === other[field]);

/**
 * A repeated 'pending' can't extend its deadline, while 'settling' starts afresh. Pending at
 * 10,000 ms ends at 70,000 and still does when set again at 30,000; settling at 30,000 ends at
 * 35,000.
 */
function deadlineOf(state: LoginRecovery['state'], current: LoginRecovery | undefined, now: number) {
  if (state === 'kicked') return now;
  if (state === 'settling') return now + LIVE_STREAMING_LOGIN_SETTLE_MS;
  return current?.state === 'pending' ? current.deadlineAt : now + LIVE_STREAMING_LOGIN_RECOVERY_MS;
}

/** The same snapshot where nothing changes. Only a kick follows a failed recovery. */
export function withRecovery(
  snapshot: LiveStreamingSessionSnapshot,
  state: LoginRecovery['state'],
  now: number,
): LiveStreamingSessionSnapshot {
  const current = snapshot.recovery;
  if (current?.state === 'failed' && state !== 'kicked') return snapshot;
  const deadlineAt = deadlineOf(state, current, now);
  // Keeps the object itself, so a repeated 'pending' doesn't look like a change to isSameSnapshot.
  if (current?.state === state && current.deadlineAt === deadlineAt) return snapshot;
  const isLost = state === 'kicked' || state === 'failed';
  // A lost login has no expiry left to rely on, so it is cleared along with the change of state.
  return { ...snapshot, recovery: { state, deadlineAt }, expiresAt: isLost ? null : snapshot.expiresAt };
}
