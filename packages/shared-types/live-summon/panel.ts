/*
 * Describes the game as a room shows it: prizes with their chances, prices, the latest result and
 * the progress towards a certain prize. An enabled panel obeys the same rules across rows as the
 * operators' config, with whole gift snapshots in place of gift ids. The order schemas borrow the
 * announcement, pity state, settlement basis and presentation from here, so a change to those
 * reaches finished orders as well.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';
import { liveSummonTierConfigSchema, liveSummonTitleSchema, liveSummonWeightSchema } from './config';
import { liveSummonGiftSnapshotSchema } from './gift';
import { LIVE_SUMMON_DRAW_COUNTS, requireAllDrawCounts, requireUnique, requireWeightTotal } from './rules';

/** The host is credited what the delivered gifts cost in the catalog. */
export const LIVE_SUMMON_SETTLEMENT_BASIS = 'catalog_face_value';
export const liveSummonSettlementBasisSchema = z.literal(LIVE_SUMMON_SETTLEMENT_BASIS);

/** The client can hold the result back until the gifts are due. */
export const liveSummonResultPresentationSchema = z.literal('deferred');

/**
 * Progress may equal the threshold: 10 of 10 passes, 11 of 10 does not.
 */
const isWithinThreshold = ({ progress, threshold }: { progress: number; threshold: number }) =>
  progress <= threshold;
const PITY_RULE = { path: ['progress'], message: 'pity progress cannot exceed its threshold' };
/**
 * Goes into two shapes: the panel's, which has a label and sits within its prize, and the order's,
 * which names its prize by id.
 */
const pityCounts = { progress: countSchema, threshold: positiveIntSchema };

const liveSummonPityProgressSchema = z
  .object({ ...pityCounts, label: trimmedText(1, 32) })
  .refine(isWithinThreshold, PITY_RULE);

/** How close a draw has come to a prize that comes for certain. */
export const liveSummonPityStateSchema = z
  .object({ ...pityCounts, prizeId: trimmedText() })
  .refine(isWithinThreshold, PITY_RULE);

const liveSummonPanelPrizeSchema = z.object({
  prizeId: trimmedText(),
  gift: liveSummonGiftSnapshotSchema,
  probabilityBps: liveSummonWeightSchema,
  pity: liveSummonPityProgressSchema.nullable(),
});
export type LiveSummonPanelPrize = z.infer<typeof liveSummonPanelPrizeSchema>;

/** The room's latest result. */
export const liveSummonAnnouncementSchema = z.object({
  orderId: trimmedText(),
  createdAt: utcDateTimeSchema,
  gift: liveSummonGiftSnapshotSchema,
  quantity: z.int().min(1).max(50),
});
export type LiveSummonAnnouncement = z.infer<typeof liveSummonAnnouncementSchema>;

const enabledPanelSchema = z
  .object({
    enabled: z.literal(true),
    configId: trimmedText(),
    configVersion: positiveIntSchema,
    title: liveSummonTitleSchema,
    settlementBasis: liveSummonSettlementBasisSchema,
    /** Goes with every draw. */
    arrowGift: liveSummonGiftSnapshotSchema.nullable(),
    latestResult: liveSummonAnnouncementSchema.nullish(),
    resultPresentation: liveSummonResultPresentationSchema.optional(),
    prizes: z.array(liveSummonPanelPrizeSchema).min(1).max(20),
    tiers: z.array(liveSummonTierConfigSchema).length(LIVE_SUMMON_DRAW_COUNTS.length),
  })
  .superRefine(({ prizes, tiers }, context) => {
    // Two rows may not share a prize id, nor may two prizes hold the same gift.
    const prizeIds = prizes.map(({ prizeId }) => prizeId);
    const giftIds = prizes.map(({ gift }) => gift.giftId);
    requireUnique(context, prizeIds, 'prizes', 'prizeId values must be unique');
    requireUnique(context, giftIds, 'prizes', 'catalog giftId values must be unique');
    // The chances shown must add up to the full total, so a panel cannot leave a prize out without
    // shifting its share to others.
    requireWeightTotal(
      context,
      prizes.map(({ probabilityBps }) => probabilityBps),
    );
    requireAllDrawCounts(context, tiers);
  });

/**
 * The panel of a game that is off is strict and holds nothing but `enabled`; even a title makes it
 * invalid.
 */
export const liveSummonPanelResponseSchema = z.discriminatedUnion('enabled', [
  z.strictObject({ enabled: z.literal(false) }),
  enabledPanelSchema,
]);
export type LiveSummonPanelResponse = z.infer<typeof liveSummonPanelResponseSchema>;
/**
 * The branch with the content, for code that has already checked `enabled`.
 */
export type EnabledLiveSummonPanel = z.infer<typeof enabledPanelSchema>;
