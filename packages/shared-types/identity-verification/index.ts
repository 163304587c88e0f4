/*
 * Describes the proof of identity: what a person submits, what they are told about its state, and
 * how an administrator decides. The submission needs every field, while the answer allows null for
 * all but the status, so it also fits somebody who hasn't submitted anything.
 */
import { z } from 'zod';
import { trimmedText, utcDateTimeSchema } from '../common';

/**
 * These labels are the values that are sent and compared, so rewording one changes the contract
 * and not just a caption.
 */
export const identityDocumentTypeSchema = z.enum([
  'Malaysia Identity Card',
  'Malaysia Passport',
  'China Identity Card',
  'China Passport',
  'Other',
]);
export type IdentityDocumentType = z.infer<typeof identityDocumentTypeSchema>;

export const identityVerificationStatusSchema = z.enum(['UNVERIFIED', 'PENDING', 'VERIFIED', 'REJECTED']);
export type IdentityVerificationStatus = z.infer<typeof identityVerificationStatusSchema>;

/** What asked for the verification. */
export const identityVerificationSourceSchema = z.enum(['MASTER_APPLICATION', 'WITHDRAWAL_IDENTITY']);
export type IdentityVerificationSource = z.infer<typeof identityVerificationSourceSchema>;

export const submitIdentityVerificationRequestSchema = z.object({
  realName: trimmedText(),
  idType: identityDocumentTypeSchema,
  idNumber: trimmedText(),
  idFrontPhotoUrl: z.url(),
  idBackPhotoUrl: z.url(),
});
export type SubmitIdentityVerificationRequest = z.infer<typeof submitIdentityVerificationRequestSchema>;

/**
 * Null is allowed but leaving a key out is not: a person without a submission still gets each
 * field, set to null.
 */
export const identityVerificationResponseSchema = z.object({
  status: identityVerificationStatusSchema,
  source: identityVerificationSourceSchema.nullable(),
  realName: trimmedText().nullable(),
  idType: identityDocumentTypeSchema.nullable(),
  idNumber: trimmedText().nullable(),
  /** The number as it may be shown. */
  idNumberMasked: trimmedText().nullable(),
  idFrontPhotoUrl: z.url().nullable(),
  idBackPhotoUrl: z.url().nullable(),
  rejectionReason: trimmedText().nullable(),
  submittedAt: utcDateTimeSchema.nullable(),
  verifiedAt: utcDateTimeSchema.nullable(),
});
export type IdentityVerificationResponse = z.infer<typeof identityVerificationResponseSchema>;

/**
 * A rejection needs a reason of 1 to 200 characters, and an approval that carries one is refused.
 * The words differ from the statuses above, so 'approved' has to be mapped to a status and can't
 * be stored as one.
 */
export const adminIdentityVerificationDecisionSchema = z.discriminatedUnion('decision', [
  z.strictObject({ decision: z.literal('approved') }),
  z.strictObject({ decision: z.literal('rejected'), rejectionReason: trimmedText(1, 200) }),
]);
export type AdminIdentityVerificationDecision = z.infer<typeof adminIdentityVerificationDecisionSchema>;
