/*
 * Defines the request for a soulmate portrait, the answers to it and its errors. The status tells
 * the answers apart: 'processing' carries a delay in milliseconds, 'succeeded' the finished
 * portrait. A failure has no branch there and uses the error shape instead.
 */
import { z } from 'zod';

export const soulmateTargetGenderSchema = z.enum(['male', 'female', 'any']);
export type SoulmateTargetGender = z.infer<typeof soulmateTargetGenderSchema>;

export const soulmatePipelineVersionSchema = z.enum(['yuanfenju-direct-v1', 'yuanfenju-orlavo-ai-v1']);

export const soulmatePortraitRequestSchema = z.strictObject({
  profileId: z.string().trim().min(1).max(128),
  targetGender: soulmateTargetGenderSchema.optional(),
});

/**
 * Trimming runs before the length checks, so a passage of spaces alone is refused.
 */
const text = z.string().trim().min(1).max(20_000);

/**
 * The limit on the image counts characters of the whole URI. Base64 writes 3 bytes as 4
 * characters, so 2,800,000 of them hold a little under 2.1 million bytes. The pattern is anchored
 * at both ends and allows no line breaks in the data.
 */
export const soulmatePortraitSchema = z.object({
  imageDataUri: z
    .string()
    .max(2_800_000)
    .regex(/^data:image\/(?:jpeg|png);base64,[A-Za-z0-9+/]+=*$/),
  sourceLocale: z.literal('zh-CN'),
  generatedAt: z.iso.datetime(),
  facialFeatures: z.object({ faceShape: text, eyebrows: text, eyes: text, lips: text, nose: text }),
  bodyDescription: text,
  personality: z.object({
    romanticPersonality: text,
    familyBackground: text,
    careerWealth: text,
    maritalHappiness: text,
  }),
  guidance: z.object({ loveLocation: text, meetingMethod: text, interactionModel: text, loveAdvice: text }),
  loveOutlook: text,
  notice: z.string().max(2000),
});
export type SoulmatePortrait = z.infer<typeof soulmatePortraitSchema>;

/**
 * Spread into both branches, so either answer can be matched to its profile. resultId may be
 * missing even from a success.
 */
const subject = { profileId: z.string().min(1), resultId: z.string().min(1).optional() };

export const soulmatePortraitResponseSchema = z.discriminatedUnion('status', [
  z.object({ status: z.literal('processing'), ...subject, retryAfterMs: z.int().min(1000).max(90_000) }),
  z.object({ status: z.literal('succeeded'), ...subject, portrait: soulmatePortraitSchema }),
]);
export type SoulmatePortraitResponse = z.infer<typeof soulmatePortraitResponseSchema>;

export const soulmateErrorCodeSchema = z.enum([
  'SOULMATE_PROFILE_INVALID',
  'SOULMATE_PROVIDER_UNAVAILABLE',
  'SOULMATE_GENERATION_FAILED',
  'SOULMATE_TRANSLATION_UNAVAILABLE',
  'SOULMATE_BUSY',
]);
export type SoulmateErrorCode = z.infer<typeof soulmateErrorCodeSchema>;

export const soulmateErrorResponseSchema = z.object({
  code: soulmateErrorCodeSchema,
  businessStatus: z.enum(['invalid_profile', 'unavailable', 'failed', 'busy']),
  message: z.string(),
});
