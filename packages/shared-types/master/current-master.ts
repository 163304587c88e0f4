/*
 * Covers what a signed-in user does as a master: reading their own record, applying, setting
 * availability and prices, and looking at statistics and income. Both settings updates answer with
 * the same shape as reading the record, so a caller can replace its copy from any of the three.
 * Income comes as today's amount, as a summary over a range and as pages of transactions, where
 * the last two build on the same range query.
 */
import { z } from 'zod';
import { countSchema, numberLikeSchema, positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';
import { identityDocumentTypeSchema } from '../identity-verification';
import { masterServiceScopeSchema } from './specialties';

/** The signed-in user's own record as a master. */
export const masterSchema = z.object({
  id: trimmedText(),
  userId: trimmedText(),
  /** Of the application: "approved", "rejected" and others on the way there. */
  status: trimmedText(),
  latestReviewId: trimmedText().nullish(),
  isAvailable: z.boolean(),
  chatPrice: countSchema.nullable(),
  callPrice: countSchema.nullable(),
  ratingAvg: z.number().nullish(),
  badgeLevel: z.number().nullish(),
});
export type Master = z.infer<typeof masterSchema>;

/**
 * A null master is a valid answer, so callers must handle a user who has no record.
 */
export const getCurrentMasterResponseSchema = z.object({ master: masterSchema.nullable() });
export type GetCurrentMasterResponse = z.infer<typeof getCurrentMasterResponseSchema>;

/**
 * Text instead of numbers, because the first and last choices are ranges. The number 3 is refused,
 * and so is '10', which has to be sent as '10+'.
 */
export const masterProfessionalExperienceSchema = z.enum([
  '0-1',
  '1',
  '2',
  '3',
  '4',
  '5',
  '6',
  '7',
  '8',
  '9',
  '10+',
]);
export type MasterProfessionalExperience = z.infer<typeof masterProfessionalExperienceSchema>;

/**
 * Photos and certificate are given as URLs, not as file contents. A nullable field must still be
 * present: `certification: null` passes, leaving it out fails. Only the revision may be missing,
 * and the list of specialties may be empty.
 */
export const becomeMasterRequestSchema = z.object({
  nickname: trimmedText(),
  realName: trimmedText(),
  idType: identityDocumentTypeSchema,
  idNumber: trimmedText(),
  idFrontPhoto: z.url(),
  idBackPhoto: z.url(),
  certification: z.url().nullable(),
  serviceScope: masterServiceScopeSchema,
  professionalExperience: masterProfessionalExperienceSchema,
  introduction: trimmedText().nullable(),
  serviceIntroduction: trimmedText().nullable(),
  specialties: z.array(trimmedText()),
  /** The revision of the catalogue that the specialties were chosen from. */
  specialtiesConfigRevision: positiveIntSchema.optional(),
});
export type BecomeMasterRequest = z.infer<typeof becomeMasterRequestSchema>;
/**
 * Carries nothing back, so the state of the application has to be read from the current master.
 */
export const becomeMasterResponseSchema = z.object({});

export const masterCenterStatsSchema = z.object({
  textOrderCount: countSchema,
  voiceOrderCount: countSchema,
  followerCount: countSchema,
  followingCount: countSchema,
});
export type MasterCenterStats = z.infer<typeof masterCenterStatsSchema>;

export const getMasterCenterStatsResponseSchema = z.object({ stats: masterCenterStatsSchema });
export type GetMasterCenterStatsResponse = z.infer<typeof getMasterCenterStatsResponseSchema>;

export const updateMasterServiceSettingsRequestSchema = z.object({ isAvailable: z.boolean() });
export type UpdateMasterServiceSettingsRequest = z.infer<typeof updateMasterServiceSettingsRequestSchema>;
/**
 * An alias, so a change to the response for reading the record also changes this one.
 */
export const updateMasterServiceSettingsResponseSchema = getCurrentMasterResponseSchema;

/**
 * Either price can be changed alone, and an empty object passes as well. Null is refused although
 * the record may hold it, so a price cannot be cleared through this request.
 */
export const updateMasterPriceSettingsRequestSchema = z.object({
  chatPrice: countSchema.optional(),
  callPrice: countSchema.optional(),
});
export type UpdateMasterPriceSettingsRequest = z.infer<typeof updateMasterPriceSettingsRequestSchema>;
export const updateMasterPriceSettingsResponseSchema = getCurrentMasterResponseSchema;

export const getMasterIncomeParamsSchema = z.object({ masterId: trimmedText() });

export const getMasterIncomeResponseSchema = z.object({ income: z.object({ todayAmount: z.number() }) });
export type GetMasterIncomeResponse = z.infer<typeof getMasterIncomeResponseSchema>;

/**
 * Takes both bounds as text and neither parses them as dates nor compares them; that is left to
 * the receiver.
 */
export const masterIncomeRangeQuerySchema = z.object({ startAt: trimmedText(), endAt: trimmedText() });
export type MasterIncomeRangeQuery = z.infer<typeof masterIncomeRangeQuerySchema>;

/**
 * Splits the range into text and voice. The total is a field of its own and is not checked against
 * the two parts.
 */
export const getMasterIncomeRangeResponseSchema = z.object({
  summary: z.object({
    totalAmount: z.number(),
    textChatIncome: z.number(),
    textChatOrderCount: countSchema,
    voiceCallIncome: z.number(),
    voiceCallOrderCount: countSchema,
  }),
});
export type GetMasterIncomeRangeResponse = z.infer<typeof getMasterIncomeRangeResponseSchema>;

/**
 * Adds paging to the range. A request without paging gets page 1 with 20 entries, and a `pageSize`
 * of 51 is refused, not reduced to 50.
 */
export const masterIncomeTransactionsQuerySchema = masterIncomeRangeQuerySchema.extend({
  page: numberLikeSchema.int().min(1).default(1),
  pageSize: numberLikeSchema.int().min(1).max(50).default(20),
});
export type MasterIncomeTransactionsQuery = z.infer<typeof masterIncomeTransactionsQuerySchema>;

/**
 * The service type is open text and the status a closed list. A new kind of service therefore
 * still parses, while an unknown status refuses the transaction and with it the whole page.
 */
export const masterIncomeTransactionSchema = z.object({
  entryId: trimmedText(),
  occurredAt: utcDateTimeSchema,
  /** "voice_chat" for calls; anything else is a text consultation. */
  serviceType: z.string(),
  status: z.enum(['received', 'pending', 'cancelled', 'failed']),
  amount: z.number(),
  customerName: z.string(),
  avatarUrl: z.string().nullish(),
  relatedSessionId: z.string().nullish(),
});
export type MasterIncomeTransaction = z.infer<typeof masterIncomeTransactionSchema>;

/**
 * There is no total count; a reader goes on to the next page for as long as `hasMore` is true.
 */
export const getMasterIncomeTransactionsResponseSchema = z.object({
  page: z.object({
    items: z.array(masterIncomeTransactionSchema),
    page: positiveIntSchema,
    hasMore: z.boolean(),
  }),
});
export type GetMasterIncomeTransactionsResponse = z.infer<typeof getMasterIncomeTransactionsResponseSchema>;
