/*
 * Lets a host offer a seat to a visitor and takes the visitor's answer. An invitation holds the
 * seat for a window and can be answered for a further grace period, so the hold and the status end
 * at different times, by two timers. The list of invitations also serves the cooldown, which looks
 * up the last one to the same person in the same session. Accepting changes the status but seats
 * nobody here.
 */
import { VOICE_ROOM_TARGET_REMOVED_CODE } from '@orlavo/shared-types/voice-room';
import {
  VOICE_ROOM_MANAGEMENT_INVITE_COOLDOWN_SECONDS,
  VOICE_ROOM_MANAGEMENT_INVITE_RESPONSE_GRACE_SECONDS,
  VOICE_ROOM_MANAGEMENT_INVITE_WINDOW_SECONDS,
  type VoiceRoomManagementInvite,
  type VoiceRoomManagementInviteDecision,
  type VoiceRoomManagementInviteStatus,
} from '@orlavo/shared-types/voice-room-management';
import { newId } from '../../people/people';
import type { Person } from '../../people/person';
import { Refusal } from '../../refusal';
import { type Store, shelf } from '../../store';
import { topic } from '../../topic';
import { stateChanged } from '../realtime/events';
import { type PartyRoom, restrictionsOn, seatOf } from '../room';
import { seatAt } from '../seats';
import { refusal } from './management';
import { record, sessionIdOf } from './records';

const SECOND_MS = 1000;
const WINDOW_MS = VOICE_ROOM_MANAGEMENT_INVITE_WINDOW_SECONDS * SECOND_MS;
const GRACE_MS = VOICE_ROOM_MANAGEMENT_INVITE_RESPONSE_GRACE_SECONDS * SECOND_MS;
const COOLDOWN_MS = VOICE_ROOM_MANAGEMENT_INVITE_COOLDOWN_SECONDS * SECOND_MS;

export interface Invite {
  inviteId: string;
  room: PartyRoom;
  /**
   * The session in which it was made; once the room is in another one, it can no longer be
   * answered.
   */
  sessionId: string;
  target: Person;
  seatIndex: number;
  /**
   * Stays pending through the grace period, when the seat may already be free again.
   */
  status: VoiceRoomManagementInviteStatus;
  createdAtMs: number;
}

/** An invitation has been made. */
export const invited = topic<Invite>();

/** The newest first. */
const invites = shelf((): Invite[] => []);

const isoOf = (ms: number) => new Date(ms).toISOString();

/**
 * The cooldown counts from the making of the invitation, not from its answer. The end of the
 * reservation is given while the invitation is pending, and is null afterwards.
 */
export const recordOfInvite = ({
  room,
  target,
  createdAtMs,
  ...invite
}: Invite): VoiceRoomManagementInvite => ({
  inviteId: invite.inviteId,
  sessionId: invite.sessionId,
  seatIndex: invite.seatIndex,
  status: invite.status,
  roomId: room.roomId,
  hostUserId: room.host.id,
  targetUserId: target.id,
  createdAt: isoOf(createdAtMs),
  cooldownAvailableAt: isoOf(createdAtMs + COOLDOWN_MS),
  reservationExpiresAt: invite.status === 'pending' ? isoOf(createdAtMs + WINDOW_MS) : null,
});

/**
 * The list has the newest first, so the first match is the latest. Invitations from other sessions
 * don't match, so their cooldown doesn't carry over.
 */
export const lastInviteTo = (store: Store, room: PartyRoom, { id }: Person) =>
  store.get(invites).find(({ sessionId, target }) => sessionId === sessionIdOf(room) && target.id === id);

export const pendingInvitesOf = (store: Store, { id }: Person) =>
  store
    .get(invites)
    .filter(({ target, status, room }) => target.id === id && status === 'pending' && room.isOpen);

/**
 * Goes from the person to the timing to the seats, and the first failure decides what the host is
 * told.
 */
function checkMayInvite(store: Store, room: PartyRoom, target: Person, seatIndex: number) {
  const { micBanned, removed } = restrictionsOn(room, target.id);
  if (removed) throw new Refusal(409, VOICE_ROOM_TARGET_REMOVED_CODE, 'You removed this person.');
  if (micBanned) throw refusal('MIC_BANNED', 'You banned this person’s microphone.');
  if (room.visitors.get(target.id)?.presence !== 'here')
    throw refusal('TARGET_NOT_FOUND', 'This person has left.');
  if (seatOf(room, target)) throw refusal('CONFLICT', 'This person has a seat.');

  const last = lastInviteTo(store, room, target);
  // Infinity lets somebody who was never invited in this session pass the cooldown.
  const sinceMs = last ? store.clock.now() - last.createdAtMs : Infinity;
  if (last?.status === 'pending') throw refusal('ACTIVE_INVITE', 'This person has been invited.');
  if (sinceMs < COOLDOWN_MS) {
    // Rounded up, so that waiting as told is enough: with 1,200 ms left the host hears 2 seconds.
    const retryAfterSeconds = Math.ceil((COOLDOWN_MS - sinceMs) / SECOND_MS);
    throw refusal('INVITE_COOLDOWN', 'Wait before you invite this person again.', { retryAfterSeconds });
  }
  // A held seat counts as taken. This goes before the check of the chosen seat, so a full room is
  // reported as such.
  if (room.seats.every(({ person, hold }) => person ?? hold))
    throw refusal('NO_AVAILABLE_SEAT', 'No seat is free.');
  const seat = seatAt(room, seatIndex);
  if (seat.person) throw refusal('SEAT_OCCUPIED', 'Somebody sits there.');
  if (seat.hold) throw refusal('SEAT_RESERVED', 'The seat is held for somebody else.');
}

function release(store: Store, { room, target, seatIndex }: Invite) {
  const seat = seatAt(room, seatIndex);
  // By now the hold may be gone or belong to somebody else, and then it must stay as it is.
  if (seat.hold?.person.id !== target.id) return;
  seat.hold = null;
  stateChanged(store, room, 'voice-room.state.seat.reserved');
}

/** Holds the seat for a while; an answer that comes a little late still counts. */
export function invite(store: Store, room: PartyRoom, target: Person, seatIndex: number): Invite {
  checkMayInvite(store, room, target, seatIndex);
  const createdAtMs = store.clock.now();
  const sessionId = sessionIdOf(room);
  const made: Invite = {
    inviteId: newId(),
    room,
    sessionId,
    target,
    seatIndex,
    status: 'pending',
    createdAtMs,
  };
  // Put in front, because the lookup of the last invitation relies on this order.
  store.get(invites).unshift(made);
  seatAt(room, seatIndex).hold = { person: target, expiresAt: isoOf(createdAtMs + WINDOW_MS) };
  stateChanged(store, room, 'voice-room.state.seat.reserved');
  record(store, room, 'invite_sent', target);
  // The session is compared because the timer outlives a closing: it must not touch the seats of a
  // later opening. The status isn't looked at, so a hold that remains after an acceptance ends
  // with the window too.
  store.clock.after(WINDOW_MS, () => sessionIdOf(room) === sessionId && release(store, made));
  store.clock.after(WINDOW_MS + GRACE_MS, () => {
    // An answer has come in the meantime and stands.
    if (made.status !== 'pending') return;
    made.status = room.isOpen ? 'expired' : 'invalidated';
    if (room.isOpen) record(store, room, 'invite_expired', target);
  });
  invited.emit(store, made);
  return made;
}

export function answerInvite(
  store: Store,
  person: Person,
  inviteId: string,
  decision: VoiceRoomManagementInviteDecision,
) {
  // The target is part of the search, so somebody else's invitation looks like one that doesn't
  // exist.
  const asked = store.get(invites).find((one) => one.inviteId === inviteId && one.target.id === person.id);
  if (!asked) throw refusal('INVITE_NOT_FOUND', 'There is no such invitation.');
  const status = decision === 'accept' ? 'accepted' : 'rejected';
  const { room } = asked;
  // The same answer again succeeds, even after the closing, and makes no second record.
  if (asked.status === status) return asked;
  if (!room.isOpen || sessionIdOf(room) !== asked.sessionId)
    throw refusal('SESSION_ENDED', 'The room has been closed.');
  // Reached by an expired invitation and also by one that was answered the other way before.
  if (asked.status !== 'pending') throw refusal('INVITE_EXPIRED', 'The invitation has expired.');
  if (restrictionsOn(room, person.id).micBanned)
    throw refusal('MIC_BANNED', 'The host has banned your microphone.');
  asked.status = status;
  // A refusal frees the seat at once. An acceptance leaves the hold in place, so that the person
  // can still take the seat.
  if (status === 'rejected') release(store, asked);
  record(store, room, `invite_${status}`, person);
  return asked;
}
