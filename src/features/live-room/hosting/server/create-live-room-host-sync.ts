import type { LiveRoomHeartbeatResponse } from '@orlavo/shared-types/live-streaming';
import { createStore } from 'zustand/vanilla';
import { getErrorCode } from '@/core/failure';
import { isRecord } from '@/core/is-record';
import { recordLiveRoomBreadcrumb } from '../../server/live-room-breadcrumb';
import type { LiveEntryKind } from '../live-page-business';
import { createHostReports, type HostReportsPorts } from './create-host-reports';
import type { LiveRoomCoordinator } from './LiveRoomCoordinator';
import { failFlow, type LiveRoomIdentity } from './live-room-flow';
import { sendWithin } from './send-within';

const HEARTBEAT_DEADLINE_MS = 10_000;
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

type Trigger = 'timer' | 'foreground' | 'sdk_recovery' | 'sdk_started';

/** Failures since the last success. */
interface Trouble {
  count: number;
  since: number;
  /** Long enough for the host to know. */
  isLasting: boolean;
  /** While the SDK is cut off, the timer asks no sooner. */
  retryAt: number;
}

type HostSyncPhase =
  /** For the SDK to start the room. */
  | { name: 'waiting' }
  /** Until the server calls the room "live", and then for as long as it does. */
  | { name: 'confirming' | 'live'; sessionId: string; trouble: Trouble | null }
  | { name: 'ended' };

export interface HostSyncPorts extends HostReportsPorts {
  coordinator: Pick<LiveRoomCoordinator, 'getIdentity' | 'getPending' | 'reportStarted'>;
  heartbeat(roomId: string, sessionId: string, signal: AbortSignal): Promise<LiveRoomHeartbeatResponse>;
  isCurrent(): boolean;
}

/** What has been failing for a while. */
export function warningOf(phase: HostSyncPhase): 'heartbeat' | 'confirmation' | null {
  if (!('trouble' in phase) || !phase.trouble?.isLasting) return null;
  return phase.name === 'live' ? 'heartbeat' : 'confirmation';
}

/**
 * Tells the server that the host's room has started and is still on air, and learns from it when the room is over.
 * Its owner calls `tick` every 15 seconds while it is active.
 */
export function createLiveRoomHostSync(ports: HostSyncPorts) {
  const { coordinator, clock } = ports;
  const store = createStore<{ phase: HostSyncPhase }>(() => ({ phase: { name: 'waiting' } }));
  const { getState, setState } = store;
  const reports = createHostReports(ports);
  /** While active. Answers to runs from an earlier turn are dropped. */
  let turn: object | null = null;
  let run: Promise<void> | null = null;
  /** What has come during the run. */
  let wakeUp: Trigger | null = null;
  let heartbeat = new AbortController();
  let isSdkLost = false;

  const go = (phase: HostSyncPhase) => setState({ phase });
  const isEnded = () => getState().phase.name === 'ended';

  function isPending() {
    const pending = coordinator.getPending();
    return pending !== null && pending.stage !== 'ending';
  }

  /** The room on the server, if it is the one that the SDK has started. */
  function getStarted() {
    const { phase } = getState();
    const identity = coordinator.getIdentity();
    return identity && 'sessionId' in phase && phase.sessionId === identity.sessionId
      ? { identity, phase }
      : null;
  }

  function setActive(isActive: boolean) {
    if (isActive === (turn !== null)) return;
    turn = isActive ? {} : null;
    wakeUp = null;
    if (!isActive) heartbeat.abort();
  }

  function end() {
    setActive(false);
    go({ name: 'ended' });
  }

  function fail() {
    const { phase } = getState();
    if (!('trouble' in phase)) return;
    const now = clock.now();
    const count = (phase.trouble?.count ?? 0) + 1;
    const since = phase.trouble?.since ?? now;
    const holdOff = count === 1 ? HOLD_OFF_MS.first : HOLD_OFF_MS.later;
    const retryAt = isSdkLost && phase.name === 'live' ? now + holdOff : 0;
    go({
      ...phase,
      trouble: { count, since, retryAt, isLasting: count > 1 && now - since >= WARN_AFTER_MS },
    });
  }

  function sendHeartbeat({ roomId, sessionId }: LiveRoomIdentity) {
    heartbeat = new AbortController();
    const limit = { clock, milliseconds: HEARTBEAT_DEADLINE_MS, code: HEARTBEAT_DEADLINE };
    return sendWithin(limit, (signal) => ports.heartbeat(roomId, sessionId, signal), heartbeat);
  }

  async function sync(identity: LiveRoomIdentity, isConfirmed: boolean, trigger: Trigger) {
    const own = turn;
    const { sessionId, binding } = identity;
    const isValid = () => turn === own && ports.isCurrent() && !isEnded();
    const isCurrent = () => isValid() && coordinator.getIdentity()?.sessionId === sessionId && isPending();
    const startedAt = clock.now();
    const phase = isConfirmed ? 'heartbeat' : 'confirmation';
    const note = (message: string, details: Record<string, unknown> = {}) =>
      recordLiveRoomBreadcrumb('host-sync', message, { sessionId, trigger, phase, ...details });
    const took = () => ({ elapsedMs: clock.now() - startedAt });

    note('started');
    void reports.reportEntry(identity, isCurrent);
    try {
      const { status } = await (isConfirmed
        ? sendHeartbeat(identity)
        : coordinator.reportStarted(binding.providerRoomId, binding.providerUserId));
      if (!isCurrent()) return;
      if (status === 'live') {
        note('succeeded', took());
        go({ name: 'live', sessionId, trouble: null });
      } else {
        note('failed', { ...took(), code: status });
        if (isConfirmed) end();
        else fail();
      }
    } catch (error) {
      if (!isValid()) return;
      const code = getErrorCode(error) ?? 'TRANSPORT_OR_RESPONSE_ERROR';
      const requestId = isRecord(error) ? error.requestId : undefined;
      note(TIMEOUT_CODES.includes(code) ? 'timeout' : 'failed', { ...took(), code, requestId });
      const held = coordinator.getIdentity();
      const isOfThisSession = held === null || held.sessionId === sessionId;
      if (ENDING_CODES.includes(code)) {
        if (isOfThisSession) end();
      } else if (isCurrent()) fail();
    }
  }

  /** Confirms the room or sends a heartbeat, one at a time. Only a wake-up that comes meanwhile is made up for. */
  async function tick(trigger: Trigger = 'timer'): Promise<void> {
    const started = getStarted();
    if (!turn || !ports.isCurrent() || !started || !isPending()) return;
    const { identity, phase } = started;
    if (run) {
      const isWakeUp = trigger === 'foreground' || trigger === 'sdk_recovery';
      if (isWakeUp && wakeUp !== 'sdk_recovery') wakeUp = trigger;
      return run;
    }
    const isHeldOff = isSdkLost && clock.now() < (phase.trouble?.retryAt ?? 0);
    if (trigger === 'timer' && isHeldOff) return;
    run = sync(identity, phase.name === 'live', trigger).finally(() => {
      run = null;
      const next = wakeUp;
      wakeUp = null;
      if (next) void tick(next);
    });
    return run;
  }

  return {
    store,
    setActive,
    tick,

    onSdkConnection(state: 'lost' | 'recovered') {
      isSdkLost = state === 'lost';
      if (!isSdkLost) void tick('sdk_recovery');
    },

    /** The SDK is in the room. One that was live before needs no second confirmation. */
    async started(
      providerRoomId: string,
      providerUserId: string,
      isAlreadyLive = false,
      entry: LiveEntryKind = 'initial',
    ): Promise<void> {
      const identity = coordinator.getIdentity();
      const binding = identity?.binding;
      if (
        !identity ||
        binding?.providerRoomId !== providerRoomId ||
        binding.providerUserId !== providerUserId
      )
        return failFlow('BINDING_MISMATCH');
      if (!ports.isCurrent() || isEnded()) return;
      if (getStarted()) return run ?? undefined;
      reports.noticeEntry(entry);
      go({ name: isAlreadyLive ? 'live' : 'confirming', sessionId: identity.sessionId, trouble: null });
      await tick('sdk_started');
    },

    /** The host is about to end the room. Takes 3 seconds at most, and never fails. */
    async beforeEnd() {
      const started = getStarted();
      if (started && ports.isCurrent()) await reports.reportEnding(started.identity);
    },
  };
}

export type LiveRoomHostSync = ReturnType<typeof createLiveRoomHostSync>;
