/*
 * Serves a signed-in person their marketing: the channels they accept, the offers they can see,
 * and the claims and events that change what they see next. Each handler finds the person first,
 * then reads or writes the shelves behind `deliveries`, and answers through a response schema.
 * Lists, lookups and claims start from `itemsFor`, so muted, expired and dismissed offers are gone
 * already. The events route searches the raw `offers` instead.
 */
import {
  MARKETING_CHANNELS,
  marketingChannelSchema,
  marketingContentChannelSchema,
  marketingContentEventResponseSchema,
  marketingContentEventSchema,
  marketingContentListResponseSchema,
  marketingContentLookupResponseSchema,
  marketingInAppClaimRequestSchema,
  marketingInAppClaimResponseSchema,
  marketingPopupClaimRequestSchema,
  marketingPopupClaimResponseSchema,
  marketingPreferencesResponseSchema,
  updateMarketingPreferenceSchema,
} from '@orlavo/shared-types/marketing';
import { z } from 'zod';
import { read, readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import { once } from '../store';
import {
  choose,
  claimNotice,
  claimPopup,
  deliveryOf,
  eventIds,
  itemsFor,
  offers,
  preferenceOf,
} from './deliveries';

export default function marketingRoutes({ api, store, signedIn }: Sandbox) {
  const preferencesOf = (personId: string) => ({
    preferences: MARKETING_CHANNELS.map((channel) => preferenceOf(store, personId, channel)),
  });

  api.get('/marketing/preferences', (c) =>
    reply(c, marketingPreferencesResponseSchema, preferencesOf(signedIn(c).id)),
  );

  api.patch('/marketing/preferences/:channel', async (c) => {
    const { id } = signedIn(c);
    // On failure `safeParse` leaves `data` undefined, so an unknown channel gets this refusal and
    // not a thrown Zod error.
    const channel = marketingChannelSchema.safeParse(c.req.param('channel')).data;
    if (!channel) throw new Refusal(400, 'MARKETING_INVALID_REQUEST', 'No such channel');
    const { enabled, expectedVersion, requestId } = await read(c, updateMarketingPreferenceSchema);
    // The version check belongs inside the callback. A change made with `expectedVersion` 0 leaves
    // version 1, so a repeat of the same request would fail with 409 if it were checked out here.
    await once(store, `marketing-preference:${id}:${requestId}`, () => {
      if (preferenceOf(store, id, channel).version !== expectedVersion)
        throw new Refusal(409, 'MARKETING_VERSION_CONFLICT', 'The preference has changed meanwhile');
      choose(store, id, channel, enabled);
    });
    return reply(c, marketingPreferencesResponseSchema, preferencesOf(id));
  });

  api.get('/marketing/content', (c) => {
    const { id } = signedIn(c);
    const { channel } = readQuery(c, z.object({ channel: marketingContentChannelSchema }));
    const items = itemsFor(store, id).filter((item) => item.channel === channel);
    return reply(c, marketingContentListResponseSchema, { items });
  });

  // An offer that is unknown, muted, expired or dismissed answers `item: null`, not 404.
  api.get('/marketing/content/:deliveryId', (c) => {
    const item = itemsFor(store, signedIn(c).id).find(
      ({ deliveryId }) => deliveryId === c.req.param('deliveryId'),
    );
    return reply(c, marketingContentLookupResponseSchema, { item: item ?? null });
  });

  api.post('/marketing/popup/claim', async (c) => {
    const { id } = signedIn(c);
    // Nullable, so a body of `null` is accepted as a claim that names no open.
    const request = await read(c, marketingPopupClaimRequestSchema.nullable());
    return reply(c, marketingPopupClaimResponseSchema, {
      item: claimPopup(store, id, request?.openId ?? ''),
    });
  });

  api.post('/marketing/in-app/claim', async (c) => {
    const { id } = signedIn(c);
    const { deliveryId, requestId } = await read(c, marketingInAppClaimRequestSchema);
    return reply(c, marketingInAppClaimResponseSchema, {
      item: claimNotice(store, id, deliveryId, requestId),
    });
  });

  api.post('/marketing/content/:deliveryId/events', async (c) => {
    const { id } = signedIn(c);
    const { eventId, type } = await read(c, marketingContentEventSchema);
    // Not `itemsFor`: an event may still come for an offer that has expired, or that this person
    // has muted or dismissed.
    const offer = store.get(offers).find(({ deliveryId }) => deliveryId === c.req.param('deliveryId'));
    if (!offer) throw new Refusal(404, 'MARKETING_NOT_FOUND', 'No such delivery');
    const delivery = deliveryOf(store, id, offer.deliveryId);
    // Must be asked before the id is added, or `recorded` would be false even the first time. A
    // repeated event answers false, and setting its flags again changes nothing.
    const recorded = !delivery.eventIds.has(eventId);
    delivery.eventIds.add(eventId);
    store.get(eventIds).add(eventId);
    if (type === 'click' || type === 'read') delivery.isRead = true;
    // Dismissing hides an offer of the inbox alone. For a popup or a banner the event is noted,
    // but the item stays in the list.
    if (type === 'dismiss' && offer.channel === 'in_app') delivery.isDismissed = true;
    return reply(c, marketingContentEventResponseSchema, { recorded });
  });
}
