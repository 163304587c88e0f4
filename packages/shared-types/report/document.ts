/*
 * Defines the request that orders a report document, the answer to it, and the document as it is
 * read back. An order carries snapshots of one or two people, and parsing turns both accepted
 * forms into one shape, so that later code can read either snapshot field. The creation answer
 * tells how generation stands without the content; the document response adds locale, profile and
 * content.
 */
import { z } from 'zod';
import { trimmedText } from '../common';
import { WRITTEN_LOCALES } from '../locales';
import {
  userProfileBirthTimeSchema,
  userProfileGenderSchema,
  userProfileLocationSchema,
  userProfileRelationshipSchema,
} from '../profile';
import { soulmateTargetGenderSchema } from '../soulmate';
import { reportContentSchema } from './content';
import { reportGenerationStatusSchema, reportTypeSchema } from './report-type';

/**
 * Shares the list in ../locales, so a change there also changes which locales these requests and
 * responses accept.
 */
export const REPORT_LOCALES = WRITTEN_LOCALES;
export const reportLocaleSchema = z.enum(REPORT_LOCALES);
export type ReportLocale = z.infer<typeof reportLocaleSchema>;

export const reportProfileSchema = z.object({ displayName: trimmedText(), avatarUrl: z.url().nullish() });
export type ReportProfile = z.infer<typeof reportProfileSchema>;

/** The person as they were when the report was ordered. Further fields travel along. */
export const reportProfileSnapshotSchema = z.looseObject({
  id: trimmedText().optional(),
  userId: trimmedText().optional(),
  name: trimmedText(1, 80),
  localizedName: trimmedText().optional(),
  relationship: userProfileRelationshipSchema.nullish(),
  isSelf: z.boolean().optional(),
  gender: userProfileGenderSchema,
  birthTime: userProfileBirthTimeSchema,
  birthPlace: userProfileLocationSchema,
  currentResidence: userProfileLocationSchema.optional(),
  avatarUrl: z.url().nullish(),
});
export type ReportProfileSnapshot = z.infer<typeof reportProfileSnapshotSchema>;

/**
 * The content key must be present but may hold null. It isn't checked against generationStatus, so
 * a reader has to test content itself before using it.
 */
export const reportDocumentResponseSchema = z.object({
  reportDocumentId: trimmedText(),
  reportDocumentCode: trimmedText(),
  reportId: trimmedText(),
  reportType: reportTypeSchema,
  locale: reportLocaleSchema,
  profile: reportProfileSchema,
  generationStatus: reportGenerationStatusSchema,
  content: reportContentSchema.nullable(),
});
export type ReportDocumentResponse = z.infer<typeof reportDocumentResponseSchema>;
export const reportDocumentPublicResponseSchema = reportDocumentResponseSchema;

/**
 * The fields common to both forms of an order. The union below extends them twice, and each branch
 * declares the other's snapshot key as an optional never. An order with both keys therefore fails
 * both branches, and one with neither fails on the missing key. One person P gives
 * profileSnapshots [P]; a list [P, Q] gives P as profileSnapshot.
 */
const createRequestSchema = z.object({
  purchaseId: trimmedText(1, 120),
  paymentOrderId: trimmedText(1, 120).optional(),
  reportId: trimmedText(1, 80),
  reportType: reportTypeSchema,
  userId: trimmedText(1, 80),
  generationLocale: reportLocaleSchema.optional(),
  soulmateTargetGender: soulmateTargetGenderSchema.optional(),
});

/** Takes one snapshot or a list of them; the parsed request always holds both. */
export const reportDocumentCreateRequestSchema = z.union([
  createRequestSchema
    .extend({
      profileSnapshot: reportProfileSnapshotSchema,
      profileSnapshots: z.never().optional(),
    })
    .transform((request) => ({ ...request, profileSnapshots: [request.profileSnapshot] })),
  createRequestSchema
    .extend({
      profileSnapshot: z.never().optional(),
      profileSnapshots: z.tuple([reportProfileSnapshotSchema, reportProfileSnapshotSchema.optional()]),
    })
    .transform((request) => ({ ...request, profileSnapshot: request.profileSnapshots[0] })),
]);
/**
 * The type after the transforms, where both snapshot fields are set. What a sender passes in has
 * only one of them.
 */
export type ReportDocumentCreateRequest = z.infer<typeof reportDocumentCreateRequestSchema>;

/**
 * Strict, so an extra key such as userId is an error, where a plain z.object would drop it
 * silently.
 */
export const reportDocumentDebugCreateRequestSchema = z.strictObject({
  reportId: trimmedText(1, 80),
  profileId: trimmedText(1, 80),
});
export type ReportDocumentDebugCreateRequest = z.infer<typeof reportDocumentDebugCreateRequestSchema>;

export const reportDocumentCreateResponseSchema = z.object({
  reportDocumentId: trimmedText(),
  reportDocumentCode: trimmedText(),
  reportId: trimmedText(),
  reportType: reportTypeSchema,
  generationStatus: reportGenerationStatusSchema,
  resultId: trimmedText().nullish(),
});
export type ReportDocumentCreateResponse = z.infer<typeof reportDocumentCreateResponseSchema>;
export const reportDocumentStatusResponseSchema = reportDocumentCreateResponseSchema;

/**
 * Only a missing locale becomes 'zh-CN'; one outside REPORT_LOCALES is refused, not replaced.
 */
export const reportDocumentLocaleQuerySchema = z.object({ locale: reportLocaleSchema.default('zh-CN') });
export type ReportDocumentLocaleQuery = z.infer<typeof reportDocumentLocaleQuerySchema>;
