/*
 * Holds the connections between this room's host and other hosts, and the native operations to ask
 * for, answer and end them. Pushed values go through one reader per field into the store, which
 * starts as disconnected with empty lists. Components follow it with `useCoHostState`; the
 * invitation functions read the exported store directly, to get the state of that very moment
 * after a native call.
 */
import { assertSuccessByCode, type InRoom, nativeOperation } from '../calls/operation';
import type { LiveUser } from '../session/live-user';
import { eventListenersOfAnyRoom } from '../stores/event-listeners';
import { PerLiveStore } from '../stores/per-live-store';
import { fieldReaders, readList, readRecord } from '../stores/pushed-fields';
import { perLiveAccessor, usePerLiveAccessor } from '../stores/use-per-live-accessor';

export enum CoHostStatus {
  CONNECTED = 0,
  DISCONNECTED = 1,
}

export enum CoHostLayoutTemplate {
  HOST_STATIC_VOICE_6V6 = 1,
  HOST_DYNAMIC_GRID = 600,
  HOST_DYNAMIC_1V6 = 601,
}

/** Why a connection was refused: the `code` of the error of `requestHostConnection`. */
export enum ConnectionCode {
  UNKNOWN = -1,
  SUCCESS = 0,
  CONNECTING_OTHER_ROOM = 3,
}

export interface LiveHost extends LiveUser {
  liveID: string;
}

/**
 * Invitees are known by their room alone, so they are matched with candidates and connected hosts
 * by `liveID`, not by `userID`.
 */
interface CoHostState {
  /** The room's own host among them. */
  connected: LiveHost[];
  /** Invited, and not yet answered. */
  invitees: { liveID: string }[];
  /** Waits for this host's answer. */
  applicant: LiveHost | undefined;
  candidates: LiveHost[];
  coHostStatus: CoHostStatus;
}

interface HostInvitation extends InRoom {
  targetHostLiveID: string;
  layoutTemplate?: CoHostLayoutTemplate;
  /** In seconds. */
  timeout?: number;
  extensionInfo?: string;
}

/**
 * Takes the status as a number or as text; anything but zero means disconnected, including null
 * and undefined. `0` and `'0'` give CONNECTED, `1` and `'abc'` give DISCONNECTED. The test for a
 * visible character is needed because `Number('')` and `Number(' ')` are 0, so blank text would
 * pass for connected.
 */
export function normalizeCoHostStatus(reported: unknown): CoHostStatus {
  const isConnected =
    typeof reported === 'string' ? /\S/.test(reported) && Number(reported) === 0 : reported === 0;
  return isConnected ? CoHostStatus.CONNECTED : CoHostStatus.DISCONNECTED;
}

/**
 * `requestHostConnection` is judged by the code of the answer, which lets its caller recognise a
 * host who is busy with another room. Note that `setRemoteAudioMuted` goes by another name on the
 * native side, and takes a user instead of a room.
 */
const operations = {
  requestHostConnection: nativeOperation<HostInvitation>(
    'requestHostConnection',
    'Request host connection failed',
    { assert: assertSuccessByCode },
  ),
  cancelHostConnection: nativeOperation<InRoom & { toHostLiveID: string }>(
    'cancelHostConnection',
    'Cancel host connection failed',
  ),
  acceptHostConnection: nativeOperation<InRoom & { fromHostLiveID: string }>(
    'acceptHostConnection',
    'Accept host connection failed',
    { filled: ['fromHostLiveID'] },
  ),
  rejectHostConnection: nativeOperation<InRoom & { fromHostLiveID: string }>(
    'rejectHostConnection',
    'Reject host connection failed',
    { filled: ['fromHostLiveID'] },
  ),
  exitHostConnection: nativeOperation('exitHostConnection', 'Exit host connection failed'),
  /** For this device alone: whether the other host is heard here. */
  setRemoteAudioMuted: nativeOperation<{ userID: string; muted: boolean }>(
    'muteRemoteAudio',
    'Remote audio operation failed',
    { filled: ['userID'] },
  ),
};

export const coHostStore = new PerLiveStore<CoHostState>('CoHostStore', {
  connected: [],
  invitees: [],
  applicant: undefined,
  candidates: [],
  coHostStatus: CoHostStatus.DISCONNECTED,
});

export const coHosts = perLiveAccessor({
  store: coHostStore,
  fields: fieldReaders<CoHostState>({
    connected: readList,
    invitees: readList,
    // A single record, not a list; `undefined` is the fallback and stands for nobody waiting, as
    // in the store's first state.
    applicant: (pushed) => readRecord(pushed, undefined),
    candidates: readList,
    coHostStatus: normalizeCoHostStatus,
  }),
  operations,
  // The listeners that the accessor hands in are not used; these are made from the store's name
  // and the room.
  forRoom(_listeners, liveID) {
    const { add, removeAll } = eventListenersOfAnyRoom(coHostStore.name, liveID);
    return { addCoHostListener: add, removeCoHostListener: removeAll };
  },
});

export const useCoHostState = (liveID: string | undefined) => usePerLiveAccessor(coHosts, liveID);
