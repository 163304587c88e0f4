import { z } from 'zod';
import { nonEmptyTextSchema, trimmedText, utcDateTimeSchema } from '../common';

export const authProviderSchema = z.enum(['google', 'apple', 'phone', 'wechat']);
export type AuthProvider = z.infer<typeof authProviderSchema>;

/** The sign-in providers after which the server may ask for a phone number. */
export const socialPhoneBindingProviderSchema = z.enum(['google', 'apple', 'wechat']);
export type SocialPhoneBindingProvider = z.infer<typeof socialPhoneBindingProviderSchema>;

export const authenticatedUserSchema = z.object({
  id: nonEmptyTextSchema,
  userIdDisplay: trimmedText().nullable(),
  email: nonEmptyTextSchema.nullable(),
  phoneNumber: nonEmptyTextSchema.nullable(),
  name: nonEmptyTextSchema,
  avatarUrl: z.url().nullable(),
  provider: authProviderSchema,
  emailVerified: z.boolean(),
  termSignedVer: z.int().positive().nullable(),
  termSignedAt: utcDateTimeSchema.nullable(),
});
export type AuthenticatedUser = z.infer<typeof authenticatedUserSchema>;

/** The user of a login that still waits for the terms or for a phone number. */
export const pendingAuthUserSchema = authenticatedUserSchema.pick({
  email: true,
  phoneNumber: true,
  name: true,
  avatarUrl: true,
  provider: true,
  emailVerified: true,
});
export type PendingAuthUser = z.infer<typeof pendingAuthUserSchema>;
