import {
  RELAY_CODE,
  RELAY_LOGIN_EVENTS,
  type RelayLoginEvent,
  type RelayPushKey,
} from '@orlavo/shared-types/relay';
import type { Person } from '../people/person';
import { type Store, shelf } from '../store';
import { topic } from '../topic';
import type { Connection } from './connections';
import { RelayRefusal } from './refusal';

const EXPIRY_WARNING_MS = 30_000;

/** After "lost" and "sigExpired" the person is likely to be back in a moment. */
type LogoutReason = 'logout' | 'kicked' | 'lost' | 'sigExpired';

/** Not for a renewal. `isResumed`: the same window is back after a lost socket. */
export const loggedIn = topic<{ person: Person; connection: Connection; isResumed: boolean }>();
export const loggedOut = topic<{ person: Person; connection: Connection; reason: LogoutReason }>();

const logins = shelf(() => new Map<string, { connection: Connection; timers: (() => void)[] }>());
/** The window that may resume each person's login. */
const lastWindows = shelf(() => new Map<string, string>());

export const connectionOf = (store: Store, personId: string) => store.get(logins).get(personId)?.connection;
export const isLoggedIn = (store: Store, personId: string) => store.get(logins).has(personId);

/** Reaches the window in which this person is logged in. Nothing is kept for somebody who isn't. */
export function pushTo(store: Store, personId: string, key: RelayPushKey, value: unknown) {
  connectionOf(store, personId)?.push(key, value);
}

const tell = (connection: Connection, event: RelayLoginEvent) => connection.push(RELAY_LOGIN_EVENTS, event);

export function logOut(store: Store, person: Person, reason: LogoutReason) {
  if (reason === 'kicked' || reason === 'logout') store.get(lastWindows).delete(person.id);
  const login = store.get(logins).get(person.id);
  if (!login) return;
  const { connection, timers } = login;
  for (const cancel of timers) cancel();
  store.get(logins).delete(person.id);
  connection.person = undefined;
  if (reason === 'kicked' || reason === 'sigExpired') tell(connection, reason);
  loggedOut.emit(store, { person, connection, reason });
}

interface Terms {
  expiresAtMs?: number;
  resume?: boolean;
}

/** Binds the connection to a person who has proved themselves, and kicks their other window. */
export function logIn(store: Store, connection: Connection, person: Person, terms: Terms = {}) {
  const { expiresAtMs, resume = false } = terms;
  const isSameWindow = store.get(lastWindows).get(person.id) === connection.windowId;
  if (resume && !isSameWindow) throw new RelayRefusal(RELAY_CODE.kicked, 'Logged in elsewhere');
  if (connection.person && connection.person.id !== person.id) logOut(store, connection.person, 'logout');

  const earlier = store.get(logins).get(person.id);
  const isRenewal = earlier?.connection === connection;
  if (isRenewal) for (const cancel of earlier.timers) cancel();
  else if (earlier) logOut(store, person, isSameWindow ? 'lost' : 'kicked');

  const timers: (() => void)[] = [];
  if (expiresAtMs) {
    const leftMs = expiresAtMs - store.clock.now();
    timers.push(
      store.clock.after(leftMs - EXPIRY_WARNING_MS, () => tell(connection, 'sigWillExpire')),
      store.clock.after(leftMs, () => logOut(store, person, 'sigExpired')),
    );
  }
  store.get(logins).set(person.id, { connection, timers });
  store.get(lastWindows).set(person.id, connection.windowId);
  connection.person = person;
  connection.provenIds.add(person.id);
  if (!isRenewal) loggedIn.emit(store, { person, connection, isResumed: resume });
}
