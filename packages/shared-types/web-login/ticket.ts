/*
 * Describes signing in on the web by a ticket: creating it, reading its status, scanning,
 * confirming or cancelling it, and exchanging it. The ticket id runs through the answers, while
 * the poll token is handed out at creation and comes back in the exchange. The objects are strict,
 * so an unknown key is refused.
 */
import { z } from 'zod';
import { utcDateTimeSchema } from '../common';

/**
 * Matched exactly, in lower case: 'en-SG' is refused.
 */
export const webLocaleSchema = z.enum(['zh-cn', 'ms-my', 'en-sg', 'th-th', 'vi-vn', 'id-id']);
export type WebLocale = z.infer<typeof webLocaleSchema>;

/**
 * The prefixes differ, so a ticket id and a poll token can't pass for each other.
 */
export const webLoginTicketIdSchema = z.string().regex(/^wlt_[A-Za-z0-9]{32}$/);
export const webLoginPollTokenSchema = z.string().regex(/^wlp_[0-9a-f]{64}$/);

/**
 * Lists the values only; no order between them is enforced here.
 */
export const webLoginTicketStatusSchema = z.enum([
  'pending',
  'scanned',
  'confirmed',
  'consumed',
  'cancelled',
  'expired',
]);
export type WebLoginTicketStatus = z.infer<typeof webLoginTicketStatusSchema>;

export const createWebLoginTicketRequestSchema = z.strictObject({ locale: webLocaleSchema });
export type CreateWebLoginTicketRequest = z.infer<typeof createWebLoginTicketRequestSchema>;

/**
 * The poll interval is in whole milliseconds and must be above zero.
 */
export const createWebLoginTicketResponseSchema = z.strictObject({
  ticketId: webLoginTicketIdSchema,
  pollToken: webLoginPollTokenSchema,
  qrPayload: z.url(),
  expiresAt: utcDateTimeSchema,
  pollIntervalMs: z.int().positive(),
});
export type CreateWebLoginTicketResponse = z.infer<typeof createWebLoginTicketResponseSchema>;

export const webLoginTicketStatusResponseSchema = z.strictObject({
  ticketId: webLoginTicketIdSchema,
  status: webLoginTicketStatusSchema,
  expiresAt: utcDateTimeSchema,
});
export type WebLoginTicketStatusResponse = z.infer<typeof webLoginTicketStatusResponseSchema>;

/**
 * The status is fixed, so this shape can't report any other state. Browser and system may be null,
 * but the keys must be present.
 */
export const webLoginTicketScanResponseSchema = z.strictObject({
  ticketId: webLoginTicketIdSchema,
  status: z.literal('scanned'),
  requestedAt: utcDateTimeSchema,
  expiresAt: utcDateTimeSchema,
  client: z.strictObject({
    browser: z.string().max(64).nullable(),
    os: z.string().max(64).nullable(),
  }),
});
export type WebLoginTicketScanResponse = z.infer<typeof webLoginTicketScanResponseSchema>;

export const webLoginTicketConfirmResponseSchema = z.strictObject({
  ticketId: webLoginTicketIdSchema,
  status: z.literal('confirmed'),
});
export type WebLoginTicketConfirmResponse = z.infer<typeof webLoginTicketConfirmResponseSchema>;

export const webLoginTicketCancelResponseSchema = z.strictObject({
  ticketId: webLoginTicketIdSchema,
  status: z.literal('cancelled'),
});
export type WebLoginTicketCancelResponse = z.infer<typeof webLoginTicketCancelResponseSchema>;

/**
 * Takes the poll token alone; adding the ticket id would refuse the request.
 */
export const exchangeWebLoginTicketRequestSchema = z.strictObject({ pollToken: webLoginPollTokenSchema });
export type ExchangeWebLoginTicketRequest = z.infer<typeof exchangeWebLoginTicketRequestSchema>;
