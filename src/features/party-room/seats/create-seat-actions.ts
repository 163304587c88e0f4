/*
 * Carries out what a user or host does to seats, through ports that reach the server, the runtime
 * and the toasts. A small store holds what is running and which seat's controls are open. Three
 * separate guards keep actions from overlapping: one shared by lock, host mute, removal, ban and
 * leaving, one for the user's own microphone, and one for taking a seat. Failed requests are
 * caught and logged here, so callers may drop the returned promises.
 */
import {
  VOICE_ROOM_SEAT_ERROR_CODES,
  type VoiceRoomJoinEnvelope,
  type VoiceRoomSeat,
  type VoiceRoomSnapshot,
} from '@orlavo/shared-types/voice-room';
import { create } from 'zustand';
import { getErrorCode } from '@/core/failure';
import { withTimeout } from '@/core/time/with-timeout';
import type { TextKey } from '@/i18n';

type ErrorKey = TextKey<'party'>;

export interface SeatActionsPorts {
  /**
   * Takes the wanted state, not the present one. It serves both the user's own microphone and the
   * host's mute.
   */
  muteSeat(roomId: string, seatIndex: number, muted: boolean): Promise<VoiceRoomSnapshot>;
  lockSeat(roomId: string, seatIndex: number, locked: boolean): Promise<VoiceRoomSnapshot>;
  leaveSeat(roomId: string, seatIndex: number): Promise<VoiceRoomSnapshot>;
  takeSeat(roomId: string, seatIndex: number): Promise<VoiceRoomJoinEnvelope>;
  /** As one of the audience. */
  joinRoom(roomId: string): Promise<VoiceRoomJoinEnvelope>;
  /**
   * Names the person and not the seat, so it can't be asked for an empty seat.
   */
  manage(roomId: string, action: 'seat-remove' | 'mic-ban', userId: string): Promise<unknown>;
  read(roomId: string): Promise<VoiceRoomSnapshot>;
  /**
   * For the bare snapshot that a seat request answers with; joining and taking a seat answer with
   * an envelope, which goes to activate instead.
   */
  apply(snapshot: VoiceRoomSnapshot): void;
  activate(envelope: VoiceRoomJoinEnvelope): void;
  /** Whether the user is still in that room, and still the same. */
  createStayCheck(roomId: string): () => boolean;
  /**
   * Must look at the current state on each call, because leaving asks both before and after the
   * snapshot is applied.
   */
  hasSeat(): boolean;
  mayUseMicrophone(): Promise<boolean>;
  markOwnLeave(roomId: string, seatIndex: number): void;
  clearOwnLeave(roomId: string, seatIndex: number): void;
  showError(key: ErrorKey): void;
  showSuccess(key: ErrorKey): void;
  logError(event: string, error: unknown, details: object): void;
}

interface SeatActionsState {
  /** One at a time, for all seats. */
  inFlight: { action: 'lock' | 'mute' | 'remove' | 'disconnect'; seatIndex: number } | null;
  isMicrophoneBusy: boolean;
  /** The seat that the user is about to take. */
  takenSeatIndex: number | null;
  /** The seat whose controls are open. */
  openSeatIndex: number | null;
}

/**
 * Limits the wait for the lock and for the user's own microphone; the other requests are awaited
 * without a limit from here.
 */
const PATIENCE_MS = 10_000;

/**
 * Server codes that have a text of their own when taking a seat fails. Any other code gets the
 * general text there.
 */
const TAKE_ERRORS: Partial<Record<string, ErrorKey>> = {
  [VOICE_ROOM_SEAT_ERROR_CODES.OCCUPIED]: 'voiceRoom.errors.inviteSeatOccupied',
  [VOICE_ROOM_SEAT_ERROR_CODES.LOCKED]: 'voiceRoom.errors.lockedSeatUnavailable',
  [VOICE_ROOM_SEAT_ERROR_CODES.RESERVED]: 'voiceRoom.errors.inviteSeatReserved',
  VOICE_ROOM_MANAGEMENT_MIC_BANNED: 'voiceRoom.toast.managementMicBanned',
};

export function createSeatActions(ports: SeatActionsPorts) {
  const useSeatActions = create<SeatActionsState>(() => ({
    inFlight: null,
    isMicrophoneBusy: false,
    takenSeatIndex: null,
    openSeatIndex: null,
  }));
  const { getState, setState } = useSeatActions;

  const closeControls = () => setState({ openSeatIndex: null });

  /** A second action while one runs is ignored. */
  async function inTurn(inFlight: NonNullable<SeatActionsState['inFlight']>, act: () => Promise<void>) {
    // No await stands between this check and the next line, so two quick presses can't both get
    // through.
    if (getState().inFlight) return;
    setState({ inFlight });
    try {
      await act();
    } finally {
      // Runs after a throw too; otherwise one failure would block all later actions of this group.
      setState({ inFlight: null });
    }
  }

  /** The action is done by then, whatever becomes of the reading. */
  async function readAgain(roomId: string) {
    try {
      ports.apply(await ports.read(roomId));
    } catch (error) {
      ports.logError('seat:refresh:failure', error, { roomId });
    }
  }

  // Brings the user back as a listener after leaving a seat. A failure is only logged, as the seat
  // itself has been left by then.
  async function listenOn(roomId: string, isStaying: () => boolean) {
    try {
      const envelope = await ports.joinRoom(roomId);
      // The user may have gone elsewhere while the request ran, and activating then would put the
      // old room back.
      if (isStaying()) ports.activate(envelope);
    } catch (error) {
      ports.logError('seat:audience-join:failure', error, { roomId });
    }
  }

  // Builds the removal and the microphone ban, which share their steps and differ in the action
  // sent and the texts.
  const takeAway = (
    action: 'seat-remove' | 'mic-ban',
    texts: { done: ErrorKey; failed: ErrorKey; event: string },
  ) =>
    function act(roomId: string, { seatIndex, userId }: Pick<VoiceRoomSeat, 'seatIndex' | 'userId'>) {
      // With nobody in the seat this ends before a turn is taken, so the controls stay as they
      // are.
      if (!userId) return;
      return inTurn({ action: 'remove', seatIndex }, async () => {
        closeControls();
        try {
          await ports.manage(roomId, action, userId);
        } catch (error) {
          ports.showError(texts.failed);
          ports.logError(texts.event, error, { roomId, seatIndex, targetUserId: userId });
          // Keeps the success text and the reading from following a failure; the turn is still
          // freed.
          return;
        }
        ports.showSuccess(texts.done);
        // The answer to the request isn't used as a snapshot, so the room is read for the new
        // state. The turn lasts until that is over.
        await readAgain(roomId);
      });
    };

  return {
    useSeatActions,
    closeControls,

    toggleControls(seatIndex: number): void {
      // One index for all seats means at most one is open. With 2 open, a press on 3 opens 3 and
      // closes 2; another press on 3 gives null.
      setState({ openSeatIndex: getState().openSeatIndex === seatIndex ? null : seatIndex });
    },

    async toggleMicrophone(roomId: string, { seatIndex, muted, hostMuted }: VoiceRoomSeat): Promise<void> {
      // Apart from the shared turn, so the user can still mute while, say, a lock request is
      // running.
      if (getState().isMicrophoneBusy) return;
      // Comes before the busy flag is set, since this way out doesn't pass the finally that resets
      // it.
      if (hostMuted) return ports.showError('voiceRoom.errors.hostMuted');
      setState({ isMicrophoneBusy: true });
      try {
        const request = ports.muteSeat(roomId, seatIndex, !muted);
        ports.apply(await withTimeout(request, PATIENCE_MS, 'Voice room microphone request timed out'));
      } catch (error) {
        ports.logError('mic:toggle-failure', error, { roomId, seatIndex });
        ports.showError('voiceRoom.errors.seatMute');
      } finally {
        setState({ isMicrophoneBusy: false });
      }
    },

    toggleLock: (roomId: string, { seatIndex, locked }: VoiceRoomSeat): Promise<void> =>
      inTurn({ action: 'lock', seatIndex }, async () => {
        try {
          const request = ports.lockSeat(roomId, seatIndex, !locked);
          const snapshot = await withTimeout(request, PATIENCE_MS, 'Voice room seat lock request timed out.');
          // Closed only once the answer is there, so the controls can show the loading state
          // meanwhile and stay open after a failure.
          closeControls();
          ports.apply(snapshot);
        } catch (error) {
          ports.showError('voiceRoom.errors.seatLock');
          ports.logError('seat:lock:failure', error, { locked, roomId, seatIndex });
        }
      }),

    toggleHostMute: (roomId: string, { seatIndex, hostMuted, userId }: VoiceRoomSeat): Promise<void> =>
      inTurn({ action: 'mute', seatIndex }, async () => {
        // Unlike the lock, this closes the controls at once and doesn't wait for the answer.
        closeControls();
        try {
          ports.apply(await ports.muteSeat(roomId, seatIndex, !hostMuted));
        } catch (error) {
          ports.showError('voiceRoom.errors.seatMute');
          ports.logError('seat:mute:failure', error, { hostMuted, roomId, seatIndex, targetUserId: userId });
        }
      }),

    removeFromSeat: takeAway('seat-remove', {
      done: 'voiceRoom.toast.seatRemoveSuccess',
      failed: 'voiceRoom.errors.seatRemoveUser',
      event: 'seat:remove-user:failure',
    }),

    banMicrophone: takeAway('mic-ban', {
      done: 'voiceRoom.toast.micBanSuccess',
      failed: 'voiceRoom.errors.micBan',
      event: 'seat:mic-ban:failure',
    }),

    leaveSeat: (roomId: string, { seatIndex }: VoiceRoomSeat): Promise<void> =>
      inTurn({ action: 'disconnect', seatIndex }, async () => {
        closeControls();
        // Set before the request goes out, so that it already stands if the room's news overtakes
        // the answer. The finally below clears it on every way out, the early return included.
        ports.markOwnLeave(roomId, seatIndex);
        // Created before the first await, so it remembers the situation at the time of the press.
        const isStaying = ports.createStayCheck(roomId);
        try {
          const snapshot = await ports.leaveSeat(roomId, seatIndex);
          // Either the user has moved on, or the room's news has already taken the seat away. In
          // both cases the answer has nothing left to do.
          if (!isStaying() || !ports.hasSeat()) return;
          ports.apply(snapshot);
          // The room's own news of it comes too late now, and would have led back among the audience.
          if (!ports.hasSeat()) await listenOn(roomId, isStaying);
        } catch (error) {
          ports.logError('seat:leave:failure', error, { roomId, seatIndex });
          ports.showError('voiceRoom.errors.seatLeave');
        } finally {
          ports.clearOwnLeave(roomId, seatIndex);
        }
      }),

    async takeSeat(roomId: string, seatIndex: number): Promise<void> {
      // Compared with null because 0 is a seat index too.
      if (getState().takenSeatIndex !== null) return;
      setState({ takenSeatIndex: seatIndex });
      const isStaying = ports.createStayCheck(roomId);
      try {
        // The permission question can stay open for a while, so the room is checked again before a
        // seat is asked for.
        if (!(await ports.mayUseMicrophone()) || !isStaying()) return;
        const envelope = await ports.takeSeat(roomId, seatIndex);
        if (isStaying()) ports.activate(envelope);
      } catch (error) {
        ports.logError('seat:take:failure', error, { roomId, seatIndex });
        // Whoever has left the room isn't told about a seat there; the error is logged all the
        // same.
        if (isStaying()) {
          ports.showError(TAKE_ERRORS[getErrorCode(error) ?? ''] ?? 'voiceRoom.errors.inviteConnectFailed');
        }
      } finally {
        setState({ takenSeatIndex: null });
      }
    },
  };
}
