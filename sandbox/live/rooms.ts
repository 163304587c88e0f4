/*
 * Holds the live sessions, looks them up and ends them. The shelf has the newest session first, so
 * a search by roomId meets the latest one. The guards build on each other, from knownLiveRoom
 * through knownSession to hostedLiveRoom, and refuse with 404, 409 and 403 in that order. Other
 * code learns of an end through liveRoomEnded.
 */
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { type Store, shelf } from '../store';
import { topic } from '../topic';
import { refuseLive } from './refusal';
import { changeLiveRoom, isHostOf, isOver, type LiveRoom, liveIdOf } from './room';
import { seedLiveRooms } from './seed';

export const liveRoomStarted = topic<LiveRoom>();
/** Whoever ended it, also when it never got as far as being live. */
export const liveRoomEnded = topic<LiveRoom>();

/** Every session, the newest first. */
export const liveRooms = shelf((store) => seedLiveRooms(store));

/** The room's latest session. */
export const findLiveRoom = (store: Store, roomId: string | undefined) =>
  store.get(liveRooms).find((room) => room.roomId === roomId);

export function knownLiveRoom(store: Store, roomId: string | undefined): LiveRoom {
  const room = findLiveRoom(store, roomId);
  if (!room) throw refuseLive(404, 'LIVE_ROOM_NOT_FOUND', 'There is no such live room.');
  return room;
}

/** Refuses whoever asks about an earlier session: for them it is over. */
export function knownSession(store: Store, roomId: string | undefined, sessionId: string): LiveRoom {
  const room = knownLiveRoom(store, roomId);
  if (room.sessionId !== sessionId) throw refuseLive(409, 'LIVE_ROOM_SESSION_STALE', 'This live has ended.');
  return room;
}

export function hostedLiveRoom(store: Store, host: Person, roomId: string | undefined, sessionId: string) {
  const room = knownSession(store, roomId, sessionId);
  if (!isHostOf(room, host)) throw refuseLive(403, 'LIVE_ROOM_NOT_HOST', 'Only the host may do this.');
  return room;
}

/** The session behind a room of the SDK. */
export const liveRoomOf = (store: Store, liveID: string) =>
  store.get(liveRooms).find((room) => liveIdOf(room) === liveID);

export const roomsOnAir = (store: Store) => store.get(liveRooms).filter(({ status }) => status === 'live');
/**
 * Also finds a room that is still 'preparing', which roomsOnAir leaves out. Undefined once all the
 * host's sessions are over.
 */
export const roomHostedBy = (store: Store, host: Pick<Person, 'id'>) =>
  store.get(liveRooms).find((room) => isHostOf(room, host) && !isOver(room));

/**
 * A session that is already over is left alone, so ending it twice emits once. The change comes
 * before the emit, so listeners see the room as over. A failed room gets no endOperationId.
 */
export function endRoom(store: Store, room: LiveRoom, status: 'closed' | 'failed' = 'closed') {
  if (isOver(room)) return;
  const endOperationId = status === 'closed' ? newId() : null;
  changeLiveRoom(room, { status, endOperationId, endedAt: store.clock.iso() });
  liveRoomEnded.emit(store, room);
}
