/*
 * Carries out what a host does with seats, and keeps the seats that are promised to invited
 * people. Commands pass through `run`, which takes one at a time and tells of a failure;
 * `clearMuted` goes around it, so that it also works while another command is busy. An invitation
 * goes out in two steps, a chat message with seat and deadline and then the SDK's own, with a
 * reservation made in between. An answer, the deadline, a cancellation, a failed SDK call or
 * closing ends that reservation. Until `open` has been called, `run` refuses all work.
 */
import { createStore } from 'zustand/vanilla';
import type { Clock } from '@/core/time/clock';
import { getServerTime } from '@/core/time/server-time';
import type { LiveUser } from '@/features/live-kit/session/live-user';
import { readEvent } from '../../viewer/read-event';
import { type CommandPorts, createCommands } from './create-commands';
import { SEAT_OFFER_BUSINESS_ID, SEAT_OFFER_MS, type SeatOffer } from './seat-offer';
import { nameOf, type SeatSlot } from './seat-slots';

interface SeatReservation {
  userID: string;
  name: string;
  seatIndex: number;
  until: number;
}

interface HostSeatsState {
  isBusy: boolean;
  /** For whom the host has asked up, until they answer. */
  reservations: readonly SeatReservation[];
}

interface HostSeatsPorts extends CommandPorts {
  clock: Clock;
  /** As the room tells by now. */
  getRoom(): { slots: readonly SeatSlot[]; applicants: readonly LiveUser[]; invitees: readonly LiveUser[] };
}

/** What a host does with the seats of their room, and with those who sit there. */
export function createHostSeats(ports: HostSeatsPorts) {
  const { clock, liveID, tell, getRoom } = ports;
  const store = createStore<HostSeatsState>(() => ({ isBusy: false, reservations: [] }));
  const { getState, setState } = store;
  const { isHere, open, ask, run } = createCommands(ports, (isBusy) => setState({ isBusy }));
  // Stops the expiry of a reservation, by the invitee's user ID. One entry per person is enough,
  // since `invite` makes no second reservation for somebody who has one.
  const timers = new Map<string, () => void>();
  /** How often each has been muted: an invitation that was on its way by then isn't sent. */
  const mutes = new Map<string, number>();
  // Keeps invitation IDs apart even when two offers bear the same server time, as in "h:5000:1"
  // and "h:5000:2".
  let offerCount = 0;

  const findReservation = (userID: unknown) => getState().reservations.find((one) => one.userID === userID);

  // Every end of a reservation comes through here, so that its timer goes with it. Otherwise the
  // timer would later announce the expiry of an invitation that was already answered.
  function release(reservation: SeatReservation) {
    timers.get(reservation.userID)?.();
    timers.delete(reservation.userID);
    setState({ reservations: getState().reservations.filter((one) => one !== reservation) });
  }

  function expire(reservation: SeatReservation) {
    release(reservation);
    if (isHere()) tell('outgoingInvitationExpired', { name: reservation.name });
  }

  function reserve(reservation: SeatReservation) {
    setState({ reservations: [...getState().reservations, reservation] });
    timers.set(
      reservation.userID,
      clock.at(reservation.until, () => expire(reservation)),
    );
  }

  // A negative number takes the first free seat, any other just that seat or none. Example: 0 is
  // taken, 1 locked, 2 reserved and 3 empty. Then -1 gives seat 3, while 2 gives undefined and the
  // invitation fails.
  function findSeat(wanted: number): SeatSlot | undefined {
    const isKept = (index: number) => getState().reservations.some(({ seatIndex }) => seatIndex === index);
    const free = getRoom().slots.filter(({ index, isLocked, user }) => !isLocked && !user && !isKept(index));
    return wanted < 0 ? free[0] : free.find(({ index }) => index === wanted);
  }

  const isSeated = (userID: string) => getRoom().slots.some(({ user }) => user?.userID === userID);

  async function cancelInvitation(userID: string) {
    const isDone = await ask('cancelInvitation', { inviteeID: userID });
    // Looked up after the SDK's answer, because the guest may have replied or the time run out
    // meanwhile. If the SDK fails, the reservation stays and the seat remains kept.
    const reservation = findReservation(userID);
    if (isDone && reservation) release(reservation);
    return isDone;
  }

  /** Who has stood up by themselves in the meantime is down, too. */
  const takeDown = async (userID: string) =>
    (await ask('kickUserOutOfSeat', { userID })) || !isSeated(userID);

  return {
    store,

    /** Gives back its own end. */
    open() {
      const close = open();
      return () => {
        close();
        // `release` puts a new array into the store, so this loop over the old one skips nobody.
        for (const reservation of getState().reservations) release(reservation);
      };
    },

    setLocked: (seatIndex: number, isLocked: boolean) =>
      run(() => ask(isLocked ? 'lockSeat' : 'unlockSeat', { seatIndex })),

    answer: ({ userID }: LiveUser, isAccepted: boolean) =>
      run(() => ask(isAccepted ? 'acceptApplication' : 'rejectApplication', { userID })),

    takeDown: ({ userID }: LiveUser) => run(() => takeDown(userID)),

    /** Allowing the microphone doesn't open it: that is for the speaker to do. */
    setMicrophoneLocked: ({ userID }: LiveUser, isLocked: boolean) =>
      run(() =>
        isLocked
          ? ask('closeRemoteMicrophone', { userID })
          : ask('openRemoteMicrophone', { userID, policy: 1 }),
      ),

    // Has its own failure text, as no seat is concerned here.
    refreshAudience: () => run(() => ask('fetchAudienceList'), 'refreshAudienceFailed'),

    invite: (invitee: LiveUser, wantedSeat: number) =>
      run(async (isCurrent) => {
        const { userID } = invitee;
        // Already invited counts as done: no second offer goes out and no failure is told.
        if (findReservation(userID)) return true;
        const seat = findSeat(wantedSeat);
        if (!seat) return false;
        // Undefined for somebody never muted. A mute while the offer is being sent makes it 1, and
        // the comparison below notices.
        const mutesBefore = mutes.get(userID);
        const sentAt = getServerTime();
        // The host's own deadline runs by the device clock, while the offer carries server time
        // for the guest's phone.
        const until = clock.now() + SEAT_OFFER_MS;
        const offer: SeatOffer = {
          v: 1,
          liveID,
          invitationID: [ports.getSession().userID, sentAt, ++offerCount].join(':'),
          inviteeID: userID,
          seatIndex: seat.index,
          sentAt,
          expiresAt: sentAt + SEAT_OFFER_MS,
        };
        const message = { businessID: SEAT_OFFER_BUSINESS_ID, data: JSON.stringify(offer) };
        const isSent = await ask('sendCustomMessage', message);
        // Answering true ends the command without a failure message, since after a mute the
        // invitation is dropped on purpose.
        if (!isCurrent() || mutes.get(userID) !== mutesBefore) return true;
        // Sending uses up part of the 30 seconds. If it took 2,400 ms, 27,600 ms are left, and the
        // SDK gets 28 whole seconds.
        const left = until - clock.now();
        if (!isSent || left <= 0) return false;

        const reservation = { userID, name: nameOf(invitee), seatIndex: seat.index, until };
        // Must come before the SDK's invitation, so that a quick answer from the guest finds its
        // reservation. The call below isn't awaited, which leaves the host free for other commands
        // while the guest decides.
        reserve(reservation);
        const terms = { seatIndex: seat.index, timeout: Math.ceil(left / 1000), extraInfo: 'audio' };
        // The guest's answer is an event.
        void ports.call('inviteToSeat', { liveID, inviteeID: userID, ...terms }).then(({ success }) => {
          // Compared by identity: if this reservation has ended by now, or another has taken its
          // place, the late failure concerns nobody.
          if (success || findReservation(userID) !== reservation) return;
          release(reservation);
          if (isHere()) tell('seatActionFailed');
        });
        return true;
      }),

    cancelInvitation: ({ userID }: LiveUser) => run(() => cancelInvitation(userID)),

    /** Whoever may no longer write neither speaks nor waits for it. Throws while they still do. */
    async clearMuted(userID: string) {
      // Counted before anything is awaited, so that an `invite` still sending its offer sees the
      // change when it resumes.
      mutes.set(userID, (mutes.get(userID) ?? 0) + 1);
      const { applicants, invitees } = getRoom();
      const isIn = (people: readonly LiveUser[]) => people.some((one) => one.userID === userID);
      // The steps run side by side, and one that has nothing to undo counts as true. A single
      // failure makes the whole call throw, though the other steps have been carried out.
      const steps = await Promise.all([
        !findReservation(userID) && !isIn(invitees) ? true : cancelInvitation(userID),
        !isIn(applicants) || ask('rejectApplication', { userID }),
        !isSeated(userID) || takeDown(userID),
      ]);
      if (steps.includes(false)) throw new Error('VOICE_MODERATION_CLEANUP_FAILED');
    },

    onHostInvitationResponded(event: unknown) {
      const { guestUser, isAccept } = readEvent(event);
      const reservation = findReservation(readEvent(guestUser).userID);
      // An answer that comes twice, or after the expiry, finds no reservation and says nothing.
      if (!reservation || !isHere()) return;
      release(reservation);
      if (isAccept === false) tell('invitationRejected', { name: reservation.name });
    },

    onHostInvitationNoResponse(event: unknown) {
      // Ends the same way as the host's own timer. Whichever comes first releases the reservation,
      // so the expiry is told once.
      const reservation = findReservation(readEvent(readEvent(event).guestUser).userID);
      if (reservation) expire(reservation);
    },
  };
}

export type HostSeats = ReturnType<typeof createHostSeats>;
