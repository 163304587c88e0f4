/*
 * Checks the setup of the summon game from draft to publication. A config lists prizes with their
 * weights and a price for each draw count. The field rules sit in `configSchema`, and the rules
 * that span several rows in `refineLiveSummonConfig`, which the input and the published schema
 * both attach. Publishing adds a `version`.
 */
import { z } from 'zod';
import { positiveIntSchema, trimmedText } from '../common';
import { liveGiftIdempotencyKeySchema } from '../live-gift';
import {
  LIVE_SUMMON_DRAW_COUNTS,
  LIVE_SUMMON_PROBABILITY_BPS_TOTAL,
  requireAllDrawCounts,
  requireUnique,
  requireWeightTotal,
} from './rules';

// How the operators set the game up. No screen of the app reads these.

export const liveSummonDrawCountSchema = z.literal(LIVE_SUMMON_DRAW_COUNTS);
export type LiveSummonDrawCount = z.infer<typeof liveSummonDrawCountSchema>;

/**
 * Zero is allowed, so a prize can stand in the list without a chance in the random draw.
 */
export const liveSummonWeightSchema = z.int().min(0).max(LIVE_SUMMON_PROBABILITY_BPS_TOTAL);
export const liveSummonTitleSchema = trimmedText(1, 40);

/** A prize that comes for certain after so many draws without it. */
export const liveSummonPityConfigSchema = z.strictObject({
  label: trimmedText(1, 32),
  threshold: positiveIntSchema,
});

export const liveSummonPrizeConfigSchema = z.strictObject({
  prizeId: trimmedText(),
  giftId: trimmedText(),
  weightBps: liveSummonWeightSchema,
  sortOrder: z.int(),
  pity: liveSummonPityConfigSchema.nullable(),
});

export const liveSummonTierConfigSchema = z.strictObject({
  count: liveSummonDrawCountSchema,
  priceCoins: positiveIntSchema,
});
export type LiveSummonTier = z.infer<typeof liveSummonTierConfigSchema>;

const configSchema = z.strictObject({
  configId: trimmedText(),
  title: liveSummonTitleSchema,
  /** Goes with every draw. */
  arrowGiftId: trimmedText().nullable(),
  prizes: z.array(liveSummonPrizeConfigSchema).min(1).max(20),
  tiers: z.array(liveSummonTierConfigSchema).length(LIVE_SUMMON_DRAW_COUNTS.length),
});

/**
 * Compares rows with one another, which the schema of a single prize or tier cannot do.
 */
function refineLiveSummonConfig({ prizes, tiers }: z.infer<typeof configSchema>, context: z.RefinementCtx) {
  // The ids are already trimmed here, so " p1 " and "p1" count as the same prize.
  const prizeIds = prizes.map(({ prizeId }) => prizeId);
  const giftIds = prizes.map(({ giftId }) => giftId);
  requireUnique(context, prizeIds, 'prizes', 'prizeId values must be unique');
  requireUnique(context, giftIds, 'prizes', 'giftId values must be unique');
  requireWeightTotal(
    context,
    prizes.map(({ weightBps }) => weightBps),
  );
  // The length rule alone would let the counts 1, 10 and 10 through; this refuses them, since 50
  // is missing.
  requireAllDrawCounts(context, tiers);
}

/**
 * `configSchema` itself carries none of the rules across rows, so every schema made from it has to
 * attach them again.
 */
export const liveSummonConfigInputSchema = configSchema.superRefine(refineLiveSummonConfig);
export const liveSummonPublishedConfigSchema = configSchema
  .extend({ version: positiveIntSchema })
  .superRefine(refineLiveSummonConfig);

export const liveSummonPublishConfigRequestSchema = z.strictObject({
  idempotencyKey: liveGiftIdempotencyKeySchema,
  config: liveSummonConfigInputSchema,
});

/**
 * A publication that is off may still hold a config; one that is on may not have null.
 */
export const liveSummonPublicationResponseSchema = z
  .object({ enabled: z.boolean(), config: liveSummonPublishedConfigSchema.nullable() })
  .refine(({ enabled, config }) => !enabled || config !== null, {
    path: ['config'],
    message: 'an enabled publication requires its config snapshot',
  });

export const liveSummonDraftResponseSchema = z.object({ draft: liveSummonConfigInputSchema.nullable() });
export const liveSummonActivationRequestSchema = z.strictObject({ enabled: z.boolean() });
