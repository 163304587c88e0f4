/*
 * Schemas for looking up app users by the id that the live SDK has for them, and for the audience
 * list of a room. Profiles can be fetched one at a time or in a batch. The audience list has a
 * lighter form of user, must not name the same id twice and carries its own expiry time.
 */
import { z } from 'zod';
import { countSchema, nonEmptyTextSchema, trimmedText, utcDateTimeSchema } from '../common';

/**
 * Limits both the ids asked for and the profiles returned, so that a full batch always fits its
 * answer. 50 ids pass and 51 are refused.
 */
export const LIVE_PROFILES_LOOKUP_LIMIT = 50;
export const LIVE_AUDIENCE_DISPLAY_LIMIT = 300;

/** The id under which the live SDK knows a user of the app. */
export const liveProviderUserIdSchema = z.string().regex(/^[0-9a-f]{32}$/);

/**
 * displayName may be empty here, while an audience user needs at least one character after
 * trimming. A profile can't be passed on there without a check.
 */
export const liveStreamingUserProfileSchema = z.object({
  userId: nonEmptyTextSchema,
  providerUserId: liveProviderUserIdSchema,
  displayName: z.string(),
  avatarUrl: z.string().nullable(),
  userIdDisplay: z.string().nullable(),
  bio: z.string().nullable(),
  gender: z.enum(['male', 'female']).nullable(),
  followerCount: countSchema,
  followingCount: countSchema,
  masterId: nonEmptyTextSchema.nullable(),
});
export type LiveStreamingUserProfile = z.infer<typeof liveStreamingUserProfileSchema>;

export const liveStreamingProfileParamsSchema = z.object({ providerUserId: liveProviderUserIdSchema });

/**
 * An id without a profile is answered with a null inside the object, not with an empty body.
 */
export const liveStreamingProfileResponseSchema = z.object({
  profile: liveStreamingUserProfileSchema.nullable(),
});
export type LiveStreamingProfileResponse = z.infer<typeof liveStreamingProfileResponseSchema>;

export const liveStreamingProfilesLookupRequestSchema = z.strictObject({
  providerUserIds: z.array(liveProviderUserIdSchema).min(1).max(LIVE_PROFILES_LOOKUP_LIMIT),
});
export type LiveStreamingProfilesLookupRequest = z.infer<typeof liveStreamingProfilesLookupRequestSchema>;

/**
 * Fewer profiles than ids are valid, so match them by providerUserId and not by position.
 */
export const liveStreamingProfilesLookupResponseSchema = z.object({
  profiles: z.array(liveStreamingUserProfileSchema).max(LIVE_PROFILES_LOOKUP_LIMIT),
});
export type LiveStreamingProfilesLookupResponse = z.infer<typeof liveStreamingProfilesLookupResponseSchema>;

export const liveAudienceDisplayUserSchema = z.object({
  providerUserId: liveProviderUserIdSchema,
  displayName: trimmedText(1, 200),
  avatarUrl: z.url().nullable(),
});
export type LiveAudienceDisplayUser = z.infer<typeof liveAudienceDisplayUserSchema>;

/** The viewers that a room shows, until the list goes stale. */
export const liveAudienceDisplayResponseSchema = z.object({
  roomId: nonEmptyTextSchema.max(128),
  sessionId: nonEmptyTextSchema.max(128),
  expiresAt: utcDateTimeSchema,
  audiences: z
    .array(liveAudienceDisplayUserSchema)
    .max(LIVE_AUDIENCE_DISPLAY_LIMIT)
    .refine(
      (users) => new Set(users.map((user) => user.providerUserId)).size === users.length,
      'Audience IDs must be unique',
    ),
});
export type LiveAudienceDisplayResponse = z.infer<typeof liveAudienceDisplayResponseSchema>;
