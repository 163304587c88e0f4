/*
 * Takes a web sign-in ticket through its steps on behalf of the person signed in to the app: from
 * pending to scanned, then to confirmed or cancelled. The three routes share `move`, which makes
 * every check before it changes the ticket in the store. A refused request therefore leaves owner
 * and status as they were.
 */
import {
  type WebApiErrorCode,
  webLoginTicketCancelResponseSchema,
  webLoginTicketConfirmResponseSchema,
  webLoginTicketScanResponseSchema,
} from '@orlavo/shared-types/web-login';
import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { reply } from '../contract';
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import { isExpired, type Ticket, tickets } from './tickets';

export default function webLogin({ api, store, signedIn }: Sandbox) {
  /** Moves a ticket on for the person who scanned it. Repeating a step does no harm. */
  function move(c: Context, from: Ticket['status'], to: Ticket['status']): Ticket {
    const person = signedIn(c);
    const ticket = store.get(tickets).get(c.req.param('ticketId') ?? '');
    if (!ticket) throw refuse(404, 'WEB_LOGIN_TICKET_NOT_FOUND');
    // A ticket without an owner is open to whoever scans it; from then on, another person gets 403
    // at every step.
    if (ticket.ownerId && ticket.ownerId !== person.id) throw refuse(403, 'WEB_LOGIN_TICKET_OWNER_MISMATCH');
    if (isExpired(store, ticket)) throw refuse(410, 'WEB_LOGIN_TICKET_EXPIRED');
    // Accepting `to` as well lets a repeated request succeed. Confirming a pending ticket gives
    // 409, and so does confirming a cancelled one.
    if (ticket.status !== from && ticket.status !== to) throw refuse(409, 'WEB_LOGIN_TICKET_STATE_CONFLICT');
    ticket.ownerId = person.id;
    ticket.status = to;
    return ticket;
  }

  api.post('/web-auth/qr-tickets/:ticketId/scan', (c) => {
    const { ticketId, requestedAt, expiresAt, client } = move(c, 'pending', 'scanned');
    return reply(c, webLoginTicketScanResponseSchema, {
      ticketId,
      status: 'scanned',
      requestedAt,
      expiresAt,
      client,
    });
  });

  api.post('/web-auth/qr-tickets/:ticketId/confirm', (c) => {
    const { ticketId } = move(c, 'scanned', 'confirmed');
    return reply(c, webLoginTicketConfirmResponseSchema, { ticketId, status: 'confirmed' });
  });

  api.post('/web-auth/qr-tickets/:ticketId/cancel', (c) => {
    const { ticketId } = move(c, 'scanned', 'cancelled');
    return reply(c, webLoginTicketCancelResponseSchema, { ticketId, status: 'cancelled' });
  });
}

/**
 * The code serves as the message too, and the status is repeated in the details.
 */
const refuse = (statusCode: ContentfulStatusCode, code: WebApiErrorCode) =>
  new Refusal(statusCode, code, code, { statusCode });
