/*
 * Serves the live gift catalogue to a signed-in person, with the gifts' names in the language of
 * the `Accept-Language` header.
 */
import { liveGiftCatalogResponseSchema } from '@orlavo/shared-types/live-gift';
import { reply } from '../contract';
import type { Sandbox } from '../domain';
import { liveGiftsIn } from './catalog';

export default function liveGiftRoutes({ api, signedIn }: Sandbox) {
  api.get('/live-gifts/catalog', (c) => {
    signedIn(c);
    return reply(c, liveGiftCatalogResponseSchema, { gifts: liveGiftsIn(c.req.header('Accept-Language')) });
  });
}
