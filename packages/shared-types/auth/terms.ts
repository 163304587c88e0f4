/*
 * Covers accepting the terms, either as a signed-in user or to finish a pending login. Both
 * requests must name the current version, so raising that constant makes requests with the old
 * number fail.
 */
import { z } from 'zod';
import { CURRENT_TERMS_VERSION } from '../auth-constants';
import { nonEmptyTextSchema } from '../common';
import { authDeviceContextSchema } from './device';
import { authSessionResponseSchema } from './session';
import { authenticatedUserSchema } from './user';

export { CURRENT_TERMS_VERSION };

export const acceptTermsRequestSchema = z.object({ version: z.literal(CURRENT_TERMS_VERSION) });
export type AcceptTermsRequest = z.infer<typeof acceptTermsRequestSchema>;
export const acceptTermsResponseSchema = z.object({ user: authenticatedUserSchema });
export type AcceptTermsResponse = z.infer<typeof acceptTermsResponseSchema>;

export const completePendingAuthLoginRequestSchema = z.object({
  version: z.literal(CURRENT_TERMS_VERSION),
  pendingAuthToken: nonEmptyTextSchema,
  device: authDeviceContextSchema,
});
export type CompletePendingAuthLoginRequest = z.infer<typeof completePendingAuthLoginRequestSchema>;
/**
 * Only a full session counts as an answer here; a second pending login does not parse.
 */
export const completePendingAuthLoginResponseSchema = authSessionResponseSchema;
