/*
 * Defines the scope and snapshot of a media observation and decides whether what was reported may
 * be used. The checks come in two stages: first that a value has the right shape and belongs to
 * the scope, then that its claims are backed by evidence. What fails either is replaced by an
 * inactive snapshot that names a reason.
 */
import { isRecord } from '@/core/is-record';

export interface LiveMediaObservationScope {
  /** Made by the caller, anew for each subscription. */
  observationKey: string;
  accountId: string;
  providerUserId: string;
  providerRoomId: string;
  sessionId: string;
  mediaMode: 'video' | 'voice';
  hostProviderUserId: string;
}

type InactiveReason = 'removed' | 'invalid-snapshot' | 'unsupported';

export interface LiveMediaObservationSnapshot {
  scope: LiveMediaObservationScope;
  nativeGeneration: string;
  sequence: number;
  observedAtMonotonicMs: number;
  evidenceAgeMs: number;
  /** Stays the same while playback is continuous. */
  continuityKey: string;
  transport: string;
  source: { kind: 'user'; userId: string; streamType: number } | { kind: 'unknown' };
  video: string;
  audio: string;
  firstRemoteVideoRendered: boolean;
  firstRemoteAudioPlayed: boolean;
  connection: string;
  audioOutput: string;
  videoFrameSequence?: number;
  connectionRecoverySequence?: number;
  reason?: InactiveReason;
}

/**
 * Inclusive: 6000 still counts, 6001 doesn't.
 */
const OLDEST_EVIDENCE_MS = 6000;
const SCOPE_MEMBERS = [
  'observationKey',
  'accountId',
  'providerUserId',
  'providerRoomId',
  'sessionId',
  'mediaMode',
  'hostProviderUserId',
] as const;

const isFilledText = (value: unknown) => typeof value === 'string' && value !== '';

/**
 * An empty member makes the scope invalid, since it could not tell one session or person from
 * another.
 */
export const isValidScope = (scope: LiveMediaObservationScope) =>
  SCOPE_MEMBERS.every((member) => isFilledText(scope[member])) &&
  ['video', 'voice'].includes(scope.mediaMode);

/**
 * Looks at the members that identify and order a snapshot, and not at the playback ones. A source
 * may therefore still be missing, which is why the credibility check reads its kind with care.
 */
export function isSnapshotOf(
  scope: LiveMediaObservationScope,
  value: unknown,
): value is LiveMediaObservationSnapshot {
  if (!isRecord(value)) return false;
  const reported = value.scope;
  // Numbers sent as text are refused: a sequence of "2" is not a safe integer. It must also be
  // above 0, the value an observation starts counting from.
  return (
    isRecord(reported) &&
    SCOPE_MEMBERS.every((member) => reported[member] === scope[member]) &&
    isFilledText(value.nativeGeneration) &&
    isFilledText(value.continuityKey) &&
    Number.isSafeInteger(value.sequence) &&
    Number(value.sequence) > 0 &&
    Number.isFinite(value.observedAtMonotonicMs) &&
    Number.isFinite(value.evidenceAgeMs)
  );
}

/** "Playing" counts only with fresh frames of the host's own camera. Listening can't be proved at all. */
export function isCredible(snapshot: LiveMediaObservationSnapshot): boolean {
  // A claim other than "playing" passes without proof, as long as the audio isn't "listening".
  const { scope, source, evidenceAgeMs } = snapshot;
  if (snapshot.audio === 'listening') return false;
  if (snapshot.video !== 'playing') return true;
  return (
    snapshot.transport === 'trtc' &&
    source?.kind === 'user' &&
    source.userId === scope.hostProviderUserId &&
    source.streamType === 0 &&
    scope.mediaMode === 'video' &&
    snapshot.firstRemoteVideoRendered === true &&
    snapshot.connection === 'connected' &&
    evidenceAgeMs >= 0 &&
    evidenceAgeMs <= OLDEST_EVIDENCE_MS
  );
}

/**
 * Its empty generation, sequence 0 and age of -1 lie outside what the checks accept, so it can't
 * be mistaken for a reported snapshot.
 */
export const inactiveSnapshot = (
  scope: LiveMediaObservationScope,
  reason: InactiveReason,
): LiveMediaObservationSnapshot => ({
  scope: { ...scope },
  nativeGeneration: '',
  sequence: 0,
  observedAtMonotonicMs: 0,
  evidenceAgeMs: -1,
  continuityKey: '',
  transport: 'unknown',
  source: { kind: 'unknown' },
  video: 'unknown',
  audio: 'unknown',
  firstRemoteVideoRendered: false,
  firstRemoteAudioPlayed: false,
  connection: 'unknown',
  audioOutput: 'unknown',
  reason,
});
