/*
 * Describes how an administrator steers the home recommendations: how many places each kind gets,
 * how its score is weighed, and which kinds are on. The helpers add up a record's values, so that
 * counts must total the list's limit and weights must total 1. The stored settings are the update
 * plus a fixed key, and carry the same checks. A second set of schemas places or hides single
 * subjects.
 */
import { z } from 'zod';
import { countSchema, trimmedText } from '../common';
import { HOME_RECOMMENDATION_LIMIT, homeRecommendationSubjectTypeSchema } from './list';

const total = (values: Record<string, number>) =>
  Object.values(values).reduce((sum, value) => sum + value, 0);
/**
 * Sums of fractions are rarely exact, as 0.1 + 0.2 gives 0.30000000000000004, so a tiny difference
 * is let through. Weights of 0.33 three times total 0.99 and are still refused.
 */
const isWhole = (weights: Record<string, number>) => Math.abs(total(weights) - 1) < 0.000001;
const byType = <Value extends z.ZodType>(value: Value) =>
  z.object({ liveRoom: value, voiceRoom: value, master: value });
const weight = z.number().min(0).max(1);
const roomWeights = z.object({ hotScore: weight, giftUserCount: weight, likeCount: weight });

/**
 * The total doesn't look at typeEnabled: a kind that is off still counts toward the 16.
 */
export const updateHomeRecommendationSettingsRequestSchema = z.object({
  targetCounts: byType(countSchema.max(HOME_RECOMMENDATION_LIMIT)).refine(
    (counts) => total(counts) === HOME_RECOMMENDATION_LIMIT,
    `Target counts must total ${HOME_RECOMMENDATION_LIMIT}`,
  ),
  scoreWeights: z.object({
    liveRoom: roomWeights
      .extend({ viewerCount: weight })
      .refine(isWhole, 'Live room score weights must total 1'),
    voiceRoom: roomWeights
      .extend({ roomUserCount: weight, connectedUserCount: weight })
      .refine(isWhole, 'Voice room score weights must total 1'),
  }),
  typeEnabled: byType(z.boolean()),
});
export const homeRecommendationSettingsSchema = updateHomeRecommendationSettingsRequestSchema.extend({
  key: z.literal('global'),
});

/**
 * Only the type is checked here, not the sums, so a change must keep them by hand: 6 + 6 + 4 is
 * the limit of 16, and each set of weights adds up to 1.
 */
export const DEFAULT_HOME_RECOMMENDATION_SETTINGS: z.infer<typeof homeRecommendationSettingsSchema> = {
  key: 'global',
  targetCounts: { liveRoom: 6, voiceRoom: 6, master: 4 },
  scoreWeights: {
    liveRoom: { hotScore: 0.4, viewerCount: 0.3, giftUserCount: 0.2, likeCount: 0.1 },
    voiceRoom: {
      hotScore: 0.35,
      roomUserCount: 0.25,
      connectedUserCount: 0.2,
      giftUserCount: 0.15,
      likeCount: 0.05,
    },
  },
  typeEnabled: { liveRoom: true, voiceRoom: true, master: true },
};

/**
 * Leaving a field out doesn't mean leaving it unchanged: an empty update parses to manualSort null
 * and recommendationEnabled true.
 */
export const updateAdminHomeRecommendationConfigRequestSchema = z.object({
  manualSort: countSchema.nullable().default(null),
  recommendationEnabled: z.boolean().default(true),
});
export const adminHomeRecommendationConfigItemSchema =
  updateAdminHomeRecommendationConfigRequestSchema.extend({
    subjectType: homeRecommendationSubjectTypeSchema,
    subjectId: trimmedText(),
  });
export const adminHomeRecommendationConfigListResponseSchema = z.object({
  items: z.array(adminHomeRecommendationConfigItemSchema),
});
