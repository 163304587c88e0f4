/*
 * Covers the overview of linked sign-in accounts and the requests that link a Google or Apple
 * account. The objects are strict down to the device, so an unknown field fails the parse.
 */
import { z } from 'zod';
import { nonEmptyTextSchema, trimmedText } from '../common';
import { authDeviceContextSchema } from './device';

/**
 * The flag is the text 'true', since query values arrive as strings; the link requests below take
 * the boolean in their JSON bodies.
 */
export const linkedAccountsQuerySchema = z.strictObject({
  linkedAccountEmailSupported: z.literal('true').optional(),
});
export type LinkedAccountsQuery = z.infer<typeof linkedAccountsQuerySchema>;

const linkedEmailAccountSchema = z.strictObject({
  isLinked: z.boolean(),
  providerEmail: z.email().nullish(),
});

/**
 * Linked and unlinked phones are separate forms: a linked one needs a number, an unlinked one
 * needs an explicit null. The email providers are looser, and providerEmail may be missing in
 * either state.
 */
export const linkedAccountsResponseSchema = z.strictObject({
  phone: z.discriminatedUnion('isLinked', [
    z.strictObject({ isLinked: z.literal(true), phoneNumber: nonEmptyTextSchema }),
    z.strictObject({ isLinked: z.literal(false), phoneNumber: z.null() }),
  ]),
  google: linkedEmailAccountSchema,
  apple: linkedEmailAccountSchema,
  wechat: z.strictObject({ isLinked: z.boolean() }),
});
export type LinkedAccounts = z.infer<typeof linkedAccountsResponseSchema>;

export const linkGoogleAccountRequestSchema = z.strictObject({
  idToken: nonEmptyTextSchema,
  device: authDeviceContextSchema.strict(),
  linkedAccountEmailSupported: z.literal(true).optional(),
});
export type LinkGoogleAccountRequest = z.infer<typeof linkGoogleAccountRequestSchema>;

export const linkAppleAccountRequestSchema = z.strictObject({
  identityToken: nonEmptyTextSchema,
  fullName: trimmedText(1, 100).nullish(),
  device: authDeviceContextSchema.strict(),
  linkedAccountEmailSupported: z.literal(true).optional(),
});
export type LinkAppleAccountRequest = z.infer<typeof linkAppleAccountRequestSchema>;

export const accountLinkErrorCodeSchema = z.enum([
  'SOCIAL_IDENTITY_LINK_CONFLICT',
  'PHONE_BINDING_CONFLICT',
  'ACCOUNT_ALREADY_LINKED',
  'ACCOUNT_DISABLED',
]);
export type AccountLinkErrorCode = z.infer<typeof accountLinkErrorCodeSchema>;
