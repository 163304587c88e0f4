import type { WebLoginTicketStatus } from '@orlavo/shared-types/web-login';
import { newId } from '../people/people';
import { type Store, shelf } from '../store';

export interface Ticket {
  ticketId: string;
  status: 'pending' | 'scanned' | 'confirmed' | 'cancelled';
  ownerId: string | null;
  requestedAt: string;
  expiresAt: string;
  client: { browser: string | null; os: string | null };
}

const LIFE_MS = 120_000;
export const tickets = shelf(() => new Map<string, Ticket>());

/** A browser that waits to be signed in by the app. */
export function openWebLogin(store: Store, client: Ticket['client'], lifeMs = LIFE_MS): Ticket {
  const ticket: Ticket = {
    ticketId: `wlt_${newId()}`,
    status: 'pending',
    ownerId: null,
    requestedAt: store.clock.iso(),
    expiresAt: store.clock.iso(lifeMs),
    client,
  };
  store.get(tickets).set(ticket.ticketId, ticket);
  return ticket;
}

export const isExpired = (store: Store, { expiresAt }: Ticket) => Date.parse(expiresAt) <= store.clock.now();

export const statusOf = (store: Store, ticket: Ticket): WebLoginTicketStatus =>
  isExpired(store, ticket) && /pending|scanned/.test(ticket.status) ? 'expired' : ticket.status;

/** What the code says. The address is the web site's own, wherever the sandbox runs. */
export const codeOf = ({ ticketId }: Ticket, locale = 'en-sg') =>
  `https://www.orlavo.example/${locale}/web-login/?t=${ticketId}`;
