/*
 * Runs a table of inputs through the web login schemas, each row naming a case, its schema, the
 * value and whether it is accepted or refused.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  createWebLoginTicketRequestSchema,
  webAccessTokenSchema,
  webLoginTicketIdSchema,
  webLoginTicketScanResponseSchema,
} from '.';

/**
 * The prefix and 32 characters: "aZ09" eight times over mixes small letters, capitals and digits
 * in one valid ticket.
 */
const ticketId = `wlt_${'aZ09'.repeat(8)}`;

describe('web login', () => {
  // A valid scan that the rows below share. The row with "ip" copies it and adds that one key, so
  // nothing else can be the cause of its refusal.
  const scan = {
    ticketId,
    status: 'scanned',
    requestedAt: '2026-01-01T00:00:00Z',
    expiresAt: '2026-01-01T00:05:00Z',
    client: { browser: null, os: null },
  };
  checkRecords([
    ['a ticket', webLoginTicketIdSchema, ticketId, 'accepted'],
    ['a ticket with a tail', webLoginTicketIdSchema, `${ticketId}\n`, 'refused'],
    ['a token in upper case', webAccessTokenSchema, `ow1_${'A'.repeat(64)}`, 'refused'],
    ['a scan by an unknown browser', webLoginTicketScanResponseSchema, scan, 'accepted'],
    [
      'an unknown field of the browser',
      webLoginTicketScanResponseSchema,
      { ...scan, client: { ...scan.client, ip: '' } },
      'refused',
    ],
    ['a language without a website', createWebLoginTicketRequestSchema, { locale: 'km' }, 'refused'],
  ]);
});
