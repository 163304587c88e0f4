/*
 * Connects the tarot endpoints to the quota, the deck and the pack orders. Each handler finds the
 * signed-in person, reads the request through a schema where it has input, lets the other modules
 * do the work, and replies through a response schema. A client can reserve a usage operation first
 * and then name it when asking for a reading.
 */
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
import { checkUsage, quotaOf, releaseUsage, reserveUsage } from './credits';
import { drawReading } from './deck';
import { buyPack, packOrdersOf } from './orders';
import { shop } from './shop';

/**
 * An unknown or absent locale becomes English instead of failing the request; a bad spread or
 * topic does fail it.
 */
const readingRequestSchema = z.object({
  conversationId: z.uuid(),
  locale: translationLanguageSchema.catch('en'),
  spreadId: chatTarotSpreadIdSchema,
  topicId: chatTarotTopicIdSchema,
  tarotUsageOperationId: z.string().optional(),
});

export default function chatTarot({ api, store, signedIn }: Sandbox) {
  api.get('/chat/tarot/quota', (c) => reply(c, tarotQuotaResponseSchema, quotaOf(store, signedIn(c).id)));

  api.post('/chat/tarot/readings', async (c) => {
    const { id } = signedIn(c);
    // What remains after taking out the operation and the locale is the conversation, spread and
    // topic, which are the three values a reservation is compared by.
    const { tarotUsageOperationId: operationId, locale, ...question } = await read(c, readingRequestSchema);
    // The check only looks: drawing doesn't commit the reservation. Without an operation id, the
    // cards are drawn with no look at the quota.
    if (operationId) checkUsage(store, id, { operationId, ...question });
    const reading = drawReading(question.spreadId, locale);
    return reply(c, chatTarotReadingCreateResponseSchema, { reading });
  });

  api.post('/chat/tarot/usage-operations', async (c) => {
    const { id } = signedIn(c);
    const request = await read(c, createTarotUsageOperationRequestSchema);
    return reply(c, createTarotUsageOperationResponseSchema, reserveUsage(store, id, request));
  });

  api.post('/chat/tarot/usage-operations/:id/release', async (c) => {
    const { id } = signedIn(c);
    // The body is read only to be validated; the operation comes from the path.
    await read(c, releaseTarotUsageOperationRequestSchema);
    return reply(c, releaseTarotUsageOperationResponseSchema, releaseUsage(store, id, c.req.param('id')));
  });

  api.get('/chat/tarot/credit-packs', (c) =>
    reply(c, tarotCreditPackListResponseSchema, {
      packs: store.get(shop).packs,
      walletSnapshot: walletOf(store, signedIn(c)),
    }),
  );

  api.post('/chat/tarot/pack-orders', async (c) => {
    const person = signedIn(c);
    // The body is read and validated before `buyPack` runs, so a malformed request can't cost
    // coins.
    const { purchase, isReplay } = buyPack(store, person, await read(c, createTarotPackOrderRequestSchema));
    const { packCode, packVersion, paymentMethod, coinAmount, creditQuantity } = purchase.pack;
    // The quota and the wallet are read after the purchase, so the reply already shows the new
    // readings and the coins spent. A replay gets the current values too, not those of the first
    // reply.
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
    const { usageStatus, limit, cursor, includeDisplayOrderNo } = readQuery(
      c,
      listTarotPackOrdersQuerySchema,
    );
    // Filtered before the page is cut, so the cursor counts only orders with this usage status.
    const orders = packOrdersOf(store, signedIn(c).id).filter((order) => order.usageStatus === usageStatus);
    // The cursor is an offset written as text. With 25 orders and a limit of 10, the replies carry
    // "10", then "20", then null.
    const from = Number(cursor ?? 0);
    const hasMore = from + limit < orders.length;
    // The display number is taken out of each order and put back only on request; spreading a
    // false value adds no field.
    return reply(c, listTarotPackOrdersResponseSchema, {
      orders: orders.slice(from, from + limit).map(({ displayOrderNo, ...order }) => ({
        ...order,
        ...(includeDisplayOrderNo && { displayOrderNo }),
      })),
      nextCursor: hasMore ? String(from + limit) : null,
      hasMore,
    });
  });
}
