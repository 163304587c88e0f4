/*
 * Describes a request to play, the order that results, and the replies for looking up and listing
 * orders. The order schema carries the weight: after its fields parse, a refinement checks that
 * group, draws, fixed reward, face values and pity agree with one another. The lookup and the list
 * reuse that same schema, so an order is held to these rules wherever it is read. Each failed
 * check adds its own issue, so one parse can report several.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema, utcDateTimeSchema } from '../common';
import { liveGiftRemainingBalanceSchema } from '../live-gift';
import {
  listSummonOrdersQuerySchema,
  liveSummonGiftSnapshotSchema,
  liveSummonPityStateSchema,
} from '../live-summon';
import { fail } from '../live-summon/rules';
import { luckyEggAnnouncementSchema } from './panel';
import {
  LUCKY_EGG_GAME_ID,
  luckyEggDrawCountSchema,
  luckyEggGroupSchema,
  luckyEggKeySchema,
  luckyEggRewardDestinationSchema,
  refineDestination,
} from './rules';

export const playLuckyEggParamsSchema = z.object({ roomId: luckyEggKeySchema });
/**
 * An order is found by its room and the idempotency key of the request, not by its order ID. A
 * caller that never got a reply can therefore still ask what became of its play.
 */
export const luckyEggOrderParamsSchema = playLuckyEggParamsSchema.extend({
  idempotencyKey: luckyEggKeySchema,
});

/**
 * Strict, so a stray key fails the request; the room belongs in the params, not here. The expected
 * config version may be left out, but null is not accepted for it.
 */
export const playLuckyEggRequestSchema = z.strictObject({
  drawCount: luckyEggDrawCountSchema,
  idempotencyKey: luckyEggKeySchema,
  sessionId: luckyEggKeySchema,
  /** What the viewer has seen and agreed to. */
  expectedConfigVersion: positiveIntSchema.optional(),
});
export type PlayLuckyEggRequest = z.infer<typeof playLuckyEggRequestSchema>;

/**
 * Shared by drawn prizes and the fixed reward, so that both can be added up in one pass as price
 * times quantity.
 */
const rewardSchema = z.object({ gift: liveSummonGiftSnapshotSchema, quantity: positiveIntSchema });

/**
 * The index counts from 0, so ten draws run from 0 to 9. The quantity comes from the shared reward
 * shape, where it may be larger for the fixed reward; a single draw narrows it to 1.
 */
const drawResultSchema = rewardSchema
  .extend({
    index: z.int().min(0).max(9),
    prizeId: luckyEggKeySchema,
    source: z.enum(['random', 'pity']),
  })
  .refine(({ quantity }) => quantity === 1, {
    path: ['quantity'],
    message: 'each draw yields one prize',
  });

/** A result is shown until it is due; the wait is `dueAt` less `serverTime`. */
export const luckyEggFulfillmentSchema = z.object({
  status: z.enum(['pending', 'fulfilled']),
  dueAt: utcDateTimeSchema,
  serverTime: utcDateTimeSchema,
});

/**
 * The literal `succeeded` is also what lets the lookup union below tell a finished order from its
 * other two states, so it must stay distinct from their statuses.
 */
export const playLuckyEggResponseSchema = z
  .object({
    gameId: z.literal(LUCKY_EGG_GAME_ID),
    orderId: luckyEggKeySchema,
    status: z.literal('succeeded'),
    group: luckyEggGroupSchema,
    rewardDestination: luckyEggRewardDestinationSchema,
    roomId: luckyEggKeySchema,
    sessionId: luckyEggKeySchema,
    configId: luckyEggKeySchema,
    configVersion: positiveIntSchema,
    drawCount: luckyEggDrawCountSchema,
    chargedCoins: positiveIntSchema,
    results: z.array(drawResultSchema).min(1).max(10),
    fixedReward: rewardSchema.nullable(),
    rewardFaceValueCoins: countSchema,
    hostSettlementFaceValueCoins: countSchema,
    fulfillment: luckyEggFulfillmentSchema,
    remainingBalance: liveGiftRemainingBalanceSchema,
    pity: z.array(liveSummonPityStateSchema),
    announcement: luckyEggAnnouncementSchema.optional(),
    createdAt: utcDateTimeSchema,
  })
  .superRefine((order, context) => {
    const { results, drawCount, fixedReward, rewardFaceValueCoins, pity } = order;
    // Records an issue and carries on, so the checks below do not depend on one another and a
    // later one still runs after an earlier one fails.
    const check = (holds: boolean, path: string[], message: string) => {
      if (!holds) fail(context, path, message);
    };
    // Settles that the destination fits the group, which the host settlement check below relies on
    // when it reads the destination alone.
    refineDestination(order, context);
    // Comparing each index with its place rules out gaps, repeats and a wrong order at once; the
    // length ties the list to what was asked for. With a draw count of 10 the indexes must read 0,
    // 1, 2 and so on to 9.
    check(
      results.length === drawCount && results.every(({ index }, place) => index === place),
      ['results'],
      'results must contain every draw index once in order',
    );
    // The fixed gift comes once per egg, so ten draws need a quantity of 10. An order without a
    // fixed reward passes.
    check(
      !fixedReward || fixedReward.quantity === drawCount,
      ['fixedReward', 'quantity'],
      'fixed quantity must equal draw count',
    );
    // Adds drawn prizes and the fixed reward in coins. Ten prizes at 100 coins each give 1000, and
    // a fixed gift at 5 coins with quantity 10 adds 50, so the total is 1050.
    const total = [...results, ...(fixedReward ? [fixedReward] : [])].reduce(
      (sum, { gift, quantity }) => sum + gift.priceCoins * quantity,
      0,
    );
    // Above the safe integer range sums are rounded, and two different amounts could compare as
    // equal. The range test refuses such a total before equality is trusted.
    check(
      Number.isSafeInteger(total) && total === rewardFaceValueCoins,
      ['rewardFaceValueCoins'],
      'reward face value must equal all prize and fixed rewards',
    );
    // Depends on where the rewards go. With a total of 1050, an order for the host must state 1050
    // here and one for the backpack must state 0, while `rewardFaceValueCoins` is 1050 in both
    // cases.
    check(
      order.hostSettlementFaceValueCoins === (order.rewardDestination === 'host' ? total : 0),
      ['hostSettlementFaceValueCoins'],
      'backpack grants do not settle host income',
    );
    // One entry per prize, so a reader can key the list by prize ID without losing any. An empty
    // list passes.
    check(
      new Set(pity.map(({ prizeId }) => prizeId)).size === pity.length,
      ['pity'],
      'pity prize IDs must be unique',
    );
  });
export type LuckyEggOrder = z.infer<typeof playLuckyEggResponseSchema>;

/**
 * `status` picks the branch. The first two carry `serverTime` at the top level; a finished order
 * has it inside `fulfillment`. Only `not_found` comes without an order ID, so narrow on the status
 * before reading one.
 */
export const getLuckyEggOrderResponseSchema = z.discriminatedUnion('status', [
  z.object({ status: z.literal('not_found'), serverTime: utcDateTimeSchema }),
  z.object({ status: z.literal('processing'), orderId: luckyEggKeySchema, serverTime: utcDateTimeSchema }),
  playLuckyEggResponseSchema,
]);
export type GetLuckyEggOrderResponse = z.infer<typeof getLuckyEggOrderResponseSchema>;

export const listLuckyEggOrdersQuerySchema = listSummonOrdersQuerySchema;

/**
 * The cursor joins the creation time with the order ID, so orders created at the same moment can
 * still be told apart. One order that breaks a consistency rule fails the whole page, not just its
 * own item.
 */
export const listLuckyEggOrdersResponseSchema = z.object({
  items: z.array(playLuckyEggResponseSchema).max(50),
  nextCursor: z.object({ createdAt: utcDateTimeSchema, orderId: luckyEggKeySchema }).nullable(),
});
export type ListLuckyEggOrdersResponse = z.infer<typeof listLuckyEggOrdersResponseSchema>;

/**
 * A closed list: an error reply with a code that is not named here does not parse, so a new code
 * must be added before replies that use it can be read.
 */
export const luckyEggErrorCodeSchema = z.enum([
  'CONFIG_CHANGED',
  'GAME_DISABLED',
  'INSUFFICIENT_BALANCE',
  'GAME_IN_FLIGHT',
  'ROOM_NOT_OPEN',
  'LIVE_SESSION_NOT_ACTIVE',
  'SENDER_IS_HOST',
  'SENDER_NOT_ALLOWED',
  'SENDER_BANNED',
  'GIFT_NOT_FOUND',
  'GIFT_INACTIVE',
  'PRIZE_POOL_UNAVAILABLE',
  'IDEMPOTENCY_CONFLICT',
  'RATE_LIMITED',
  'INVALID_DISPLAY_USER_ID',
]);
export type LuckyEggErrorCode = z.infer<typeof luckyEggErrorCodeSchema>;
export const luckyEggErrorResponseSchema = z.object({
  code: luckyEggErrorCodeSchema,
  message: z.string().min(1),
});
