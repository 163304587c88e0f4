/*
 * Records in a room's visits who has come and who is still there. A departure clears the mark but
 * keeps the entry, and the list and the count are worked out from the marks when asked for.
 */
import type { Person } from '../../people/person';
import type { Store } from '../../store';
import { isHostOf, type LiveRoom } from '../room';

/** Somebody has joined the SDK's room. */
export function noteArrival(store: Store, room: LiveRoom, person: Person) {
  if (isHostOf(room, person)) return;
  const firstJoinedAt = room.visits.get(person.id)?.firstJoinedAt ?? store.clock.iso();
  room.visits.set(person.id, { person, firstJoinedAt, isHere: true });
}

export function noteDeparture(room: LiveRoom, { id }: Pick<Person, 'id'>) {
  const visit = room.visits.get(id);
  if (visit) visit.isHere = false;
}

export const viewersHere = ({ visits }: LiveRoom) =>
  [...visits.values()].filter(({ isHere }) => isHere).map(({ person }) => person);

/**
 * Ids are counted once, so two viewers and three robots with different ids give 5.
 */
export const audienceCountOf = (room: LiveRoom) =>
  new Set([...viewersHere(room), ...room.robots].map(({ id }) => id)).size;
