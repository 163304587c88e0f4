import type { Clock } from '@/core/clock';
import type { LiveSessionSnapshot } from '@/features/live-kit/public/session';
import type { KitTextKey } from '@/i18n/live-kit';
import { readEvent } from './read-event';

/** As the kit's panel names them. */
type GuestStatus = 'IDLE' | 'USER_APPLYING' | 'CONNECTED';
export type GuestMedia = 'video' | 'mic';

const ANSWER_WAIT_MS = 30_000;
const SEAT_WAIT_MS = 30_000;
const INVITATION_MS = 30_000;
const REPLY_LIMIT_MS = 15_000;
const TIMED_OUT = 0;

export interface CoGuestSnapshot {
  /** What can be offered: "connected" only once the devices open, and "idle" once they are closed again. */
  status: GuestStatus;
  /** By the room's owner: nobody else can. */
  isInvited: boolean;
  /** The viewer's answer to that is on its way. */
  isAnswering: boolean;
  /** The viewer's own seat is being given back. */
  isDeparting: boolean;
}

interface CoGuestPorts {
  clock: Clock;
  liveID: string;
  /** The kit's operations. They never reject. */
  call(api: string, params?: object): Promise<{ success: boolean }>;
  /** Opens the microphone, and before it the camera. */
  openDevices(withCamera: boolean, isWanted: () => boolean): { cancel: () => void; done: Promise<unknown> };
  getSession(): LiveSessionSnapshot;
  /** Whether the viewer lets themselves be seen or heard. */
  permit(media: GuestMedia): Promise<boolean>;
  tell(text: KitTextKey, durationMs?: number): void;
}

interface Invitation {
  hostID: string;
  step: 'pending' | 'permission' | 'answering';
}

/** One viewer's way onto a seat beside the host, and down again: asked for by the viewer, or by the host. */
export function createCoGuest(ports: CoGuestPorts) {
  const { clock, liveID, call, tell } = ports;
  const ownID = ports.getSession().userID;
  let snapshot: CoGuestSnapshot = {
    status: 'IDLE',
    isInvited: false,
    isAnswering: false,
    isDeparting: false,
  };
  const listeners = new Set<() => void>();

  /** The viewer is in the room, and stays. */
  let isActive = false;
  let isSeated = false;
  let step: GuestStatus = 'IDLE';
  let media: GuestMedia = 'video';
  /** Replaced whenever what went before no longer counts. */
  let turn = {};
  let disarm = () => {};
  let answerBy = 0;
  let opening: ReturnType<CoGuestPorts['openDevices']> | null = null;
  let owesDevices = false;
  let released = Promise.resolve(true);
  let cancelling: Promise<void> | null = null;
  let invitation: Invitation | null = null;
  let disarmInvitation = () => {};

  function set(change: Partial<CoGuestSnapshot>) {
    const fields = Object.keys(change) as (keyof CoGuestSnapshot)[];
    if (fields.every((field) => snapshot[field] === change[field])) return;
    snapshot = { ...snapshot, ...change };
    for (const listener of listeners) listener();
  }

  const isOwnLogin = () => ports.getSession().userID === ownID;
  const isHere = () => isActive && isOwnLogin() && ports.getSession().liveID === liveID;
  /** The devices may belong to another room by now. */
  const mayRelease = () => isOwnLogin() && [liveID, null].includes(ports.getSession().liveID);

  function clearInvitation() {
    disarmInvitation();
    invitation = null;
    set({ isInvited: false, isAnswering: false });
  }

  async function closeDevices() {
    if (!mayRelease()) return false;
    const results = await Promise.all([call('closeLocalCamera'), call('closeLocalMicrophone')]);
    return results.every(({ success }) => success);
  }

  /** Gives the seat and the devices back, after whatever is being given back already. */
  function release(native?: 'disconnect', isQuiet = false): Promise<boolean> {
    const own = turn;
    const before = released;
    const opened = opening;
    opening = null;
    opened?.cancel();
    if (isHere() && (owesDevices || native)) set({ isDeparting: true });
    const hangUp = native && mayRelease() ? call(native, { liveID }) : Promise.resolve({ success: true });
    const firstClose = owesDevices ? closeDevices() : Promise.resolve(true);

    async function finish() {
      await before;
      let areClosed = await firstClose;
      if (opened) {
        // What was just opening is closed once it is open.
        await opened.done.catch(() => {});
        areClosed = await closeDevices();
      }
      const isDone = (await hangUp).success && areClosed;
      if (turn !== own) return isDone;
      owesDevices = !areClosed;
      if (!isActive) return isDone;
      if (isDone) set({ status: 'IDLE' });
      else {
        set({ isDeparting: false });
        if (!isQuiet) tell('toast.operationFailed', 3000);
      }
      return isDone;
    }
    released = finish();
    return released;
  }

  /** Back to watching. */
  function finish(native?: 'disconnect', isQuiet = false): Promise<boolean> {
    clearInvitation();
    disarm();
    turn = {};
    step = 'IDLE';
    return release(native, isQuiet);
  }

  /** What couldn't be given back is tried once more, or nothing could be begun ever again. */
  const isFree = async () => (await released) || release(isSeated ? 'disconnect' : undefined);

  function expireApplication() {
    void call('cancelApplication', { liveID });
    void finish();
    tell('audience.applicationTimeout');
  }

  /** The host has said yes, and the seat is there. */
  async function goOnAir() {
    const own = turn;
    const isWanted = () => turn === own && step === 'CONNECTED' && isSeated && isHere();
    if (!(await released) || !isWanted() || opening || cancelling) return;
    disarm();
    owesDevices = true;
    set({ status: 'CONNECTED', isDeparting: false });
    opening = ports.openDevices(media === 'video', isWanted);
  }

  function awaitSeat() {
    disarm();
    step = 'CONNECTED';
    disarm = clock.at(clock.now() + SEAT_WAIT_MS, () => {
      set({ status: 'IDLE' });
      void finish('disconnect', true);
      tell('audience.joiningTimeout');
    });
    if (isSeated) void goOnAir();
  }

  async function cancelApplication() {
    if (step === 'IDLE' || cancelling) return;
    const own = turn;
    const api = step === 'CONNECTED' ? 'disconnect' : 'cancelApplication';
    async function cancel() {
      const { success } = await call(api, { liveID });
      cancelling = null;
      if (turn !== own || !isHere()) return;
      // The host may have said yes in the meantime.
      if (success)
        return void finish(api === 'cancelApplication' && step === 'CONNECTED' ? 'disconnect' : undefined);
      tell('toast.operationFailed', 3000);
      if (step === 'CONNECTED') void goOnAir();
    }
    cancelling = cancel();
    await cancelling;
  }

  async function reply(accept: boolean, { hostID }: Invitation): Promise<boolean> {
    const limit = new AbortController();
    const tooLate = clock.wait(REPLY_LIMIT_MS, limit.signal).then(
      () => false,
      () => false,
    );
    const answer = call(accept ? 'acceptInvitation' : 'rejectInvitation', { liveID, inviterID: hostID });
    const success = await Promise.race([answer.then((result) => result.success), tooLate]);
    limit.abort();
    return success;
  }

  return {
    getSnapshot: () => snapshot,

    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    /** The viewer is in the room, or still is after leaving it in vain. */
    activate() {
      isActive = true;
      set({ status: 'IDLE', isDeparting: false });
      // A seat from before a reload, with nothing to show on it.
      if (isSeated) void finish('disconnect', true);
    },

    /** The viewer leaves, or has to. Resolves when camera and microphone are closed. */
    async end(isRoomGone = false) {
      const isLinked = step === 'CONNECTED' || snapshot.status === 'CONNECTED' || isSeated;
      if (step === 'USER_APPLYING' && !isRoomGone) void call('cancelApplication', { liveID });
      isActive = false;
      await finish(isLinked && !isRoomGone ? 'disconnect' : undefined);
    },

    /** Whether the viewer may ask for a seat now. */
    async mayApply(wanted: GuestMedia): Promise<boolean> {
      await cancelling;
      const own = turn;
      const isWanted = () => isHere() && turn === own && step === 'IDLE' && !invitation;
      return isWanted() && (await isFree()) && isWanted() && (await ports.permit(wanted)) && isWanted();
    },

    /** For one application: the kit's panel says that it goes out, and whether it failed. */
    followApplication() {
      let own: object | null = null;
      return (status: GuestStatus, wanted?: string) => {
        if (status === 'USER_APPLYING') {
          if (!isHere()) return;
          own = turn = {};
          step = 'USER_APPLYING';
          media = wanted === 'video' ? 'video' : 'mic';
          answerBy = clock.now() + ANSWER_WAIT_MS;
          disarm();
          disarm = clock.at(answerBy, expireApplication);
          set({ status: 'USER_APPLYING' });
        } else if (status === 'IDLE' && own === turn && step === 'USER_APPLYING') {
          if (clock.now() >= answerBy) expireApplication();
          else void finish();
        }
      };
    },

    /** Takes the application back, or leaves the seat. */
    async leaveSeat() {
      if (snapshot.status === 'CONNECTED') await finish('disconnect');
      else await cancelApplication();
    },

    /** Whether the viewer sits on a seat, as the room tells. */
    noticeSeat(isNowSeated: boolean) {
      if (isSeated === isNowSeated) return;
      isSeated = isNowSeated;
      if (!isHere()) return;
      if (step === 'CONNECTED') {
        if (isSeated) void goOnAir();
        // The seat was left by another way, such as the menu on it.
        else if (owesDevices) void finish();
      } else if (isSeated && step === 'IDLE' && invitation?.step !== 'answering') {
        // Nobody waits for this seat any more.
        void finish('disconnect', true);
      }
    },

    onGuestApplicationResponded(event: unknown) {
      if (!isHere() || step !== 'USER_APPLYING') return;
      const { isAccept } = readEvent(event);
      if (clock.now() >= answerBy) expireApplication();
      else if (isAccept === true) awaitSeat();
      else if (isAccept === false) {
        void finish();
        tell('audience.applicationRejected');
      }
    },

    onGuestApplicationNoResponse(event: unknown) {
      if (isHere() && step === 'USER_APPLYING' && readEvent(event).reason === TIMED_OUT) expireApplication();
    },

    onKickedOffSeat() {
      if (!isHere()) return;
      void finish();
      tell('audience.kickedOffSeat');
    },

    onHostInvitationReceived(event: unknown) {
      const { liveID: room = liveID, hostUser, inviter } = readEvent(event);
      if (!isHere() || step !== 'IDLE' || isSeated || invitation || room !== liveID) return;
      const { userID } = readEvent(hostUser ?? inviter);
      const { ownerUserID: hostID } = ports.getSession();
      // Some versions name the invited viewer in the host's place.
      if (!hostID || hostID === ownID || (userID !== hostID && userID !== ownID)) return;
      invitation = { hostID, step: 'pending' };
      disarmInvitation = clock.at(clock.now() + INVITATION_MS, clearInvitation);
      set({ isInvited: true });
    },

    onHostInvitationCancelled(event: unknown) {
      if (!isHere() || !invitation || invitation.step === 'answering') return;
      const { liveID: room = liveID, hostUser, inviter } = readEvent(event);
      const { userID = invitation.hostID } = readEvent(hostUser ?? inviter);
      if (room === liveID && userID === invitation.hostID) clearInvitation();
    },

    async answerInvitation(accept: boolean) {
      const asked = invitation;
      const own = turn;
      const isWanted = () => invitation === asked && turn === own && isHere();
      if (asked?.step !== 'pending' || !isWanted()) return;
      set({ isAnswering: true });
      if (accept) {
        asked.step = 'permission';
        const isPermitted = (await isFree()) && isWanted() && (await ports.permit('video'));
        if (!isWanted()) return;
        asked.step = 'pending';
        // The viewer can still say no.
        if (!isPermitted) return set({ isAnswering: false });
      }
      asked.step = 'answering';
      disarmInvitation();
      const success = await reply(accept, asked);
      if (!isWanted()) return;
      clearInvitation();
      if (success && accept) {
        turn = {};
        media = 'video';
        awaitSeat();
      } else if (!success) {
        if (accept) void finish('disconnect', true);
        tell('toast.operationFailed');
      }
    },
  };
}

export type CoGuest = ReturnType<typeof createCoGuest>;
