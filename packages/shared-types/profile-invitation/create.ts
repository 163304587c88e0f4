/*
 * Describes the request for a profile invitation and the answer with its token, link and expiry,
 * and defines the locale and region that the invitee's schemas reuse.
 */
import { z } from 'zod';
import { appLocaleSchema, trimmedText, utcDateTimeSchema } from '../common';

/**
 * Exactly 43 letters, digits, underscores or hyphens, none of which needs escaping in a URL.
 */
export const profileInvitationTokenSchema = z.string().regex(/^[\w-]{43}$/);
export const profileInvitationLocaleSchema = z.enum([...appLocaleSchema.options, 'zh-TW']);
export const profileInvitationRegionSchema = z.enum(['mainland', 'overseas']);

/**
 * An unknown key is refused here, not silently dropped.
 */
export const createProfileInvitationRequestSchema = z.strictObject({
  locale: profileInvitationLocaleSchema,
  region: profileInvitationRegionSchema,
  applicationId: trimmedText(1, 200).optional(),
});
export type CreateProfileInvitationRequest = z.infer<typeof createProfileInvitationRequestSchema>;

export const createProfileInvitationResponseSchema = z.object({
  token: profileInvitationTokenSchema,
  shareUrl: z.url(),
  expiresAt: utcDateTimeSchema,
  wechat: z.object({ appId: z.string().min(1), universalLink: z.url().optional() }).optional(),
});
