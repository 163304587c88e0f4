/*
 * Puts the egg game on the network: a panel with price and prizes, the purchase, the player's past
 * orders, and a way to claim an order's gifts early. The handlers read the request and leave the
 * rules to the order functions. Orders are looked up for the signed-in person, and the key in the
 * path is the one sent with the purchase, not the order's id.
 */
import {
  getLuckyEggOrderResponseSchema,
  listLuckyEggOrdersQuerySchema,
  listLuckyEggOrdersResponseSchema,
  luckyEggPanelResponseSchema,
  playLuckyEggRequestSchema,
  playLuckyEggResponseSchema,
} from '@orlavo/shared-types/lucky-egg';
import { read, readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { findLiveRoom } from '../live/rooms';
import { mediaUrl } from '../media';
import { Refusal } from '../refusal';
import { eggs, fixedGiftIn, luckyEgg, rulesIn } from './game';
import { assignmentOf, eggOrdersOf, eggOrderUnder, fulfillEggs, latestResultIn, smashEggs } from './orders';

export default function luckyEggRoutes({ api, store, signedIn }: Sandbox) {
  api.get('/live-rooms/:roomId/lucky-egg/panel', (c) => {
    const person = signedIn(c);
    const room = findLiveRoom(store, c.req.param('roomId'));
    // An unknown room and one that has ended both give 404, while a game that is switched off is a
    // normal answer with enabled false.
    if (room?.status !== 'live') throw new Refusal(404, 'NOT_FOUND', 'There is no game in this room.');
    const { isOn, version, singlePriceCoins } = store.get(luckyEgg);
    if (!isOn) return reply(c, luckyEggPanelResponseSchema, { enabled: false });
    const language = c.req.header('Accept-Language');
    return reply(c, luckyEggPanelResponseSchema, {
      enabled: true,
      protocolVersion: 1,
      gameId: 'lucky-egg',
      configId: 'lucky-egg',
      configVersion: version,
      title: 'Lucky Egg',
      iconUrl: mediaUrl('lucky-egg/egg.webp'),
      rules: rulesIn(language),
      singlePriceCoins,
      ...assignmentOf(person),
      fixedGift: fixedGiftIn(language),
      resultPresentation: 'deferred',
      latestResult: latestResultIn(store, room),
      prizes: eggs.prizesFor(store, person, language),
    });
  });

  api.post('/live-rooms/:roomId/lucky-egg', async (c) => {
    const request = await read(c, playLuckyEggRequestSchema);
    const language = c.req.header('Accept-Language');
    const order = smashEggs(store, signedIn(c), c.req.param('roomId'), request, language);
    return reply(c, playLuckyEggResponseSchema, order);
  });

  api.get('/live-rooms/:roomId/lucky-egg/orders', (c) => {
    const { limit, beforeOrderId } = readQuery(c, listLuckyEggOrdersQuerySchema);
    const all = eggOrdersOf(store, signedIn(c), c.req.param('roomId'));
    // Orders run from newest to oldest, and a page starts just after the named one. With five
    // orders, a limit of 2 and the second as cursor, from is 2, the page holds the third and
    // fourth, and the fourth becomes the next cursor. An id that isn't found gives -1 + 1 = 0, the
    // first page.
    const from = beforeOrderId ? all.findIndex(({ orderId }) => orderId === beforeOrderId) + 1 : 0;
    const items = all.slice(from, from + limit);
    const last = items.at(-1);
    const nextCursor =
      last && from + limit < all.length ? { createdAt: last.createdAt, orderId: last.orderId } : null;
    return reply(c, listLuckyEggOrdersResponseSchema, { items, nextCursor });
  });

  api.get('/live-rooms/:roomId/lucky-egg/orders/:key', (c) => {
    const { roomId, key } = c.req.param();
    const order = eggOrderUnder(store, signedIn(c), roomId, key);
    const serverTime = store.clock.iso();
    // A key without an order is an ordinary answer here, so an app can ask whether its purchase
    // went through. The fulfil route below refuses it with 404.
    return reply(c, getLuckyEggOrderResponseSchema, order ?? { status: 'not_found', serverTime });
  });

  api.post('/live-rooms/:roomId/lucky-egg/orders/:key/fulfill', (c) => {
    const { roomId, key } = c.req.param();
    return reply(c, playLuckyEggResponseSchema, fulfillEggs(store, signedIn(c), roomId, key));
  });
}
