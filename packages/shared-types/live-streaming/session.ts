/*
 * Describes whether a user may use live streaming and broadcast, the login that the SDK needs, and
 * the codes for a refusal. The login answer is the chat credential plus an optional profile.
 */
import { z } from 'zod';
import { masterChatCredentialSchema } from '../master-chat/transport';
import { liveStreamingUserProfileSchema } from './profiles';

export const liveStreamingErrorCodeSchema = z.enum([
  'LIVE_STREAMING_DISABLED',
  'LIVE_STREAMING_ACCESS_DENIED',
  'LIVE_STREAMING_UNAVAILABLE',
]);
export type LiveStreamingErrorCode = z.infer<typeof liveStreamingErrorCodeSchema>;

/**
 * Only `enabled: false` with `canBroadcast: true` is refused. A user who may watch but not
 * broadcast passes, and `sdkAccess` is not weighed against either flag.
 */
export const liveStreamingCapabilitiesResponseSchema = z
  .object({
    enabled: z.boolean(),
    canBroadcast: z.boolean(),
    /** Whether this device may log in to the SDK. Absent means allowed. */
    sdkAccess: z.enum(['allowed', 'desktop_active', 'unavailable']).optional(),
  })
  .refine(({ enabled, canBroadcast }) => enabled || !canBroadcast, {
    path: ['canBroadcast'],
    message: 'Nobody may broadcast while live streaming is off',
  });
export type LiveStreamingCapabilitiesResponse = z.infer<typeof liveStreamingCapabilitiesResponseSchema>;

/**
 * The request takes no fields, and a body with any key is refused.
 */
export const liveStreamingSessionRequestSchema = z.strictObject({});

/** Live rooms, chat and calls share one login. */
export const liveStreamingSessionResponseSchema = masterChatCredentialSchema.extend({
  profile: liveStreamingUserProfileSchema.optional(),
});
export type LiveStreamingSessionResponse = z.infer<typeof liveStreamingSessionResponseSchema>;
