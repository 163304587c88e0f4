/*
 * Describes how masters appear in lists and in detail, along with their order stats and a live
 * room host's profile, as zod schemas with types inferred from them. One object of common fields
 * is spread into both the list summary and the detail, so a change to it reaches both. Parameter
 * and query schemas check what a caller sends, response schemas what it gets back. All are built
 * with z.object, which drops unlisted keys instead of refusing them.
 */
import { z } from 'zod';
import { countSchema, numberLikeSchema, trimmedText } from '../common';
import { userMeNationalitySchema, userProfileGenderSchema } from '../profile';
import { safetyInteractionSummarySchema } from '../safety/blocking';

export const masterAvailabilityStatusSchema = z.enum(['online', 'busy', 'offline']);
export type MasterAvailabilityStatus = z.infer<typeof masterAvailabilityStatusSchema>;

/**
 * A bare shape rather than a schema, so that it can be spread into z.object calls. Nullable fields
 * must be present even when null; nullish ones may also be left out.
 */
const publicMasterShape = {
  id: trimmedText(),
  userId: trimmedText(),
  displayName: z.string().nullable(),
  avatarUrl: z.string().nullish(),
  specialties: z.array(z.string()),
  approvedAt: z.string().nullish(),
  badgeLevel: z.number().nullish(),
  /** Years as text: "0-1", "1" to "9", "10+". */
  professionalExperience: z.string().nullish(),
  availabilityStatus: masterAvailabilityStatusSchema,
  isAvailable: z.boolean(),
  isTextChatEnabled: z.boolean(),
  isVoiceCallEnabled: z.boolean(),
  isNewcomerBenefitEligible: z.boolean().optional(),
};

export const availableMasterSummarySchema = z.object({
  ...publicMasterShape,
  ratingAvg: z.number().nullish(),
  ordersCount: countSchema.nullish(),
});
export type AvailableMasterSummary = z.infer<typeof availableMasterSummarySchema>;

/**
 * An empty query parses to limit 20 and offset 0. A limit of 0 or 51 is refused, not moved into
 * the range.
 */
export const listAvailableMastersQuerySchema = z.object({
  limit: numberLikeSchema.int().min(1).max(50).default(20),
  offset: numberLikeSchema.int().min(0).default(0),
  isDomestic: z.boolean().optional(),
});
/**
 * The type before parsing, where limit and offset may be left out; in the query type below both
 * are filled in.
 */
export type ListAvailableMastersInput = z.input<typeof listAvailableMastersQuerySchema>;
export type ListAvailableMastersQuery = z.infer<typeof listAvailableMastersQuerySchema>;

export const listAvailableMastersResponseSchema = z.object({
  masters: z.array(availableMasterSummarySchema),
  hasMore: z.boolean(),
  nextOffset: countSchema.nullish(),
});
export type ListAvailableMastersResponse = z.infer<typeof listAvailableMastersResponseSchema>;
/**
 * The very same schema object, so a change to the list response changes this one too.
 */
export const listNewcomerFeaturedMastersResponseSchema = listAvailableMastersResponseSchema;

export const getMasterDetailParamsSchema = z.object({ masterId: trimmedText() });

/**
 * The safety fields are spread last and would win over a field of the same name above. Only the
 * fields of that schema come along, not refinements attached to it.
 */
export const masterDetailSchema = z.object({
  ...publicMasterShape,
  gender: userProfileGenderSchema.nullable(),
  nationality: userMeNationalitySchema.nullable(),
  followerCount: countSchema,
  rating: z.number().nullable(),
  ratingDisplay: z.union([z.string(), z.number()]).nullable(),
  chatPrice: countSchema.nullable(),
  callPrice: countSchema.nullable(),
  introduction: z.string().nullable(),
  serviceIntroduction: z.string().nullable(),
  ...safetyInteractionSummarySchema.shape,
});
export type MasterDetail = z.infer<typeof masterDetailSchema>;

export const getMasterDetailResponseSchema = z.object({ master: masterDetailSchema });
export type GetMasterDetailResponse = z.infer<typeof getMasterDetailResponseSchema>;

export const getMasterOrderReviewStatsParamsSchema = z.object({ masterId: trimmedText() });

export const getMasterOrderReviewStatsResponseSchema = z.object({
  stats: z.object({ orderCount: countSchema, professionalExperience: z.string().nullish() }),
});
export type GetMasterOrderReviewStatsResponse = z.infer<typeof getMasterOrderReviewStatsResponseSchema>;

export const getLiveRoomHostProfileParamsSchema = z.object({ userId: trimmedText() });

/**
 * The whole profile may be null or missing, but one that is there needs a display name that is not
 * null, unlike a master's.
 */
export const getLiveRoomHostProfileResponseSchema = z.object({
  profile: z
    .object({
      displayName: z.string(),
      avatarUrl: z.string().nullable(),
      gender: z.string().nullish(),
      followerCount: countSchema,
      followingCount: countSchema,
    })
    .nullish(),
});
export type GetLiveRoomHostProfileResponse = z.infer<typeof getLiveRoomHostProfileResponseSchema>;
