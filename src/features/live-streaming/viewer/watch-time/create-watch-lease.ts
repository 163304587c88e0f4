/*
 * Tells the server what one viewer watches, through heartbeats tied to a lease. Starting enters
 * the room, takes the lease, host and sequence from the receipt and sends the first beat; each
 * beat reads a fresh report and arms the next. A changed report beats at once, resuming can
 * replace a lost lease, and ending gives the lease back. The promises for starting, beating and
 * resuming are shared state that keeps each of these from running twice at a time. Resuming does
 * nothing before a start.
 */
import type { LiveRoomMediaMode } from '@orlavo/shared-types/live-streaming';
import type { Clock } from '@/core/clock';
import { getErrorCode } from '@/core/failure';
import { ApiError } from '@/services/api';
import type * as service from './engagement.service';

/**
 * Counted from the end of one heartbeat to the next, so a slow request doesn't make beats overlap.
 */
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
  /**
   * Asked anew for each heartbeat. A rejection fails the lease just as a refused request does.
   */
  readReport: () => Promise<WatchReport>;
  onFailed: (error: unknown) => void;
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

/** One viewer's watching of one live. The server measures the time, and gives the points for it. */
export function createWatchLease(session: WatchedSession, ports: WatchLeasePorts) {
  const { clock, newId, server, isSignedIn } = ports;
  const { roomId, sessionId, password, mediaMode } = session;
  const command = { sessionId, ...(password && { password }) };
  // Cuts off entering and beating. Releases don't get this signal, as they must still go out after
  // the end.
  const ending = new AbortController();
  // By lease id, so that repeated releases of one lease share a single request.
  const releases = new Map<string, Promise<void>>();

  let report = INACTIVE;
  let mediaEpoch = newId();
  let hostUserId: string | undefined;
  let leaseId: string | undefined;
  // The last number the server confirmed. It moves on only after a matching receipt.
  let sequence = 0;
  /** The report has changed since the last heartbeat. */
  let isDirty = false;
  // Wrapped in an object, so that even a thrown undefined counts as a failure.
  let failure: { error: unknown } | null = null;
  let starting: Promise<void> | null = null;
  let beating: Promise<void> | null = null;
  let resuming: Promise<void> | null = null;
  let disarm = () => {};

  const isEnded = () => ending.signal.aborted;
  const isActive = () => !isEnded() && !failure && isSignedIn();

  // Errors after the end or a sign-out are dropped, among them those the abort itself causes.
  // Until a recovery clears the failure, no second one is told.
  function fail(error: unknown) {
    if (!isActive()) return;
    failure = { error };
    disarm();
    ports.onFailed(error);
  }

  // Tries at most twice, and the second time only after a passing error. The caller builds the
  // body beforehand, so the repeat carries the same request id or sequence.
  async function send<Receipt>(call: () => Promise<Receipt>, isWanted = isActive): Promise<Receipt> {
    for (let isRepeated = false; isWanted() && isSignedIn(); isRepeated = true) {
      try {
        return await call();
      } catch (error) {
        if (isRepeated || !isPassing(error)) throw error;
      }
    }
    throw new Error('Engagement session is no longer current');
  }

  // Before the first receipt any host is accepted; from then on the host must stay the same.
  const isOurs = (receipt: { roomId: string; sessionId: string; hostUserId: string }) =>
    receipt.roomId === roomId &&
    receipt.sessionId === sessionId &&
    (hostUserId ?? receipt.hostUserId) === receipt.hostUserId;

  function release(): Promise<void> {
    if (!leaseId || !isSignedIn()) return Promise.resolve();
    const body = { ...command, leaseId, requestId: newId() };
    // By the time of a release the lease has usually ended, and the default check would refuse to
    // send.
    const isAlways = () => true;
    const done =
      releases.get(leaseId) ??
      send(() => server.release(roomId, body), isAlways).then(
        () => {},
        () => {},
      );
    releases.set(leaseId, done);
    return done;
  }

  async function enter(replaceLeaseId?: string) {
    const body = { ...command, requestId: newId(), ...(replaceLeaseId && { replaceLeaseId }) };
    const receipt = await send(() => server.enter(roomId, body, ending.signal));
    if (!isSignedIn()) return;
    if (!isOurs(receipt)) throw new Error('Engagement receipt scope mismatch');
    ({ hostUserId, leaseId, sequence } = receipt);
    // The end may have come while the request was under way. The lease just received is then given
    // back instead of used.
    await (isEnded() ? release() : beat());
  }

  /** Answers whether anything has changed. */
  function take(next: WatchReport): boolean {
    const isOtherPlayback = next.state !== report.state || next.continuityKey !== report.continuityKey;
    const hasMoved = next.isForeground !== report.isForeground;
    // Going to the background with the same playback starts a new epoch in video. In other modes
    // it counts as a change but keeps the epoch.
    if (isOtherPlayback || (hasMoved && mediaMode === 'video')) mediaEpoch = newId();
    report = next;
    return isOtherPlayback || hasMoved;
  }

  function getPlaybackState() {
    const { state, isForeground } = report;
    // In video, 'playing' with the room not in front is sent as 'inactive'; in other modes only
    // 'listening' counts, wherever the app is.
    const counts = mediaMode === 'video' ? state === 'playing' && isForeground : state === 'listening';
    return counts ? state : 'inactive';
  }

  async function sendBeat(held: string) {
    // Cleared before the first wait, so that a change arriving during this beat marks it again and
    // brings on another at once.
    isDirty = false;
    take(await ports.readReport());
    if (!isActive()) return;
    const body = {
      ...command,
      leaseId: held,
      sequence: sequence + 1,
      mediaEpoch,
      playbackState: getPlaybackState(),
      isForeground: report.isForeground,
    };
    const receipt = await send(() => server.beat(roomId, body, ending.signal));
    if (!isActive()) return;
    // After sequence 4 the body says 5, and the receipt must name 5 and the same lease.
    if (!isOurs(receipt) || receipt.leaseId !== held || receipt.sequence !== body.sequence)
      throw new Error('Engagement heartbeat receipt mismatch');
    sequence = receipt.sequence;
  }

  /** At once if something has changed meanwhile. */
  function beatAgain() {
    // While resuming, the next beat is left to the resume, which calls this when it is done.
    if (!isActive() || !leaseId || resuming) return;
    disarm();
    if (isDirty) void beat();
    else disarm = clock.at(clock.now() + BEAT_EVERY_MS, () => void beat());
  }

  function beat(): Promise<void> {
    if (beating) return beating;
    if (!isActive() || !leaseId) return Promise.resolve();
    disarm();
    beating = sendBeat(leaseId)
      .catch(fail)
      .then(() => {
        // Must come before the next call, or beat would hand back this finished promise and send
        // nothing.
        beating = null;
        beatAgain();
      });
    return beating;
  }

  async function recover() {
    await starting;
    await beating;
    // This beat also tests the lease: if it is refused, the failure is set and the steps below may
    // ask for a new one.
    if (!isEnded() && !failure) await beat();
    if (isEnded() || !isSignedIn() || !failure || !isRecoverable(failure.error)) return;
    // Must be cleared before entering, since send refuses to run while a failure stands.
    failure = null;
    isDirty = false;
    report = INACTIVE;
    mediaEpoch = newId();
    const replaced = leaseId;
    try {
      await enter(replaced).catch((error) => {
        // The server won't replace the old lease, so a plain entry without it is tried once.
        const isForgotten = replaced && getErrorCode(error) === 'LIVE_ENGAGEMENT_LEASE_STALE';
        if (!isForgotten) throw error;
        return enter();
      });
    } catch (error) {
      fail(error);
    }
  }

  return {
    /** Once, however often it is called. */
    start() {
      starting ??= isActive() ? enter().catch(fail) : Promise.resolve();
    },

    report(next: WatchReport) {
      if (isEnded() || failure || !take(next)) return;
      // If a beat is already running, this mark is what makes the next one follow directly.
      isDirty = true;
      if (!resuming) void beat();
    },

    /** After any break: tells the server at once, and asks for another lease where this one is lost. */
    resume() {
      if (!starting || resuming || isEnded() || !isSignedIn()) return;
      disarm();
      resuming = recover().then(() => {
        resuming = null;
        beatAgain();
      });
    },

    /** Resolves when the lease has been given back, also one that is still on its way. */
    async end() {
      ending.abort();
      disarm();
      // An entry still on its way releases its own lease, so it has to be waited for. The release
      // after this shares that request.
      await Promise.all([release(), starting, beating, resuming]);
      await release();
    },
  };
}

export type WatchLease = ReturnType<typeof createWatchLease>;
