/*
 * Keeps the list of party rooms in the store, filled from the seed, and looks rooms up by id or by
 * voice channel. A lookup by id that misses gives undefined or, through knownRoom, a 404 refusal.
 */
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';
import { channelOf, type PartyRoom } from './room';
import { seedRooms } from './seed';

/** The newest first. */
export const partyRooms = shelf((store) => seedRooms(store));

export const findRoom = (store: Store, roomId: string | undefined) =>
  store.get(partyRooms).find((room) => room.roomId === roomId);

export function knownRoom(store: Store, roomId: string | undefined): PartyRoom {
  const room = findRoom(store, roomId);
  if (!room) throw new Refusal(404, 'VOICE_ROOM_NOT_FOUND', 'There is no such room.');
  return room;
}

/**
 * A closed room is passed over even when its channel matches.
 */
export const roomWithChannel = (store: Store, channel: string) =>
  store.get(partyRooms).find((room) => room.isOpen && channelOf(room) === channel);
