/*
 * Schemas for asking for upload credentials and for the answer, which describes a PUT request to
 * Aliyun OSS.
 */
import { z } from 'zod';
import { trimmedText, utcDateTimeSchema } from '../common';

export const uploadPurposeSchema = z.enum([
  'avatar',
  'master-id-front',
  'master-id-back',
  'master-certificate',
  'generic-file',
  'identity-id-front',
  'identity-id-back',
  'home-banner',
]);
export type UploadPurpose = z.infer<typeof uploadPurposeSchema>;

/**
 * 20,971,520 bytes; a file of exactly this size still passes.
 */
export const MAX_UPLOAD_BYTES = 20 * 1024 * 1024;

/**
 * contentLength is optional, so the size limit is checked only when the caller states a size.
 * Zero, negative and fractional sizes are refused.
 */
export const createUploadCredentialRequestSchema = z.object({
  purpose: uploadPurposeSchema,
  fileName: trimmedText(1, 255),
  contentType: trimmedText(1, 255),
  contentLength: z.int().positive().max(MAX_UPLOAD_BYTES).optional(),
});
export type CreateUploadCredentialRequest = z.infer<typeof createUploadCredentialRequestSchema>;

export const createUploadCredentialResponseSchema = z.object({
  provider: z.literal('aliyun-oss'),
  uploadMethod: z.literal('PUT'),
  uploadUrl: z.url(),
  publicUrl: z.url(),
  objectKey: trimmedText(),
  headers: z.record(z.string(), z.string()),
  expiresAt: utcDateTimeSchema,
});
export type CreateUploadCredentialResponse = z.infer<typeof createUploadCredentialResponseSchema>;
