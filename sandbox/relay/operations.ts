import { RELAY_CODE } from '@orlavo/shared-types/relay';
import type { z } from 'zod';
import type { Person } from '../people/person';
import { type Store, shelf } from '../store';
import type { Connection } from './connections';
import { RelayRefusal } from './refusal';

/** Who calls. It comes from the socket, never from the frame. */
export interface Caller {
  person: Person;
  connection: Connection;
}

const operations = shelf(() => new Map<string, (connection: Connection, params: unknown) => unknown>());

/** An operation that needs no login, because it checks a proof of its own. */
export function openOperation<Schema extends z.ZodType>(
  store: Store,
  name: string,
  schema: Schema,
  act: (connection: Connection, params: z.output<Schema>) => unknown,
) {
  if (store.get(operations).has(name)) throw new Error(`Two operations are called ${name}`);
  store.get(operations).set(name, (connection, params) => {
    const result = schema.safeParse(params ?? {});
    if (result.success) return act(connection, result.data);
    const [issue] = result.error.issues;
    throw new RelayRefusal(RELAY_CODE.invalid, `${issue?.path.join('.')}: ${issue?.message}`);
  });
}

/** Adds an operation, from a domain's routes. What `act` gives back is the answer's data; it refuses by a `RelayRefusal`. */
export function operation<Schema extends z.ZodType>(
  store: Store,
  name: string,
  schema: Schema,
  act: (caller: Caller, params: z.output<Schema>) => unknown,
) {
  openOperation(store, name, schema, (connection, params) => {
    const { person } = connection;
    if (!person) throw new RelayRefusal(RELAY_CODE.notLoggedIn, 'Log in first');
    return act({ person, connection }, params);
  });
}

export function perform(store: Store, connection: Connection, name: string, params?: unknown): unknown {
  const act = store.get(operations).get(name);
  if (!act) throw new RelayRefusal(RELAY_CODE.unknownOperation, `${name} is no operation of the sandbox`);
  return act(connection, params);
}
