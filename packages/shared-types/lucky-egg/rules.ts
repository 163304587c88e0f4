/*
 * Holds the limits and cross-field rules that the config, panel and order schemas share. Simple
 * schemas bound single values; the refine functions compare fields of an object that has been
 * parsed and add issues to the context they are given. Group is the central value: the last digit
 * of the display ID fixes it, and it in turn fixes where rewards go.
 */
import { z } from 'zod';
import { trimmedText } from '../common';
import { liveSummonSettlementBasisSchema } from '../live-summon';
import { fail, requireWeightTotal } from '../live-summon/rules';

export const LUCKY_EGG_GAME_ID = 'lucky-egg';
export const LUCKY_EGG_DRAW_COUNTS = [1, 10] as const;

/**
 * Given a list, `z.literal` accepts any one of its values, so this follows the constant above and
 * infers the type `1 | 10`.
 */
export const luckyEggDrawCountSchema = z.literal(LUCKY_EGG_DRAW_COUNTS);
export type LuckyEggDrawCount = z.infer<typeof luckyEggDrawCountSchema>;

export const luckyEggGroupSchema = z.enum(['A', 'B']);
export type LuckyEggGroup = z.infer<typeof luckyEggGroupSchema>;

export const luckyEggRewardDestinationSchema = z.enum(['host', 'backpack']);
export const luckyEggSettlementBasisSchema = liveSummonSettlementBasisSchema;

export const luckyEggKeySchema = trimmedText(1, 128);
export const luckyEggRulesTextSchema = trimmedText(1, 20_000);
/**
 * The ceiling keeps the price of ten eggs an exact integer. It works out at 900,719,925,474,099,
 * and ten times that is 9,007,199,254,740,990, one below the largest safe integer. A draw count
 * above 10 would need a larger divisor.
 */
export const luckyEggPriceSchema = z
  .int()
  .min(1)
  .max(Math.floor(Number.MAX_SAFE_INTEGER / 10));

type Context = z.RefinementCtx;

/**
 * Matched by structure, so an order, a panel and an assignment can each be passed whole; their
 * other fields are ignored.
 */
interface Assignment {
  group: LuckyEggGroup;
  rewardDestination: z.infer<typeof luckyEggRewardDestinationSchema>;
}

/** What group A wins goes to the host at once, what group B wins into its backpack. */
export function refineDestination({ group, rewardDestination }: Assignment, context: Context): void {
  if (rewardDestination !== (group === 'A' ? 'host' : 'backpack'))
    fail(context, ['rewardDestination'], 'destination must match the snapshotted group');
}

/**
 * Takes a neutral shape, so callers first map their own field names onto it. Both checks run
 * whatever the first one finds. An empty pool has no repeated IDs, but its weights sum to 0 and
 * fail the total.
 */
export function refinePool(
  prizes: readonly { prizeId: string; giftId: string; weight: number }[],
  context: Context,
): void {
  const isUnique = (ids: string[]) => new Set(ids).size === ids.length;
  // Prize IDs and gift IDs are compared separately: two prizes with different IDs may still not
  // share a gift. A pool that breaks both rules gets one issue, not two.
  if (!isUnique(prizes.map(({ prizeId }) => prizeId)) || !isUnique(prizes.map(({ giftId }) => giftId)))
    fail(context, ['prizes'], 'prize and gift IDs must be unique');
  requireWeightTotal(
    context,
    prizes.map(({ weight }) => weight),
  );
}

/** Group A are those whose public number is odd. */
export const luckyEggAssignmentSchema = z
  .object({
    userIdDisplay: z.string().regex(/^[0-9]+$/),
    group: luckyEggGroupSchema,
    rewardDestination: luckyEggRewardDestinationSchema,
  })
  .superRefine((assignment, context) => {
    // Looks at the last character of the text, so an ID too long for an exact number is still
    // judged rightly. "1037" ends in 7 and gives A; "1040" gives B.
    const group = /[13579]$/.test(assignment.userIdDisplay) ? 'A' : 'B';
    if (assignment.group !== group) fail(context, ['group'], 'group must match the display ID last digit');
    // Checks against the group as stated, not the one worked out from the ID. An ID ending in 7
    // with group B and `backpack` gets an issue for the group only.
    refineDestination(assignment, context);
  });
