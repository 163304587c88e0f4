import {
  chatTarotReadingCreateResponseSchema,
  chatTarotSpreadIdSchema,
  chatTarotTopicIdSchema,
} from '@orlavo/shared-types/chat';
import {
  createTarotPackOrderRequestSchema,
  createTarotUsageOperationRequestSchema,
  createTarotUsageOperationResponseSchema,
  listTarotPackOrdersQuerySchema,
  listTarotPackOrdersResponseSchema,
  releaseTarotUsageOperationRequestSchema,
  releaseTarotUsageOperationResponseSchema,
  tarotCreditPackListResponseSchema,
  tarotPackOrderResponseSchema,
  tarotQuotaResponseSchema,
} from '@orlavo/shared-types/tarot';
import { translationLanguageSchema } from '@orlavo/shared-types/translation';
import { z } from 'zod';
import { read, readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { walletOf } from '../wallet/ledger';
import {
  buyPack,
  packOrdersOf,
  quotaOf,
  refuseBilling,
  releaseReading,
  reserveReading,
  shop,
} from './credits';
import { drawReading } from './deck';

const RESERVED_MS = 15 * 60 * 1000;

const readingRequestSchema = z.object({
  conversationId: z.uuid(),
  locale: translationLanguageSchema.catch('en'),
  spreadId: chatTarotSpreadIdSchema,
  topicId: chatTarotTopicIdSchema,
  tarotUsageOperationId: z.string().optional(),
});

export default function chatTarot({ api, store, clock, signedIn }: Sandbox) {
  api.get('/chat/tarot/quota', (c) => reply(c, tarotQuotaResponseSchema, quotaOf(store, signedIn(c).id)));

  api.post('/chat/tarot/readings', async (c) => {
    signedIn(c);
    const { spreadId, locale } = await read(c, readingRequestSchema);
    const reading = drawReading(spreadId, locale);
    return reply(c, chatTarotReadingCreateResponseSchema, { reading });
  });

  api.post('/chat/tarot/usage-operations', async (c) => {
    const { id } = signedIn(c);
    const { operationId } = await read(c, createTarotUsageOperationRequestSchema);
    const { reading, isReplay } = reserveReading(store, id, operationId);
    const quota = quotaOf(store, id);
    return reply(c, createTarotUsageOperationResponseSchema, {
      operationId,
      status: 'reserved',
      reservationExpiresAt: clock.iso(RESERVED_MS),
      allocationSource: reading.source === quota.businessDate ? 'daily' : 'grant',
      quota,
      idempotentReplay: isReplay,
    });
  });

  api.post('/chat/tarot/usage-operations/:id/release', async (c) => {
    const person = signedIn(c);
    await read(c, releaseTarotUsageOperationRequestSchema);
    const operationId = c.req.param('id');
    const reading = releaseReading(store, person.id, operationId);
    if (!reading) throw refuseBilling('TAROT_USAGE_NOT_FOUND');
    if (reading.status === 'committed') throw refuseBilling('TAROT_USAGE_ALREADY_COMMITTED');
    return reply(c, releaseTarotUsageOperationResponseSchema, {
      operationId,
      status: 'released',
      quota: quotaOf(store, person.id),
      idempotentReplay: false,
    });
  });

  api.get('/chat/tarot/credit-packs', (c) =>
    reply(c, tarotCreditPackListResponseSchema, {
      packs: store.get(shop).packs,
      walletSnapshot: walletOf(store, signedIn(c)),
    }),
  );

  api.post('/chat/tarot/pack-orders', async (c) => {
    const person = signedIn(c);
    const { purchase, isReplay } = buyPack(store, person, await read(c, createTarotPackOrderRequestSchema));
    const { packCode, packVersion, paymentMethod, coinAmount, creditQuantity } = purchase.pack;
    return reply(c, tarotPackOrderResponseSchema, {
      purchaseId: purchase.id,
      packCode,
      packVersion,
      paymentMethod,
      status: purchase.status,
      coinAmount,
      creditQuantity,
      createdAt: purchase.createdAt,
      completedAt: purchase.status === 'completed' ? purchase.createdAt : null,
      idempotentReplay: isReplay,
      quota: quotaOf(store, person.id),
      walletSnapshot: walletOf(store, person),
    });
  });

  api.get('/chat/tarot/pack-orders', (c) => {
    const { usageStatus, limit, cursor } = readQuery(c, listTarotPackOrdersQuerySchema);
    const orders = packOrdersOf(store, signedIn(c).id).filter((order) => order.usageStatus === usageStatus);
    const from = Number(cursor ?? 0);
    const hasMore = from + limit < orders.length;
    return reply(c, listTarotPackOrdersResponseSchema, {
      orders: orders.slice(from, from + limit),
      nextCursor: hasMore ? String(from + limit) : null,
      hasMore,
    });
  });
}
