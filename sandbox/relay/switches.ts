import type { RelayPushKey } from '@orlavo/shared-types/relay';
import type { Sandbox } from '../domain';
import { knownPerson } from '../people/people';
import { connections } from './connections';
import { isLoggedIn, logOut } from './logins';
import { barredWindows, callLog, type Mishap, mishaps } from './mishaps';
import { endSignatures, issueUserSig } from './signatures';

export default function relaySwitches({ store, clock }: Sandbox) {
  const person = (phoneNumber: string) => knownPerson(store, phoneNumber);
  const socketsOf = (phoneNumber: string) =>
    [...store.get(connections)].filter(({ provenIds }) => provenIds.has(person(phoneNumber).id));
  return {
    /** What a route would give this person to log in with. */
    userSig: (phoneNumber: string) => issueUserSig(store, person(phoneNumber)),
    isOnRelay: (phoneNumber: string) => isLoggedIn(store, person(phoneNumber).id),
    /** The name of every call over the relay so far. */
    relayCalls: () => [...store.get(callLog)],
    /** Decides what the next call of an operation meets, or the next `times`: `nextCall('login', { code: 9012 })`. */
    nextCall(name: string, { times = 1, ...mishap }: Mishap & { times?: number }) {
      for (let count = 0; count < times; count++) store.get(mishaps).push({ ...mishap, name });
    },
    /** Cuts this person's sockets, and turns their windows away for so long. `advanceClock` shortens it. */
    dropSockets(phoneNumber: string, { forMs = 0 }: { forMs?: number } = {}) {
      for (const connection of socketsOf(phoneNumber)) {
        store.get(barredWindows).set(connection.windowId, clock.now() + forMs);
        connection.drop();
      }
    },
    /** Every signature that this person has got so far is too old. */
    expireSig(phoneNumber: string) {
      endSignatures(store, person(phoneNumber), 'expired');
      logOut(store, person(phoneNumber), 'sigExpired');
    },
    /** As if this person had logged in from another window. */
    kick: (phoneNumber: string) => logOut(store, person(phoneNumber), 'kicked'),
    push(phoneNumber: string, key: RelayPushKey, value: unknown) {
      for (const connection of socketsOf(phoneNumber)) connection.push(key, value);
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof relaySwitches> {}
}
