/*
 * Holds the native operations on lives: listing, updating, creating, joining, leaving and ending.
 * Leaving and ending go through `exitRoom`, which also clears the live list state. Calls that
 * enter or leave a room note the membership generation when they start and compare it when the
 * answer comes, so a late answer can't disturb a room entered since. A join that succeeds after
 * its time-out is undone by leaving again.
 */
import { callNativeAPI, currentRoomMembershipGeneration } from '../calls/call-native-api';
import {
  assertRequired,
  assertSuccess,
  assertSuccessByCode,
  nativeOperation,
  operation,
} from '../calls/operation';
import { awaitLateNativeResult, nativeTimeoutError, type StateResult } from '../calls/state-result';
import { logTrouble } from '../log';
import { type LiveInfo, liveListStore } from './live-list-store';

const LATE_CREATE_WAIT_MS = 60_000;

export const fetchLiveList = nativeOperation<{ cursor?: string; count?: number }>(
  'fetchLiveList',
  'Fetch live list failed',
);

export const updateLiveInfo = nativeOperation<LiveInfo>('updateLiveInfo', 'Update live info failed', {
  check: (params) => assertRequired(params, ['liveID']),
});

export const createLive = operation<{ liveInfo: LiveInfo }>(async (params) => {
  // A creation that timed out is given a further wait for its answer. Only if it is still timed
  // out after that does the caller get the time-out error.
  const result = await awaitLateNativeResult(await callNativeAPI('createLive', params), LATE_CREATE_WAIT_MS);
  if (!result.success && result.timedOut) throw nativeTimeoutError('Create live timed out');
  assertSuccessByCode(result, 'Create live failed');
});

/** An answer that comes after the device has entered another room must not wipe that one. */
async function exitRoom(api: 'leaveLive' | 'endLive', params?: object) {
  const exiting = callNativeAPI(api, params);
  // Read after the call has started, so that whatever starting it does to the generation is
  // already included, and before the await, so that later changes show.
  const generation = currentRoomMembershipGeneration();
  const result = await exiting;
  // A refused exit keeps the state. The result is returned either way, and the caller decides
  // whether to throw or to log.
  if (result.success && generation === currentRoomMembershipGeneration()) liveListStore.clearState();
  return result;
}

export const leaveLive = operation<{ liveID?: string }>(async (params) =>
  assertSuccess(await exitRoom('leaveLive', params), 'Leave live failed'),
);

export const endLive = operation<{ liveID?: string }>(async (params) =>
  assertSuccess(await exitRoom('endLive', params), 'End live failed'),
);

/** The caller was told of a time-out, so nobody looks at the room that has been joined after all. */
async function rollBackLateJoin(late: Promise<StateResult>, generation: number) {
  // There is nothing to undo if the join failed in the end, or if the membership has changed since
  // it began.
  if (!(await late).success || generation !== currentRoomMembershipGeneration()) return;
  // A failure here can only be logged, because the join has already been rejected.
  if (!(await exitRoom('leaveLive')).success) logTrouble('live-list');
}

export const joinLive = operation<{ liveID: string }>(async (params) => {
  assertRequired(params, ['liveID']);
  const joining = callNativeAPI('joinLive', params);
  const generation = currentRoomMembershipGeneration();
  const result = await joining;
  // `late` is the promise of the answer still to come. It isn't awaited here, so the caller hears
  // of the time-out at once while the rollback waits.
  if (!result.success && result.late) {
    void rollBackLateJoin(result.late, generation);
    throw nativeTimeoutError('Join live timed out');
  }
  assertSuccess(result, 'Join live failed');
});

/**
 * `onResponse` is taken out, so that only the other parameters go to the native side. It is called
 * only on success, with the data as JSON text or undefined if there is none. Exceptions, its own
 * included, are logged and don't reach the caller.
 */
export async function callExperimentalAPI({
  onResponse,
  ...params
}: Record<string, unknown> & { onResponse?: (data?: string) => void }) {
  try {
    const result = await callNativeAPI('callExperimentalAPI', params);
    if (result.success) onResponse?.(result.data ? JSON.stringify(result.data) : undefined);
  } catch {
    logTrouble('live-list');
  }
}
