import { newId } from '../people/people';
import { type Store, shelf } from '../store';

export interface Ticket {
  ticketId: string;
  status: 'pending' | 'scanned' | 'confirmed' | 'cancelled';
  ownerId: string | null;
  requestedAt: string;
  expiresAt: string;
}

const LIFE_MS = 120_000;
export const tickets = shelf(() => new Map<string, Ticket>());

/** A browser that waits to be signed in by the app. */
export function openWebLogin(store: Store): Ticket {
  const ticket: Ticket = {
    ticketId: `wlt_${newId()}`,
    status: 'pending',
    ownerId: null,
    requestedAt: store.clock.iso(),
    expiresAt: store.clock.iso(LIFE_MS),
  };
  store.get(tickets).set(ticket.ticketId, ticket);
  return ticket;
}
