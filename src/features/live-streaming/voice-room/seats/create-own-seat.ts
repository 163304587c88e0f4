/*
 * Takes one person from applying or being invited, through waiting, to a seat with an open
 * microphone, and down again. User commands and SDK events meet in the store and in the private
 * flags beside it. An accepted request doesn't seat anybody: `noticeSeat` does, and it opens the
 * microphone if `mayTalk` was set on the way. Waiting and invitations have deadlines, so their
 * timers must be disarmed whenever that state is dropped or replaced.
 */
import { createStore } from 'zustand/vanilla';
import type { Clock } from '@/core/clock';
import { toDeviceClock } from '@/core/server-time';
import type { SeatUser } from '@/features/live-kit/public/seats';
import { readEvent } from '../../viewer/read-event';
import { type CommandPorts, createCommands } from './create-commands';
import { SEAT_OFFER_MS, type SeatOffer } from './seat-offer';
import { isMicrophoneOn } from './seat-slots';

/** For the host's answer, and after it for the seat. */
const WAIT_MS = 30_000;
/**
 * The default for an application, and the seat of an invitation that has no valid offer beside it.
 */
export const ANY_SEAT = -1;

const REMOVAL = { priority: 80 };

interface OwnSeatState {
  isBusy: boolean;
  /**
   * `asked` lasts until the host answers, `joining` until the seat shows up. `until` is in device
   * clock milliseconds.
   */
  waiting: { step: 'asked' | 'joining'; seatIndex: number; until: number } | null;
  /** By the room's owner: nobody else can. */
  invitation: { hostID: string; seatIndex: number; until: number } | null;
}

interface OwnSeatPorts extends CommandPorts {
  clock: Clock;
  /** Whether the user lets themselves be heard. */
  permit(): Promise<boolean>;
  /** Answers whether it is open. */
  openMicrophone(isWanted: () => boolean): Promise<boolean>;
}

/** One person's way to a seat and down again, and their microphone there. */
export function createOwnSeat(ports: OwnSeatPorts) {
  const { clock, liveID, tell } = ports;
  const store = createStore<OwnSeatState>(() => ({ isBusy: false, waiting: null, invitation: null }));
  const { getState, setState } = store;
  const { isHere, watch, interrupt, open, ask, run } = createCommands(ports, (isBusy) =>
    setState({ isBusy }),
  );

  let seat: SeatUser | null = null;
  let isMuted = false;
  /** The user has said that they want to be heard. */
  let mayTalk = false;
  // Set once opening has begun, so that further seat updates don't start it again.
  let isTalking = false;
  /** Their seat has been taken from them, though it may still be seen. Until they sit down again. */
  let isRemoved = false;
  let offer: SeatOffer | null = null;
  let disarmWait = () => {};
  let disarmInvitation = () => {};

  function stopWaiting() {
    disarmWait();
    setState({ waiting: null });
  }

  // Each step gets its own full wait: asked at 0 it would end at 30,000, but if the host accepts
  // at 20,000, `joining` runs until 50,000.
  function wait(step: 'asked' | 'joining', seatIndex: number) {
    disarmWait();
    const until = clock.now() + WAIT_MS;
    setState({ waiting: { step, seatIndex, until } });
    disarmWait = clock.at(until, () => {
      stopWaiting();
      mayTalk = false;
      if (isHere()) tell(step === 'joining' ? 'joiningTimeout' : 'applicationTimeout');
    });
  }

  function dropInvitation() {
    disarmInvitation();
    setState({ invitation: null });
  }

  function showInvitation(invitation: NonNullable<OwnSeatState['invitation']>) {
    disarmInvitation();
    setState({ invitation });
    disarmInvitation = clock.at(invitation.until, () => {
      dropInvitation();
      if (isHere()) tell('invitationExpired');
    });
  }

  /** Nobody hears them any more. */
  function fallSilent() {
    mayTalk = false;
    isTalking = false;
    void ask('closeLocalMicrophone');
  }

  async function talk() {
    mayTalk = true;
    isTalking = true;
    const isCurrent = watch();
    // Evaluated anew at each call, since the seat, its lock or the wish to talk can change while
    // the microphone opens.
    const isWanted = () => isCurrent() && mayTalk && seat !== null && seat.allowOpenMicrophone !== false;
    // If the wish has lapsed once the microphone is open, unmuting is skipped and no failure is
    // told.
    const isHeard =
      (await ports.openMicrophone(isWanted)) && (!isWanted() || (await ask('unmuteMicrophone')));
    if (isHeard || !isWanted()) return;
    // The user tries again, not the next change of the seats.
    mayTalk = false;
    isTalking = false;
    tell('microphoneFailed');
  }

  async function isPermitted(isCurrent: () => boolean) {
    const isAllowed = await ports.permit();
    if (!isAllowed && isCurrent()) tell('microphoneFailed');
    return isAllowed && isCurrent();
  }

  function losePlace(hasSat: boolean) {
    interrupt();
    stopWaiting();
    fallSilent();
    // The flag keeps a removal from being told twice when both the kick event and a mute report
    // it.
    if (hasSat && !isRemoved) tell('removedFromSeat', REMOVAL);
    isRemoved ||= hasSat;
  }

  /** Who is muted asks for nothing, and sits nowhere. */
  function stepBack() {
    // Taken before anything is cleared: the calls below empty the store and set `isRemoved`, yet
    // the requests at the end depend on how things stood.
    const { waiting, invitation } = getState();
    const mustStandUp = seat !== null && !isRemoved;
    dropInvitation();
    losePlace(seat !== null);
    if (waiting) void ask('cancelApplication');
    if (invitation) void ask('rejectInvitation', { inviterID: invitation.hostID });
    if (mustStandUp) void ask('leaveSeat');
  }

  const isOfRoom = ({ liveID: room = liveID }: Record<string, unknown>) => isHere() && room === liveID;

  return {
    store,

    /** Gives back its own end. */
    open() {
      const close = open();
      return () => {
        close();
        stopWaiting();
        dropInvitation();
      };
    },

    /** Who the user is on their seat, as the room tells. */
    noticeSeat(next: SeatUser | null) {
      // Remembered even when the user isn't here, so later checks work with the latest seat.
      const before = seat;
      seat = next;
      if (!isHere()) return;
      if (!next) {
        if (before) fallSilent();
        return;
      }
      // Only a fresh arrival lifts the removal; an update of a seat that is still visible after a
      // kick doesn't.
      if (!before) isRemoved = false;
      if (isMuted) {
        if (!before) stepBack();
        return;
      }
      // No earlier seat counts as unlocked, so sitting down on a locked seat is told, while
      // sitting down on an open one isn't.
      const [wasLocked, isLocked] = [before, next].map((user) => user?.allowOpenMicrophone === false);
      if (isLocked !== wasLocked) tell(isLocked ? 'microphoneLocked' : 'microphoneUnlocked');
      if (!mayTalk || isTalking || isRemoved) return;
      stopWaiting();
      dropInvitation();
      void talk();
    },

    /** By the room's host. */
    noticeMuted(next: boolean) {
      if (isMuted === next) return;
      isMuted = next;
      if (isMuted && isHere()) stepBack();
    },

    /** What the chat has brought for this viewer: the seat and the deadline of an invitation. */
    noticeOffer(next: SeatOffer) {
      if (next.sentAt <= (offer?.sentAt ?? 0)) return;
      offer = next;
      const { invitation } = getState();
      if (!invitation || !isHere()) return;
      // An offer can shorten the deadline but not extend it: 60,000 with an offer until 45,000
      // becomes 45,000, and 40,000 stays.
      const until = Math.min(invitation.until, toDeviceClock(next.expiresAt));
      showInvitation({ ...invitation, until, seatIndex: next.seatIndex });
    },

    apply: (seatIndex = ANY_SEAT) =>
      run(async (isCurrent) => {
        const { waiting, invitation } = getState();
        if (isMuted || seat || waiting || invitation || !(await isPermitted(isCurrent))) return true;
        mayTalk = true;
        wait('asked', seatIndex);
        // Each wait is a new object, so comparing identity keeps a late failure of this
        // application from ending a newer wait or the `joining` step.
        const asked = getState().waiting;
        const request = { seatIndex, timeout: WAIT_MS / 1000, extension: 'audio' };
        // The host's answer is an event.
        void ports.call('applyForSeat', { liveID, ...request }).then(({ success }) => {
          if (success || getState().waiting !== asked || !isHere()) return;
          stopWaiting();
          mayTalk = false;
          tell('seatActionFailed');
        });
        return true;
      }),

    cancel: () =>
      run(() => {
        stopWaiting();
        mayTalk = false;
        return ask('cancelApplication');
      }),

    acceptInvitation: () =>
      run(async (isCurrent) => {
        const { invitation } = getState();
        // Checked again after the permission prompt, during which the invitation may have expired
        // or been cancelled.
        if (!invitation || !(await isPermitted(isCurrent)) || !getState().invitation) return true;
        // From here the `joining` deadline counts. The invitation stays in the store until the
        // request is answered.
        disarmInvitation();
        mayTalk = true;
        wait('joining', invitation.seatIndex);
        const isAccepted = await ask('acceptInvitation', { inviterID: invitation.hostID });
        if (!isCurrent()) return true;
        if (isAccepted) {
          dropInvitation();
          return true;
        }
        mayTalk = false;
        stopWaiting();
        // A failed acceptance brings the invitation back with its old deadline, unless that has
        // passed.
        if (invitation.until > clock.now()) showInvitation(invitation);
        else dropInvitation();
        return false;
      }),

    rejectInvitation: () =>
      run(async (isCurrent) => {
        const { invitation } = getState();
        if (!invitation) return true;
        const isDone = await ask('rejectInvitation', { inviterID: invitation.hostID });
        if (isDone && isCurrent()) dropInvitation();
        return isDone;
      }),

    leave: () =>
      run(async (isCurrent) => {
        // Without a seat there is nothing to ask for, but the microphone is still closed.
        const isDone = seat === null || (await ask('leaveSeat'));
        if (isDone && isCurrent()) fallSilent();
        return isDone;
      }),

    toggleMicrophone: () =>
      run(async (isCurrent) => {
        if (isMuted || isRemoved || !seat || seat.allowOpenMicrophone === false) return true;
        if (isMicrophoneOn(seat)) return ask('muteMicrophone');
        if (await isPermitted(isCurrent)) await talk();
        return true;
      }),

    onGuestApplicationResponded(event: unknown) {
      const told = readEvent(event);
      const { waiting } = getState();
      if (!isOfRoom(told) || waiting?.step !== 'asked') return;
      if (told.isAccept === true) return wait('joining', waiting.seatIndex);
      // An answer that is neither `true` nor `false` decides nothing, and the wait goes on.
      if (told.isAccept !== false) return;
      stopWaiting();
      mayTalk = false;
      tell('applicationRejected');
    },

    onGuestApplicationNoResponse(event: unknown) {
      if (!isOfRoom(readEvent(event)) || getState().waiting?.step !== 'asked') return;
      stopWaiting();
      mayTalk = false;
      tell('applicationTimeout');
    },

    onKickedOffSeat(event: unknown) {
      if (isOfRoom(readEvent(event)) && !isRemoved) losePlace(true);
    },

    onHostInvitationReceived(event: unknown) {
      const told = readEvent(event);
      const { ownerUserID: hostID, userID: ownID } = ports.getSession();
      const { userID } = readEvent(told.hostUser ?? told.inviter);
      // Some versions name the invited viewer in the host's place.
      const isFromHost = hostID !== null && hostID !== ownID && (userID === hostID || userID === ownID);
      if (!isOfRoom(told) || !isFromHost || seat) return;
      if (isMuted) return void ask('rejectInvitation', { inviterID: hostID });
      const { waiting, invitation } = getState();
      // An application that is still unanswered doesn't block an invitation; one already accepted
      // does.
      if (invitation || waiting?.step === 'joining') return;
      const now = clock.now();
      const offeredUntil = toDeviceClock(offer?.expiresAt);
      // At 100,000, an offer valid until 112,000 supplies both seat and deadline; one that ended
      // at 90,000 supplies neither, and `SEAT_OFFER_MS` from now applies.
      const isOffered = offeredUntil > now;
      showInvitation({
        hostID,
        seatIndex: (isOffered ? offer?.seatIndex : undefined) ?? ANY_SEAT,
        until: isOffered ? offeredUntil : now + SEAT_OFFER_MS,
      });
    },

    onHostInvitationCancelled(event: unknown) {
      const told = readEvent(event);
      const { invitation, waiting } = getState();
      if (!isOfRoom(told) || !invitation || waiting?.step === 'joining') return;
      // A cancellation that names nobody is taken as the inviting host's.
      const { userID = invitation.hostID } = readEvent(told.hostUser ?? told.inviter);
      if (userID !== invitation.hostID) return;
      dropInvitation();
      tell('invitationCancelled');
    },
  };
}
