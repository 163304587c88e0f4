/*
 * Describes what a viewer is shown before playing: either a bare note that the game is off, or the
 * full panel with price, prizes, chances and the viewer's group. An enabled panel is checked twice
 * over, for a destination that fits the group and for a sound prize pool, with the same helpers
 * that orders and configs use. The announcement shape defined first serves the panel's latest
 * result and is reused by the order schema.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema, utcDateTimeSchema } from '../common';
import {
  liveSummonGiftSnapshotSchema,
  liveSummonPityConfigSchema,
  liveSummonTitleSchema,
  liveSummonWeightSchema,
} from '../live-summon';
import {
  LUCKY_EGG_GAME_ID,
  luckyEggGroupSchema,
  luckyEggKeySchema,
  luckyEggPriceSchema,
  luckyEggRewardDestinationSchema,
  luckyEggRulesTextSchema,
  refineDestination,
  refinePool,
} from './rules';

/** The room's latest result. */
export const luckyEggAnnouncementSchema = z.object({
  orderId: luckyEggKeySchema,
  createdAt: utcDateTimeSchema,
  gift: liveSummonGiftSnapshotSchema,
  quantity: z.int().min(1).max(10),
});
export type LuckyEggAnnouncement = z.infer<typeof luckyEggAnnouncementSchema>;

/**
 * Progress may reach the threshold but not pass it: with a threshold of 50, progress 50 is
 * accepted and 51 is not. A prize without pity has null here and skips the test.
 */
const panelPrizeSchema = z
  .object({
    prizeId: luckyEggKeySchema,
    gift: liveSummonGiftSnapshotSchema,
    probabilityBps: liveSummonWeightSchema,
    pity: liveSummonPityConfigSchema.extend({ progress: countSchema }).nullable(),
  })
  .refine(({ pity }) => !pity || pity.progress <= pity.threshold, {
    path: ['pity', 'progress'],
    message: 'pity exceeds threshold',
  });
export type LuckyEggPanelPrize = z.infer<typeof panelPrizeSchema>;

/**
 * The literals pin what a reader of this schema can handle. A panel with another protocol version
 * or another way of presenting results fails to parse instead of being half understood.
 */
const enabledPanelSchema = z
  .object({
    enabled: z.literal(true),
    protocolVersion: z.literal(1),
    gameId: z.literal(LUCKY_EGG_GAME_ID),
    configId: luckyEggKeySchema,
    configVersion: positiveIntSchema,
    title: liveSummonTitleSchema,
    iconUrl: z.url(),
    rules: luckyEggRulesTextSchema,
    singlePriceCoins: luckyEggPriceSchema,
    group: luckyEggGroupSchema,
    rewardDestination: luckyEggRewardDestinationSchema,
    /** Comes with every egg. */
    fixedGift: liveSummonGiftSnapshotSchema.nullable(),
    resultPresentation: z.literal('deferred'),
    latestResult: luckyEggAnnouncementSchema.nullable(),
    prizes: z.array(panelPrizeSchema).min(1).max(20),
  })
  .superRefine((panel, context) => {
    refineDestination(panel, context);
    // The panel nests the gift ID inside the gift and calls the chance `probabilityBps`, so each
    // prize is flattened into the shape `refinePool` expects. The chances shown must therefore add
    // up to the full 10,000, just like the configured weights.
    refinePool(
      panel.prizes.map(({ prizeId, gift, probabilityBps }) => ({
        prizeId,
        giftId: gift.giftId,
        weight: probabilityBps,
      })),
      context,
    );
  });
export type EnabledLuckyEggPanel = z.infer<typeof enabledPanelSchema>;

/**
 * `enabled` decides the branch. When it is false no other field is required, and extra ones are
 * dropped by the parse, so narrow on it before reading prizes or price.
 */
export const luckyEggPanelResponseSchema = z.discriminatedUnion('enabled', [
  z.object({ enabled: z.literal(false) }),
  enabledPanelSchema,
]);
export type LuckyEggPanelResponse = z.infer<typeof luckyEggPanelResponseSchema>;
