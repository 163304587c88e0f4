/*
 * Sends one named operation to the native side and turns an answer, a throw or a time-out into a
 * StateResult. The login identity and two counters are shared by all calls. They change before a
 * call is sent, so that work already under way can tell at once that it has been overtaken.
 */
import { systemClock } from '@/core/time/clock';
import { callAPI } from '../bridge/HybridBridge';
import { createDeviceOpenGuard, type DeviceKind, invalidatePendingDeviceOpens } from '../devices/open-guard';
import { resultOfAnswer, resultOfThrow, type StateResult, within } from './state-result';

export interface NativeCallOptions {
  /**
   * Milliseconds for each attempt on its own. The first attempt to exceed it ends the whole call.
   */
  timeout: number;
  /** Further attempts after a thrown failure. A refusal or a time-out is never tried again. */
  retry: number;
  /**
   * The pause before each further attempt, in milliseconds. It doesn't grow.
   */
  retryDelay: number;
  /** "renew" gives the current login a new signature, and disturbs nothing that is under way. */
  loginMode: 'replace' | 'renew';
  /**
   * Spares the opens under way that a close, a login change or the end of a room would cancel.
   */
  preserveDeviceOpens: boolean;
}

const CHANGES_LOGIN = ['login', 'logout'];
/**
 * The lists build on each other: a login or logout also ends the room, and whatever ends a room
 * changes the membership.
 */
const ENDS_ROOM = [...CHANGES_LOGIN, 'leaveLive', 'endLive'];
const CHANGES_MEMBERSHIP = [...ENDS_ROOM, 'createLive', 'joinLive'];
const OPENS: Record<string, DeviceKind> = { openLocalCamera: 'camera', openLocalMicrophone: 'microphone' };
const CLOSES: Record<string, DeviceKind> = { closeLocalCamera: 'camera', closeLocalMicrophone: 'microphone' };

/**
 * Null from the start of a login or logout until a login succeeds that nothing has overtaken.
 */
let loginIdentity: string | null = null;
let loginEpoch = 0;
let roomMembershipGeneration = 0;

/** Read right after starting a call, it is that call's own: a later value means that the device has moved on. */
export const currentRoomMembershipGeneration = () => roomMembershipGeneration;

/**
 * Null for parameters that name no full identity, which makes a renewal with them fail.
 */
function identityOf(params: object | undefined): string | null {
  const { sdkAppID, userID } = (params ?? {}) as Record<string, unknown>;
  return typeof sdkAppID === 'number' && typeof userID === 'string'
    ? JSON.stringify([sdkAppID, userID])
    : null;
}

function overtakeEarlierCalls(api: string, preserveDeviceOpens: boolean) {
  if (CHANGES_LOGIN.includes(api)) {
    loginEpoch++;
    loginIdentity = null;
  }
  if (CHANGES_MEMBERSHIP.includes(api)) roomMembershipGeneration++;
  if (!preserveDeviceOpens && (CLOSES[api] || ENDS_ROOM.includes(api))) {
    // For anything but a close the kind is undefined, which cancels the opens of both devices.
    invalidatePendingDeviceOpens(CLOSES[api]);
  }
}

async function send(api: string, params: object | undefined): Promise<StateResult> {
  const answer = await callAPI(params ? { api, params } : { api });
  // An empty answer counts as a thrown failure, so it can be tried again, unlike a refusal.
  if (!answer) throw new Error('Request failed');
  return resultOfAnswer(answer);
}

/** Never rejects. A time-out frees the caller, but doesn't stop the operation. */
export async function callNativeAPI(
  api: string,
  params?: object,
  {
    timeout = 30_000,
    retry = 0,
    retryDelay = 1000,
    loginMode = 'replace',
    preserveDeviceOpens = false,
  }: Partial<NativeCallOptions> = {},
): Promise<StateResult> {
  const identity = api === 'login' ? identityOf(params) : null;
  if (loginMode === 'replace') overtakeEarlierCalls(api, preserveDeviceOpens);
  else if (!identity || identity !== loginIdentity) {
    return { success: false, error: 'Credential renewal requires the current SDK identity' };
  }
  // Read after the counter has moved, so a login carries its own epoch and only a later login or
  // logout makes it differ.
  const epoch = loginEpoch;
  const isWanted = OPENS[api] ? createDeviceOpenGuard(undefined, OPENS[api]) : () => true;

  let thrown: unknown;
  for (let attempt = 0; attempt <= retry; attempt++) {
    if (attempt > 0) await systemClock.wait(retryDelay);
    if (!isWanted()) return { success: false, error: 'Device operation cancelled' };
    try {
      const answer = send(api, params);
      const result = await within(timeout, answer);
      if (!result) {
        // A late throw becomes a failure result, which is why `late` never rejects.
        const late = answer.catch(resultOfThrow);
        return { success: false, error: `Request timeout after ${timeout}ms`, timedOut: true, late };
      }
      // An overtaken login still reports its success, but must not become the identity that
      // renewals are compared with.
      if (result.success && api === 'login' && epoch === loginEpoch) loginIdentity = identity;
      return result;
    } catch (error) {
      thrown = error;
    }
  }
  return resultOfThrow(thrown);
}
