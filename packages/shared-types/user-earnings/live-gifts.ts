/*
 * Schemas for what a host earns from live gifts: overview, summary, a page of records and one
 * record in detail. The range, overview and query schemas are the general earnings ones under
 * other names, so a change there changes these as well. Summary and records are shaped here, with
 * one record per live session.
 */
import { z } from 'zod';
import { countSchema, trimmedText, utcDateTimeSchema } from '../common';
import {
  earningsAmountSchema,
  earningsRecordsOf,
  userEarningsRangeSchema,
  userEarningsRecordsQuerySchema,
} from './amount';
import { userEarningsOverviewResponseSchema } from './user';

// A host's earnings, counted by live session.

export const liveGiftEarningsRangeSchema = userEarningsRangeSchema;
export const liveGiftEarningsOverviewResponseSchema = userEarningsOverviewResponseSchema;
export const liveGiftEarningsSummaryQuerySchema = liveGiftEarningsRangeSchema;
export const liveGiftEarningsSummaryResponseSchema = z.object({
  range: liveGiftEarningsRangeSchema,
  summary: z.object({ hostIncomeAmount: earningsAmountSchema, endedSessionCount: countSchema }),
});

/**
 * Nothing compares durationSeconds with startedAt and endedAt, so the three may disagree and still
 * pass.
 */
export const liveGiftEarningsRecordSchema = z.object({
  liveSessionId: trimmedText(),
  roomId: trimmedText(),
  titleSnapshot: trimmedText(),
  coverUrlSnapshot: z.url().nullable(),
  startedAt: utcDateTimeSchema,
  endedAt: utcDateTimeSchema,
  durationSeconds: countSchema,
  hostIncomeAmount: earningsAmountSchema,
});

export const liveGiftEarningsRecordsQuerySchema = userEarningsRecordsQuerySchema;
export const liveGiftEarningsRecordsResponseSchema = earningsRecordsOf(liveGiftEarningsRecordSchema);
export const liveGiftEarningsRecordDetailParamsSchema = z.object({ liveSessionId: trimmedText() });
/**
 * The detail is the list record plus two counts that may each be absent.
 */
export const liveGiftEarningsRecordDetailResponseSchema = z.object({
  record: liveGiftEarningsRecordSchema.extend({
    grossGiftCoins: countSchema.optional(),
    giftOrderCount: countSchema.optional(),
  }),
});
