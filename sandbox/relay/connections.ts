import type { RelayPushKey } from '@orlavo/shared-types/relay';
import type { Person } from '../people/person';
import { shelf } from '../store';
import { topic } from '../topic';

/** A window's socket, or what a seeded person has in its place. */
export interface Connection {
  /** The same for every socket of one window. */
  readonly windowId: string;
  readonly isCast: boolean;
  /** The ids of all who have proved themselves on it, by a login or a channel's token. */
  readonly provenIds: Set<string>;
  /** Who is logged in on it. */
  person?: Person;
  push(key: RelayPushKey, value: unknown): void;
  drop(): void;
}

export const connections = shelf(() => new Set<Connection>());

export const connectionClosed = topic<Connection>();
