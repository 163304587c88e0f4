/*
 * Watches one live's media through the native bridge and hands out snapshots that have passed
 * every check. Subscribing starts the native observation at once and stores its generation and
 * sequence; a read waits for that, asks for a newer snapshot of the same generation, and falls
 * back to an inactive one. Removal may come at any moment, so the shared flags are tested again
 * after each wait.
 */
import { isRecord } from '@/core/is-record';
import { type ListenerHandle, hybridBridgeProxy as native } from '@/platform/live-bridge';
import { decode } from '../bridge/decode';
import { within } from '../calls/state-result';
import {
  inactiveSnapshot,
  isCredible,
  isSnapshotOf,
  isValidScope,
  type LiveMediaObservationScope,
  type LiveMediaObservationSnapshot,
} from './snapshot';

/**
 * Covers the wait for the subscription and the read together.
 */
const READ_BUDGET_MS = 1000;

interface LiveMediaObservation {
  /** Never rejects: every trouble is an inactive snapshot with its reason. */
  readSnapshot(): Promise<LiveMediaObservationSnapshot>;
  remove(): void;
}

export interface LiveMediaObservationCapabilities {
  version: 0 | 1;
  videoTRTC: boolean;
  audioTRTC: boolean;
  videoCDN: boolean;
  audioCDN: boolean;
}

const isSupported = () =>
  Boolean(
    native.subscribeLiveMediaObservation &&
      native.readLiveMediaObservation &&
      native.removeLiveMediaObservation,
  );

/**
 * The inner await matters: without it a rejected promise would slip past the catch.
 */
const attempt = async <Value>(work: () => Value) => {
  try {
    return await work();
  } catch {
    return undefined;
  }
};

/** Measured on both clocks: the monotonic one may stand still while the device sleeps, and the other may be set. */
function startBudget(): () => boolean {
  const clocks = [() => globalThis.performance?.now() ?? Number.NaN, () => Date.now()];
  const elapsed = clocks.map((now) => {
    const start = now();
    return () => now() - start;
  });
  // A clock that was set back gives a negative time, and a missing performance clock gives NaN;
  // both fail the test, so the read counts as late.
  return () => elapsed.map((read) => read()).every((ms) => ms >= 0 && ms <= READ_BUDGET_MS);
}

export function subscribeLiveMediaObservation(
  givenScope: LiveMediaObservationScope,
  onInvalidated: () => void,
): LiveMediaObservation {
  // A copy, so that later changes to the caller's object can't make valid snapshots look foreign.
  const scope = { ...givenScope };
  const { observationKey } = scope;
  let isRemoved = false;
  let generation = '';
  let lastSequence = 0;
  let listening: ListenerHandle | undefined;

  const unavailable = () => {
    if (isRemoved) return inactiveSnapshot(scope, 'removed');
    return inactiveSnapshot(scope, generation ? 'invalid-snapshot' : 'unsupported');
  };

  function removeNative() {
    // The generation is cleared before the call, so a second removal finds nothing to end.
    const known = generation;
    generation = '';
    if (known) void attempt(() => native.removeLiveMediaObservation?.(observationKey, known));
  }

  async function subscribe() {
    listening = native.addListener('TencentLiveMediaObservationInvalidated', (pushed) => {
      const event = decode(pushed);
      if (!isRecord(event) || isRemoved || !generation) return;
      if (event.observationKey === observationKey && event.nativeGeneration === generation) onInvalidated();
    });
    const first = decode(await native.subscribeLiveMediaObservation?.(JSON.stringify(scope)));
    if (!isSnapshotOf(scope, first)) return;
    generation = first.nativeGeneration;
    lastSequence = first.sequence;
    // A removal during the wait above had no generation to pass on, so it is made up for here.
    if (isRemoved) removeNative();
  }

  // The work runs up to its first wait right away, so the listener is already stored if the caller
  // removes at once.
  const subscribed = isSupported() && isValidScope(scope) ? attempt(subscribe) : undefined;

  async function readSnapshot() {
    if (isRemoved) return unavailable();
    const isInBudget = startBudget();
    let isClosed = false;
    const isOpen = () => !isClosed && !isRemoved && isInBudget();

    async function read() {
      await subscribed;
      if (!generation || !isOpen()) return undefined;
      const snapshot = decode(await native.readLiveMediaObservation?.(observationKey, generation));
      if (!isOpen() || !isSnapshotOf(scope, snapshot)) return undefined;
      if (snapshot.nativeGeneration !== generation || snapshot.sequence <= lastSequence) return undefined;
      // Counted before the credibility check, so a snapshot that isn't believed uses up its
      // sequence as well.
      lastSequence = snapshot.sequence;
      return isCredible(snapshot) ? snapshot : undefined;
    }

    const snapshot = await within(READ_BUDGET_MS, attempt(read));
    // Stops a late answer from moving the sequence on after the caller has been given an inactive
    // snapshot.
    isClosed = true;
    return snapshot ?? unavailable();
  }

  function remove() {
    if (isRemoved) return;
    isRemoved = true;
    listening?.remove();
    removeNative();
  }

  return { readSnapshot, remove };
}

export async function readLiveMediaObservationCapabilities(): Promise<LiveMediaObservationCapabilities> {
  const reported =
    isSupported() && decode(await attempt(() => native.getLiveMediaObservationCapabilities?.()));
  // The audio and CDN members stay false whatever is reported.
  const isKnown = isRecord(reported) && reported.version === 1;
  return {
    version: isKnown ? 1 : 0,
    videoTRTC: isKnown && reported.videoTRTC === true,
    audioTRTC: false,
    videoCDN: false,
    audioCDN: false,
  };
}
