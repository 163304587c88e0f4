/*
 * Gives a signed-in user's backpack its HTTP side: listing it, giving something from it in a live
 * room, and looking up such an order by its key. The handlers only take the request apart and
 * shape the answer, while what an item or an order is gets decided by the functions of ./backpack
 * on the shared store.
 */
import {
  gameBackpackResponseSchema,
  getBackpackGiftOrderResponseSchema,
  sendBackpackGiftRequestSchema,
  sendBackpackGiftResponseSchema,
} from '@orlavo/shared-types/game-backpack';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { backpackOrderOf, giveFromBackpack, itemsIn } from './backpack';

export default function backpackRoutes({ api, store, signedIn }: Sandbox) {
  api.get('/game-backpack', (c) => {
    const items = itemsIn(store, signedIn(c), c.req.header('Accept-Language'));
    return reply(c, gameBackpackResponseSchema, { items });
  });

  api.post('/live-rooms/:roomId/game-backpack', async (c) => {
    // The body is read before signedIn runs, so whatever read throws comes ahead of the sign-in
    // check.
    const request = await read(c, sendBackpackGiftRequestSchema);
    const language = c.req.header('Accept-Language');
    const order = giveFromBackpack(store, signedIn(c), c.req.param('roomId'), request, language);
    return reply(c, sendBackpackGiftResponseSchema, order);
  });

  api.get('/live-rooms/:roomId/game-backpack/orders/:key', (c) => {
    const { roomId, key } = c.req.param();
    return reply(c, getBackpackGiftOrderResponseSchema, backpackOrderOf(store, signedIn(c), roomId, key));
  });
}
