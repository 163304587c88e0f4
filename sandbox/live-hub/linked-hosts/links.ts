import { joinChannels } from '../../relay/channels';
import { type Store, shelf } from '../../store';
import { topic } from '../../topic';
import type { HubRoom } from '../room';

/** Rooms whose hosts are on screen together. */
const links = shelf(() => new Map<HubRoom, { rooms: HubRoom[]; unlink: () => void }>());

/** This room has parted from the others. */
export const linkEnded = topic<HubRoom>();

/** The room itself first, also when it is alone. */
export const linkedRooms = (store: Store, room: HubRoom): HubRoom[] => [
  room,
  ...(store.get(links).get(room)?.rooms ?? []).filter((other) => other !== room),
];

export const isLinked = (store: Store, room: HubRoom) => store.get(links).has(room);

/** Each with each: what one publishes reaches the members of all. */
function joinAll(store: Store, rooms: HubRoom[]) {
  const ends = rooms.flatMap((one, index) =>
    rooms.slice(index + 1).map((other) => joinChannels(store, one.info.liveID, other.info.liveID)),
  );
  return () => {
    for (const end of ends) end();
  };
}

function setLink(store: Store, rooms: HubRoom[]) {
  const unlink = joinAll(store, rooms);
  for (const room of rooms) store.get(links).set(room, { rooms, unlink });
}

export function linkRooms(store: Store, one: HubRoom, other: HubRoom) {
  const rooms = [...new Set([...linkedRooms(store, one), ...linkedRooms(store, other)])];
  for (const room of [one, other]) store.get(links).get(room)?.unlink();
  setLink(store, rooms);
}

/** Gives back those that it was linked to. Two or more of them stay together. */
export function unlinkRoom(store: Store, room: HubRoom): HubRoom[] {
  const [, ...others] = linkedRooms(store, room);
  store.get(links).get(room)?.unlink();
  for (const one of [room, ...others]) store.get(links).delete(one);
  if (others.length > 1) setLink(store, others);
  linkEnded.emit(store, room);
  return others;
}
