/*
 * Decides who may come into a room, and follows them until they are gone. Entering runs the
 * checks, makes or reuses the Visitor in room.visitors, and comeIn then opens the chat group,
 * tells the room and starts a repeating look at the last heartbeat. Heartbeats renew heardAtMs;
 * when they stop, a guest is put out as silent and a host's room closes. Leaving frees the seat
 * first and shuts media and chat afterwards. Timers can't be cancelled here, so each checks on
 * waking whether it still applies.
 */
import { type LiveCaptionLanguage, mapLocaleToLiveCaptionLanguage } from '@orlavo/shared-types/live-caption';
import {
  VOICE_ROOM_ACCESS_ERROR_CODES,
  VOICE_ROOM_PASSWORD_REQUIRED_CODE,
  VOICE_ROOM_TARGET_REMOVED_CODE,
} from '@orlavo/shared-types/voice-room';
import { MINUTE_MS } from '../clock';
import { checkGuess } from '../guesses';
import { admitToGroup, expelFromGroup, setMutedInGroup } from '../im/admission';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import { expel } from '../relay/channels';
import { interactionState } from '../safety/blocks';
import type { Store } from '../store';
import { topic } from '../topic';
import { closeRoom } from './closing';
import { countsChanged, tellRoom } from './realtime/events';
import { HOST_UID } from './realtime/snapshots';
import { channelOf, isHost, type PartyRoom, restrictionsOn, type Visitor } from './room';
import { leaveSeat } from './seats';

/** Hidden browser tabs run their timers about once a minute. */
const SILENCE_MS = 90_000;
/** A room waits longer for its host, and then closes. */
const HOST_SILENCE_MS = 5 * MINUTE_MS;
/**
 * A guest is put out at the first look after 90 seconds of silence, so up to about 5 seconds late.
 */
const LOOK_EVERY_MS = 5000;
/** The window of somebody who leaves says so before it puts away its media and its chat. */
const DOORS_CLOSE_AFTER_MS = 10_000;

export const personEntered = topic<{ room: PartyRoom; visitor: Visitor }>();

export function checkIsOpen({ isOpen }: PartyRoom) {
  if (!isOpen) throw new Refusal(409, 'VOICE_ROOM_CLOSED', 'This room is closed.');
}

/** Those who are in the room aren't asked again: their window renews what it was given by entering. */
export function checkPassword(store: Store, room: PartyRoom, person: Person, password: string | undefined) {
  // Somebody silent still counts as inside and comes back without the password; somebody who left
  // has to give it again.
  const isInside = (room.visitors.get(person.id)?.presence ?? 'left') !== 'left';
  if (room.accessType === 'public' || isHost(room, person) || isInside) return;
  // Comes before checkGuess, so asking without a password doesn't count as a wrong guess.
  if (password === undefined)
    throw new Refusal(403, VOICE_ROOM_PASSWORD_REQUIRED_CODE, 'This room has a password.');
  // The key holds room and person, so wrong guesses in one room don't count in another or against
  // somebody else.
  checkGuess(store, {
    key: `party room ${room.roomId} ${person.id}`,
    isRight: password === room.password,
    wrong: () => new Refusal(403, VOICE_ROOM_ACCESS_ERROR_CODES.INCORRECT, 'The password is wrong.'),
    tooMany: () => new Refusal(429, 'TOO_MANY_GUESSES', 'Too many wrong passwords. Please wait.'),
  });
}

export function checkIsWelcome(store: Store, room: PartyRoom, person: Person) {
  const state = interactionState(store, person.id, room.host.id);
  if (state === 'blocked_by_me' || state === 'mutual_block')
    throw new Refusal(403, VOICE_ROOM_ACCESS_ERROR_CODES.REQUESTER_BLOCKED_HOST, 'You blocked the host.');
  // Whatever state is left at this point is treated as a block by the host; a mutual block was
  // already answered above as the person's own.
  if (state !== 'none')
    throw new Refusal(403, VOICE_ROOM_ACCESS_ERROR_CODES.HOST_BLOCKED_REQUESTER, 'The host blocked you.');
  if (restrictionsOn(room, person.id).removed)
    throw new Refusal(403, VOICE_ROOM_TARGET_REMOVED_CODE, 'The host removed you from this room.');
}

interface Entry {
  captionLanguage?: LiveCaptionLanguage;
  password?: string;
  isCast?: boolean;
}

/**
 * The checks go from closed to unwelcome to password, so somebody who is blocked or removed uses
 * up no guess. Entering again while here renews the heartbeat and announces nothing.
 */
export function enter(store: Store, room: PartyRoom, person: Person, entry: Entry = {}): Visitor {
  checkIsOpen(room);
  checkIsWelcome(store, room, person);
  checkPassword(store, room, person, entry.password);
  const earlier = room.visitors.get(person.id);
  // Leaving keeps the entry in the map, so its size doesn't shrink and numbers aren't given twice
  // in an opening. The first guest of an empty room gets 0 + 1 + 1 = 2; with the host already in,
  // it is 3.
  const visitor: Visitor = earlier ?? {
    person,
    rtcUid: isHost(room, person) ? HOST_UID : room.visitors.size + HOST_UID + 1,
    captionLanguage: mapLocaleToLiveCaptionLanguage(person.language),
    enteredAt: '',
    presence: 'left',
    heardAtMs: 0,
    isCast: false,
    likes: 0,
    giftValue: 0,
  };
  visitor.isCast = entry.isCast ?? false;
  room.visitors.set(person.id, visitor);
  // Needs the visitor in the map, and must come before comeIn: with heardAtMs still 0, the first
  // look could take a newcomer for silent. It brings back a silent visitor itself, which is why
  // the next line asks for the presence again.
  noteHeartbeat(store, room, person, entry.captionLanguage);
  if (visitor.presence !== 'here') comeIn(store, room, visitor);
  return visitor;
}

/**
 * Runs for a first entry, a return after leaving and a return from silence, so enteredAt is the
 * time of the latest one.
 */
function comeIn(store: Store, room: PartyRoom, visitor: Visitor) {
  const { id, name, avatarUrl } = visitor.person;
  visitor.presence = 'here';
  visitor.enteredAt = store.clock.iso();
  admitToGroup(store, channelOf(room), id);
  // Restrictions belong to the room and outlast a visit, so a chat mute is set again in the group
  // after each admission.
  setMutedInGroup(store, channelOf(room), id, restrictionsOn(room, id).chatMuted);
  tellRoom(store, room, {
    stream: 'presence',
    type: 'voice-room.presence.user.entered',
    payload: { userId: id, userName: name, userAvatarUrl: avatarUrl },
  });
  countsChanged(store, room);
  // Cast members send no heartbeats that anyone waits for, so they stay until something makes them
  // leave.
  if (!visitor.isCast) listenFor(store, room, visitor);
  personEntered.emit(store, { room, visitor });
}

function listenFor(store: Store, room: PartyRoom, visitor: Visitor) {
  // Ends the chain of looks once the visitor is gone, the room is closed, or a new opening has put
  // another entry in the map.
  if (visitor.presence !== 'here' || room.visitors.get(visitor.person.id) !== visitor || !room.isOpen) return;
  const silentMs = performance.now() - visitor.heardAtMs;
  if (!isHost(room, visitor.person)) {
    if (silentMs > SILENCE_MS) return leave(store, room, visitor.person, 'silent');
  } else if (silentMs > HOST_SILENCE_MS) return closeRoom(store, room);
  store.clock.after(LOOK_EVERY_MS, () => listenFor(store, room, visitor));
}

/** Also brings back whoever was silent for long. */
export function noteHeartbeat(
  store: Store,
  room: PartyRoom,
  { id }: Person,
  captionLanguage?: LiveCaptionLanguage,
) {
  // Somebody who never entered is ignored, and somebody who left isn't brought back: only silence
  // is undone by a heartbeat.
  const visitor = room.visitors.get(id);
  if (!visitor) return;
  visitor.heardAtMs = performance.now();
  visitor.captionLanguage = captionLanguage ?? visitor.captionLanguage;
  if (visitor.presence === 'silent' && room.isOpen) comeIn(store, room, visitor);
}

function closeDoorsTo(store: Store, channel: string, personId: string) {
  expel(store, channel, personId);
  expelFromGroup(store, channel, personId);
}

function waitForHost(store: Store, room: PartyRoom, host: Visitor) {
  // Comparing the entry itself keeps a timer of an earlier opening from closing a later one, whose
  // map is new.
  const isAway = () => host.presence !== 'here' && room.visitors.get(host.person.id) === host;
  store.clock.after(HOST_SILENCE_MS, () => isAway() && closeRoom(store, room));
}

/** Away from the seat, the media and the chat. The host's seat stays theirs while the room is open. */
export function leave(
  store: Store,
  room: PartyRoom,
  person: Person,
  reason: 'left' | 'silent' | 'removed' | 'blocked' = 'left',
) {
  const visitor = room.visitors.get(person.id);
  // A second call changes nothing and tells nobody.
  if (visitor?.presence !== 'here') return;
  visitor.presence = reason === 'silent' ? 'silent' : 'left';
  leaveSeat(store, room, person, reason);
  tellRoom(store, room, {
    stream: 'presence',
    type: 'voice-room.presence.user.left',
    payload: { userId: person.id, reason },
  });
  countsChanged(store, room);
  if (isHost(room, person)) waitForHost(store, room, visitor);
  // Taken now, so that the delayed closing still means this opening's channel if the generation
  // has gone up by then.
  const channel = channelOf(room);
  // Whoever is put out by the host loses media and chat at once; the others get the delay, and
  // keep both if they are back before it ends.
  if (reason === 'removed' || reason === 'blocked') return closeDoorsTo(store, channel, person.id);
  store.clock.after(
    DOORS_CLOSE_AFTER_MS,
    () => visitor.presence !== 'here' && closeDoorsTo(store, channel, person.id),
  );
}
