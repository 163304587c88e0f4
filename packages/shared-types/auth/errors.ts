/*
 * Gives the error bodies of phone codes, phone binding and the development reset their shapes.
 * Literal codes and statuses let a client branch on them, while message is bounded text.
 */
import { z } from 'zod';
import { trimmedText } from '../common';

const messageSchema = trimmedText(1, 500);

export const phoneOtpErrorResponseSchema = z.object({
  code: z.literal('OTP_INVALID'),
  status: z.literal('invalid_otp'),
  message: messageSchema,
});
export type PhoneOtpErrorResponse = z.infer<typeof phoneOtpErrorResponseSchema>;

/**
 * The wait is a whole number of at least one second, so a client can start a countdown from it
 * without handling zero.
 */
export const phoneOtpRateLimitErrorResponseSchema = z.object({
  code: z.literal('OTP_RATE_LIMITED'),
  businessStatus: z.literal('rate_limited'),
  reason: z.enum(['cooldown', 'short_window', 'daily']),
  retryAfterSeconds: z.int().min(1),
  statusCode: z.literal(429),
  message: messageSchema,
});
export type PhoneOtpRateLimitErrorResponse = z.infer<typeof phoneOtpRateLimitErrorResponseSchema>;

/**
 * The code picks the form, and each form fixes its own status. PHONE_BINDING_CONFLICT with
 * token_invalid is therefore refused, although both values occur in the union.
 */
export const phoneBindingErrorResponseSchema = z.discriminatedUnion('code', [
  z.object({
    code: z.literal('PHONE_BINDING_CONFLICT'),
    status: z.literal('phone_binding_conflict'),
    message: messageSchema,
  }),
  z.object({
    code: z.literal('PHONE_BINDING_TOKEN_INVALID'),
    status: z.literal('token_invalid'),
    message: messageSchema,
  }),
]);
export type PhoneBindingErrorResponse = z.infer<typeof phoneBindingErrorResponseSchema>;

export const authDevelopmentResetErrorResponseSchema = z.strictObject({
  code: z.literal('DEV_NEW_USER_RESET_FAILED'),
  businessStatus: z.literal('development_reset_failed'),
  message: messageSchema,
});
export type AuthDevelopmentResetErrorResponse = z.infer<typeof authDevelopmentResetErrorResponseSchema>;
