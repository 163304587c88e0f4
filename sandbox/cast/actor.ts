import type { RelayPushKey } from '@orlavo/shared-types/relay';
import type { Person } from '../people/person';
import { type Connection, connectionClosed } from '../relay/connections';
import { logIn } from '../relay/logins';
import { perform } from '../relay/operations';
import { type Store, shelf } from '../store';

type PushListener = (key: RelayPushKey, value: unknown) => void;

/** A seeded person's stand-in for a window. The same operations and rules hold for it as for everybody. */
export interface Actor {
  readonly person: Person;
  readonly connection: Connection;
  /** Gives the operation's data, or throws its `RelayRefusal`. */
  call(name: string, params?: unknown): unknown;
  /** Pushes arrive on a later turn, in order. Gives back its own end. */
  onPush(listener: PushListener): () => void;
}

const actors = shelf(() => new Map<string, Actor>());

function createActor(store: Store, person: Person): Actor {
  const listeners = new Set<PushListener>();
  const connection: Connection = {
    windowId: `cast-${person.id}`,
    isCast: true,
    provenIds: new Set(),
    push(key, value) {
      for (const listener of listeners) {
        store.clock.after(0, () => listeners.has(listener) && listener(key, value));
      }
    },
    drop: () => connectionClosed.emit(store, connection),
  };
  return {
    person,
    connection,
    call: (name, params) => perform(store, connection, name, params),
    onPush(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/** Logs a seeded person in, unless they are. */
export function actAs(store: Store, person: Person): Actor {
  const actor = store.get(actors).get(person.id) ?? createActor(store, person);
  store.get(actors).set(person.id, actor);
  if (!actor.connection.person) logIn(store, actor.connection, person);
  return actor;
}
