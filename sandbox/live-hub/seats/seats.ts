import { admit } from '../../relay/channels';
import { type Store, shelf } from '../../store';
import { linkedRooms } from '../linked-hosts/links';
import { type HubRoom, isVoiceLive, type Member, type Seat, seatOf, tracksOf } from '../room';
import { describeUser, sendEvent, tellMember } from '../tell';
import { CANVAS, layOut, type Region } from './layout';

const NO_REGION: Region = { x: 0, y: 0, w: 0, h: 0 };

function describeSeat(store: Store, room: HubRoom, seat: Seat, index: number, region = NO_REGION) {
  const { isLocked, personId } = seat;
  const member = personId && room.members.get(personId);
  if (!member) return { index, isLocked, region };
  const { microphone, camera, mayOpenMicrophone, mayOpenCamera } = member;
  const userInfo = {
    ...describeUser(store, member.person),
    liveID: room.info.liveID,
    microphoneStatus: Number(microphone && mayOpenMicrophone),
    cameraStatus: Number(camera && mayOpenCamera),
    allowOpenMicrophone: mayOpenMicrophone,
    allowOpenCamera: mayOpenCamera,
  };
  return { index, isLocked, region, userInfo };
}

/** A voice room shows all its seats. On video, only who is there has a place, and so have the hosts who are linked. */
function describeSeats(store: Store, room: HubRoom) {
  if (isVoiceLive(room)) return room.seats.map((seat) => describeSeat(store, room, seat, seat.index));
  const taken = linkedRooms(store, room).flatMap((one) =>
    one.seats.filter(({ personId }) => personId).map((seat) => ({ one, seat })),
  );
  const regions = layOut(taken.length);
  return taken.map(({ one, seat }, index) => describeSeat(store, one, seat, index, regions[index]));
}

export const describeStage = (store: Store, room: HubRoom) => ({
  canvas: isVoiceLive(room) ? null : CANVAS,
  seatList: describeSeats(store, room),
});

const guestsOf = (store: Store, room: HubRoom) =>
  room.seats.flatMap(({ personId }) => {
    const member = personId && room.members.get(personId);
    return member ? [describeUser(store, member.person)] : [];
  });

export const describeGuests = (store: Store, room: HubRoom) => ({
  connected: guestsOf(store, room),
  invitees: [...room.invitees.values()].map(({ person }) => describeUser(store, person)),
  applicants: [...room.applicants.values()].map(({ person }) => describeUser(store, person)),
});

/** Gives or takes the voice and the picture, by whether they sit and what the host allows them. */
export const grantTracks = (store: Store, room: HubRoom, member: Member) =>
  admit(store, room.info.liveID, member.person.id, { mayPublish: tracksOf(room, member) });

/** After any change of who sits where, or of what they send. */
export function showSeats(store: Store, room: HubRoom) {
  for (const one of linkedRooms(store, room)) {
    const stage = describeStage(store, one);
    const guests = describeGuests(store, one);
    for (const member of one.members.values()) {
      tellMember(store, one, member, 'LiveSeatStore', stage);
      tellMember(store, one, member, 'CoGuestStore', guests);
    }
  }
}

const isFree = (seat: Seat | undefined): seat is Seat =>
  seat !== undefined && !seat.isLocked && !seat.personId;

/** The seat that was asked for, or with -1 the first free one. The first of all is the host's. */
export const findFreeSeat = ({ seats }: HubRoom, index = -1) =>
  index < 0
    ? seats.slice(1).find(isFree)
    : seats.filter(isFree).find((seat) => seat.index === index && index > 0);

export function sit(store: Store, room: HubRoom, member: Member, seat: Seat) {
  const earlier = seatOf(room, member.person.id);
  if (earlier) earlier.personId = undefined;
  seat.personId = member.person.id;
  grantTracks(store, room, member);
  showSeats(store, room);
}

export function standUp(store: Store, room: HubRoom, member: Member, { isKicked = false } = {}) {
  const seat = seatOf(room, member.person.id);
  if (!seat) return;
  seat.personId = undefined;
  Object.assign(member, { microphone: false, camera: false, mayOpenMicrophone: true, mayOpenCamera: true });
  grantTracks(store, room, member);
  if (isKicked) sendEvent(store, room, member, ['CoGuestStore', 'onKickedOffSeat']);
  showSeats(store, room);
}

/** How long a guest's seat takes after the host's word. */
export const seating = shelf(() => ({ delayMs: 0 }));
