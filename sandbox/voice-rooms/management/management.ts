/*
 * Carries out what a host may do to a visitor: muting, banning the microphone, hiding messages,
 * taking a seat away, removing and blocking. The routes check the host and the target first, then
 * pass the action to a table of acts, and the action is recorded once its act has gone through.
 * Restrictions belong to the room, while a block belongs to the host and reaches all the rooms
 * they host. The refusals for these tools are built here as well and are shared with the
 * invitations.
 */
import type {
  VoiceRoomManagementAction,
  VoiceRoomManagementErrorCode,
  VoiceRoomManagementRestrictionUpdatedEvent,
} from '@orlavo/shared-types/voice-room-management';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { setMutedInGroup } from '../../im/admission';
import type { Person } from '../../people/person';
import { Refusal } from '../../refusal';
import { block, blocks } from '../../safety/blocks';
import { type Store, shelf } from '../../store';
import { leave } from '../presence';
import { tellRoom } from '../realtime/events';
import { channelOf, isHost, type PartyRoom, restrict, restrictionsOn, seatOf } from '../room';
import { partyRooms } from '../rooms';
import { leaveSeat } from '../seats';
import { record, sessionIdOf } from './records';

/**
 * Reasons that aren't listed answer with 409.
 */
const STATUSES: Partial<Record<string, ContentfulStatusCode>> = {
  FORBIDDEN: 403,
  TARGET_NOT_FOUND: 404,
  INVITE_NOT_FOUND: 404,
};

type Prefix = 'VOICE_ROOM_MANAGEMENT_';
/**
 * Takes the codes of the union one by one and strips the prefix, so VOICE_ROOM_MANAGEMENT_CONFLICT
 * is written as CONFLICT. Codes without the prefix drop out.
 */
type Reason = VoiceRoomManagementErrorCode extends infer Code
  ? Code extends `${Prefix}${infer Rest}`
    ? Rest
    : never
  : never;

export const refusal = (reason: Reason, message: string, body: object = {}) =>
  new Refusal(STATUSES[reason] ?? 409, `VOICE_ROOM_MANAGEMENT_${reason}`, message, { ...body });

export function checkMayManage(room: PartyRoom, by: Person) {
  if (!isHost(room, by)) throw refusal('FORBIDDEN', 'Only the host may do this.');
  if (!room.isOpen) throw refusal('SESSION_ENDED', 'The room has been closed.');
}

/** Somebody who has been in the room, and isn't its host. */
export function targetIn(room: PartyRoom, personId: string): Person {
  if (personId === room.host.id) throw refusal('SELF_ACTION', 'You cannot do this to yourself.');
  // Entries outlast a visit, so somebody who has left can still be muted or removed.
  const visitor = room.visitors.get(personId);
  if (!visitor) throw refusal('TARGET_NOT_FOUND', 'This person is not in the room.');
  return visitor.person;
}

type Restricted = VoiceRoomManagementRestrictionUpdatedEvent['payload'];

/**
 * Goes to the room and not just to the target; clients tell by the user id whom it concerns.
 */
function tellOfRestriction(
  store: Store,
  room: PartyRoom,
  { id }: Person,
  change: Pick<Restricted, 'kind' | 'active'>,
) {
  tellRoom(store, room, {
    stream: 'management',
    type: 'voice-room.management.updated',
    payload: { ...change, sessionId: sessionIdOf(room), generation: room.generation, targetUserId: id },
  });
}

function setChatMuted(store: Store, room: PartyRoom, target: Person, active: boolean) {
  restrict(room, target.id, { chatMuted: active });
  // The mute is kept in two places: the room's restriction decides what the app is told, and the
  // group has its own. Both must change together.
  setMutedInGroup(store, channelOf(room), target.id, active);
  tellOfRestriction(store, room, target, { kind: 'chat_mute', active });
}

function setMicBanned(store: Store, room: PartyRoom, target: Person, active: boolean) {
  restrict(room, target.id, { micBanned: active });
  // The ban is set before the seat is left, so whatever reacts to the leaving already sees it.
  // Lifting the ban gives no seat back.
  if (active) leaveSeat(store, room, target, 'mic_banned');
  tellOfRestriction(store, room, target, { kind: 'mic_ban', active });
}

function setMessagesHidden(store: Store, room: PartyRoom, target: Person, active: boolean) {
  const now = store.clock.iso();
  const { hidden } = restrictionsOn(room, target.id);
  // Ends the span that is still open and leaves ended ones alone. Hidden at 10:00 and shown at
  // 10:05 gives one span; hiding again at 10:10 adds a second without an end. Hiding twice in a
  // row closes the first where the next begins, so at most one stays open.
  const shownAgain = hidden.map((span) => ({ ...span, until: span.until ?? now }));
  restrict(room, target.id, { hidden: active ? [...shownAgain, { from: now, until: null }] : shownAgain });
}

type Act = (store: Store, room: PartyRoom, target: Person) => void;

/**
 * The keys also decide which actions the route accepts, so a new action needs an entry here.
 */
const ACTS: Partial<Record<VoiceRoomManagementAction, Act>> = {
  chat_mute: (store, room, target) => setChatMuted(store, room, target, true),
  chat_unmute: (store, room, target) => setChatMuted(store, room, target, false),
  mic_ban: (store, room, target) => setMicBanned(store, room, target, true),
  mic_unban: (store, room, target) => setMicBanned(store, room, target, false),
  message_hide: (store, room, target) => setMessagesHidden(store, room, target, true),
  message_unhide: (store, room, target) => setMessagesHidden(store, room, target, false),
  seat_remove(store, room, target) {
    // The seat may have been left since the host last looked. The throw also prevents a record.
    if (!seatOf(room, target)) throw refusal('CONFLICT', 'This person has no seat any more.');
    leaveSeat(store, room, target, 'removed');
  },
  remove(store, room, target) {
    // Restricted first and sent out second, so the person already counts as removed when the
    // leaving is told.
    restrict(room, target.id, { removed: true });
    leave(store, room, target, 'removed');
  },
};

/** Gives undefined for an action that isn't the host's to take. */
export const isRoomAction = (action: string): action is VoiceRoomManagementAction =>
  Object.hasOwn(ACTS, action);

export function manage(store: Store, room: PartyRoom, action: VoiceRoomManagementAction, target: Person) {
  // An act that throws leaves no record. An action without an act would be recorded all the same,
  // so callers check it beforehand.
  ACTS[action]?.(store, room, target);
  record(store, room, action, target);
}

/**
 * Holds just the times; who is blocked stands in the app's own blocks. A block without a time here
 * is listed with the day the host joined.
 */
const blockedSince = shelf(() => new Map<string, string>());
const pairOf = (host: Person, targetId: string) => `${host.id} ${targetId}`;

/** The host's blacklist is whom they have blocked anywhere in the app. */
export const blacklistOf = (store: Store, host: Person) =>
  [...(store.get(blocks).get(host.id) ?? [])].map((userId) => ({
    userId,
    blockedAt: store.get(blockedSince).get(pairOf(host, userId)) ?? host.joinedAt,
  }));

export function setBlocked(store: Store, host: Person, target: Person, isBlocked: boolean) {
  if (target.id === host.id) throw refusal('SELF_ACTION', 'You cannot block yourself.');
  // The time stays behind, but the list starts from the blocks and so doesn't show it; a new block
  // overwrites it.
  if (!isBlocked) return void store.get(blocks).get(host.id)?.delete(target.id);
  block(store, host.id, target.id);
  store.get(blockedSince).set(pairOf(host, target.id), store.clock.iso());
  // Sends the target out of all the rooms of this host, not just the one where the block was made.
  for (const room of store.get(partyRooms)) if (isHost(room, host)) leave(store, room, target, 'blocked');
}
