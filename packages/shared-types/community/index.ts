/*
 * Describes the community that a region shows to its users, the fuller stored configuration, and
 * the errors for both. The display object is the base: the configuration extends it, and the
 * current and invitation responses reuse it. These objects are strict, so a configuration field
 * that slips into a display answer makes it fail instead of being passed on.
 */
import { z } from 'zod';
import { nonEmptyTextSchema, positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';

export const communityRegionSchema = z.enum(['mainland', 'overseas']);
export type CommunityRegion = z.infer<typeof communityRegionSchema>;
export const communityStatusSchema = z.enum(['draft', 'active', 'deleted']);
export const communityMimeTypeSchema = z.enum(['image/png', 'image/jpeg']);

/**
 * Trimming comes before the anchored pattern, so surrounding spaces are removed and not refused.
 * Ten to eighty letters or digits must follow the prefix.
 */
export const communityIdSchema = z
  .string()
  .trim()
  .regex(/^community_[A-Za-z0-9]{10,80}$/);
export const communityRevisionSchema = positiveIntSchema;
export const communityImageObjectKeySchema = trimmedText(1, 512);
export const communityImageUrlSchema = z.url().startsWith('https://', 'Community images must use HTTPS');
export const communityImageDimensionSchema = z.int().min(256).max(4096);
export const communityImageByteSizeSchema = positiveIntSchema.max(5 * 1024 * 1024);

export const communityDisplaySchema = z.strictObject({
  id: communityIdSchema,
  region: communityRegionSchema,
  revision: communityRevisionSchema,
  qrImageUrl: communityImageUrlSchema,
  mimeType: communityMimeTypeSchema,
  byteSize: communityImageByteSizeSchema,
  width: communityImageDimensionSchema,
  height: communityImageDimensionSchema,
});
export type CommunityDisplay = z.infer<typeof communityDisplaySchema>;

/**
 * Extending keeps the strictness of the display object. A null deletedAt must be written out, as
 * the key is not optional.
 */
export const communityConfigSchema = communityDisplaySchema.extend({
  status: communityStatusSchema,
  qrImageObjectKey: communityImageObjectKeySchema,
  createdAt: utcDateTimeSchema,
  updatedAt: utcDateTimeSchema,
  deletedAt: utcDateTimeSchema.nullable(),
});

export const communityCurrentQuerySchema = z.strictObject({ region: communityRegionSchema });
/** Null: the region has no community just now. */
export const communityCurrentResponseSchema = z.strictObject({ item: communityDisplaySchema.nullable() });
/**
 * Unlike the current response, this one cannot be null.
 */
export const communityInvitationResponseSchema = communityDisplaySchema;

export const communityBusinessErrorCodeSchema = z.enum([
  'COMMUNITY_UNAVAILABLE',
  'COMMUNITY_INVALID_IMAGE',
  'COMMUNITY_REGION_ACTIVE_CONFLICT',
  'COMMUNITY_REVISION_CONFLICT',
]);

/**
 * The satisfies clause makes the type check fail when a code is added without its status.
 */
export const communityBusinessErrorStatuses = {
  COMMUNITY_UNAVAILABLE: 'unavailable',
  COMMUNITY_INVALID_IMAGE: 'invalid_image',
  COMMUNITY_REGION_ACTIVE_CONFLICT: 'region_active_conflict',
  COMMUNITY_REVISION_CONFLICT: 'revision_conflict',
} as const satisfies Record<z.infer<typeof communityBusinessErrorCodeSchema>, string>;

/**
 * The two enums alone would accept any mix of code and status. The refinement demands the table's
 * pair: COMMUNITY_REVISION_CONFLICT goes with revision_conflict only, and a mismatch is reported
 * at the status field.
 */
export const communityUnavailableErrorSchema = z
  .strictObject({
    code: communityBusinessErrorCodeSchema,
    status: z.enum(Object.values(communityBusinessErrorStatuses)),
    message: nonEmptyTextSchema,
  })
  .refine(({ code, status }) => communityBusinessErrorStatuses[code] === status, {
    message: 'Error status does not match code',
    path: ['status'],
  });
export const communityBusinessErrorSchema = communityUnavailableErrorSchema;
