/*
 * Schemas for a user's earnings: overview, summary over a range, a page of records and a single
 * record. The live gift schemas reuse the overview.
 */
import { z } from 'zod';
import { countSchema, trimmedText, utcDateTimeSchema } from '../common';
import { earningsAmountSchema, earningsRecordsOf, userEarningsRangeSchema } from './amount';

export const userEarningsOverviewResponseSchema = z.object({
  lifetimeIncomeAmount: earningsAmountSchema,
  todayIncomeAmount: earningsAmountSchema,
});

/**
 * The query is the bare range, so its check that endAt lies later applies.
 */
export const userEarningsSummaryQuerySchema = userEarningsRangeSchema;
export const userEarningsSummaryResponseSchema = z.object({
  range: userEarningsRangeSchema,
  summary: z.object({ incomeAmount: earningsAmountSchema, recordCount: countSchema }),
});

/**
 * sourceType is free text, so a new kind of source passes without a change here. coverUrl must be
 * present, but may be null.
 */
export const userEarningsRecordSchema = z.object({
  earningsRecordId: trimmedText(),
  sourceType: trimmedText(),
  title: trimmedText(),
  coverUrl: z.url().nullable(),
  occurredAt: utcDateTimeSchema,
  amount: earningsAmountSchema,
});
export type UserEarningsRecord = z.infer<typeof userEarningsRecordSchema>;

/**
 * Wraps the items in the shared page with range and cursor.
 */
export const userEarningsRecordsResponseSchema = earningsRecordsOf(userEarningsRecordSchema);
export const userEarningsRecordDetailParamsSchema = z.object({ earningsRecordId: trimmedText() });
export const userEarningsRecordDetailResponseSchema = z.object({ record: userEarningsRecordSchema });
