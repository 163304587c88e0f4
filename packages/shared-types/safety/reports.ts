/*
 * Holds the reasons, requests and answers for reports between users and masters, in both
 * directions. Each direction has its own reasons, while the details share one schema that turns
 * blank text into undefined.
 */
import { z } from 'zod';
import { trimmedText } from '../common';
import { blockMasterParamsSchema, safetyInteractionStateSchema } from './blocking';

/**
 * Reports of AI answers use this list too, so a reason added here becomes valid there as well.
 */
export const userMasterReportReasonSchema = z.enum([
  'fraud',
  'harassment',
  'sexual_content',
  'hate_or_abuse',
  'spam',
  'other',
]);
export type UserMasterReportReason = z.infer<typeof userMasterReportReasonSchema>;

/**
 * No subset of the list above: it has 'suspected_fraud' for 'fraud' and lacks 'other', so codes
 * can't be passed across unchanged.
 */
export const masterUserReportReasonSchema = z.enum([
  'harassment',
  'sexual_content',
  'hate_or_abuse',
  'spam',
  'suspected_fraud',
]);
export type MasterUserReportReason = z.infer<typeof masterUserReportReasonSchema>;

/** Blank details count as none. */
export const safetyReportDetailsSchema = trimmedText(0, 500)
  .nullish()
  .transform((details) => details || undefined);

export const reportMasterParamsSchema = blockMasterParamsSchema;
export const reportMasterRequestSchema = z.object({
  reasonCode: userMasterReportReasonSchema,
  details: safetyReportDetailsSchema,
});
export type ReportMasterRequest = z.infer<typeof reportMasterRequestSchema>;
/**
 * Here blocked may be false, whereas the answer to reportAndBlockUser must say true.
 */
export const reportMasterResponseSchema = z.object({
  reportId: trimmedText(),
  blocked: z.boolean(),
  interactionState: safetyInteractionStateSchema,
});
export type ReportMasterResponse = z.infer<typeof reportMasterResponseSchema>;

export const reportAndBlockUserParamsSchema = z.object({ userId: trimmedText() });
export const reportAndBlockUserRequestSchema = z.object({
  reasonCode: masterUserReportReasonSchema,
  details: safetyReportDetailsSchema,
});
export type ReportAndBlockUserRequest = z.infer<typeof reportAndBlockUserRequestSchema>;
export const reportAndBlockUserResponseSchema = z.object({
  reportId: trimmedText(),
  blocked: z.literal(true),
});
export type ReportAndBlockUserResponse = z.infer<typeof reportAndBlockUserResponseSchema>;
