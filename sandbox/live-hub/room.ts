import type { LiveMessage, Tracks } from '@orlavo/shared-types/relay';
import type { LiveRoom } from '../live/room';
import type { Person } from '../people/person';
import { NOTHING, VOICE, VOICE_AND_PICTURE } from '../relay/channels';
import { forbidden, RelayRefusal } from '../relay/refusal';
import { type Store, shelf } from '../store';
import { topic } from '../topic';

export const VOICE_TEMPLATE = 70;

/** Codes of the SDK by which its callers tell refusals apart. */
export const LIVE_CODE = {
  hostIsBusy: 3,
  muted: 10_017,
  guestsNotSupported: 100_006,
} as const;

/** The SDK's record of a room. */
export interface LiveInfo {
  liveID: string;
  liveName: string;
  coverURL: string;
  seatLayoutTemplateID: number;
  seatMode: 'APPLY' | 'FREE';
  isMessageDisable: boolean;
  isPublicVisible: boolean;
  createTime: number;
}

export interface Member {
  person: Person;
  /** The window in which they are in the room. A lost one may come back. */
  windowId: string;
  microphone: boolean;
  camera: boolean;
  mayOpenMicrophone: boolean;
  mayOpenCamera: boolean;
  isMuted: boolean;
  isAdministrator: boolean;
  cancelGoodbye?: () => void;
}

export interface Seat {
  index: number;
  isLocked: boolean;
  personId?: string;
}

/** Somebody waits for an answer until the timer rings. */
export interface Waiting {
  person: Person;
  seatIndex: number;
  cancelTimer: () => void;
}

export interface HubRoom {
  /** The session that the server keeps. */
  record: LiveRoom;
  info: LiveInfo;
  owner: Person;
  members: Map<string, Member>;
  seats: Seat[];
  messages: LiveMessage[];
  lastSequence: number;
  /** By the ids of those who apply and of those whom the host has invited. */
  applicants: Map<string, Waiting>;
  invitees: Map<string, Waiting>;
  /** Set while the host is away. */
  cancelEnd?: () => void;
  totals: { likes: number; messages: number; giftCoins: number; gifters: Set<string>; viewers: Set<string> };
}

export const hubRooms = shelf(() => new Map<string, HubRoom>());

/** Tell them all there is to know. Also when a lost window is back. */
export const memberEntered = topic<{ room: HubRoom; member: Member }>();
/** For those who look after what stands on a room. */
export const hubRoomEnded = topic<HubRoom>();
/** Not when they only lose their socket for a moment. */
export const memberGone = topic<{ room: HubRoom; person: Person }>();
/** Whoever throws keeps the room from seeing it. */
export const giftOffered = topic<{ room: HubRoom; sender: Person; giftID: string; count: number }>();
/** What the apps tell each other. The same holds for it. */
export const customMessageOffered = topic<{
  room: HubRoom;
  sender: Person;
  businessID: string;
  data: string;
}>();
export const giftSent = topic<{ room: HubRoom; sender: Person; giftID: string; coins: number }>();

export const isVoiceLive = ({ info }: HubRoom) => info.seatLayoutTemplateID === VOICE_TEMPLATE;
export const isOwner = ({ owner }: HubRoom, { id }: Pick<Person, 'id'>) => owner.id === id;
export const mayManage = (room: HubRoom, person: Person) =>
  isOwner(room, person) || room.members.get(person.id)?.isAdministrator === true;

export const roomWith = (store: Store, personId: string) =>
  [...store.get(hubRooms).values()].find(({ members }) => members.has(personId));

/** The room that the caller is in, and names unless there is no doubt. */
export function ownRoom(store: Store, person: Person, liveID?: string): HubRoom {
  const room = roomWith(store, person.id);
  if (!room || (liveID && room.info.liveID !== liveID)) throw forbidden('You are not in this room');
  return room;
}

export function managedRoom(store: Store, person: Person, liveID?: string): HubRoom {
  const room = ownRoom(store, person, liveID);
  if (!mayManage(room, person)) throw forbidden('Only the host may do this');
  return room;
}

export function memberIn(room: HubRoom, personId: string): Member {
  const member = room.members.get(personId);
  if (!member) throw new RelayRefusal(9021, 'They are not in this room');
  return member;
}

export const seatOf = ({ seats }: HubRoom, personId: string) =>
  seats.find((seat) => seat.personId === personId);

/** What somebody may send: viewers only look and listen. */
export function tracksOf(room: HubRoom, { person, mayOpenMicrophone, mayOpenCamera }: Member): Tracks {
  if (!seatOf(room, person.id)) return NOTHING;
  const { audio, video } = isVoiceLive(room) ? VOICE : VOICE_AND_PICTURE;
  return { audio: audio && mayOpenMicrophone, video: video && mayOpenCamera };
}
