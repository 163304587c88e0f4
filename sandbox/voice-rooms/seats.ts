/*
 * Changes who sits where in a party room and what they may publish. Each exported change checks
 * first and throws its refusal before it touches anything, so a refused call leaves the room as it
 * was. The seat objects are then changed in place, grantVoice brings the channel's permissions
 * into line where they are affected, and stateChanged comes last. The host's mute is recorded per
 * person through restrict, a person's own mute on the seat.
 */
import { VOICE_ROOM_SEAT_ERROR_CODES } from '@orlavo/shared-types/voice-room';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import { admit, NOTHING, VOICE, VOICE_AND_PICTURE } from '../relay/channels';
import type { Store } from '../store';
import { stateChanged } from './realtime/events';
import {
  channelOf,
  isHost,
  isHostMuted,
  type PartyRoom,
  restrict,
  restrictionsOn,
  type Seat,
  seatOf,
} from './room';

/** Whoever sits may speak, unless the host has muted them; in a video room they are seen too. */
export function grantVoice(store: Store, room: PartyRoom, person: Person) {
  const seat = seatOf(room, person);
  const tracks = room.mediaMode === 'video' ? VOICE_AND_PICTURE : VOICE;
  // Without a seat nothing may be published. A guest muted by the host in a video room keeps the
  // picture and loses only audio; selfMuted plays no part here.
  const mayPublish = seat ? { ...tracks, audio: !isHostMuted(room, seat) } : NOTHING;
  admit(store, channelOf(room), person.id, { mayPublish });
}

export function seatAt(room: PartyRoom, index: number): Seat {
  const seat = room.seats[index];
  if (!seat) throw new Refusal(404, 'VOICE_ROOM_SEAT_NOT_FOUND', 'There is no such seat.');
  return seat;
}

const refuse = (reason: keyof typeof VOICE_ROOM_SEAT_ERROR_CODES, message: string) =>
  new Refusal(409, VOICE_ROOM_SEAT_ERROR_CODES[reason], message);

/**
 * The lock and the hold stay as they are.
 */
const vacate = (seat: Seat) => Object.assign(seat, { person: null, selfMuted: false });

/** An invited person may have the seat that is held for them although it is locked. Whoever sits elsewhere moves, and stays muted. */
export function takeSeat(store: Store, room: PartyRoom, person: Person, index: number) {
  const seat = seatAt(room, index);
  // Asking again for one's own seat succeeds without an event, even when the later checks would
  // refuse.
  if (seat.person?.id === person.id) return;
  if (room.visitors.get(person.id)?.presence !== 'here')
    throw new Refusal(409, 'VOICE_ROOM_NOT_ENTERED', 'Enter the room first.');
  if (restrictionsOn(room, person.id).micBanned)
    throw new Refusal(403, 'VOICE_ROOM_MANAGEMENT_MIC_BANNED', 'The host has banned your microphone.');
  // The host gets OCCUPIED for an empty seat too, and so can't move away from their own.
  if (seat.person || isHost(room, person)) throw refuse('OCCUPIED', 'Somebody sits there.');
  const isInvited = seat.hold?.person.id === person.id;
  if (seat.hold && !isInvited) throw refuse('RESERVED', 'The seat is held for somebody.');
  if (seat.locked && !isInvited) throw refuse('LOCKED', 'The host has locked the seat.');

  const earlier = seatOf(room, person);
  // Read before vacate resets it: a person who muted themselves on seat 3 arrives on seat 4 with
  // selfMuted true.
  const selfMuted = earlier?.selfMuted ?? false;
  if (earlier) vacate(earlier);
  Object.assign(seat, { person, hold: null, locked: false, selfMuted });
  // grantVoice finds the seat through seatOf, so the person has to be on it by now.
  grantVoice(store, room, person);
  stateChanged(store, room, 'voice-room.state.seat.taken', { targetUserId: person.id });
}

export function leaveSeat(store: Store, room: PartyRoom, person: Person, reason = 'left') {
  const seat = seatOf(room, person);
  // The host can't give up their seat this way, and no event is sent.
  if (!seat || isHost(room, person)) return;
  vacate(seat);
  grantVoice(store, room, person);
  stateChanged(store, room, 'voice-room.state.seat.left', { reason, targetUserId: person.id });
}

/** The host's mute stays with the person, and lies over their own choice, which comes back once it is lifted. */
export function muteSeat(store: Store, room: PartyRoom, by: Person, index: number, muted: boolean) {
  const seat = seatAt(room, index);
  const { person } = seat;
  if (!person) throw new Refusal(409, 'VOICE_ROOM_SEAT_EMPTY', 'Nobody sits there.');
  if (person.id === by.id) {
    if (isHostMuted(room, seat) && !muted)
      throw new Refusal(403, 'VOICE_ROOM_SEAT_HOST_MUTED', 'The host has muted you.');
    seat.selfMuted = muted;
  } else if (isHost(room, by)) {
    // Recorded under the person's id and not on the seat, so the permissions have to be worked out
    // again.
    restrict(room, person.id, { voiceMuted: muted });
    grantVoice(store, room, person);
  } else throw new Refusal(403, 'FORBIDDEN', 'This is not your seat.');
  stateChanged(store, room, 'voice-room.state.seat.muted', { targetUserId: person.id });
}

export function lockSeat(store: Store, room: PartyRoom, index: number, locked: boolean) {
  seatAt(room, index).locked = locked;
  stateChanged(store, room, 'voice-room.state.seat.locked');
}
