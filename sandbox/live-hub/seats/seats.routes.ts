/*
 * Handles the direct work on seats: taking, leaving, moving, locking and clearing them, and what a
 * manager allows a guest to switch on. Each operation finds the caller's room first, with
 * managedRoom where the caller must be host or administrator, then checks seat and person, and
 * changes something only after that. The changes run through sit, standUp or grantTracks, which
 * keep the channel rights in step with the seats, and showSeats tells the members.
 */
import { LIVE_DEVICES } from '@orlavo/shared-types/relay';
import { z } from 'zod';
import type { Sandbox } from '../../domain';
import { operation } from '../../relay/operations';
import { forbidden } from '../../relay/refusal';
import {
  type HubRoom,
  isOwner,
  type Member,
  managedRoom,
  mayManage,
  memberEntered,
  memberIn,
  ownRoom,
  seatOf,
} from '../room';
import { sendEvent, tellMember } from '../tell';
import { describeGuests, describeStage, findFreeSeat, grantTracks, showSeats, sit, standUp } from './seats';

/**
 * The liveID may be left out, as a person is in one room at a time. If given, it has to name that
 * room.
 */
const inRoom = z.object({ liveID: z.string().optional() });
const onSeat = inRoom.extend({ seatIndex: z.number().int() });
const ofUser = inRoom.extend({ userID: z.string() });

/** What a host allows others: the field that says so, and whom it concerns hears of it. */
const REMOTE = {
  openRemoteMicrophone: ['mayOpenMicrophone', true, 'onLocalMicrophoneOpenedByAdmin'],
  closeRemoteMicrophone: ['mayOpenMicrophone', false, 'onLocalMicrophoneClosedByAdmin'],
  openRemoteCamera: ['mayOpenCamera', true, 'onLocalCameraOpenedByAdmin'],
  closeRemoteCamera: ['mayOpenCamera', false, 'onLocalCameraClosedByAdmin'],
} as const;

export default function liveSeatRoutes({ store }: Sandbox) {
  // Finds a seat whether it is locked, taken or empty; freeSeat below is for those that somebody
  // is to sit on.
  function seatIn({ seats }: HubRoom, index: number) {
    const seat = seats.find((one) => one.index === index);
    if (!seat) throw forbidden('There is no such seat');
    return seat;
  }

  // A negative index gives the first free seat after the host's. Index 0 is refused even when it
  // is empty.
  function freeSeat(room: HubRoom, index: number) {
    const seat = findFreeSeat(room, index);
    if (!seat) throw forbidden('This seat is taken');
    return seat;
  }

  /** Somebody on a seat whom the caller may direct. */
  function guestOf(room: HubRoom, userID: string): Member {
    const member = memberIn(room, userID);
    if (isOwner(room, member.person)) throw forbidden('This is the host');
    if (!seatOf(room, userID)) throw forbidden('They are not on a seat');
    return member;
  }

  // Only the one who enters needs this full picture; the others hear of later changes through
  // showSeats. It also runs when a lost window returns, as welcome sends the same event.
  memberEntered.on(store, ({ room, member }) => {
    tellMember(store, room, member, 'LiveSeatStore', describeStage(store, room));
    tellMember(store, room, member, 'CoGuestStore', describeGuests(store, room));
  });

  operation(
    store,
    LIVE_DEVICES,
    z.object({ microphone: z.boolean(), camera: z.boolean() }),
    ({ person }, devices) => {
      const room = ownRoom(store, person);
      const member = memberIn(room, person.id);
      // Without a change there is nothing to tell, which spares a message to each member when a
      // client repeats its report.
      if (member.microphone === devices.microphone && member.camera === devices.camera) return;
      // The report is stored as it comes, even if the host forbids the device. The description of
      // the seat combines the two: a camera that is on but not allowed is shown with status 0.
      Object.assign(member, devices);
      if (seatOf(room, person.id)) showSeats(store, room);
    },
  );

  operation(store, 'takeSeat', onSeat, ({ person }, { liveID, seatIndex }) => {
    const room = ownRoom(store, person, liveID);
    // In APPLY mode viewers have to go through an application, while the host and administrators
    // may sit down directly.
    if (room.info.seatMode !== 'FREE' && !mayManage(room, person)) throw forbidden('Ask the host for a seat');
    // sit empties the seat that the person had before, so this call also serves to change seats.
    sit(store, room, memberIn(room, person.id), freeSeat(room, seatIndex));
  });

  operation(store, 'leaveSeat', inRoom, ({ person }, { liveID }) => {
    const room = ownRoom(store, person, liveID);
    standUp(store, room, memberIn(room, person.id));
  });

  operation(
    store,
    'moveUserToSeat',
    inRoom.extend({ fromSeatIndex: z.number().int(), toSeatIndex: z.number().int() }),
    ({ person }, { liveID, fromSeatIndex, toSeatIndex }) => {
      const room = managedRoom(store, person, liveID);
      const { personId } = seatIn(room, fromSeatIndex);
      if (!personId) throw forbidden('Nobody sits there');
      // Both checks run before sit changes anything, so a refused move leaves the guest where they
      // were. guestOf also keeps the host from being moved.
      sit(store, room, guestOf(room, personId), freeSeat(room, toSeatIndex));
    },
  );

  for (const [name, isLocked] of [
    ['lockSeat', true],
    ['unlockSeat', false],
  ] as const) {
    operation(store, name, onSeat, ({ person }, { liveID, seatIndex }) => {
      const room = managedRoom(store, person, liveID);
      const seat = seatIn(room, seatIndex);
      // Only an empty seat can be locked; a guest has to be moved or removed first. Unlocking has
      // no such condition, and repeating either call does no harm.
      if (isLocked && seat.personId) throw forbidden('Somebody sits there');
      seat.isLocked = isLocked;
      showSeats(store, room);
    });
  }

  operation(store, 'kickUserOutOfSeat', ofUser, ({ person }, { liveID, userID }) => {
    const room = managedRoom(store, person, liveID);
    // standUp also gives back both permissions, so a camera forbidden on this seat is allowed
    // again the next time they sit.
    standUp(store, room, guestOf(room, userID), { isKicked: true });
  });

  // One handler is made per entry of REMOTE. closeRemoteCamera, for example, sets mayOpenCamera to
  // false, turns camera off and sends onLocalCameraClosedByAdmin, while the microphone stays as it
  // was.
  for (const [name, [field, isAllowed, event]] of Object.entries(REMOTE)) {
    operation(store, name, ofUser, ({ person }, { liveID, userID }) => {
      const room = managedRoom(store, person, liveID);
      const member = guestOf(room, userID);
      member[field] = isAllowed;
      // Allowing it opens nothing: that is for them to do.
      if (!isAllowed) member[field === 'mayOpenCamera' ? 'camera' : 'microphone'] = false;
      // Has to follow the change of the field, because the rights in the channel are worked out
      // from it.
      grantTracks(store, room, member);
      sendEvent(store, room, member, ['LiveSeatStore', event]);
      showSeats(store, room);
    });
  }
}
