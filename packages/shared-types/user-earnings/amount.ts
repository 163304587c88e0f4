/*
 * Building blocks for earnings: the amount as text, a time range, and a paged list of records.
 */
import { z } from 'zod';
import { numberLikeSchema, trimmedText, utcDateTimeSchema } from '../common';

/** A sum of coins, written out: "0", "12.5". */
export const earningsAmountSchema = z.string().regex(/^(0|[1-9]\d*)(\.\d)?$/);

/**
 * The comparison is strict, so a range whose ends are equal is refused.
 */
export const userEarningsRangeSchema = z
  .object({ startAt: utcDateTimeSchema, endAt: utcDateTimeSchema })
  .refine(({ startAt, endAt }) => Date.parse(endAt) > Date.parse(startAt), {
    path: ['endAt'],
    message: 'endAt must be later than startAt',
  });
export type UserEarningsRange = z.infer<typeof userEarningsRangeSchema>;

/**
 * safeExtend keeps the check on endAt, so a query with reversed times fails here too.
 */
export const userEarningsRecordsQuerySchema = userEarningsRangeSchema.safeExtend({
  cursor: trimmedText().optional(),
  limit: numberLikeSchema.int().min(1).max(50).default(20),
});

/**
 * Being generic over the item schema keeps the item's type in the inferred response.
 */
export const earningsRecordsOf = <Item extends z.ZodType>(item: Item) =>
  z.object({
    range: userEarningsRangeSchema,
    page: z.object({ items: z.array(item), nextCursor: trimmedText().nullable(), hasMore: z.boolean() }),
  });
