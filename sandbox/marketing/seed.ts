/*
 * Builds offers from a few terms, and names the two that a lively sandbox starts with. `offerOf`
 * fills in what the terms leave out, so the first offers and those of the `offerMarketing` switch
 * have the same shape.
 */
import type { MarketingChannel, MarketingContentItem } from '@orlavo/shared-types/marketing';
import { mediaUrl } from '../media';
import type { Store } from '../store';

/**
 * The fields of `content` stand beside the others, all optional, so that a caller can give just a
 * `title`.
 */
export type OfferTerms = Partial<Omit<MarketingContentItem, 'content'> & MarketingContentItem['content']>;

export function offerOf(
  store: Store,
  channel: MarketingChannel,
  deliveryId: string,
  terms: OfferTerms,
): MarketingContentItem {
  // Defaults replace `undefined` alone: `imageUrl: null` gives a banner without a picture.
  const {
    title = 'A gift for two',
    body = 'Invite a friend, and see what the stars say about you both.',
    imageUrl = channel === 'banner' ? mediaUrl('home/banners/points.webp') : null,
    buttonText,
    ...rest
  } = terms;
  // `rest` comes last, so terms such as `jump` or `expiresAt` win over the values above it.
  return {
    deliveryId,
    taskId: deliveryId,
    channel,
    content: { title, body, imageUrl, buttonText },
    jump: { page: 'home', destinationPage: 'invite', fallbackPage: 'home' },
    createdAt: store.clock.iso(),
    expiresAt: null,
    isRead: false,
    ...rest,
  };
}

/** Two in the inbox. Popups and notices come by the switch `offerMarketing`. */
export const firstOffers = (store: Store) => [
  offerOf(store, 'in_app', 'invite-a-friend', { scenario: 'compatibility_invite' }),
  offerOf(store, 'in_app', 'question-of-the-day', {
    scenario: 'daily_draw',
    title: 'One question a day',
    body: 'What is on your mind today? Ask, and let the stars answer.',
    jump: { page: 'home', destinationPage: 'ai', fallbackPage: 'home' },
  }),
];
