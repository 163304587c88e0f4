/*
 * Keeps the server's picture of a host's room in step with the SDK's. `started` adopts the
 * coordinator's session, and from then on `tick` does one run at a time: it reports the start
 * until the server answers "live", then sends heartbeats. Results go into a snapshot for
 * subscribers. Failures are counted and only warn after a while, whereas an ending code, or a
 * heartbeat answer other than "live", ends it for good. Runs happen only after `setActive(true)`,
 * and an answer counts only while generation, session and pending stage still fit.
 */
import type {
  LiveRoomHeartbeatResponse,
  LiveRoomStatisticsEventRequest,
} from '@orlavo/shared-types/live-streaming';
import type { Clock } from '@/core/clock';
import { getErrorCode } from '@/core/failure';
import { isRecord } from '@/core/is-record';
import { recordLiveRoomBreadcrumb } from '../../server/live-room-breadcrumb';
import type { LiveEntryKind } from '../live-page-business';
import type { LiveRoomCoordinator } from './LiveRoomCoordinator';
import { failFlow, type LiveRoomIdentity } from './live-room-flow';

/**
 * Shorter than the 15 seconds between ticks: a heartbeat that hangs from second 0 is cut at second
 * 10, and the tick at second 15 can start a new one.
 */
const HEARTBEAT_DEADLINE_MS = 10_000;
const BEFORE_END_DEADLINE_MS = 3000;
const WARN_AFTER_MS = 30_000;
/** While the SDK has lost its connection too. */
const HOLD_OFF_MS = { first: 15_000, later: 30_000 };

const ENDING_CODES = [
  'ROOM_ENDED',
  'LIVE_ROOM_SESSION_STALE',
  'LIVE_ROOM_NOT_JOINABLE',
  'LIVE_ROOM_ACTIVE_SESSION_EXISTS',
  'LIVE_ROOM_NOT_FOUND',
];
const HEARTBEAT_DEADLINE = 'LIVE_ROOM_HEARTBEAT_DEADLINE';
const TIMEOUT_CODES = [HEARTBEAT_DEADLINE, 'ECONNABORTED', 'ETIMEDOUT'];

/**
 * Only "timer" respects the hold-off, and only "foreground" and "sdk_recovery" are kept for later
 * when a run is under way.
 */
type Trigger = 'timer' | 'foreground' | 'sdk_recovery' | 'sdk_started';

export interface LiveRoomHostSyncSnapshot {
  /** The server has called the room "live". */
  confirmed: boolean;
  /** What has been failing for a while. */
  warning: null | 'heartbeat' | 'confirmation';
  /** For good. */
  ended: boolean;
}

export interface LiveRoomHostSyncDeps {
  coordinator: Pick<LiveRoomCoordinator, 'getIdentity' | 'getPending' | 'reportStarted'>;
  heartbeat(roomId: string, sessionId: string, signal: AbortSignal): Promise<LiveRoomHeartbeatResponse>;
  statisticsEvent(
    roomId: string,
    event: LiveRoomStatisticsEventRequest,
    signal?: AbortSignal,
  ): Promise<unknown>;
  makeRequestId(): string;
  isCurrent(): boolean;
  clock: Clock;
}

/**
 * Tells the server that the host's room has started and is still on air, and learns from it when the room is over.
 * Its owner calls `tick` every 15 seconds while it is active.
 */
export class LiveRoomHostSync {
  #snapshot: LiveRoomHostSyncSnapshot = { confirmed: false, warning: null, ended: false };
  readonly #listeners = new Set<() => void>();
  #isActive = false;
  /** Answers to runs that were started before the latest change of activity are dropped. */
  #generation = 0;
  /** The live session whose room the SDK has started. */
  #sessionId: string | null = null;
  #run: Promise<void> | null = null;
  #wakeUp: { sessionId: string; generation: number; trigger: Trigger } | null = null;
  #isSdkReconnecting = false;
  #nextTimerRunAt = 0;
  #cancelHeartbeat = () => {};
  /**
   * Failures in a row and the clock time of the first. Any success clears both.
   */
  #failures = { count: 0, firstAt: 0 };
  readonly #entered = { id: '', kind: 'initial' as 'initial' | 'reentry', isSending: false, isDone: false };
  #beforeEnd: Promise<void> | null = null;

  constructor(readonly deps: LiveRoomHostSyncDeps) {}

  getSnapshot = () => this.#snapshot;

  subscribe = (listener: () => void): (() => void) => {
    this.#listeners.add(listener);
    return () => void this.#listeners.delete(listener);
  };

  setActive(isActive: boolean) {
    if (isActive === this.#isActive) return;
    this.#isActive = isActive;
    // Even if activity comes straight back the number differs, so the rejection of the heartbeat
    // cancelled below isn't taken for a failure of the new period.
    this.#generation++;
    this.#wakeUp = null;
    if (!isActive) this.#cancelHeartbeat();
  }

  end() {
    this.setActive(false);
    this.#publish({ confirmed: false, warning: null, ended: true });
  }

  onSdkConnection(state: 'lost' | 'recovered') {
    this.#isSdkReconnecting = state === 'lost';
    if (state === 'lost') return;
    this.#nextTimerRunAt = 0;
    void this.tick('sdk_recovery');
  }

  /** The SDK is in the room. One that was live before needs no second confirmation. */
  async started(
    providerRoomId: string,
    providerUserId: string,
    isAlreadyLive = false,
    entry: LiveEntryKind = 'initial',
  ): Promise<void> {
    const identity = this.deps.coordinator.getIdentity();
    const binding = identity?.binding;
    if (!identity || binding?.providerRoomId !== providerRoomId || binding.providerUserId !== providerUserId)
      return failFlow('BINDING_MISMATCH');
    if (!this.deps.isCurrent() || this.#snapshot.ended) return;
    if (this.#sessionId === identity.sessionId) return this.#run ?? undefined;
    // Noted even while inactive: the tick below then does nothing, and the first one after
    // activation confirms the room.
    this.#sessionId = identity.sessionId;
    this.#entered.isDone = entry === 'reused';
    if (entry !== 'reused') this.#entered.kind = entry;
    // Has to come before the tick, which then sends a heartbeat in place of the confirmation.
    if (isAlreadyLive) this.#succeed();
    await this.tick('sdk_started');
  }

  /** Confirms the room or sends a heartbeat, one at a time. Only a wake-up that comes meanwhile is made up for. */
  tick(trigger: Trigger = 'timer'): Promise<void> {
    const { coordinator, clock } = this.deps;
    const identity = coordinator.getIdentity();
    const generation = this.#generation;
    // Leaves out the coordinator's identity, because an error may arrive after the coordinator has
    // let go of the session and must still be able to end the sync.
    const isValid = () =>
      this.#isActive && generation === this.#generation && this.deps.isCurrent() && !this.#snapshot.ended;
    // Stricter: the session must be the same and not yet ending, or a late success would mark the
    // wrong room as confirmed.
    const isCurrent = () =>
      isValid() && coordinator.getIdentity()?.sessionId === identity?.sessionId && this.#isPending();

    if (!isValid() || !identity || identity.sessionId !== this.#sessionId || !this.#isPending())
      return Promise.resolve();
    if (this.#run) {
      // One slot is enough, as one more run makes up for all that was missed. A waiting
      // "sdk_recovery" isn't overwritten by a later "foreground".
      const isWakeUp = trigger === 'foreground' || trigger === 'sdk_recovery';
      if (isWakeUp && this.#wakeUp?.trigger !== 'sdk_recovery')
        this.#wakeUp = { sessionId: identity.sessionId, generation, trigger };
      return this.#run;
    }
    if (trigger === 'timer' && clock.now() < this.#nextTimerRunAt) return Promise.resolve();

    const run = this.#sync(identity, trigger, isValid, isCurrent).finally(() => {
      // Has to be cleared before the tick below, which would otherwise take this finished run for
      // one under way.
      this.#run = null;
      const next = this.#wakeUp;
      this.#wakeUp = null;
      if (next?.generation === this.#generation && next.sessionId === coordinator.getIdentity()?.sessionId)
        void this.tick(next.trigger);
    });
    this.#run = run;
    return run;
  }

  /** Takes 3 seconds at most, and never fails. */
  beforeEnd(): Promise<void> {
    // Doesn't ask for activity, so the report goes out from an inactive sync too. Calls made while
    // it is on its way share it.
    const identity = this.deps.coordinator.getIdentity();
    const isInRoom = identity !== null && identity.sessionId === this.#sessionId;
    if (!this.#beforeEnd && isInRoom && this.deps.isCurrent() && !this.#snapshot.ended) {
      this.#beforeEnd = this.#reportEnding(identity).finally(() => {
        this.#beforeEnd = null;
      });
    }
    return this.#beforeEnd ?? Promise.resolve();
  }

  #isPending() {
    const pending = this.deps.coordinator.getPending();
    return pending !== null && pending.stage !== 'ending';
  }

  #publish(change: Partial<LiveRoomHostSyncSnapshot>) {
    const fields = Object.entries(change) as [keyof LiveRoomHostSyncSnapshot, unknown][];
    if (fields.every(([field, value]) => this.#snapshot[field] === value)) return;
    this.#snapshot = { ...this.#snapshot, ...change };
    for (const listener of this.#listeners) listener();
  }

  async #sync(
    identity: LiveRoomIdentity,
    trigger: Trigger,
    isValid: () => boolean,
    isCurrent: () => boolean,
  ) {
    const { coordinator, clock } = this.deps;
    const { sessionId, binding } = identity;
    const startedAt = clock.now();
    const phase = this.#snapshot.confirmed ? 'heartbeat' : 'confirmation';
    const note = (message: string, details: Record<string, unknown> = {}) =>
      recordLiveRoomBreadcrumb('host-sync', message, { sessionId, trigger, phase, ...details });
    const took = () => ({ elapsedMs: clock.now() - startedAt });

    note('started');
    // Not awaited: a statistics event that is slow or fails must not hold up the heartbeat.
    this.#reportEntered(identity, isCurrent);
    try {
      const { status } = await (phase === 'heartbeat'
        ? this.#sendHeartbeat(identity)
        : coordinator.reportStarted(binding.providerRoomId, binding.providerUserId));
      if (!isCurrent()) return;
      if (status === 'live') {
        note('succeeded', took());
        this.#succeed();
      } else {
        note('failed', { ...took(), code: status });
        // A confirmed room that is no longer "live" is over. One not yet confirmed may still
        // become live, so there it is only a failure and the next run asks again.
        if (phase === 'heartbeat') this.end();
        else this.#fail();
      }
    } catch (error) {
      if (!isValid()) return;
      const code = getErrorCode(error) ?? 'TRANSPORT_OR_RESPONSE_ERROR';
      const requestId = isRecord(error) ? error.requestId : undefined;
      note(TIMEOUT_CODES.includes(code) ? 'timeout' : 'failed', { ...took(), code, requestId });
      // With the session already gone from the coordinator the code still counts. With another one
      // in its place it is about an older room and is ignored.
      const held = coordinator.getIdentity();
      const isOfThisSession = held === null || held.sessionId === sessionId;
      if (ENDING_CODES.includes(code)) {
        if (isOfThisSession) this.end();
      } else if (isCurrent()) this.#fail();
    }
  }

  #succeed() {
    this.#failures = { count: 0, firstAt: 0 };
    this.#nextTimerRunAt = 0;
    this.#publish({ confirmed: true, warning: null });
  }

  #fail() {
    const now = this.deps.clock.now();
    const { confirmed } = this.#snapshot;
    const failures = this.#failures;
    if (failures.count === 0) failures.firstAt = now;
    failures.count++;
    // With the SDK down too, a first failure at second 0 holds timer ticks back until 15, and a
    // second one at 15 until 45.
    if (this.#isSdkReconnecting && confirmed)
      this.#nextTimerRunAt = now + (failures.count === 1 ? HOLD_OFF_MS.first : HOLD_OFF_MS.later);
    // Failures at seconds 0, 15 and 30 warn at the third, when 30 - 0 reaches the limit. A single
    // failure never warns.
    if (failures.count > 1 && now - failures.firstAt >= WARN_AFTER_MS)
      this.#publish({ warning: confirmed ? 'heartbeat' : 'confirmation' });
  }

  #sendHeartbeat({ roomId, sessionId }: LiveRoomIdentity): Promise<LiveRoomHeartbeatResponse> {
    const { heartbeat, clock } = this.deps;
    const request = new AbortController();
    let disarm = () => {};
    const cut = new Promise<never>((_, reject) => {
      const cutWith = (code: string) => () => {
        // Aborting alone would leave the wait to the request's reaction. Rejecting as well ends it
        // in any case.
        request.abort();
        reject(Object.assign(new Error(code), { code }));
      };
      disarm = clock.at(clock.now() + HEARTBEAT_DEADLINE_MS, cutWith(HEARTBEAT_DEADLINE));
      this.#cancelHeartbeat = cutWith('LIVE_ROOM_HEARTBEAT_CANCELLED');
    });
    return Promise.race([heartbeat(roomId, sessionId, request.signal), cut]).finally(() => {
      disarm();
      this.#cancelHeartbeat = () => {};
    });
  }

  /** Sent again with the next run, until it has arrived. */
  #reportEntered({ roomId, sessionId }: LiveRoomIdentity, isCurrent: () => boolean) {
    const entered = this.#entered;
    if (entered.isDone || entered.isSending) return;
    // Made once, so that each repeat carries the same id.
    entered.id ||= this.deps.makeRequestId();
    entered.isSending = true;
    this.deps
      .statisticsEvent(roomId, {
        sessionId,
        requestId: entered.id,
        kind: 'host_entered',
        entryKind: entered.kind,
      })
      .then(
        () => {
          // An answer that comes when the run is no longer current doesn't count, and the event
          // goes out again with a later run. A value that is already true stays.
          entered.isDone ||= isCurrent();
        },
        () => {},
      )
      .finally(() => {
        entered.isSending = false;
      });
  }

  async #reportEnding({ roomId, sessionId }: LiveRoomIdentity) {
    const { statisticsEvent, makeRequestId, clock } = this.deps;
    const request = new AbortController();
    const event = { sessionId, requestId: makeRequestId(), kind: 'before_end' as const };
    let disarm = () => {};
    // Resolves instead of rejecting: the ending goes on without the report.
    const deadline = new Promise<void>((resolve) => {
      disarm = clock.at(clock.now() + BEFORE_END_DEADLINE_MS, () => {
        request.abort();
        resolve();
      });
    });
    await Promise.race([statisticsEvent(roomId, event, request.signal), deadline]).catch(() => {});
    disarm();
  }
}
