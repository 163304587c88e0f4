/*
 * Describes the list of recommendations on the home screen, which mixes live rooms, voice rooms
 * and masters. The three kinds grow from one base item, and rooms add the figures that their
 * scores are weighed from. The type field tells the kinds apart, so code that checks it can use
 * the fields of that kind.
 */
import { z } from 'zod';
import { countSchema, trimmedText } from '../common';

export const HOME_RECOMMENDATION_LIMIT = 16;
/**
 * The same three names stand as literals in the item schemas below. A new kind has to be added in
 * both places and to the union.
 */
export const homeRecommendationSubjectTypeSchema = z.enum(['live-room', 'voice-room', 'master']);

const itemSchema = z.object({
  id: trimmedText(),
  subjectId: trimmedText(),
  ownerMasterId: trimmedText(),
  title: trimmedText(),
  coverUrl: z.url().nullable(),
  recommendationScore: z.number().min(0),
});
const roomSchema = itemSchema.extend({
  businessDomain: z.enum(['legacy_voice_room', 'live_streaming']).optional(),
  sessionId: trimmedText().optional(),
  metricsAvailable: z.boolean().optional(),
  hotScore: z.number().min(0),
  giftUserCount: countSchema,
  likeCount: countSchema,
  displayAudienceCount: countSchema.optional(),
});

export const homeRecommendationLiveRoomItemSchema = roomSchema.extend({
  type: z.literal('live-room'),
  viewerCount: countSchema,
});
/**
 * A missing country is read as null, so parsed items have the key and code need not tell the two
 * apart.
 */
export const homeRecommendationVoiceRoomItemSchema = roomSchema.extend({
  type: z.literal('voice-room'),
  roomUserCount: countSchema,
  connectedUserCount: countSchema,
  locationCountryCode: z.enum(['china', 'malaysia']).nullable().default(null),
});
/**
 * Carries no room figures, only the shared score. A null rating is distinct from 0, which is a
 * valid rating; ordersCount may be null or left out.
 */
export const homeRecommendationMasterItemSchema = itemSchema.extend({
  type: z.literal('master'),
  onlineStatus: z.enum(['connecting', 'online', 'offline']),
  ratingAvg: z.number().min(0).max(5).nullable(),
  specialties: z.array(trimmedText()),
  experienceLabel: trimmedText().nullable(),
  ordersCount: countSchema.nullish(),
});
export const homeRecommendationItemSchema = z.discriminatedUnion('type', [
  homeRecommendationLiveRoomItemSchema,
  homeRecommendationVoiceRoomItemSchema,
  homeRecommendationMasterItemSchema,
]);
export type HomeRecommendationItem = z.infer<typeof homeRecommendationItemSchema>;

/**
 * The limit is an upper bound: shorter lists pass, a list of 17 is refused.
 */
export const homeRecommendationListResponseSchema = z.object({
  refreshToken: trimmedText(),
  items: z.array(homeRecommendationItemSchema).max(HOME_RECOMMENDATION_LIMIT),
});
export type HomeRecommendationListResponse = z.infer<typeof homeRecommendationListResponseSchema>;

export const homeRecommendationListQuerySchema = z.object({
  previousToken: trimmedText(1, 4096).optional(),
  audience: z.enum(['global', 'mainland']).optional(),
  roomCapabilities: z.literal('tencent-v1').optional(),
});
