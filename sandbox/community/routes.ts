/*
 * Serves the community poster in two steps: the API tells a signed-in person which poster is
 * current, and the media route draws the picture that its address names.
 */
import {
  communityCurrentQuerySchema,
  communityCurrentResponseSchema,
  communityRegionSchema,
} from '@orlavo/shared-types/community';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { displayOf, drawQrCode, revisions } from './groups';

export default function community({ api, media, store, signedIn }: Sandbox) {
  api.get('/community/current', async (c) => {
    signedIn(c);
    const { region } = readQuery(c, communityCurrentQuerySchema);
    const revision = store.get(revisions)[region];
    // A region whose revision is null answers with a null item, and nothing is drawn.
    const item = revision === null ? null : await displayOf(region, revision);
    return reply(c, communityCurrentResponseSchema, { item });
  });

  // At most nine digits match, so the revision converts to a number exactly.
  media.get('/community/:region/:revision{[0-9]{1,9}}/qr.png', async (c) => {
    const region = communityRegionSchema.safeParse(c.req.param('region')).data;
    if (!region) return c.notFound();
    const picture = await drawQrCode(region, Number(c.req.param('revision')));
    return c.body(new Uint8Array(picture), 200, {
      'content-type': 'image/png',
      'cache-control': 'max-age=3600',
    });
  });
}
