/*
 * Sends the three steps of a web login ticket to the server and checks each reply against its
 * schema, so an unexpected reply rejects just as a failed request does.
 */
import {
  webLoginTicketCancelResponseSchema,
  webLoginTicketConfirmResponseSchema,
  webLoginTicketIdSchema,
  webLoginTicketScanResponseSchema,
} from '@orlavo/shared-types/web-login';
import { apiPath, apiPost } from '@/services/api';

/**
 * The id is parsed before it goes into the path, so a malformed one rejects without a request.
 */
const post = async (ticketId: string, step: 'scan' | 'confirm' | 'cancel'): Promise<unknown> =>
  apiPost(apiPath`/web-auth/qr-tickets/${webLoginTicketIdSchema.parse(ticketId)}/${step}`, undefined, {
    skipGlobalErrorToast: true,
  });

export const scanWebLoginTicket = async (ticketId: string) =>
  webLoginTicketScanResponseSchema.parse(await post(ticketId, 'scan'));

export const confirmWebLoginTicket = async (ticketId: string) =>
  webLoginTicketConfirmResponseSchema.parse(await post(ticketId, 'confirm'));

export const cancelWebLoginTicket = async (ticketId: string) =>
  webLoginTicketCancelResponseSchema.parse(await post(ticketId, 'cancel'));
