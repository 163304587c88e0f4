import type { LiveCaptionLanguage } from '@orlavo/shared-types/live-caption';
import {
  VOICE_ROOM_SEAT_COUNT,
  type VoiceRoomAccessType,
  type VoiceRoomChatAccess,
  type VoiceRoomMediaMode,
} from '@orlavo/shared-types/voice-room';
import type { Person } from '../people/person';

export interface Seat {
  person: Person | null;
  /** What its user chose, whatever the host does. */
  selfMuted: boolean;
  locked: boolean;
  /** Kept free for an invited person. */
  hold: { person: Person; expiresAt: string } | null;
}

/** Somebody who has entered during this opening. */
export interface Visitor {
  person: Person;
  rtcUid: number;
  captionLanguage: LiveCaptionLanguage;
  enteredAt: string;
  /** "silent": no heartbeat for long; the next one brings them back. */
  presence: 'here' | 'silent' | 'left';
  /** By the machine's time: a flow's jumps put nobody out. */
  heardAtMs: number;
  isCast: boolean;
  likes: number;
  giftValue: number;
}

/** What the host has forbidden somebody. */
interface Restrictions {
  chatMuted: boolean;
  /** They may sit, and aren't heard. */
  voiceMuted: boolean;
  micBanned: boolean;
  removed: boolean;
  /** When their messages were hidden, and shown again. */
  hidden: { from: string; until: string | null }[];
}

export interface PartyRoom {
  roomId: string;
  host: Person;
  title: string;
  category: string;
  mediaMode: VoiceRoomMediaMode;
  accessType: VoiceRoomAccessType;
  password?: string;
  coverUrl: string | null;
  isOpen: boolean;
  /** Counts the openings. With the id it names the media channel, the chat's group and the session. */
  generation: number;
  createdAt: string;
  updatedAt: string;
  chatHidden: boolean;
  chatStatus: VoiceRoomChatAccess['status'];
  chatClearedAt: string | null;
  /** Index 0 is the host's. */
  seats: Seat[];
  visitors: Map<string, Visitor>;
  restrictions: Map<string, Restrictions>;
  heat: number;
  likes: number;
  gifts: { count: number; benefit: number };
  stateVersion: number;
  captions: { revision: number; state: string };
}

export type RoomTerms = Pick<PartyRoom, 'host' | 'title' | 'category'> &
  Partial<Omit<PartyRoom, 'seats' | 'visitors'>>;

const emptySeat = (): Seat => ({
  person: null,
  selfMuted: false,
  locked: false,
  hold: null,
});

/** What every opening begins with. */
export const freshOpening = (host: Person, now: string) => ({
  isOpen: true,
  createdAt: now,
  updatedAt: now,
  chatClearedAt: null,
  seats: Array.from({ length: VOICE_ROOM_SEAT_COUNT }, (_, index) => ({
    ...emptySeat(),
    person: index === 0 ? host : null,
  })),
  visitors: new Map<string, Visitor>(),
  restrictions: new Map<string, Restrictions>(),
  likes: 0,
  gifts: { count: 0, benefit: 0 },
});

export const newRoom = (roomId: string, now: string, terms: RoomTerms): PartyRoom => ({
  roomId,
  mediaMode: 'voice',
  accessType: 'public',
  coverUrl: null,
  generation: 1,
  chatHidden: false,
  chatStatus: 'ready',
  heat: 0,
  stateVersion: 1,
  captions: { revision: 0, state: '' },
  ...freshOpening(terms.host, now),
  ...terms,
});

export const channelOf = ({ roomId, generation }: PartyRoom) => `party-${roomId}-${generation}`;

export const isHost = ({ host }: PartyRoom, { id }: Pick<Person, 'id'>) => host.id === id;
export const seatOf = ({ seats }: PartyRoom, { id }: Pick<Person, 'id'>) =>
  seats.find(({ person }) => person?.id === id);
export const visitorsHere = ({ visitors }: PartyRoom) =>
  [...visitors.values()].filter(({ presence }) => presence === 'here');

/** Who comes to a private room is told to those who have had its password. */
export const hearsOfVisitors = ({ accessType, visitors }: PartyRoom, { id }: Pick<Person, 'id'>) =>
  accessType === 'public' || visitors.has(id);

const UNRESTRICTED: Restrictions = {
  chatMuted: false,
  voiceMuted: false,
  micBanned: false,
  removed: false,
  hidden: [],
};

export const restrictionsOn = ({ restrictions }: PartyRoom, personId: string): Restrictions =>
  restrictions.get(personId) ?? UNRESTRICTED;

export const isHostMuted = (room: PartyRoom, { person }: Seat) =>
  person !== null && restrictionsOn(room, person.id).voiceMuted;

export function restrict(room: PartyRoom, personId: string, change: Partial<Restrictions>) {
  room.restrictions.set(personId, { ...restrictionsOn(room, personId), ...change });
}
