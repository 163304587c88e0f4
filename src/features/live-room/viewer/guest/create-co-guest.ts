import { createStore } from 'zustand/vanilla';
import type { LiveTextKey } from '@/i18n';
import { readEvent } from '../read-event';
import { createGuestDevices, type GuestDevicesPorts } from './create-guest-devices';
import { createHostInvitation, type HostInvitationPorts } from './create-host-invitation';
import {
  type Application,
  type GuestMedia,
  type GuestPhase,
  type GuestStatus,
  isIdle,
  type Joining,
  statusOf,
} from './guest-phase';

/** For the host's answer, and after it for the seat. */
const WAIT_MS = 30_000;
const TIMED_OUT = 0;

interface CoGuestPorts extends GuestDevicesPorts, HostInvitationPorts {
  /** Whether the viewer lets themselves be seen or heard. */
  permit(media: GuestMedia): Promise<boolean>;
  tell(text: LiveTextKey, durationMs?: number): void;
}

/** One viewer's way onto a seat beside the host, and down again: asked for by the viewer, or by the host. */
export function createCoGuest(ports: CoGuestPorts) {
  const { clock, liveID, call, tell, getSession, permit } = ports;
  const ownID = getSession().userID;
  const store = createStore<{ phase: GuestPhase }>(() => ({ phase: { name: 'watching' } }));
  const { getState, setState } = store;
  /** The viewer is in the room, and stays. */
  let isActive = false;
  let isSeated = false;
  let disarm = () => {};
  /** While an application or a seat is being taken back. */
  let cancelling: Promise<void> | null = null;

  const isAt = (phase: GuestPhase) => getState().phase === phase;
  const isOwnLogin = () => getSession().userID === ownID;
  const isHere = () => isActive && isOwnLogin() && getSession().liveID === liveID;
  const mayRelease = () => isOwnLogin() && [liveID, null].includes(getSession().liveID);
  const devices = createGuestDevices(ports, mayRelease);

  function go(phase: GuestPhase) {
    disarm();
    disarm = 'until' in phase ? clock.at(phase.until, expire) : () => {};
    setState({ phase });
  }

  function expire() {
    const isJoining = getState().phase.name === 'joining';
    if (!isJoining) void call('cancelApplication', { liveID });
    void leave(isJoining, isJoining);
    tell(isJoining ? 'audience.joiningTimeout' : 'audience.applicationTimeout');
  }

  async function release(withSeat: boolean, isQuiet = false): Promise<boolean> {
    const status = isQuiet ? 'IDLE' : statusOf(getState().phase);
    const leaving = { name: 'leaving', status } as const;
    go(leaving);
    const isDone = await devices.release(withSeat);
    if (!isAt(leaving)) return isDone;
    go(isDone ? { name: 'watching' } : { name: 'stuck', status });
    if (!isDone && !isQuiet && isActive) tell('toast.operationFailed', 3000);
    return isDone;
  }

  /** Back to watching. */
  function leave(withSeat = false, isQuiet = false): Promise<boolean> {
    invitation.drop();
    return release(withSeat, isQuiet);
  }

  /** What couldn't be given back is tried once more, or nothing could be begun ever again. */
  async function prepare(media: GuestMedia, isWanted: () => boolean): Promise<boolean> {
    const isFree = (await devices.areReleased()) || (isWanted() && (await release(isSeated)));
    return isFree && isWanted() && (await permit(media)) && isWanted();
  }

  /** The host has said yes. */
  function join(media: GuestMedia, application: Application | null) {
    go({ name: 'joining', media, application, until: clock.now() + WAIT_MS });
    void goOnAir();
  }

  /** Once the seat is there. */
  async function goOnAir() {
    const { phase } = getState();
    if (phase.name !== 'joining' || !(await devices.areReleased())) return;
    if (!isAt(phase) || !isSeated || !isHere() || cancelling) return;
    const onAir = { name: 'onAir' } as const;
    go(onAir);
    devices.open(phase.media === 'video', () => isAt(onAir) && isSeated && isHere());
  }

  const invitation = createHostInvitation(ports, {
    isHere,
    isFree: () => isIdle(getState().phase) && !isSeated,
    prepare: (isWanted) => prepare('video', isWanted),
    onAccepted: () => join('video', null),
    onAcceptFailed: () => void leave(true, true),
  });

  async function takeBack(asked: Application | Joining) {
    const { success } = await call(asked.name === 'joining' ? 'disconnect' : 'cancelApplication', { liveID });
    cancelling = null;
    const { phase } = getState();
    // The host may have said yes in the meantime.
    const isAccepted = phase.name === 'joining' && phase.application === asked;
    if (!isHere() || (phase !== asked && !isAccepted)) return;
    if (success) return void leave(isAccepted);
    tell('toast.operationFailed', 3000);
    void goOnAir();
  }

  return {
    store,
    invitation: invitation.store,
    answerInvitation: invitation.answerInvitation,
    onHostInvitationReceived: invitation.onHostInvitationReceived,
    onHostInvitationCancelled: invitation.onHostInvitationCancelled,

    /** The viewer is in the room, or still is after leaving it in vain. */
    activate() {
      isActive = true;
      // A seat from before a reload, with nothing to show on it.
      if (isSeated) void leave(true, true);
      else if (getState().phase.name === 'stuck') go({ name: 'stuck', status: 'IDLE' });
    },

    /** The viewer leaves, or has to. Resolves when camera and microphone are closed. */
    async end(isRoomGone = false) {
      const { phase } = getState();
      const isLinked = isSeated || phase.name === 'joining' || statusOf(phase) === 'CONNECTED';
      if (phase.name === 'applying' && !isRoomGone) void call('cancelApplication', { liveID });
      isActive = false;
      await leave(isLinked && !isRoomGone);
    },

    /** Whether the viewer may ask for a seat now. */
    async mayApply(wanted: GuestMedia): Promise<boolean> {
      await cancelling;
      const isWanted = () =>
        isHere() && isIdle(getState().phase) && invitation.store.getState().invitation === null;
      return isWanted() && prepare(wanted, isWanted);
    },

    /** For one application: the kit's panel says that it goes out, and whether it failed. */
    followApplication() {
      let application: Application | null = null;
      return (status: GuestStatus, wanted?: string) => {
        if (status === 'USER_APPLYING' && isHere()) {
          const media = wanted === 'video' ? 'video' : 'mic';
          application = { name: 'applying', media, until: clock.now() + WAIT_MS };
          go(application);
        } else if (status === 'IDLE' && application && isAt(application)) {
          if (clock.now() >= application.until) expire();
          else void leave();
        }
      };
    },

    /** Takes the application back, or leaves the seat. */
    async leaveSeat() {
      const { phase } = getState();
      if (phase.name === 'onAir' || phase.name === 'stuck') await leave(true);
      else if ((phase.name === 'applying' || phase.name === 'joining') && !cancelling) {
        cancelling = takeBack(phase);
        await cancelling;
      }
    },

    /** Whether the viewer sits on a seat, as the room tells. */
    noticeSeat(isNowSeated: boolean) {
      if (isSeated === isNowSeated) return;
      isSeated = isNowSeated;
      if (!isHere()) return;
      const { phase } = getState();
      const isAnswering = invitation.store.getState().invitation?.step === 'answering';
      if (isSeated) {
        // Nobody waits for this seat any more.
        if (isIdle(phase) && !isAnswering) void leave(true, true);
        else void goOnAir();
      } else if (phase.name === 'onAir') {
        // It was left by another way, such as the menu on it.
        void leave();
      }
    },

    onGuestApplicationResponded(event: unknown) {
      const { phase } = getState();
      if (!isHere() || phase.name !== 'applying') return;
      const { isAccept } = readEvent(event);
      if (clock.now() >= phase.until) expire();
      else if (isAccept === true) join(phase.media, phase);
      else if (isAccept === false) {
        void leave();
        tell('audience.applicationRejected');
      }
    },

    onGuestApplicationNoResponse(event: unknown) {
      const isApplying = getState().phase.name === 'applying';
      if (isHere() && isApplying && readEvent(event).reason === TIMED_OUT) expire();
    },

    onKickedOffSeat() {
      if (!isHere()) return;
      void leave();
      tell('audience.kickedOffSeat');
    },
  };
}

export type CoGuest = ReturnType<typeof createCoGuest>;
