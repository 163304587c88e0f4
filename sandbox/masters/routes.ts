/*
 * Shows masters to those who look for one: two paged lists, a detail page, order figures, and the
 * profile of a live host. Both lists share `list`, which drops the masters that don't suit the
 * viewer before it cuts a page. Single masters come through `knownMaster`, so one who isn't
 * approved is a 404, while the host profile works for any known person.
 */
import {
  getLiveRoomHostProfileResponseSchema,
  getMasterDetailResponseSchema,
  getMasterOrderReviewStatsResponseSchema,
  listAvailableMastersQuerySchema,
  listAvailableMastersResponseSchema,
} from '@orlavo/shared-types/master';
import type { Context } from 'hono';
import { z } from 'zod';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { followStatsOf } from '../follows/follows';
import { personById } from '../people/people';
import { interactionState } from '../safety/blocks';
import type { Master } from './master';
import { approvedMasters, knownMaster, masterOfPerson, mastersForNewcomers } from './masters';
import { orderCountsOf } from './served';
import { summaryOf } from './summary';

/**
 * `stringbool` reads the text "false" as false; a plain coercion would make it true, as a string
 * that isn't empty.
 */
const listQuerySchema = listAvailableMastersQuerySchema.extend({ isDomestic: z.stringbool().default(false) });

export default function masterRoutes({ api, store, signedIn }: Sandbox) {
  function list(c: Context, masters: Master[]) {
    const viewer = signedIn(c);
    const { limit, offset, isDomestic } = readQuery(c, listQuerySchema);
    // Drops the opposite scope and keeps the rest: a domestic search leaves out `overseas`, any
    // other leaves out `china`.
    const all = masters
      .filter(({ serviceScope }) => serviceScope !== (isDomestic ? 'overseas' : 'china'))
      .filter(({ userId }) => interactionState(store, viewer.id, userId) === 'none');
    // Both filters have run by now, so pages are full and hidden masters don't count. With 40
    // left, offset 20 and limit 20, 40 < 40 fails, and `nextOffset` is null.
    const hasMore = offset + limit < all.length;
    return reply(c, listAvailableMastersResponseSchema, {
      masters: all.slice(offset, offset + limit).map((master) => summaryOf(store, master)),
      hasMore,
      nextOffset: hasMore ? offset + limit : null,
    });
  }

  api.get('/master/available', (c) => list(c, approvedMasters(store)));
  api.get('/master/newcomer-featured', (c) => list(c, mastersForNewcomers(store)));

  api.get('/master/:id/detail', (c) => {
    const viewer = signedIn(c);
    const master = summaryOf(store, knownMaster(store, c.req.param('id')));
    const person = personById(store, master.userId);
    // Unlike in the lists, a state other than `none` doesn't hide the master here. It is passed
    // on, and turns off both ways to start a consultation.
    const state = interactionState(store, viewer.id, master.userId);
    // The rating goes out as a number and as text with one decimal, 5 as "5.0"; both are null
    // without ratings.
    return reply(c, getMasterDetailResponseSchema, {
      master: {
        ...master,
        gender: person?.gender ?? null,
        nationality: person?.nationality ?? null,
        followerCount: followStatsOf(store, master.userId).followerCount,
        rating: master.ratingAvg,
        ratingDisplay: master.ratingAvg?.toFixed(1) ?? null,
        interactionState: state,
        canStartTextChat: state === 'none',
        canStartVoiceCall: state === 'none',
      },
    });
  });

  api.get('/master/:id/order-review-stats', (c) => {
    signedIn(c);
    const master = knownMaster(store, c.req.param('id'));
    return reply(c, getMasterOrderReviewStatsResponseSchema, {
      stats: {
        orderCount: orderCountsOf(store, master).all,
        professionalExperience: master.professionalExperience,
      },
    });
  });

  api.get('/master/live-hosts/:userId/profile', (c) => {
    signedIn(c);
    const host = personById(store, c.req.param('userId'));
    // Until approval the host goes by their own name, not by the one they applied with.
    const master = host?.masterStatus === 'approved' ? masterOfPerson(store, host.id) : undefined;
    return reply(c, getLiveRoomHostProfileResponseSchema, {
      profile: host
        ? { ...host, displayName: master?.displayName ?? host.name, ...followStatsOf(store, host.id) }
        : null,
    });
  });
}
