/*
 * Opens the summon game to the apps: a panel, the draw itself, the sender's history, a look-up by
 * key and an early delivery. The handlers find out who is asking, read the request and leave the
 * rules to the orders, then shape the reply by the shared schemas. Besides these, a listener on
 * the hub's custom messages checks that gifts announced by an app were really drawn by its user.
 */
import {
  getSummonOrderByIdempotencyResponseSchema,
  listSummonOrdersQuerySchema,
  listSummonOrdersResponseSchema,
  liveSummonPanelResponseSchema,
  summonLiveGiftRequestSchema,
  summonLiveGiftResponseSchema,
} from '@orlavo/shared-types/live-summon';
import { z } from 'zod';
import { read, readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { findLiveRoom } from '../live/rooms';
import { customMessageOffered } from '../live-hub/room';
import { forbidden } from '../relay/refusal';
import { deliverNow, holdsBack, mayTellOf, ordersOf, orderUnder, summon } from './orders';
import { arrowGiftIn, CONFIG, TIERS, wishes } from './pool';

/**
 * Marks the custom messages that tell of drawn gifts.
 */
const GIFTS_MESSAGE = 'orlavo.live-summon';
const giftsToldSchema = z.object({
  orderId: z.string(),
  effects: z.array(z.object({ giftOrderId: z.string(), giftId: z.string() })),
});

/**
 * Text that is no JSON and JSON of another shape end in the same refusal, so the listener has one
 * kind of error to pass on.
 */
function readGiftsTold(text: string) {
  try {
    return giftsToldSchema.parse(JSON.parse(text));
  } catch {
    throw forbidden('This message says nothing about gifts');
  }
}

export default function liveSummonRoutes({ api, store, signedIn }: Sandbox) {
  // The others' apps play whatever the message names, and dear gifts cover the room with their films.
  customMessageOffered.on(store, ({ room: { record: room }, sender, businessID, data }) => {
    // Custom messages of other kinds are none of this listener's business and pass.
    if (businessID !== GIFTS_MESSAGE) return;
    // Sender and room come from the hub and are spread last, so the text of a message cannot set
    // them. `record` must be the room object that the order holds, as `mayTellOf` compares the two
    // directly.
    if (!mayTellOf(store, { ...readGiftsTold(data), sender, room }))
      throw forbidden('These gifts were not drawn here');
  });

  api.get('/live-rooms/:roomId/summon/panel', (c) => {
    const person = signedIn(c);
    const room = findLiveRoom(store, c.req.param('roomId'));
    // A room that is unknown and one that is not live get the same answer, a panel switched off,
    // instead of an error.
    if (room?.status !== 'live') return reply(c, liveSummonPanelResponseSchema, { enabled: false });
    const language = c.req.header('Accept-Language');
    // The latest result is the asker's own in this room, or null before their first draw.
    // `resultPresentation` is left out altogether where results are not held back.
    return reply(c, liveSummonPanelResponseSchema, {
      enabled: true,
      ...CONFIG,
      settlementBasis: 'catalog_face_value',
      arrowGift: arrowGiftIn(language),
      latestResult: ordersOf(store, person, room.roomId)[0]?.announcement ?? null,
      ...(holdsBack(room) && { resultPresentation: 'deferred' }),
      prizes: wishes.prizesFor(store, person, language),
      tiers: TIERS,
    });
  });

  api.post('/live-rooms/:roomId/summon', async (c) => {
    const request = await read(c, summonLiveGiftRequestSchema);
    // Undefined without the header; the gift look-ups take that too.
    const language = c.req.header('Accept-Language');
    const order = summon(store, signedIn(c), c.req.param('roomId'), request, language);
    return reply(c, summonLiveGiftResponseSchema, order);
  });

  api.get('/live-rooms/:roomId/summon/orders', (c) => {
    const { limit, beforeOrderId } = readQuery(c, listSummonOrdersQuerySchema);
    const all = ordersOf(store, signedIn(c), c.req.param('roomId'));
    // The list is newest first, so a page starts just after the order named: found at index 9, it
    // starts at 10. An id that is not found gives -1 + 1 = 0, the first page again.
    const from = beforeOrderId ? all.findIndex(({ orderId }) => orderId === beforeOrderId) + 1 : 0;
    const items = all.slice(from, from + limit);
    const last = items.at(-1);
    // A cursor is given just when something follows. With 20 orders and a limit of 10, the second
    // page has 10 + 10 < 20 false and ends the list, so no empty page comes after it.
    return reply(c, listSummonOrdersResponseSchema, {
      items,
      nextCursor:
        last && from + limit < all.length ? { createdAt: last.createdAt, orderId: last.orderId } : null,
    });
  });

  // A key without an order is answered with 'not_found' in the body and not with an error, so a
  // client can ask whether its draw went through.
  api.get('/live-rooms/:roomId/summon/orders/:key', (c) => {
    const { roomId, key } = c.req.param();
    const order = orderUnder(store, signedIn(c), roomId, key);
    const serverTime = store.clock.iso();
    return reply(c, getSummonOrderByIdempotencyResponseSchema, order ?? { status: 'not_found', serverTime });
  });

  // Unlike the look-up, this throws a 404 for an unknown key. Asking again is harmless: the gifts
  // are given once.
  api.post('/live-rooms/:roomId/summon/orders/:key/deliver', (c) => {
    const { roomId, key } = c.req.param();
    return reply(c, summonLiveGiftResponseSchema, deliverNow(store, signedIn(c), roomId, key));
  });
}
