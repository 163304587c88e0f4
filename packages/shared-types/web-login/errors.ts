/*
 * Lists the error codes of web login and recharge and the shape of the answer that carries one.
 */
import { z } from 'zod';

export const webApiErrorCodeSchema = z.enum([
  'WEB_RECHARGE_DISABLED',
  'WEB_RECHARGE_USER_NOT_ALLOWED',
  'WEB_LOGIN_TICKET_NOT_FOUND',
  'WEB_LOGIN_TICKET_EXPIRED',
  'WEB_LOGIN_TICKET_STATE_CONFLICT',
  'WEB_LOGIN_TICKET_OWNER_MISMATCH',
  'WEB_LOGIN_POLL_TOKEN_INVALID',
  'WEB_LOGIN_ACCOUNT_UNAVAILABLE',
  'WEB_SESSION_INVALID',
  'WEB_RECHARGE_PROVIDER_NOT_CONFIGURED',
  'WEB_RECHARGE_PRODUCT_NOT_FOUND',
  'WEB_RECHARGE_PROVIDER_UNAVAILABLE',
  'WEB_RECHARGE_PROVIDER_REJECTED',
  'WEB_RECHARGE_REQUEST_CONFLICT',
  'WEB_RECHARGE_TOO_MANY_PENDING_ORDERS',
  'WEB_RECHARGE_ORDER_NOT_FOUND',
]);
export type WebApiErrorCode = z.infer<typeof webApiErrorCodeSchema>;

/**
 * Strict, so an extra key refuses the whole answer, as does a code missing from the list above.
 * Only `message` may be left out.
 */
export const webApiErrorResponseSchema = z.strictObject({
  statusCode: z.int(),
  code: webApiErrorCodeSchema,
  message: z.string().optional(),
});
export type WebApiErrorResponse = z.infer<typeof webApiErrorResponseSchema>;
