import type { RelayPushKey } from '@orlavo/shared-types/relay';
import { sdkProfiles } from '../live/session/profiles';
import type { Person } from '../people/person';
import { connectionOf } from '../relay/logins';
import type { Store } from '../store';
import type { HubRoom, Member } from './room';

/** As the SDK describes somebody to the others. */
export function describeUser(store: Store, { id, name, avatarUrl }: Person) {
  const profile = store.get(sdkProfiles).get(id);
  const userName = profile?.nickname || name;
  return { userID: id, userName, nickname: userName, avatarURL: profile?.avatarURL || avatarUrl || '' };
}

/** Reaches the window in which they are in the room, and no other. */
export function pushToMember(store: Store, { person, windowId }: Member, key: RelayPushKey, value: unknown) {
  const connection = connectionOf(store, person.id);
  if (connection?.windowId === windowId) connection.push(key, value);
}

/** The list of rooms belongs to the device, whichever room it is in: its keys name none. */
const roomIDFor = (name: string, { info }: HubRoom) => (name === 'LiveListStore' ? null : info.liveID);

/** New values of a store's fields, each under its own key. */
export function tellMember(
  store: Store,
  room: HubRoom,
  member: Member,
  name: string,
  fields: Record<string, unknown>,
) {
  for (const [field, value] of Object.entries(fields)) {
    pushToMember(
      store,
      member,
      { store: name, name: field, roomID: roomIDFor(name, room) },
      { [field]: value },
    );
  }
}

export function tellRoom(store: Store, room: HubRoom, name: string, fields: Record<string, unknown>) {
  for (const member of room.members.values()) tellMember(store, room, member, name, fields);
}

/** Something that happened, for the listeners of the event. */
export function sendEvent(
  store: Store,
  room: HubRoom,
  member: Member | undefined,
  [name, event]: [store: string, event: `on${string}`],
  payload: object = {},
) {
  if (!member) return;
  const key = { store: name, name: event, roomID: roomIDFor(name, room) };
  pushToMember(store, member, key, { liveID: room.info.liveID, ...payload });
}

export function sendEventToRoom(
  store: Store,
  room: HubRoom,
  event: [store: string, event: `on${string}`],
  payload?: object,
) {
  for (const member of room.members.values()) sendEvent(store, room, member, event, payload);
}
