import { VOICE_ROOM_ACCESS_ERROR_CODES } from '@orlavo/shared-types/voice-room';
import { checkGuess } from '../../guesses';
import type { Person } from '../../people/person';
import { interactionState } from '../../safety/blocks';
import type { Store } from '../../store';
import { topic } from '../../topic';
import { refuseLive } from '../refusal';
import { isHostOf, type LiveRoom } from '../room';

/** The host has blocked this viewer. Whoever keeps the SDK's room puts them out of it. */
export const viewerPutOut = topic<{ room: LiveRoom; person: Person }>();

/** Every request from a private room's viewers brings the password again. */
export function checkMayWatch(store: Store, room: LiveRoom, person: Person, password?: string) {
  if (room.status !== 'live') throw refuseLive(409, 'LIVE_ROOM_NOT_JOINABLE', 'This live has ended.');
  if (isHostOf(room, person)) return;
  const state = interactionState(store, person.id, room.host.id);
  if (state !== 'none') {
    const isOwnDoing = state === 'blocked_by_me' || state === 'mutual_block';
    const { REQUESTER_BLOCKED_HOST, HOST_BLOCKED_REQUESTER } = VOICE_ROOM_ACCESS_ERROR_CODES;
    const reason = isOwnDoing ? REQUESTER_BLOCKED_HOST : HOST_BLOCKED_REQUESTER;
    throw refuseLive(403, 'LIVE_ROOM_ACCESS_DENIED', 'One of you has blocked the other.', reason);
  }
  if (room.accessType === 'public') return;
  if (!password) throw refuseLive(403, 'LIVE_ROOM_PASSWORD_REQUIRED', 'This room has a password.');
  checkGuess(store, {
    key: `live room ${room.roomId} ${person.id}`,
    isRight: password === room.password,
    wrong: () => refuseLive(403, 'LIVE_ROOM_PASSWORD_INVALID', 'The password is wrong.'),
    tooMany: () => refuseLive(429, 'LIVE_ROOM_ACCESS_DENIED', 'Too many wrong passwords. Please wait.'),
  });
}

/** Whether somebody may join the SDK's room. Only its host may create it there. */
export const isAdmitted = (room: LiveRoom, { id }: Pick<Person, 'id'>) =>
  isHostOf(room, { id }) || room.admitted.has(id);

export function putOut(store: Store, room: LiveRoom, person: Person) {
  room.admitted.delete(person.id);
  viewerPutOut.emit(store, { room, person });
}
