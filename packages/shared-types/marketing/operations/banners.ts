/*
 * Describes what operators send and receive when they list, create, change and move home banners.
 * One set of editable fields feeds the list item, the create request and the update request, so a
 * changed field rule reaches all three. Both requests are checked for the internal jump path
 * before a transform adjusts that path. Updates have a transform of their own, because a partial
 * change may leave the jump type out.
 */
import { z } from 'zod';
import { countSchema, trimmedText, utcDateTimeSchema } from '../../common';
import {
  baseHomeBannerItemSchema,
  HOME_BANNER_GLOBAL_AUDIENCE,
  normalizeJumpPath,
  requireInternalJumpPath,
} from '../../home-banner';
import { homeBannerAudienceCodeSchema, homeBannerTargetCountriesSchema } from './countries';

export const homeBannerStatusSchema = z.enum(['visible', 'hidden']);
export const homeBannerImageObjectKeySchema = trimmedText(1, 512);

const { title, coverImageUrl, jumpType, jumpPath } = baseHomeBannerItemSchema.shape;
/**
 * Add no defaults here. The update schema makes these fields optional, and zod would still fill a
 * default in, so a change of title alone could also reset the status.
 */
const editable = {
  title,
  coverImageUrl,
  coverImageObjectKey: homeBannerImageObjectKeySchema,
  jumpType,
  jumpPath,
  status: homeBannerStatusSchema,
  targetCountries: homeBannerTargetCountriesSchema,
};

/**
 * Page numbers are coerced because query values arrive as text: '2' becomes 2. A `perPage` of 101
 * is refused, not cut to 100.
 */
export const adminHomeBannerListQuerySchema = z.object({
  keyword: trimmedText(0, 100).optional(),
  status: z.enum(['all', ...homeBannerStatusSchema.options]).default('all'),
  country: homeBannerAudienceCodeSchema.optional(),
  page: z.coerce.number().int().positive().default(1),
  perPage: z.coerce.number().int().min(1).max(100).default(20),
});

/**
 * The transform has to come last, since its result is no longer an object schema that can be
 * extended.
 */
export const adminHomeBannerListItemSchema = baseHomeBannerItemSchema
  .safeExtend({
    ...editable,
    sortOrder: z.number(),
    createdAt: utcDateTimeSchema,
    updatedAt: utcDateTimeSchema,
  })
  .transform(normalizeJumpPath);

export const adminHomeBannerListResponseSchema = z.object({
  items: z.array(adminHomeBannerListItemSchema),
  page: z.int().positive(),
  perPage: z.int().positive(),
  total: countSchema,
});

export const baseCreateAdminHomeBannerRequestSchema = z
  .object({
    ...editable,
    status: editable.status.default('hidden'),
    targetCountries: editable.targetCountries.default([HOME_BANNER_GLOBAL_AUDIENCE]),
  })
  .superRefine(requireInternalJumpPath);
/**
 * Kept apart from the base for the same reason: the base is still an object schema, this one is
 * not. The transform runs only when the check before it raised no issue.
 */
export const createAdminHomeBannerRequestSchema =
  baseCreateAdminHomeBannerRequestSchema.transform(normalizeJumpPath);
export const createAdminHomeBannerResponseSchema = z.object({ bannerId: z.string().trim().min(1) });

/** A change that names no jump leaves the path alone. */
export const normalizeUpdateJumpPath = <Change extends { jumpType?: string }>(change: Change) =>
  change.jumpType === 'none' ? { ...change, jumpPath: null } : change;

/**
 * A change to jump type 'none' leaves with an explicit null path, while the transform hands `{
 * title: 'Gift' }` on untouched. The receiver can thus tell clearing the path from not mentioning
 * it.
 */
export const updateAdminHomeBannerRequestSchema = z
  .object(editable)
  .partial()
  .superRefine(requireInternalJumpPath)
  .transform(normalizeUpdateJumpPath);

export const moveAdminHomeBannerRequestSchema = z.object({ direction: z.enum(['up', 'down']) });
export const homeBannerOperationResponseSchema = z.object({ success: z.literal(true) });
