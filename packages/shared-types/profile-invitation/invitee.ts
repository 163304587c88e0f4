// What the server and the page behind the link agree on. The app sends none of this.
import { z } from 'zod';
import { positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';
import { createUserProfileRequestSchema, userProfileLocationSearchResponseSchema } from '../profile';
import { createUploadCredentialResponseSchema } from '../upload';
import { profileInvitationLocaleSchema, profileInvitationRegionSchema } from './create';

/**
 * Only an active invitation fits this shape; `expired` and `revoked` are among the error statuses
 * instead.
 */
export const profileInvitationInfoSchema = z.object({
  status: z.literal('active'),
  locale: profileInvitationLocaleSchema,
  region: profileInvitationRegionSchema,
  expiresAt: utcDateTimeSchema,
});

/** The day is judged as it is written, whatever the offset: `Date` would roll the 30th of February over. */
const isPastDate = (birthTime: string) =>
  z.iso.date().safeParse(birthTime.slice(0, 10)).success && Date.parse(birthTime) <= Date.now();

/**
 * `pick` leaves out the relationship and the reminder flags, and `strict` then refuses them if
 * sent, where a plain object would drop them. The birth time pattern checks only the shape, so 29
 * February 2001 gets past it; the refinement catches that, and future times, and puts the issue on
 * `birthTime` so that a form can show it there.
 */
export const profileInvitationProfileSchema = createUserProfileRequestSchema
  .pick({
    name: true,
    gender: true,
    birthTime: true,
    birthPlace: true,
    currentResidence: true,
    avatarUrl: true,
  })
  .strict()
  .refine(({ birthTime }) => isPastDate(birthTime), {
    message: 'Birth time must be a valid past date',
    path: ['birthTime'],
  });

/**
 * `consent` has to be true, so false or a missing value blocks the submission. The upload request
 * carries a `submissionId` too, which lets a picture be linked to its submission.
 */
export const profileInvitationSubmitRequestSchema = z.strictObject({
  submissionId: z.uuid(),
  consent: z.literal(true),
  profile: profileInvitationProfileSchema,
});
export const profileInvitationSubmitResponseSchema = z.object({
  status: z.literal('saved'),
  submissionId: z.uuid(),
});

/**
 * The limit is 5,242,880 bytes, and a file of exactly that size passes.
 */
export const profileInvitationUploadRequestSchema = z.strictObject({
  submissionId: z.uuid(),
  fileName: trimmedText(1, 255),
  contentType: z.enum(['image/jpeg', 'image/png', 'image/webp']),
  contentLength: positiveIntSchema.max(5 * 1024 * 1024),
});
export const profileInvitationUploadResponseSchema = createUploadCredentialResponseSchema;

/**
 * Without `lang` the search falls back to English.
 */
export const profileInvitationLocationQuerySchema = z.object({
  q: trimmedText(2, 120),
  lang: profileInvitationLocaleSchema.default('en'),
});
export const profileInvitationLocationResponseSchema = userProfileLocationSearchResponseSchema;
