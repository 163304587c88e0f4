/*
 * Leads one user from listening through waiting to talking on a seat, and back down again.
 * Commands and SDK events start or end the waiting, but it is the seat reported to `noticeSeat`
 * that turns waiting into talking. Beside the phase in the store, `seat`, `isMuted` and
 * `isRemoved` hold what the room and its host have decided. A mute or a removal goes through
 * `losePlace`, which outdates running commands before it closes the microphone. `open` must come
 * first, since before it `isHere` is false and commands and events are ignored.
 */
import { createStore } from 'zustand/vanilla';
import type { Clock } from '@/core/time/clock';
import type { SeatUser } from '@/features/live-kit/seats/seat-state';
import { isTakenBack, readInviter } from '../../viewer/guest/read-invitation';
import { readEvent } from '../../viewer/read-event';
import { type CommandPorts, createCommands } from './create-commands';
import { createOwnInvitation } from './create-own-invitation';
import { ANY_SEAT } from './seat-offer';
import { isMicrophoneOn } from './seat-slots';

/** For the host's answer, and after it for the seat. */
const WAIT_MS = 30_000;

const REMOVAL = { priority: 80 };

type OwnSeatPhase =
  | { name: 'listening' }
  /** For the host, and then for the seat. Whoever waits speaks as soon as they sit. */
  | { name: 'waiting'; step: 'asked' | 'joining'; seatIndex: number; until: number }
  /** On a seat, with the microphone open, though maybe muted. */
  | { name: 'talking' };

interface OwnSeatState {
  isBusy: boolean;
  phase: OwnSeatPhase;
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
  const store = createStore<OwnSeatState>(() => ({ isBusy: false, phase: { name: 'listening' } }));
  const { getState, setState } = store;
  const { isHere, watch, interrupt, open, ask, run } = createCommands(ports, (isBusy) =>
    setState({ isBusy }),
  );
  const invitation = createOwnInvitation({ clock, tell, isHere });

  // As the room told last. It may lag behind a removal, which is why `isRemoved` exists beside it.
  let seat: SeatUser | null = null;
  let isMuted = false;
  /** Their seat has been taken from them, though it may still be seen. Until they sit down again. */
  let isRemoved = false;
  let disarm = () => {};

  // Compares the object, not the name: a second wait with the same step is a different phase, and
  // late answers to the first don't touch it.
  const isAt = (phase: OwnSeatPhase) => getState().phase === phase;
  const getWaiting = () => {
    const { phase } = getState();
    return phase.name === 'waiting' ? phase : null;
  };

  function go(phase: OwnSeatPhase) {
    // Stops the deadline of the phase that is being left, which would otherwise end the next one.
    disarm();
    setState({ phase });
  }

  function stopWaiting() {
    if (getWaiting()) go({ name: 'listening' });
  }

  // Each step gets its own 30 seconds: whoever is accepted after 20 may wait until second 50 for
  // the seat.
  function wait(step: 'asked' | 'joining', seatIndex: number) {
    const until = clock.now() + WAIT_MS;
    const waiting = { name: 'waiting', step, seatIndex, until } as const;
    // Before the new timer is set, because `go` stops whichever timer is stored.
    go(waiting);
    disarm = clock.at(until, () => {
      stopWaiting();
      if (isHere()) tell(step === 'joining' ? 'joiningTimeout' : 'applicationTimeout');
    });
    return waiting;
  }

  /** Nobody hears them any more. */
  function fallSilent() {
    // Leaving the talking phase first makes `isWanted` false for a microphone that is just being
    // opened.
    go({ name: 'listening' });
    void ask('closeLocalMicrophone');
  }

  async function talk() {
    const talking = { name: 'talking' } as const;
    go(talking);
    const isCurrent = watch();
    // Asked again after each wait, as the user may have left, been removed or had their microphone
    // locked while it was opening.
    const isWanted = () =>
      isCurrent() && isAt(talking) && seat !== null && seat.allowOpenMicrophone !== false;
    // If it is no longer wanted once open, unmuting is skipped and nobody is told of a failure.
    const isHeard =
      (await ports.openMicrophone(isWanted)) && (!isWanted() || (await ask('unmuteMicrophone')));
    if (isHeard || !isWanted()) return;
    // The user tries again, not the next change of the seats.
    go({ name: 'listening' });
    tell('microphoneFailed');
  }

  // False means refused or outdated. Only a refusal that still matters to the user is told.
  async function isPermitted(isCurrent: () => boolean) {
    const isAllowed = await ports.permit();
    if (!isAllowed && isCurrent()) tell('microphoneFailed');
    return isAllowed && isCurrent();
  }

  function losePlace(hasSat: boolean) {
    // First, so that a command still waiting for the SDK finds itself outdated and changes nothing
    // afterwards. It also ends the busy state.
    interrupt();
    fallSilent();
    // `isRemoved` keeps the message from being repeated when a mute and the SDK's event report the
    // same loss.
    if (hasSat && !isRemoved) tell('removedFromSeat', REMOVAL);
    isRemoved ||= hasSat;
  }

  /** Who is muted asks for nothing, and sits nowhere. */
  function stepBack() {
    // These three are read before anything is reset: dropping the invitation and `losePlace` would
    // wipe out what must still be told to the SDK.
    const isWaiting = getWaiting() !== null;
    const invited = invitation.get();
    const mustStandUp = seat !== null && !isRemoved;
    invitation.drop();
    losePlace(seat !== null);
    if (isWaiting) void ask('cancelApplication');
    if (invited) void ask('rejectInvitation', { inviterID: invited.hostID });
    if (mustStandUp) void ask('leaveSeat');
  }

  // An event that names no room counts as belonging to this one.
  const isOfRoom = ({ liveID: room = liveID }: Record<string, unknown>) => isHere() && room === liveID;

  return {
    store,
    invitation: invitation.store,
    /** What the chat has brought for this viewer: the seat and the deadline of an invitation. */
    noticeOffer: invitation.noticeOffer,

    /** Gives back its own end. */
    open() {
      const close = open();
      return () => {
        close();
        stopWaiting();
        invitation.drop();
      };
    },

    /** Who the user is on their seat, as the room tells. */
    noticeSeat(next: SeatUser | null) {
      const before = seat;
      // Remembered even when the user isn't here, so that the next report is compared with the
      // latest seat.
      seat = next;
      if (!isHere()) return;
      if (!next) {
        if (before) fallSilent();
        return;
      }
      // Must precede the check for a mute: with an old removal still noted, `stepBack` wouldn't
      // ask the SDK to leave the new seat.
      if (!before) isRemoved = false;
      if (isMuted) {
        if (!before) stepBack();
        return;
      }
      // No seat before counts as unlocked, so sitting down with a locked microphone is told at
      // once, while an ordinary arrival tells nothing.
      const [wasLocked, isLocked] = [before, next].map((user) => user?.allowOpenMicrophone === false);
      if (isLocked !== wasLocked) tell(isLocked ? 'microphoneLocked' : 'microphoneUnlocked');
      // Somebody who sits down without having waited stays silent until they turn the microphone
      // on themselves. Later reports about the same seat stop here, too.
      if (!getWaiting() || isRemoved) return;
      invitation.drop();
      void talk();
    },

    /** By the room's host. */
    noticeMuted(next: boolean) {
      // The same state reported again must not make the user step back twice.
      if (isMuted === next) return;
      isMuted = next;
      if (isMuted && isHere()) stepBack();
    },

    apply: (seatIndex = ANY_SEAT) =>
      run(async (isCurrent) => {
        // The other hindrances are checked before the user is asked for permission. Answering true
        // means there is nothing to report, or that it has been told already.
        if (isMuted || seat || getWaiting() || invitation.get() || !(await isPermitted(isCurrent)))
          return true;
        // Waiting starts before the request, so that the host's answer finds the phase it belongs
        // to.
        const asked = wait('asked', seatIndex);
        const request = { seatIndex, timeout: WAIT_MS / 1000, extension: 'audio' };
        // The host's answer is an event.
        void ports.call('applyForSeat', { liveID, ...request }).then(({ success }) => {
          // A failure counts just for this very request, not after a cancellation or a newer wait.
          if (success || !isAt(asked) || !isHere()) return;
          stopWaiting();
          tell('seatActionFailed');
        });
        return true;
      }),

    cancel: () =>
      run(() => {
        // Ends the wait without the SDK's answer; a seat that still arrives then doesn't open the
        // microphone.
        stopWaiting();
        return ask('cancelApplication');
      }),

    acceptInvitation: () =>
      run(async (isCurrent) => {
        const invited = invitation.get();
        // Checked a second time because the invitation may run out or be taken back while
        // permission is being asked.
        if (!invited || !(await isPermitted(isCurrent)) || !invitation.get()) return true;
        // Stops the expiry but keeps the invitation, which is shown again if accepting fails.
        invitation.hold();
        wait('joining', invited.seatIndex);
        const isAccepted = await ask('acceptInvitation', { inviterID: invited.hostID });
        if (!isCurrent()) return true;
        // The seat may come before the SDK's answer, whatever that is.
        if (isAccepted || !getWaiting()) {
          invitation.drop();
          return true;
        }
        stopWaiting();
        // Example: with 30 seconds to answer and a failure after 12, it is shown for the remaining
        // 18.
        if (invited.until > clock.now()) invitation.show(invited);
        else invitation.drop();
        return false;
      }),

    rejectInvitation: () =>
      run(async (isCurrent) => {
        const invited = invitation.get();
        if (!invited) return true;
        const isDone = await ask('rejectInvitation', { inviterID: invited.hostID });
        // If the SDK fails, the invitation stays, and the user can answer again.
        if (isDone && isCurrent()) invitation.drop();
        return isDone;
      }),

    leave: () =>
      run(async (isCurrent) => {
        // Without a seat there is nothing to ask of the SDK. If leaving fails, the microphone
        // stays as it is, since the user still sits there.
        const isDone = seat === null || (await ask('leaveSeat'));
        if (isDone && isCurrent()) fallSilent();
        return isDone;
      }),

    toggleMicrophone: () =>
      run(async (isCurrent) => {
        if (isMuted || isRemoved || !seat || seat.allowOpenMicrophone === false) return true;
        if (isMicrophoneOn(seat)) return ask('muteMicrophone');
        // `talk` tells of its own failure, so this command ends as done and no second message
        // appears.
        if (await isPermitted(isCurrent)) await talk();
        return true;
      }),

    onGuestApplicationResponded(event: unknown) {
      const told = readEvent(event);
      const waiting = getWaiting();
      // Late or repeated answers find no open application and are passed over.
      if (!isOfRoom(told) || waiting?.step !== 'asked') return;
      if (told.isAccept === true) return void wait('joining', waiting.seatIndex);
      // An answer that says neither yes nor no leaves the wait to its deadline.
      if (told.isAccept !== false) return;
      stopWaiting();
      tell('applicationRejected');
    },

    onGuestApplicationNoResponse(event: unknown) {
      if (!isOfRoom(readEvent(event)) || getWaiting()?.step !== 'asked') return;
      stopWaiting();
      tell('applicationTimeout');
    },

    onKickedOffSeat(event: unknown) {
      if (isOfRoom(readEvent(event)) && !isRemoved) losePlace(true);
    },

    onHostInvitationReceived(event: unknown) {
      const hostID = isHere() && readInviter(event, ports.getSession());
      // Somebody already seated needs no invitation.
      if (!hostID || seat) return;
      if (isMuted) void ask('rejectInvitation', { inviterID: hostID });
      else if (!invitation.get() && getWaiting()?.step !== 'joining') invitation.receive(hostID);
    },

    onHostInvitationCancelled(event: unknown) {
      const invited = invitation.get();
      // Once the user has accepted, the SDK's answer to that decides, not a withdrawal.
      if (!isHere() || !invited || getWaiting()?.step === 'joining') return;
      if (!isTakenBack(event, liveID, invited.hostID)) return;
      invitation.drop();
      tell('invitationCancelled');
    },
  };
}
