/*
 * Checks what a client asks of a live room's contribution, fans and charm boards, and what it gets
 * back. Answers are built from shared field groups and told apart by `kind`, which also settles
 * the shape of `scope`. Each scope has its own rule on time: exactly 24 hours for contribution, a
 * whole Shanghai month for charm, no dates for fans. The answers nest these scopes, so a wrong
 * window refuses the whole answer.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';
import { liveRoomContributionsQuerySchema } from './contributions';
import { liveTextIdSchema } from './ids';
import { liveProviderUserIdSchema } from './profiles';

const DAY_MS = 86_400_000;
/**
 * Shanghai is eight hours ahead of UTC and keeps no daylight saving time, so one fixed offset
 * serves for every month.
 */
const SHANGHAI_OFFSET_MS = 8 * 3_600_000;

/**
 * Needs a character that is not white space but trims nothing, so a cursor goes back exactly as it
 * came.
 */
const cursorSchema = z.string().max(2048).regex(/\S/);

export const liveRoomCharmRankingPeriodSchema = z.enum(['this_month', 'last_month']);
export type LiveRoomCharmRankingPeriod = z.infer<typeof liveRoomCharmRankingPeriodSchema>;

export const liveRoomContributionRankingQuerySchema = liveRoomContributionsQuerySchema;
export const liveRoomFansRankingQuerySchema = liveRoomContributionsQuerySchema;
export type LiveRoomRankingQuery = z.infer<typeof liveRoomContributionRankingQuerySchema>;

export const liveRoomCharmRankingQuerySchema = liveRoomContributionsQuerySchema.extend({
  period: liveRoomCharmRankingPeriodSchema,
  cursor: cursorSchema.optional(),
});
export type LiveRoomCharmRankingQuery = z.infer<typeof liveRoomCharmRankingQuerySchema>;

const personFields = {
  userId: liveTextIdSchema,
  displayName: trimmedText(1, 200),
  avatarUrl: z.url().nullable(),
};

export const liveRoomRankingItemSchema = z.object({
  ...personFields,
  providerUserId: liveProviderUserIdSchema.optional(),
  rank: positiveIntSchema,
  value: countSchema,
});
export type LiveRoomRankingItem = z.infer<typeof liveRoomRankingItemSchema>;

/**
 * Replaces `value` so that a zero is refused. The boards in `topFifty` use it, while the charm
 * board keeps the looser item.
 */
export const liveRoomPositiveRankingItemSchema = liveRoomRankingItemSchema.extend({
  value: positiveIntSchema,
});

/** The line of whoever asks. */
export const liveRoomRankingSelfSchema = z.object({
  ...personFields,
  providerUserId: liveProviderUserIdSchema.nullish(),
  rank: positiveIntSchema.nullable(),
  value: countSchema,
});
export type LiveRoomRankingSelf = z.infer<typeof liveRoomRankingSelfSchema>;

/** What happened at `startsAt` is out, what happened at `endsAt` is in. */
export const liveRoomContributionRankingScopeSchema = z
  .strictObject({
    kind: z.literal('rolling_24h'),
    startsAt: utcDateTimeSchema,
    endsAt: utcDateTimeSchema,
    excludesStart: z.literal(true),
    includesEnd: z.literal(true),
  })
  .refine(({ startsAt, endsAt }) => Date.parse(endsAt) - Date.parse(startsAt) === DAY_MS, {
    path: ['endsAt'],
    message: 'Contribution scope must span exactly 24 hours',
  });
export type LiveRoomContributionRankingScope = z.infer<typeof liveRoomContributionRankingScopeSchema>;

/**
 * Being strict, it refuses a scope that brings dates along.
 */
export const liveRoomFansRankingScopeSchema = z.strictObject({ kind: z.literal('lifetime') });

/** Midnight in Shanghai on the first of a month such as "2025-12", or of one that many months later. */
export function startOfShanghaiMonth(month: string, monthsLater = 0) {
  const start = new Date(`${month}-01T00:00:00.000Z`);
  // A month past December rolls into the next year: "2025-12" and 1 give 2026-01-01. The day is
  // the first, so a shorter month cannot push the date further.
  start.setUTCMonth(start.getUTCMonth() + monthsLater);
  // Shanghai's midnight comes eight hours before that of UTC, so "2025-12" starts at
  // 2025-11-30T16:00:00Z. A month that does not parse gives NaN, which equals no time and fails
  // the scope checks.
  return start.getTime() - SHANGHAI_OFFSET_MS;
}

/**
 * For "2025-12" the bounds must be 2025-11-30T16:00:00Z and 2025-12-31T16:00:00Z. The last rule
 * compares two booleans, so `this_month` goes only with `provisional` and `last_month` only with
 * `finalized`.
 */
export const liveRoomCharmRankingScopeSchema = z
  .strictObject({
    kind: z.literal('calendar_month'),
    month: z.string().regex(/^\d{4}-(0[1-9]|1[0-2])$/),
    period: liveRoomCharmRankingPeriodSchema,
    timezone: z.literal('Asia/Shanghai'),
    startsAt: utcDateTimeSchema,
    endsAt: utcDateTimeSchema,
    status: z.enum(['provisional', 'finalized']),
  })
  .refine(({ month, startsAt }) => Date.parse(startsAt) === startOfShanghaiMonth(month), {
    path: ['startsAt'],
    message: 'Charm scope must start at Shanghai midnight on the first of its month',
  })
  .refine(({ month, endsAt }) => Date.parse(endsAt) === startOfShanghaiMonth(month, 1), {
    path: ['endsAt'],
    message: 'Charm scope must end at Shanghai midnight on the first of the next month',
  })
  .refine(({ period, status }) => (period === 'this_month') === (status === 'provisional'), {
    path: ['status'],
    message: 'Current month is provisional and settled last month is finalized',
  });
export type LiveRoomCharmRankingScope = z.infer<typeof liveRoomCharmRankingScopeSchema>;

/**
 * `self` is required on every board; an asker without a place has a null `rank` there.
 */
const boardFields = {
  roomId: liveTextIdSchema,
  sessionId: liveTextIdSchema,
  hostUserId: liveTextIdSchema,
  sampledAt: utcDateTimeSchema,
  dataAsOf: utcDateTimeSchema,
  revision: countSchema,
  self: liveRoomRankingSelfSchema,
};
/**
 * These boards are a single page: more than 50 rows are refused, and so is a cursor.
 */
const topFifty = { items: z.array(liveRoomPositiveRankingItemSchema).max(50), nextCursor: z.null() };

export const liveRoomContributionRankingResponseSchema = z.object({
  ...boardFields,
  ...topFifty,
  kind: z.literal('contribution'),
  scope: liveRoomContributionRankingScopeSchema,
});
export type LiveRoomContributionRankingResponse = z.infer<typeof liveRoomContributionRankingResponseSchema>;

export const liveRoomFansRankingResponseSchema = z.object({
  ...boardFields,
  ...topFifty,
  kind: z.literal('fans'),
  scope: liveRoomFansRankingScopeSchema,
});
export type LiveRoomFansRankingResponse = z.infer<typeof liveRoomFansRankingResponseSchema>;

/**
 * Unlike the other two, this board can go on over further pages. Its `nextCursor` follows the same
 * rule as the query's `cursor`, so it can be sent back as it is.
 */
export const liveRoomCharmRankingResponseSchema = z.object({
  ...boardFields,
  kind: z.literal('charm'),
  scope: liveRoomCharmRankingScopeSchema,
  items: z.array(liveRoomRankingItemSchema),
  nextCursor: cursorSchema.nullable(),
});
export type LiveRoomCharmRankingResponse = z.infer<typeof liveRoomCharmRankingResponseSchema>;

/**
 * The literal `kind` picks the one schema to check against, so each board added here needs a
 * `kind` of its own.
 */
export const liveRoomRankingResponseSchema = z.discriminatedUnion('kind', [
  liveRoomContributionRankingResponseSchema,
  liveRoomFansRankingResponseSchema,
  liveRoomCharmRankingResponseSchema,
]);
export type LiveRoomRankingResponse = z.infer<typeof liveRoomRankingResponseSchema>;

export const liveRoomRankingErrorCodeSchema = z.enum([
  'LIVE_RANKING_UNAVAILABLE',
  'LIVE_RANKING_CURSOR_EXPIRED',
]);
export type LiveRoomRankingErrorCode = z.infer<typeof liveRoomRankingErrorCodeSchema>;

export const liveRoomRankingErrorResponseSchema = z.object({
  statusCode: z.int(),
  code: liveRoomRankingErrorCodeSchema,
  reasonCode: z.literal('LIVE_RANKING_HISTORY_UNAVAILABLE').optional(),
  message: z.string(),
});
export type LiveRoomRankingErrorResponse = z.infer<typeof liveRoomRankingErrorResponseSchema>;
