/*
 * Holds, for each store, the refusals laid out for the newcomer commands, and hands each to the
 * next command of its kind.
 */
import type { NewcomerConsultationBusinessCode } from '@orlavo/shared-types/newcomer-consultation';
import { type Store, shelf } from '../store';
import { refuse } from './benefits';

export type Command = 'start' | 'cancel' | 'replace' | 'refresh' | 'continue';

export const mishaps = shelf(
  (): {
    refusals: Map<Command, NewcomerConsultationBusinessCode>;
    continuation?: 'processing' | 'window_closed';
  } => ({ refusals: new Map() }),
);

/** Throws the refusal that a switch has laid out for this command, once. */
export function meetMishap(store: Store, command: Command) {
  const { refusals } = store.get(mishaps);
  const code = refusals.get(command);
  // Deleted before the throw, or the same refusal would meet the next try as well.
  refusals.delete(command);
  if (code) throw refuse(code);
}
