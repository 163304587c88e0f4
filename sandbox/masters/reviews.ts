/*
 * Keeps the reviews and decides who may write one. A review belongs to one served order, and an
 * order takes one review, so a customer with two orders may write twice. `reviewEligibility` finds
 * an order that is still open for a review, and `writeReview` checks the named order again before
 * it stores anything.
 */
import type { CreateReviewRequest, Review, ReviewEligibility } from '@orlavo/shared-types/review';
import { DAY_MS } from '../clock';
import { newId } from '../people/people';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';
import type { Master } from './master';
import { masterById } from './masters';
import { REVIEWS } from './review-seed';
import { served } from './served';

/** The newest first. */
const reviews = shelf((store): Review[] =>
  Object.entries(REVIEWS).flatMap(([masterId, written]) =>
    written.map(([by, rating, comment], index) => {
      // Two days old, then six more for each place: 2, 8 and 14 days. The dates thus fall in the
      // order in which the seed is written.
      const createdAt = store.clock.iso(-(2 + index * 6) * DAY_MS);
      return {
        id: `${masterId}-review-${index + 1}`,
        masterId,
        userId: by.id,
        masterOrder: `${masterId}-order-${index + 1}`,
        masterChatSessionId: null,
        rating,
        comment,
        status: 'approved',
        createdAt,
        updatedAt: createdAt,
      };
    }),
  ),
);

export const reviewsOf = (store: Store, id: string) =>
  store.get(reviews).filter(({ masterId }) => masterId === id);

export const reviewOfOrder = (store: Store, orderId: string) =>
  store.get(reviews).find(({ masterOrder }) => masterOrder === orderId);

/**
 * Weighs the ratings from before the records by their number, then rounds to one decimal. With no
 * past ratings, 5, 4.5, 5 and 5 make 19.5 / 4 = 4.875, so 4.9. With no ratings at all it is null,
 * not a division by zero.
 */
export function ratingOf(store: Store, { id, past }: Master): number | null {
  const written = reviewsOf(store, id);
  const count = past.ratings + written.length;
  const sum = written.reduce((total, { rating }) => total + rating, past.ratings * past.ratingAvg);
  return count ? Math.round((sum / count) * 10) / 10 : null;
}

const ordersBetween = (store: Store, personId: string, masterId: string) =>
  store.get(served).filter((order) => order.customerId === personId && order.masterId === masterId);

/** With a session, for that text consultation alone. */
export function reviewEligibility(
  store: Store,
  personId: string,
  masterId: string,
  sessionId?: string,
): ReviewEligibility {
  // The common part of each answer; the returns below override what differs.
  const no = {
    masterId,
    canSubmit: false,
    masterOrder: null,
    masterChatSessionId: sessionId ?? null,
    existingReviewId: null,
  };
  if (!masterById(store, masterId)) return { ...no, masterId: null, reason: 'master_not_found' };
  const orders = ordersBetween(store, personId, masterId).filter(
    (order) => !sessionId || order.sessionId === sessionId,
  );
  // The first order without a review is enough, even if others have theirs.
  const open = orders.find(({ orderId }) => !reviewOfOrder(store, orderId));
  if (open) {
    return {
      ...no,
      canSubmit: true,
      reason: 'eligible',
      masterOrder: open.orderId,
      masterChatSessionId: open.sessionId,
    };
  }
  // At this point either all the orders have reviews or there are none. With several, the review
  // of the first order is the one named.
  const existing = orders[0] && reviewOfOrder(store, orders[0].orderId);
  return existing
    ? { ...no, reason: 'already_reviewed', existingReviewId: existing.id }
    : { ...no, reason: 'no_completed_order' };
}

export function writeReview(store: Store, userId: string, request: CreateReviewRequest): Review {
  // Searched among this customer's orders with this master, so another customer's order gets the
  // same 404 as an unknown one.
  const order = ordersBetween(store, userId, request.masterId).find(
    ({ orderId }) => orderId === request.masterOrder,
  );
  if (!order) throw new Refusal(404, 'ORDER_NOT_FOUND', 'There is no such completed order.');
  if (reviewOfOrder(store, order.orderId))
    throw new Refusal(409, 'ALREADY_REVIEWED', 'This order has its review.');
  const createdAt = store.clock.iso();
  // The request is spread first, so that it can't set the author, the session or the status.
  const review: Review = {
    ...request,
    id: newId(),
    userId,
    masterChatSessionId: order.sessionId,
    status: 'approved',
    createdAt,
    updatedAt: createdAt,
  };
  // Put at the front, because readers count on the newest first.
  store.get(reviews).unshift(review);
  return review;
}
