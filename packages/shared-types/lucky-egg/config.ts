/*
 * Validates the game's setup on its way from draft to published snapshot. One strict base object
 * feeds two schemas: the input form, used for drafts and publish requests, and the published form,
 * which adds a version. Both run the same pool check from `./rules`, so a draft is held to the
 * same prize rules as a published config.
 */
import { z } from 'zod';
import { positiveIntSchema } from '../common';
import { liveSummonPrizeConfigSchema, liveSummonTitleSchema } from '../live-summon';
import {
  LUCKY_EGG_GAME_ID,
  luckyEggKeySchema,
  luckyEggPriceSchema,
  luckyEggRulesTextSchema,
  refinePool,
} from './rules';

// How the operators set the game up. No screen of the app reads these.

const configSchema = z.strictObject({
  gameId: z.literal(LUCKY_EGG_GAME_ID),
  configId: luckyEggKeySchema,
  title: liveSummonTitleSchema,
  iconUrl: z.url(),
  rules: luckyEggRulesTextSchema,
  singlePriceCoins: luckyEggPriceSchema,
  /** Comes with every egg. */
  fixedGiftId: luckyEggKeySchema.nullable(),
  prizes: z.array(liveSummonPrizeConfigSchema).min(1).max(20),
});

/**
 * `refinePool` knows a chance as `weight`, while a config prize calls it `weightBps`, so each
 * prize is copied with the value under the shared name. The copy serves the check only; the parsed
 * config keeps its own shape.
 */
const refineConfig = ({ prizes }: z.infer<typeof configSchema>, context: z.RefinementCtx) =>
  refinePool(
    prizes.map((prize) => ({ ...prize, weight: prize.weightBps })),
    context,
  );

/**
 * The base object is strict, so an input that carries a `version` is rejected as having an unknown
 * key. A published config has to lose its version before it can be sent in again.
 */
export const luckyEggConfigInputSchema = configSchema.superRefine(refineConfig);
/**
 * Extends the plain base rather than the refined input schema and then attaches the check again,
 * so the check plainly belongs to the final shape.
 */
export const luckyEggPublishedConfigSchema = configSchema
  .extend({ version: positiveIntSchema })
  .superRefine(refineConfig);

export const luckyEggPublishConfigRequestSchema = z.strictObject({
  idempotencyKey: luckyEggKeySchema,
  config: luckyEggConfigInputSchema,
});

/**
 * A null draft is a valid answer. A draft that is present must pass the whole config check, so
 * half-filled prizes or weights that miss the total do not parse.
 */
export const luckyEggDraftResponseSchema = z.object({ draft: luckyEggConfigInputSchema.nullable() });
export const luckyEggActivationRequestSchema = z.strictObject({ enabled: z.boolean() });

/**
 * Three of the four combinations pass: enabled with a config, disabled with one, and disabled
 * without. Only enabled with a null config is refused, so a reader who sees `enabled` as true
 * after parsing can count on a config, though the inferred type still allows null.
 */
export const luckyEggPublicationResponseSchema = z
  .object({ enabled: z.boolean(), config: luckyEggPublishedConfigSchema.nullable() })
  .refine(({ enabled, config }) => !enabled || config !== null, {
    path: ['config'],
    message: 'enabled requires a published snapshot',
  });
