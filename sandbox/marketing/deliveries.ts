import type {
  MarketingChannel,
  MarketingContentItem,
  MarketingPreference,
} from '@orlavo/shared-types/marketing';
import { liveliness } from '../cast/lively';
import { DAY_MS } from '../clock';
import { type Store, shelf } from '../store';
import { firstOffers } from './seed';

/** What is offered, to everybody alike. Flows meet no offer that they haven't asked for. */
export const offers = shelf((store): MarketingContentItem[] =>
  store.get(liveliness).isLively ? firstOffers(store) : [],
);

/** The ids of all events that came back, in their order. */
export const eventIds = shelf(() => new Set<string>());

/** What one person has done with one offer. */
interface Delivery {
  isRead?: boolean;
  isDismissed?: boolean;
  /** The request that got it as a notice, or the app open that got it as a popup. */
  claim?: { by: string; at: number };
  eventIds: Set<string>;
}

const deliveries = shelf(() => new Map<string, Delivery>());
const choices = shelf(() => new Map<string, MarketingPreference>());

export function deliveryOf(store: Store, personId: string, deliveryId: string): Delivery {
  const key = `${personId}:${deliveryId}`;
  const delivery = store.get(deliveries).get(key) ?? { eventIds: new Set() };
  store.get(deliveries).set(key, delivery);
  return delivery;
}

export const preferenceOf = (
  store: Store,
  personId: string,
  channel: MarketingChannel,
): MarketingPreference =>
  store.get(choices).get(`${personId}:${channel}`) ?? { channel, enabled: true, version: 0, updatedAt: null };

export function choose(store: Store, personId: string, channel: MarketingChannel, enabled: boolean) {
  const version = preferenceOf(store, personId, channel).version + 1;
  store
    .get(choices)
    .set(`${personId}:${channel}`, { channel, enabled, version, updatedAt: store.clock.iso() });
}

/** What is on offer to this person now, the newest first. */
export const itemsFor = (store: Store, personId: string): MarketingContentItem[] =>
  store
    .get(offers)
    .filter(({ channel }) => preferenceOf(store, personId, channel).enabled)
    .filter(({ expiresAt }) => !expiresAt || Date.parse(expiresAt) > store.clock.now())
    .flatMap((offer) => {
      const { isRead = false, isDismissed, claim } = deliveryOf(store, personId, offer.deliveryId);
      const inAppNoticeEligible = Boolean(offer.inAppNoticeEligible) && !claim && !isRead;
      return isDismissed ? [] : [{ ...offer, isRead, inAppNoticeEligible }];
    })
    .reverse();

/** The next popup that this open of the app hasn't had, and whose frequency allows it. */
export function claimPopup(store: Store, personId: string, openId: string): MarketingContentItem | null {
  const now = store.clock.now();
  const item = itemsFor(store, personId).find(({ channel, deliveryId, popupFrequency = 'once' }) => {
    if (channel !== 'popup') return false;
    const { claim } = deliveryOf(store, personId, deliveryId);
    if (!claim) return true;
    const isDue = { once: false, daily: now - claim.at >= DAY_MS, every_open: true }[popupFrequency];
    return isDue && claim.by !== openId;
  });
  if (!item) return null;
  deliveryOf(store, personId, item.deliveryId).claim = { by: openId, at: now };
  const isRepeated = item.popupFrequency === 'daily' || item.popupFrequency === 'every_open';
  return isRepeated ? { ...item, popupPresentationId: `${item.deliveryId}@${openId}` } : item;
}

/** One request gets the notice, however often it is repeated. */
export function claimNotice(store: Store, personId: string, deliveryId: string, requestId: string) {
  const item = itemsFor(store, personId).find(
    (each) => each.channel === 'in_app' && each.deliveryId === deliveryId,
  );
  if (!item) return null;
  const delivery = deliveryOf(store, personId, deliveryId);
  if (item.inAppNoticeEligible) delivery.claim = { by: requestId, at: store.clock.now() };
  return delivery.claim?.by === requestId ? item : null;
}
