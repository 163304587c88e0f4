import type { LiveSummonGiftDelivery, SummonLiveGiftResponse } from '@orlavo/shared-types/live-summon';
import { z } from 'zod';
import { isRecord } from '@/core/is-record';
import { countGifts } from '../reward/won-gifts';
import { allDeliveries } from './drawn-gifts';

/** The message of a live room by which the apps tell each other what was drawn. */
export const LIVE_SUMMON_GIFT_BUSINESS_ID = 'orlavo.live-summon';

const id = z.string().trim().min(1);

export const liveSummonGiftBroadcastSchema = z.strictObject({
  v: z.literal(1),
  kind: z.literal('gifts'),
  orderId: id,
  effects: z
    .array(z.strictObject({ giftOrderId: id, giftId: id, resourceUrl: id }))
    .min(1)
    .max(51),
});
export type LiveSummonGiftBroadcast = z.infer<typeof liveSummonGiftBroadcastSchema>;

/** What the sender's own device plays and announces. */
export interface SummonPlayback extends LiveSummonGiftBroadcast {
  chatMessages: { giftId: string; displayName: string; quantity: number }[];
}

const effectOf = ({ giftOrderId, gift }: LiveSummonGiftDelivery) => ({
  giftOrderId,
  giftId: gift.giftId,
  resourceUrl: gift.animationUrl ?? gift.iconUrl,
});

export const summonGiftEffects = (order: SummonLiveGiftResponse) =>
  allDeliveries(order)
    .map(effectOf)
    .filter(({ resourceUrl }) => resourceUrl.trim() !== '');

/** Null when there is nothing to show. */
export function summonGiftBroadcast(order: SummonLiveGiftResponse): SummonPlayback | null {
  const effects = summonGiftEffects(order);
  if (effects.length === 0) return null;
  const { orderId } = order;
  return {
    ...liveSummonGiftBroadcastSchema.parse({ v: 1, kind: 'gifts', orderId, effects }),
    chatMessages: countGifts(allDeliveries(order)).map(({ gift: { giftId, displayName }, quantity }) => ({
      giftId,
      displayName,
      quantity,
    })),
  };
}

export const encodeLiveSummonGiftBroadcast = ({ v, kind, orderId, effects }: LiveSummonGiftBroadcast) =>
  JSON.stringify(liveSummonGiftBroadcastSchema.parse({ v, kind, orderId, effects }));

function parsed(text: unknown): unknown {
  if (typeof text !== 'string') return text;
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/** Null for every other message, and for one that isn't as it should be: anybody in the room can write them. */
export function decodeLiveSummonGiftBarrage(message: unknown): LiveSummonGiftBroadcast | null {
  if (!isRecord(message)) return null;
  const custom = isRecord(message.customData) ? message.customData : {};
  const businessId = message.businessID ?? message.businessId ?? custom.businessID ?? custom.businessId;
  if (businessId !== LIVE_SUMMON_GIFT_BUSINESS_ID) return null;
  return liveSummonGiftBroadcastSchema.safeParse(parsed(message.data ?? custom.data)).data ?? null;
}
