/*
 * Holds what is known of the seats of each live room, and offers the operations on them. Values
 * pushed by the native side pass through the field readers into a store keyed by live ID.
 * Components read that store through the hook, while other code takes the current value directly
 * or calls the operations on the accessor. The operations return no new seat list here: `seatList`
 * is filled from pushes.
 */
import { type InRoom, nativeOperation } from '../calls/operation';
import type { DeviceStatusCode } from '../devices/device-types';
import type { LiveUser } from '../session/live-user';
import { PerLiveStore } from '../stores/per-live-store';
import { fieldReaders, readList, readNumbersByUser, readRecord } from '../stores/pushed-fields';
import { perLiveAccessor, usePerLiveAccessor } from '../stores/use-per-live-accessor';

/**
 * The statuses and permissions are optional. A missing status is taken for off, a missing
 * permission for allowed.
 */
export interface SeatUser extends LiveUser {
  microphoneStatus?: DeviceStatusCode;
  cameraStatus?: DeviceStatusCode;
  /** Only false bars it. */
  allowOpenMicrophone?: boolean;
  allowOpenCamera?: boolean;
}

export interface LiveSeat {
  index: number;
  isLocked?: boolean;
  /** Missing on an empty seat. */
  userInfo?: SeatUser;
  /** Where the seat's picture lies on the canvas. */
  region?: { x: number; y: number; w: number; h: number };
}

/**
 * Before the first push a room has an empty list, and null for both the canvas and the speakers.
 */
interface SeatState {
  seatList: LiveSeat[];
  canvas: { w: number; h: number } | null;
  /** How loud each speaker is. Above 0, somebody speaks. */
  speakingUsers: ReadonlyMap<string, number> | null;
}

type OnSeat = InRoom & { seatIndex: number };
type OfUser = InRoom & { userID: string };
/**
 * The type admits a single policy name, which is turned into a number before the call.
 */
type RemoteOpen = OfUser & { policy?: 'UNLOCK_ONLY' };

/**
 * Shared by the operations that name one seat, as `ONE_USER` is by those that name one user. `as
 * const` keeps the field names as literal types instead of widening them to strings.
 */
const ONE_SEAT = { given: ['seatIndex'] } as const;
const ONE_USER = { filled: ['userID'] } as const;
const UNLOCK_ONLY = 1;

/** The native side knows one policy, so that any name means it. */
const remoteOpen = (api: string, failureText: string) =>
  nativeOperation<RemoteOpen>(api, failureText, {
    ...ONE_USER,
    // `{ liveID, userID, policy: 'UNLOCK_ONLY' }` goes out as `{ liveID, userID, policy: 1 }`.
    // Without a policy, or with an empty one, the key is left out altogether.
    toNative: ({ policy, ...params }) =>
      typeof policy === 'string' && policy ? { ...params, policy: UNLOCK_ONLY } : params,
  });

/**
 * The first text given to an operation is the native API's name, the second its failure text.
 * Changing the first changes which native function is called.
 */
const operations = {
  takeSeat: nativeOperation<OnSeat>('takeSeat', 'Take seat failed', ONE_SEAT),
  leaveSeat: nativeOperation('leaveSeat', 'Leave seat failed'),
  muteMicrophone: nativeOperation('muteMicrophone', 'Mute microphone failed'),
  unmuteMicrophone: nativeOperation('unmuteMicrophone', 'Unmute microphone failed'),
  kickUserOutOfSeat: nativeOperation<OfUser>('kickUserOutOfSeat', 'Kick user out of seat failed', ONE_USER),
  moveUserToSeat: nativeOperation<InRoom & { userID?: string; fromSeatIndex: number; toSeatIndex: number }>(
    'moveUserToSeat',
    'Move user to seat failed',
    { given: ['fromSeatIndex', 'toSeatIndex'] },
  ),
  lockSeat: nativeOperation<OnSeat>('lockSeat', 'Lock seat failed', ONE_SEAT),
  unlockSeat: nativeOperation<OnSeat>('unlockSeat', 'Unlock seat failed', ONE_SEAT),
  openRemoteCamera: remoteOpen('openRemoteCamera', 'Open remote camera failed'),
  closeRemoteCamera: nativeOperation<OfUser>('closeRemoteCamera', 'Close remote camera failed', ONE_USER),
  openRemoteMicrophone: remoteOpen('openRemoteMicrophone', 'Open remote microphone failed'),
  closeRemoteMicrophone: nativeOperation<OfUser>(
    'closeRemoteMicrophone',
    'Close remote microphone failed',
    ONE_USER,
  ),
};

/**
 * One accessor serves both React and plain code, so a screen and a device switch work on the same
 * store and operations.
 */
export const seats = perLiveAccessor({
  store: new PerLiveStore<SeatState>('LiveSeatStore', { seatList: [], canvas: null, speakingUsers: null }),
  fields: fieldReaders<SeatState>({
    seatList: readList,
    // Null stands for no canvas, as in the initial state, so readers have one empty case to
    // handle.
    canvas: (pushed) => readRecord(pushed, null),
    speakingUsers: readNumbersByUser,
  }),
  operations,
  // The general add and remove functions get seat-specific names here, under which components find
  // them on the hook's result.
  forRoom: ({ add, removeAll }) => ({
    addLiveSeatEventListener: add,
    removeLiveSeatEventListener: removeAll,
  }),
});

/**
 * The ID may be undefined while no room is known yet, so a component can call the hook
 * unconditionally.
 */
export const useLiveSeatState = (liveID: string | undefined) => usePerLiveAccessor(seats, liveID);

/** As the SDK has told by now, which can be more than what was rendered. */
export const readSeats = (liveID: string) => seats.store.getState(liveID);
