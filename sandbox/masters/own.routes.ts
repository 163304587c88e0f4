/*
 * Handles what people do with their own master record: apply for one, look at it, see its counts,
 * and change its settings and prices. The record is found by the signed-in person, never by an id
 * from the request. Applying and `/master/me` are open to people who aren't approved, while the
 * stats and settings go through `ownMaster`, which refuses them.
 */
import {
  becomeMasterRequestSchema,
  becomeMasterResponseSchema,
  getCurrentMasterResponseSchema,
  getMasterCenterStatsResponseSchema,
  updateMasterPriceSettingsRequestSchema,
  updateMasterServiceSettingsRequestSchema,
} from '@orlavo/shared-types/master';
import type { Context } from 'hono';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { followStatsOf } from '../follows/follows';
import { checkNames, limitBody } from '../limits';
import { checkPictures } from '../media';
import { apply } from './applications';
import type { Master } from './master';
import { masterOfPerson, ownMaster } from './masters';
import { orderCountsOf } from './served';
import { summaryOf } from './summary';

/** Everybody who looks for a master loads what they say of themselves. */
const LARGEST_APPLICATION = 32 * 1024;

export default function ownMasterRoutes({ api, store, signedIn }: Sandbox) {
  // Without a record the answer is `master: null`, not an error.
  const answer = (c: Context, master?: Master) =>
    reply(c, getCurrentMasterResponseSchema, { master: master ? summaryOf(store, master) : null });

  api.post('/master/becomeMaster', limitBody(LARGEST_APPLICATION), async (c) => {
    const application = await read(c, becomeMasterRequestSchema);
    // Names and pictures are checked before `apply`, which writes to the shelf.
    checkNames(application.nickname, application.realName);
    checkPictures(application.idFrontPhoto, application.idBackPhoto, application.certification);
    apply(store, signedIn(c), application);
    return reply(c, becomeMasterResponseSchema, {});
  });

  // `masterOfPerson` and not `ownMaster`, so that applicants who wait or were rejected see their
  // record too.
  api.get('/master/me', (c) => answer(c, masterOfPerson(store, signedIn(c).id)));

  api.get('/master/me/stats', (c) => {
    const master = ownMaster(store, signedIn(c).id);
    const { text, voice } = orderCountsOf(store, master);
    return reply(c, getMasterCenterStatsResponseSchema, {
      stats: { textOrderCount: text, voiceOrderCount: voice, ...followStatsOf(store, master.userId) },
    });
  });

  api.patch('/master/me/service-settings', async (c) => {
    const master = ownMaster(store, signedIn(c).id);
    // Writes straight into the record on the shelf. The body is read in full first, so a bad one
    // changes nothing. Whatever the schema returns is assigned, so a field added to the schema
    // becomes one that masters can set.
    return answer(c, Object.assign(master, await read(c, updateMasterServiceSettingsRequestSchema)));
  });

  api.patch('/master/me/price-settings', async (c) => {
    const master = ownMaster(store, signedIn(c).id);
    return answer(c, Object.assign(master, await read(c, updateMasterPriceSettingsRequestSchema)));
  });
}
