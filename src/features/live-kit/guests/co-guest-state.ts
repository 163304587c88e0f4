/*
 * Holds the seats, invitations and applications of guests per room, and the native operations that
 * change them. Lists pushed by the native side replace the empty defaults through the field
 * readers; components read them with `useCoGuestState`, other code with `readCoGuests`. The
 * operations just ask: who is connected or waiting is learned from the store, not from their
 * results.
 */
import { assertSuccessByCode, type InRoom, nativeOperation } from '../calls/operation';
import type { LiveUser } from '../session/live-user';
import { eventListenersOfAnyRoom } from '../stores/event-listeners';
import { PerLiveStore } from '../stores/per-live-store';
import { fieldReaders, readList } from '../stores/pushed-fields';
import { perLiveAccessor, usePerLiveAccessor } from '../stores/use-per-live-accessor';

export enum GuestApplicationNoResponseReason {
  TIMEOUT = 0,
}

/**
 * Compared with the `code` of a failed `applyForSeat`, to tell the viewer this reason instead of a
 * general failure.
 */
export enum CuestErrorCode {
  /** This user may not be a guest, or this room takes none. */
  NOT_SUPPORT = 100006,
}

interface CoGuestState {
  /** On a seat as a guest. */
  connected: LiveUser[];
  /** Invited by the host. */
  invitees: LiveUser[];
  /** Waiting for the host's answer. */
  applicants: LiveUser[];
  candidates: LiveUser[];
}

interface SeatInvitation extends InRoom {
  userID: string;
  seatIndex?: number;
  /** In seconds. */
  timeout?: number;
  extraInfo?: string;
  extension?: string;
}

/**
 * `applyForSeat` is judged by the code of the answer, because its caller tells one refusal from
 * the others by that code. `filled` names the parameters that an operation requires besides the
 * room.
 */
const operations = {
  applyForSeat: nativeOperation<InRoom & { seatIndex?: number; timeout?: number; extension?: string }>(
    'applyForSeat',
    'Apply for seat failed',
    { assert: assertSuccessByCode },
  ),
  cancelApplication: nativeOperation('cancelApplication', 'Cancel application failed'),
  acceptApplication: nativeOperation<InRoom & { userID: string }>(
    'acceptApplication',
    'Accept application failed',
    { filled: ['userID'] },
  ),
  rejectApplication: nativeOperation<InRoom & { userID: string }>(
    'rejectApplication',
    'Reject application failed',
    { filled: ['userID'] },
  ),
  inviteToSeat: nativeOperation<SeatInvitation>('inviteToSeat', 'Invite to seat failed', {
    filled: ['userID'],
    // The native side knows the invited user as `inviteeID`. For example `{ liveID: 'a', userID:
    // 'u', extension: 'x' }` is sent as `{ liveID: 'a', inviteeID: 'u', extraInfo: 'x' }`. A given
    // `extraInfo` wins over `extension`, even when it is an empty string, since `??` gives way to
    // null and undefined alone.
    toNative: ({ userID, extension, ...params }) => ({
      ...params,
      inviteeID: userID,
      extraInfo: params.extraInfo ?? extension,
    }),
  }),
  cancelInvitation: nativeOperation<InRoom & { inviteeID: string }>(
    'cancelInvitation',
    'Cancel invitation failed',
    { filled: ['inviteeID'] },
  ),
  acceptInvitation: nativeOperation<InRoom & { inviterID: string }>(
    'acceptInvitation',
    'Accept invitation failed',
    { filled: ['inviterID'] },
  ),
  rejectInvitation: nativeOperation<InRoom & { inviterID: string }>(
    'rejectInvitation',
    'Reject invitation failed',
    { filled: ['inviterID'] },
  ),
  disconnect: nativeOperation('disconnect', 'Disconnect failed'),
};

const coGuestStore = new PerLiveStore<CoGuestState>('CoGuestStore', {
  connected: [],
  invitees: [],
  applicants: [],
  candidates: [],
});

export const coGuests = perLiveAccessor({
  store: coGuestStore,
  fields: fieldReaders<CoGuestState>({
    connected: readList,
    invitees: readList,
    applicants: readList,
    candidates: readList,
  }),
  operations,
  // Host and guest events have separate listener sets, so removing all listeners of one side
  // leaves the other side's in place. The host's set is handed in by the accessor; the guest's is
  // made here from the store's name and the room.
  forRoom(hostSide, liveID) {
    const guestSide = eventListenersOfAnyRoom(coGuestStore.name, liveID);
    return {
      addCoGuestHostListener: hostSide.add,
      removeCoGuestHostListener: hostSide.removeAll,
      addCoGuestGuestListener: guestSide.add,
      removeCoGuestGuestListener: guestSide.removeAll,
    };
  },
});

export const useCoGuestState = (liveID: string | undefined) => usePerLiveAccessor(coGuests, liveID);

/** As the SDK has told by now, which can be more than what was rendered. */
export const readCoGuests = (liveID: string) => coGuestStore.getState(liveID);
