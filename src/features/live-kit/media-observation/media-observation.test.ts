/*
 * Runs the observation against mocked native methods and fake timers, to pin down which snapshots
 * are believed and what a caller gets otherwise. The native side starts out answering the
 * subscription with sequence 1 and a read with sequence 2, so a plain read succeeds. The tests
 * then change the answer, the scope or the timing.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { hybridBridgeProxy as native, push } from '../testing/native';
import { readLiveMediaObservationCapabilities, subscribeLiveMediaObservation } from './media-observation';

vi.mock('@/platform/live-bridge', () => import('../testing/native'));

const scope = {
  observationKey: 'key',
  accountId: 'me',
  providerUserId: 'me',
  providerRoomId: 'room',
  sessionId: 'session',
  mediaMode: 'video',
  hostProviderUserId: 'host',
} as const;

/**
 * The defaults lie just inside the limits: sequence 2 follows the subscription's 1, and 6000 is
 * the oldest evidence that still counts.
 */
const playing = (change: object = {}) =>
  JSON.stringify({
    scope,
    nativeGeneration: 'g1',
    sequence: 2,
    observedAtMonotonicMs: 5,
    evidenceAgeMs: 6000,
    continuityKey: 'c',
    transport: 'trtc',
    source: { kind: 'user', userId: 'host', streamType: 0 },
    video: 'playing',
    firstRemoteVideoRendered: true,
    connection: 'connected',
    ...change,
  });

beforeEach(() => {
  vi.useFakeTimers();
  // Resetting drops mocked results too, so it must come before they are set.
  vi.resetAllMocks();
  native.subscribeLiveMediaObservation.mockResolvedValue(playing({ sequence: 1 }));
  native.readLiveMediaObservation.mockResolvedValue(playing());
});

test('hands a snapshot on once, and tells of its own invalidations only', async () => {
  const onInvalidated = vi.fn();
  const { readSnapshot } = subscribeLiveMediaObservation(scope, onInvalidated);
  expect(await readSnapshot()).toMatchObject({ video: 'playing' });
  // The mock answers with sequence 2 again, which is no longer above the last one taken.
  expect(await readSnapshot()).toMatchObject({ video: 'unknown', reason: 'invalid-snapshot' });
  // The subscription runs under g1, so the event for g0 is ignored.
  for (const nativeGeneration of ['g0', 'g1'])
    push('TencentLiveMediaObservationInvalidated', { observationKey: 'key', nativeGeneration });
  expect(onInvalidated).toHaveBeenCalledOnce();
});

test.each([
  { evidenceAgeMs: 6001 },
  { source: { kind: 'user', userId: 'guest', streamType: 0 } },
  { source: { kind: 'user', userId: 'host', streamType: 2 } },
  { scope: { ...scope, sessionId: 'earlier' } },
  { nativeGeneration: 'g2' },
  { audio: 'listening' },
])('does not believe %j', async (change) => {
  native.readLiveMediaObservation.mockResolvedValue(playing(change));
  expect(await subscribeLiveMediaObservation(scope, vi.fn()).readSnapshot()).toMatchObject({
    reason: 'invalid-snapshot',
  });
});

test('gives a read one second', async () => {
  // This promise never settles, so the time limit alone can end the read.
  native.readLiveMediaObservation.mockReturnValue(new Promise(() => {}));
  const reading = subscribeLiveMediaObservation(scope, vi.fn()).readSnapshot();
  await vi.advanceTimersByTimeAsync(1000);
  expect(await reading).toMatchObject({ reason: 'invalid-snapshot' });
});

test('ends a native observation that begins after its removal', async () => {
  const { remove, readSnapshot } = subscribeLiveMediaObservation(scope, vi.fn());
  // The subscription is still waiting for its answer here, so there is no generation to remove
  // yet. Once g1 arrives, the subscription itself ends it.
  remove();
  expect(await readSnapshot()).toMatchObject({ reason: 'removed' });
  await vi.runAllTimersAsync();
  expect(native.removeLiveMediaObservation.mock.calls).toEqual([['key', 'g1']]);
});

test('takes an incomplete scope and an unknown version for unsupported', async () => {
  expect(
    await subscribeLiveMediaObservation({ ...scope, sessionId: '' }, vi.fn()).readSnapshot(),
  ).toMatchObject({ reason: 'unsupported' });
  expect(native.subscribeLiveMediaObservation).not.toHaveBeenCalled();
  // Version 2 is not the known one, so its videoTRTC is not taken over either.
  native.getLiveMediaObservationCapabilities.mockResolvedValue('{"version":2,"videoTRTC":true}');
  expect(await readLiveMediaObservationCapabilities()).toMatchObject({ version: 0, videoTRTC: false });
});
