/*
 * Lets a flow act on marketing from outside the API: offer, withdraw, mute, and read back the
 * events. The switches write to the same shelves that the routes read, so their effect shows in
 * the next request.
 */
import type { MarketingChannel } from '@orlavo/shared-types/marketing';
import type { Sandbox } from '../domain';
import { knownPerson } from '../people/people';
import { choose, eventIds, offers } from './deliveries';
import { type OfferTerms, offerOf } from './seed';
import { listeners, tell } from './updates';

export default function marketingSwitches({ store, clock }: Sandbox) {
  return {
    /** To everybody. Open windows hear at once of a popup and of an item for the inbox. */
    offerMarketing(channel: MarketingChannel, deliveryId: string, terms: OfferTerms = {}) {
      // Pushed before anybody is told, so that a client that asks at once finds the offer.
      store.get(offers).push(offerOf(store, channel, deliveryId, terms));
      if (channel === 'popup' || channel === 'in_app')
        for (const socket of store.get(listeners)) tell(socket, { type: 'content_available', channel });
    },
    /** Tells nobody. */
    withdrawMarketing(deliveryId: string) {
      // An expiry 1 ms in the past fails the test in `itemsFor`. The offer stays on the shelf, so
      // late events still find it.
      for (const offer of store.get(offers))
        if (offer.deliveryId === deliveryId) offer.expiresAt = clock.iso(-1);
    },
    /** As on another device. */
    muteMarketing(phoneNumber: string, channel: MarketingChannel) {
      choose(store, knownPerson(store, phoneNumber).id, channel, false);
    },
    marketingEvents: () => [...store.get(eventIds)],
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof marketingSwitches> {}
}
