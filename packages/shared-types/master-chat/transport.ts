/*
 * Defines the account for logging in to the messaging service and the address of a conversation
 * there. Both name the provider and the app id under the same rules.
 */
import { z } from 'zod';
import { nonEmptyTextSchema, positiveIntSchema } from '../common';

/**
 * The upper bound is the largest signed 32-bit integer.
 */
export const tencentSdkAppIdSchema = positiveIntSchema.max(2_147_483_647);

/** The messaging account that the user logs in as. */
export const masterChatCredentialSchema = z.object({
  provider: z.literal('tencent'),
  sdkAppId: tencentSdkAppIdSchema,
  userId: z.string().regex(/^[A-Za-z0-9_-]{1,128}$/),
  userSig: nonEmptyTextSchema,
  /** Unix time in seconds. */
  expiresAt: positiveIntSchema,
});
export type MasterChatCredential = z.infer<typeof masterChatCredentialSchema>;

/**
 * Strict, unlike the credential: an unknown key is refused here instead of dropped.
 */
export const masterChatTransportSchema = z.strictObject({
  provider: z.literal('tencent'),
  sdkAppId: tencentSdkAppIdSchema,
  environment: z.enum(['dev', 'staging', 'prod']),
  conversationId: nonEmptyTextSchema,
  peerUserId: nonEmptyTextSchema,
  generation: positiveIntSchema,
});
export type MasterChatTransport = z.infer<typeof masterChatTransportSchema>;
