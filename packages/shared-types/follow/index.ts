/*
 * Defines the lists, counts and states of users following each other, and the setting for live
 * notifications. A short user summary is the base of both lists, each of which adds its own flag.
 * These are plain objects, so unknown fields are dropped and do not cause a refusal.
 */
import { z } from 'zod';
import { countSchema, nonEmptyTextSchema, trimmedText } from '../common';

export const FOLLOW_REQUIRED_CODE = 'FOLLOW_REQUIRED';

/**
 * The id is trimmed, and one made only of spaces is refused.
 */
export const followTargetParamsSchema = z.object({ targetUserId: trimmedText() });

/**
 * A user without a bio needs null: an empty or blank text is refused after trimming, and one such
 * user fails the whole list.
 */
export const followUserSummarySchema = z.object({
  userId: nonEmptyTextSchema,
  name: trimmedText(),
  bio: trimmedText().nullable(),
  avatarUrl: z.url().nullable(),
});
export type FollowUserSummary = z.infer<typeof followUserSummarySchema>;

/** `isFollowing`: whether the signed-in user follows this follower back. */
export const followerUserSummarySchema = followUserSummarySchema.extend({ isFollowing: z.boolean() });

export const followersListResponseSchema = z.object({ items: z.array(followerUserSummarySchema) });
export type FollowersListResponse = z.infer<typeof followersListResponseSchema>;

/**
 * The flag may be absent, so a reader has to handle undefined apart from false.
 */
export const followingListResponseSchema = z.object({
  items: z.array(followUserSummarySchema.extend({ livePushEnabled: z.boolean().optional() })),
});
export type FollowingListResponse = z.infer<typeof followingListResponseSchema>;

export const followStatsSchema = z.object({ followerCount: countSchema, followingCount: countSchema });
export type FollowStats = z.infer<typeof followStatsSchema>;
export const followStatsResponseSchema = z.object({ stats: followStatsSchema });

export const followStatusResponseSchema = z.object({
  targetUserId: nonEmptyTextSchema,
  following: z.boolean(),
});
export type FollowStatusResponse = z.infer<typeof followStatusResponseSchema>;

/** The state after a follow or an unfollow, which need not be the one that was asked for. */
export const followActionResponseSchema = followStatusResponseSchema;
export type FollowActionResponse = z.infer<typeof followActionResponseSchema>;

export const followLivePushPreferenceRequestSchema = z.object({ enabled: z.boolean() });
/**
 * Names the target because the request body holds only the flag.
 */
export const followLivePushPreferenceResponseSchema = z.object({
  targetUserId: nonEmptyTextSchema,
  enabled: z.boolean(),
});
