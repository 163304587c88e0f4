/*
 * Connects the rooms of several hosts by invitation and parts them again. An invitation waits in a
 * shared set until it is answered, cancelled or timed out, or one of its rooms ends, and each of
 * these goes through `close`. Accepting links the rooms first, so that the state sent out by
 * `close` already shows them connected. Leaving goes through `part`, which undoes the link and
 * then refreshes the links and seats of all the rooms concerned.
 */
import { z } from 'zod';
import type { Sandbox } from '../../domain';
import { operation } from '../../relay/operations';
import { forbidden, RelayRefusal } from '../../relay/refusal';
import { type Store, shelf } from '../../store';
import { type HubRoom, hubRoomEnded, hubRooms, isOwner, LIVE_CODE, memberEntered, ownRoom } from '../room';
import { showSeats } from '../seats/seats';
import { describeUser, sendEvent, tellMember } from '../tell';
import { isLinked, linkedRooms, linkRooms, unlinkRoom } from './links';

const inRoom = z.object({ liveID: z.string().optional() });

/** A host has asked another room's. */
interface Invitation {
  /**
   * Rooms are compared as objects here, not by their live IDs.
   */
  from: HubRoom;
  to: HubRoom;
  cancelTimer: () => void;
}

const invitations = shelf(() => new Set<Invitation>());

const describeHost = (store: Store, { owner, info }: HubRoom) => ({
  ...describeUser(store, owner),
  liveID: info.liveID,
});

export default function coHostRoutes({ store }: Sandbox) {
  const pending = () => [...store.get(invitations)];

  // `linkedRooms` gives a lone room back as well, so `connected` asks `isLinked` first and stays
  // empty for it. Once linked, the list begins with the room itself. One applicant is enough,
  // because a room that has been asked already can't be asked again.
  function describeLink(room: HubRoom) {
    const applicant = pending().find(({ to }) => to === room);
    return {
      connected: isLinked(store, room) ? linkedRooms(store, room).map((one) => describeHost(store, one)) : [],
      invitees: pending().flatMap(({ from, to }) => (from === room ? [describeHost(store, to)] : [])),
      applicant: applicant ? describeHost(store, applicant.from) : null,
      coHostStatus: isLinked(store, room) ? 0 : 1,
    };
  }

  // The state is read at the moment of the call, so links and invitations must be changed
  // beforehand. Viewers get it as well as the host.
  function showLinks(...rooms: HubRoom[]) {
    for (const room of rooms) {
      const link = describeLink(room);
      for (const member of room.members.values()) tellMember(store, room, member, 'CoHostStore', link);
    }
  }

  function hostedRoom(person: Parameters<typeof ownRoom>[1], liveID?: string) {
    const room = ownRoom(store, person, liveID);
    if (!isOwner(room, person)) throw forbidden('Only the host may do this');
    return room;
  }

  // The invitation leaves the set before `showLinks` runs, or both rooms would still show it as
  // open. Only the hosts in `told` get the event, but both rooms get the new state.
  function close(invitation: Invitation, event: `on${string}`, ...told: HubRoom[]) {
    invitation.cancelTimer();
    store.get(invitations).delete(invitation);
    const { from, to } = invitation;
    const payload = { inviter: describeHost(store, from), invitee: describeHost(store, to) };
    for (const room of told) {
      sendEvent(store, room, room.members.get(room.owner.id), ['CoHostStore', event], payload);
    }
    showLinks(from, to);
  }

  // Either side may be undefined when a live ID is unknown. No invitation matches that, so it ends
  // in the same refusal.
  function find(from: HubRoom | undefined, to: HubRoom | undefined): Invitation {
    const invitation = pending().find((one) => one.from === from && one.to === to);
    if (!invitation) throw forbidden('There is no such invitation');
    return invitation;
  }

  // The others have to come from `unlinkRoom`, since afterwards the room no longer knows them. The
  // seats of each are shown anew, because linked hosts appear on one another's stage.
  function part(room: HubRoom) {
    const others = unlinkRoom(store, room);
    showLinks(room, ...others);
    for (const one of [room, ...others]) showSeats(store, one);
  }

  memberEntered.on(store, ({ room, member }) =>
    tellMember(store, room, member, 'CoHostStore', describeLink(room)),
  );

  operation(
    store,
    'requestHostConnection',
    inRoom.extend({
      targetHostLiveID: z.string(),
      timeout: z.number().min(1).max(600).default(30),
      extensionInfo: z.string().default(''),
    }),
    ({ person }, { liveID, targetHostLiveID, timeout, extensionInfo }) => {
      const from = hostedRoom(person, liveID);
      const to = store.get(hubRooms).get(targetHostLiveID);
      if (!to || to === from) throw forbidden('There is no such live');
      // Whoever has been asked, or is asking somebody, can't be asked. The asking host may have
      // several invitations out, and may be linked already, which is how a third room joins.
      const isAsking = pending().some((one) => one.to === to || one.from === to);
      if (isLinked(store, to) || isAsking)
        throw new RelayRefusal(LIVE_CODE.hostIsBusy, 'They are connecting with another live');
      const invitation: Invitation = {
        from,
        to,
        cancelTimer: store.clock.after(timeout * 1000, () =>
          close(invitation, 'onCoHostRequestTimeout', from, to),
        ),
      };
      store.get(invitations).add(invitation);
      sendEvent(store, to, to.members.get(to.owner.id), ['CoHostStore', 'onCoHostRequestReceived'], {
        inviter: describeHost(store, from),
        invitee: describeHost(store, to),
        extensionInfo,
      });
      showLinks(from, to);
    },
  );

  operation(
    store,
    'cancelHostConnection',
    inRoom.extend({ toHostLiveID: z.string() }),
    ({ person }, { liveID, toHostLiveID }) => {
      const from = hostedRoom(person, liveID);
      const to = store.get(hubRooms).get(toHostLiveID);
      // `find` runs first and throws if there is no such room, so the empty list is never used.
      close(find(from, to), 'onCoHostRequestCancelled', ...(to ? [to] : []));
    },
  );

  for (const [name, isAccept] of [
    ['acceptHostConnection', true],
    ['rejectHostConnection', false],
  ] as const) {
    operation(
      store,
      name,
      inRoom.extend({ fromHostLiveID: z.string() }),
      ({ person }, { liveID, fromHostLiveID }) => {
        const to = hostedRoom(person, liveID);
        const from = store.get(hubRooms).get(fromHostLiveID);
        const invitation = find(from, to);
        // This has to come before `close`, which would otherwise tell both rooms that they are not
        // connected.
        if (isAccept) linkRooms(store, invitation.from, to);
        close(invitation, isAccept ? 'onCoHostRequestAccepted' : 'onCoHostRequestRejected', invitation.from);
        if (!isAccept) return;
        // `close` has told only the two rooms of the invitation. If one was linked to a third
        // before, that one learns of the newcomer here.
        showLinks(...linkedRooms(store, to));
        showSeats(store, to);
      },
    );
  }

  // A host who is linked to nobody gets no refusal: there are no others, and only their own room
  // is shown again.
  operation(store, 'exitHostConnection', inRoom, ({ person }, { liveID }) =>
    part(hostedRoom(person, liveID)),
  );

  // `pending` gives a copy, so closing invitations doesn't disturb the loop. What the room had
  // asked counts as cancelled, and what it was asked counts as rejected.
  hubRoomEnded.on(store, (room) => {
    for (const invitation of pending()) {
      if (invitation.from === room) close(invitation, 'onCoHostRequestCancelled', invitation.to);
      else if (invitation.to === room) close(invitation, 'onCoHostRequestRejected', invitation.from);
    }
    if (isLinked(store, room)) part(room);
  });
}
