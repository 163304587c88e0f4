/*
 * Brings viewers onto seats by agreement: a viewer applies and a manager answers, or a manager
 * invites and the viewer answers. Each open question is a Waiting entry in the room's applicants
 * or invitees, together with a timer that withdraws it. An answer, a cancellation or the timer
 * takes the entry out, and whichever comes first settles it. Acceptance leads through seatGuest to
 * sit, and showSeats passes the changed lists on to the members. People who go, and rooms that
 * end, have their entries dropped so that no timer outlives them.
 */
import { z } from 'zod';
import type { Sandbox } from '../../domain';
import type { Person } from '../../people/person';
import { operation } from '../../relay/operations';
import { forbidden, RelayRefusal } from '../../relay/refusal';
import { isLinked } from '../linked-hosts/links';
import {
  type HubRoom,
  hubRoomEnded,
  isOwner,
  LIVE_CODE,
  managedRoom,
  memberGone,
  memberIn,
  ownRoom,
  seatOf,
  type Waiting,
} from '../room';
import { describeUser, sendEvent } from '../tell';
import { findFreeSeat, seating, showSeats, sit, standUp } from './seats';

const inRoom = z.object({ liveID: z.string().optional() });
/**
 * A seatIndex of -1 means the first free seat after the host's. The timeout is multiplied by 1000
 * for the clock, so the default of 30 rings after 30000.
 */
const terms = inRoom.extend({
  seatIndex: z.number().int().default(-1),
  /** In seconds. */
  timeout: z.number().min(1).max(600).default(30),
});
const ofUser = inRoom.extend({ userID: z.string() });
const ofInviter = inRoom.extend({ inviterID: z.string() });

const TIMED_OUT = 0;

export default function coGuestRoutes({ store }: Sandbox) {
  // Looks the member up by id at the moment of telling, so an id alone will do and the event goes
  // to the window they are in now.
  const tell = (room: HubRoom, person: Pick<Person, 'id'>, event: `on${string}`, payload?: object) =>
    sendEvent(store, room, room.members.get(person.id), ['CoGuestStore', event], payload);

  // The one way an entry leaves its list, always together with its timer. It throws if nothing is
  // there, so a second answer, or one after the timeout, is refused.
  function take(list: Map<string, Waiting>, personId: string): Waiting {
    const waiting = list.get(personId);
    if (!waiting) throw forbidden('There is nothing to answer');
    waiting.cancelTimer();
    list.delete(personId);
    return waiting;
  }

  // Clears both lists for this person and, unlike take, accepts that there may be nothing to
  // clear.
  function drop(room: HubRoom, personId: string) {
    for (const list of [room.applicants, room.invitees]) if (list.has(personId)) take(list, personId);
  }

  /** The seat may come a while after the answer. */
  function seatGuest(room: HubRoom, { person, seatIndex }: Waiting) {
    // In a room with free seats somebody may sit down while an invitation is still open; it is
    // settled by this.
    drop(room, person.id);
    // The lists are shown now, because with a delay the seat itself changes only later.
    showSeats(store, room);
    const { delayMs } = store.get(seating);
    const seatNow = () => {
      // The member is looked up afresh: during the delay they may have left, or entered again,
      // which puts a new Member object in the map.
      const member = room.members.get(person.id);
      // The wanted seat may have been taken or locked since. If seat 3 was asked for and is gone,
      // the first free one is used; if none is free, nobody is seated.
      const seat = findFreeSeat(room, seatIndex) ?? findFreeSeat(room);
      if (member && seat) sit(store, room, member, seat);
    };
    if (delayMs > 0) store.clock.after(delayMs, seatNow);
    else seatNow();
  }

  // Says whether this person could sit there now, and reserves nothing: the seat stays open to
  // others until sit is called. Index 0 is refused too, as findFreeSeat never gives out the host's
  // seat.
  function checkSeatFor(room: HubRoom, userID: string, seatIndex: number) {
    const { person } = memberIn(room, userID);
    if (isOwner(room, person) || seatOf(room, userID)) throw forbidden('They are on a seat already');
    if (!findFreeSeat(room, seatIndex)) throw forbidden('This seat is taken');
    return person;
  }

  operation(store, 'applyForSeat', terms, ({ person }, { liveID, seatIndex, timeout }) => {
    const room = ownRoom(store, person, liveID);
    if (isLinked(store, room))
      throw new RelayRefusal(LIVE_CODE.guestsNotSupported, 'The host is connected with another live');
    checkSeatFor(room, person.id, seatIndex);
    // With free seats there is nobody to ask: the viewer hears the acceptance at once, and no
    // entry or timer is made.
    if (room.info.seatMode === 'FREE') {
      tell(room, person, 'onGuestApplicationResponded', { isAccept: true });
      return seatGuest(room, { person, seatIndex, cancelTimer() {} });
    }
    // A new application replaces the old one together with its timer. Otherwise, after applying at
    // 0 and again at 20 seconds, the first timer would remove the second application at 30.
    drop(room, person.id);
    const cancelTimer = store.clock.after(timeout * 1000, () => {
      take(room.applicants, person.id);
      tell(room, person, 'onGuestApplicationNoResponse', { reason: TIMED_OUT });
      showSeats(store, room);
    });
    room.applicants.set(person.id, { person, seatIndex, cancelTimer });
    showSeats(store, room);
  });

  operation(store, 'cancelApplication', inRoom, ({ person }, { liveID }) => {
    const room = ownRoom(store, person, liveID);
    drop(room, person.id);
    showSeats(store, room);
  });

  for (const [name, isAccept] of [
    ['acceptApplication', true],
    ['rejectApplication', false],
  ] as const) {
    operation(store, name, ofUser, ({ person }, { liveID, userID }) => {
      const room = managedRoom(store, person, liveID);
      // Checked before the application is taken, so that with full seats it stays open and can be
      // accepted later.
      if (isAccept && !findFreeSeat(room)) throw forbidden('Every seat is taken');
      const applicant = take(room.applicants, userID);
      tell(room, applicant.person, 'onGuestApplicationResponded', {
        isAccept,
        hostUser: describeUser(store, person),
      });
      if (isAccept) seatGuest(room, applicant);
      else showSeats(store, room);
    });
  }

  operation(
    store,
    'inviteToSeat',
    terms.extend({ inviteeID: z.string(), extraInfo: z.string().optional() }),
    ({ person }, { liveID, inviteeID, seatIndex, timeout, extraInfo }) => {
      const room = managedRoom(store, person, liveID);
      // The invitee has to be in the room and without a seat, and the seat has to be free at this
      // moment.
      const invitee = checkSeatFor(room, inviteeID, seatIndex);
      // Both descriptions are made now and reused by the timer, so the later events show the
      // people as they were when invited.
      const host = describeUser(store, person);
      const guestUser = describeUser(store, invitee);
      // An open application by the same person gives way to the invitation, so they wait in one
      // list at a time.
      drop(room, inviteeID);
      const cancelTimer = store.clock.after(timeout * 1000, () => {
        take(room.invitees, inviteeID);
        tell(room, person, 'onHostInvitationNoResponse', { guestUser });
        tell(room, invitee, 'onHostInvitationCancelled', { hostUser: host });
        showSeats(store, room);
      });
      room.invitees.set(inviteeID, { person: invitee, seatIndex, cancelTimer });
      tell(room, invitee, 'onHostInvitationReceived', { hostUser: host, inviter: host, extraInfo });
      showSeats(store, room);
    },
  );

  operation(
    store,
    'cancelInvitation',
    inRoom.extend({ inviteeID: z.string() }),
    ({ person }, { liveID, inviteeID }) => {
      const room = managedRoom(store, person, liveID);
      // Throws if the invitation has been answered or has run out, so no cancellation is announced
      // for it.
      const { person: invitee } = take(room.invitees, inviteeID);
      tell(room, invitee, 'onHostInvitationCancelled', { hostUser: describeUser(store, person) });
      showSeats(store, room);
    },
  );

  for (const [name, isAccept] of [
    ['acceptInvitation', true],
    ['rejectInvitation', false],
  ] as const) {
    operation(store, name, ofInviter, ({ person }, { liveID, inviterID }) => {
      const room = ownRoom(store, person, liveID);
      // As with applications, a full room refuses before the invitation is used up.
      if (isAccept && !findFreeSeat(room)) throw forbidden('Every seat is taken');
      const invitation = take(room.invitees, person.id);
      const guestUser = describeUser(store, person);
      tell(room, { id: inviterID }, 'onHostInvitationResponded', { guestUser, isAccept });
      if (isAccept) seatGuest(room, invitation);
      else showSeats(store, room);
    });
  }

  operation(store, 'disconnect', inRoom, ({ person }, { liveID }) => {
    const room = ownRoom(store, person, liveID);
    if (isOwner(room, person)) throw forbidden('This is the host');
    drop(room, person.id);
    standUp(store, room, memberIn(room, person.id));
  });

  // The person has already left the members, so showSeats reaches those who remain. Without the
  // drop, their timer would still ring for somebody who is gone.
  memberGone.on(store, ({ room, person }) => {
    drop(room, person.id);
    showSeats(store, room);
  });
  // Going through the members finds each waiting person, because both lists take in members only
  // and those who leave are dropped above.
  hubRoomEnded.on(store, (room) => {
    for (const personId of room.members.keys()) drop(room, personId);
  });
}
