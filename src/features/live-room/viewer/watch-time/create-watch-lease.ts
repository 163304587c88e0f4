import type { LiveRoomMediaMode } from '@orlavo/shared-types/live-streaming';
import { getErrorCode } from '@/core/failure';
import type { Clock } from '@/core/time/clock';
import { ApiError } from '@/services/api';
import type * as service from './engagement.service';

const BEAT_EVERY_MS = 20_000;
const NETWORK_CODES = ['ERR_NETWORK', 'ECONNABORTED', 'ETIMEDOUT'];

/** What the viewer's player does. */
export interface WatchReport {
  state: 'playing' | 'listening' | 'inactive';
  /** The app is in front, with the room full size. */
  isForeground: boolean;
  /** Names one playback without a break. */
  continuityKey: string;
}

export interface WatchedSession {
  roomId: string;
  sessionId: string;
  password?: string;
  mediaMode: LiveRoomMediaMode;
}

interface WatchLeasePorts {
  clock: Clock;
  newId: () => string;
  server: {
    enter: typeof service.enterLiveRoomEngagement;
    beat: typeof service.heartbeatLiveRoomEngagement;
    release: typeof service.releaseLiveRoomEngagement;
  };
  /** The viewer is still signed in. Nothing is sent in another's name. */
  isSignedIn: () => boolean;
  readReport: () => Promise<WatchReport>;
  onFailed: (error: unknown) => void;
}

interface Lease {
  leaseId: string;
  hostUserId: string;
  /** Of the last heartbeat that has arrived. */
  sequence: number;
}

const INACTIVE: WatchReport = { state: 'inactive', isForeground: false, continuityKey: '' };

/** The same request may fare better at once. */
const isPassing = (error: unknown) =>
  error instanceof TypeError ||
  (error instanceof ApiError &&
    (error.code === 'LIVE_ENGAGEMENT_UNAVAILABLE' ||
      (error.status === undefined && NETWORK_CODES.includes(error.code ?? ''))));

/** A new lease may be had later. Every other refusal stands. */
const isRecoverable = (error: unknown) =>
  isPassing(error) ||
  ['LIVE_ENGAGEMENT_LEASE_STALE', 'LIVE_ENGAGEMENT_REQUEST_EXPIRED'].includes(getErrorCode(error) ?? '');

/**
 * One viewer's watching of one live. The server measures the time, and gives the points for it. All requests but the
 * release go out in one loop, one after the other.
 */
export function createWatchLease(session: WatchedSession, ports: WatchLeasePorts) {
  const { clock, newId, server, isSignedIn } = ports;
  const { roomId, sessionId, password, mediaMode } = session;
  const command = { sessionId, ...(password && { password }) };
  const ending = new AbortController();

  let playback = { report: INACTIVE, mediaEpoch: newId() };
  let lease: Lease | null = null;
  let failure: { error: unknown } | null = null;
  let loop: Promise<void> | null = null;
  /** Why the next heartbeat comes before its time. */
  let reason: 'change' | 'resume' | null = null;
  let pause = new AbortController();

  const isActive = () => !ending.signal.aborted && isSignedIn();

  async function send<Receipt>(call: () => Promise<Receipt>, isWanted = isActive): Promise<Receipt> {
    for (let isRepeated = false; isWanted(); isRepeated = true) {
      try {
        return await call();
      } catch (error) {
        if (isRepeated || !isPassing(error)) throw error;
      }
    }
    throw new Error('Engagement session is no longer current');
  }

  const isOurs = (receipt: { roomId: string; sessionId: string; hostUserId: string }) =>
    receipt.roomId === roomId &&
    receipt.sessionId === sessionId &&
    (lease?.hostUserId ?? receipt.hostUserId) === receipt.hostUserId;

  async function enter(replaceLeaseId?: string) {
    const body = { ...command, requestId: newId(), ...(replaceLeaseId && { replaceLeaseId }) };
    const receipt = await send(() => server.enter(roomId, body, ending.signal));
    if (!isSignedIn()) return;
    if (!isOurs(receipt)) throw new Error('Engagement receipt scope mismatch');
    lease = receipt;
  }

  /** Answers whether anything has changed. */
  function take(report: WatchReport): boolean {
    const before = playback.report;
    const isOtherPlayback = report.state !== before.state || report.continuityKey !== before.continuityKey;
    const hasMoved = report.isForeground !== before.isForeground;
    const isOtherEpoch = isOtherPlayback || (hasMoved && mediaMode === 'video');
    playback = { report, mediaEpoch: isOtherEpoch ? newId() : playback.mediaEpoch };
    return isOtherPlayback || hasMoved;
  }

  function getPlaybackState() {
    const { state, isForeground } = playback.report;
    const counts = mediaMode === 'video' ? state === 'playing' && isForeground : state === 'listening';
    return counts ? state : 'inactive';
  }

  async function beat() {
    if (reason === 'change') reason = null;
    take(await ports.readReport());
    if (!lease || !isActive()) return;
    const body = {
      ...command,
      leaseId: lease.leaseId,
      sequence: lease.sequence + 1,
      mediaEpoch: playback.mediaEpoch,
      playbackState: getPlaybackState(),
      isForeground: playback.report.isForeground,
    };
    const receipt = await send(() => server.beat(roomId, body, ending.signal));
    if (!isOurs(receipt) || receipt.leaseId !== body.leaseId || receipt.sequence !== body.sequence)
      throw new Error('Engagement heartbeat receipt mismatch');
    lease = receipt;
  }

  /** In place of the lease that was there before, if the server still knows it. */
  async function begin() {
    const replaced = lease?.leaseId;
    playback = { report: INACTIVE, mediaEpoch: newId() };
    await enter(replaced).catch((error) => {
      const isForgotten = replaced && getErrorCode(error) === 'LIVE_ENGAGEMENT_LEASE_STALE';
      if (!isForgotten) throw error;
      return enter();
    });
    await beat();
  }

  async function attempt(step: () => Promise<void>) {
    failure = null;
    try {
      await step();
    } catch (error) {
      if (!isActive()) return;
      failure = { error };
      ports.onFailed(error);
    }
  }

  /** Until the next heartbeat is due. Answers whether the viewer is back from a break. */
  async function rest(): Promise<boolean> {
    pause = new AbortController();
    if (!reason) await clock.wait(BEAT_EVERY_MS, pause.signal).catch(() => {});
    const isResumed = reason === 'resume';
    reason = null;
    return isResumed;
  }

  async function keep() {
    await attempt(begin);
    while (isActive()) {
      const isResumed = await rest();
      if (!isActive()) return;
      if (!failure) await attempt(beat);
      if (failure && isResumed && isRecoverable(failure.error)) await attempt(begin);
    }
  }

  function interrupt(next: 'change' | 'resume') {
    if (reason !== 'resume') reason = next;
    pause.abort();
  }

  async function release(held: Lease | null) {
    if (!held || !isSignedIn()) return;
    const body = { ...command, leaseId: held.leaseId, requestId: newId() };
    await send(() => server.release(roomId, body), isSignedIn).catch(() => {});
  }

  return {
    /** Once, however often it is called. */
    start() {
      loop ??= keep();
    },

    report(next: WatchReport) {
      if (isActive() && !failure && take(next)) interrupt('change');
    },

    /** After any break: tells the server at once, and asks for another lease where this one is lost. */
    resume() {
      if (loop) interrupt('resume');
    },

    /** Resolves when the lease has been given back, also one that is still on its way. */
    async end() {
      ending.abort();
      pause.abort();
      const held = lease;
      await Promise.all([release(held), loop]);
      if (lease?.leaseId !== held?.leaseId) await release(lease);
    },
  };
}

export type WatchLease = ReturnType<typeof createWatchLease>;
