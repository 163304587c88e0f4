/*
 * Defines the web session's token, its user and its answers.
 */
import { z } from 'zod';
import { nonEmptyTextSchema, utcDateTimeSchema } from '../common';

/**
 * The prefix and 64 hex digits make 68 characters; capital hex digits are refused.
 */
export const webAccessTokenSchema = z.string().regex(/^ow1_[0-9a-f]{64}$/);

/**
 * Each field may be null but not absent.
 */
export const webSessionUserSchema = z.strictObject({
  displayId: nonEmptyTextSchema.nullable(),
  nickname: z.string().nullable(),
  avatarUrl: z.url().nullable(),
});
export type WebSessionUser = z.infer<typeof webSessionUserSchema>;

export const webSessionResponseSchema = z.strictObject({
  accessToken: webAccessTokenSchema,
  expiresAt: utcDateTimeSchema,
  user: webSessionUserSchema,
});
export type WebSessionResponse = z.infer<typeof webSessionResponseSchema>;

/**
 * Has no token, and being strict it refuses an answer that includes one.
 */
export const webSessionMeResponseSchema = z.strictObject({
  expiresAt: utcDateTimeSchema,
  user: webSessionUserSchema,
});
export type WebSessionMeResponse = z.infer<typeof webSessionMeResponseSchema>;

export const webLogoutResponseSchema = z.strictObject({ ok: z.literal(true) });
