/*
 * Defines the session a login yields, its refresh and its logout. A refresh answers with a whole
 * session, user included, so a client can replace what it holds instead of merging.
 */
import { z } from 'zod';
import { nonEmptyTextSchema, trimmedText } from '../common';
import { authDeviceContextSchema } from './device';
import { authenticatedUserSchema } from './user';

export const authOnboardingEntrySchema = z.enum(['home', 'new_user_onboarding']);
export type AuthOnboardingEntry = z.infer<typeof authOnboardingEntrySchema>;

/**
 * expiresIn is free text such as '15m', not a number of seconds.
 */
export const authSessionResponseSchema = z.object({
  accessToken: nonEmptyTextSchema,
  refreshToken: nonEmptyTextSchema,
  tokenType: z.literal('Bearer'),
  expiresIn: nonEmptyTextSchema,
  onboardingEntry: authOnboardingEntrySchema.optional(),
  user: authenticatedUserSchema,
});
export type AuthSession = z.infer<typeof authSessionResponseSchema>;

/**
 * The token is passed on unchanged, outer spaces included, while the logout request refuses one
 * that is blank.
 */
export const authRefreshRequestSchema = z.object({
  refreshToken: nonEmptyTextSchema,
  device: authDeviceContextSchema,
});
export type AuthRefreshRequest = z.infer<typeof authRefreshRequestSchema>;
export const authRefreshResponseSchema = authSessionResponseSchema;

export const authLogoutRequestSchema = z.object({ refreshToken: trimmedText(1, 4096) });
export type AuthLogoutRequest = z.infer<typeof authLogoutRequestSchema>;
export const authLogoutResponseSchema = z.object({ loggedOut: z.literal(true) });
export type AuthLogoutResponse = z.infer<typeof authLogoutResponseSchema>;
