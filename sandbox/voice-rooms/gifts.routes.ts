/*
 * Takes gifts to a room over HTTP and looks up earlier ones by their idempotency key. Both routes
 * find the room first and leave the rules to the gift functions, so a client that lost the answer
 * to a gift can ask whether it was booked.
 */
import {
  getGiftOrderByIdempotencyResponseSchema,
  sendGiftRequestSchema,
  sendGiftResponseSchema,
} from '@orlavo/shared-types/live-gift';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import { giftOrderOf, giveGift } from './gifts';
import { knownRoom } from './rooms';

export default function partyGiftRoutes({ api, store, signedIn }: Sandbox) {
  api.post('/voice-rooms/:roomId/gifts', async (c) => {
    const request = await read(c, sendGiftRequestSchema);
    const room = knownRoom(store, c.req.param('roomId'));
    // Without the header the language is undefined, and the sender's own language applies.
    const order = giveGift(store, room, signedIn(c), request, c.req.header('Accept-Language'));
    return reply(c, sendGiftResponseSchema, order);
  });

  api.get('/voice-rooms/:roomId/gift-orders/by-idempotency/:key', (c) => {
    const room = knownRoom(store, c.req.param('roomId'));
    const order = giftOrderOf(store, room, signedIn(c), c.req.param('key'));
    if (!order) throw new Refusal(404, 'GIFT_ORDER_NOT_FOUND', 'Nothing was booked under this key.');
    return reply(c, getGiftOrderByIdempotencyResponseSchema, order);
  });
}
