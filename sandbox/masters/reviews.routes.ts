/*
 * Lists a master's reviews, tells whether the viewer may write one, and takes a new one. The rules
 * on orders and duplicates are kept in `reviews`; here the requests are read and the reviewers'
 * names added.
 */
import {
  createReviewRequestSchema,
  createReviewResponseSchema,
  getMasterReviewEligibilityResponseSchema,
  getMasterReviewsResponseSchema,
  listMasterReviewsQuerySchema,
} from '@orlavo/shared-types/review';
import { read, readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { personById } from '../people/people';
import { reviewEligibility, reviewsOf, writeReview } from './reviews';

export default function reviewRoutes({ api, store, signedIn }: Sandbox) {
  api.get('/reviews/masters/:id', (c) => {
    signedIn(c);
    const { limit, sortOrder } = readQuery(c, listMasterReviewsQuerySchema);
    const newestFirst = reviewsOf(store, c.req.param('id'));
    // `reverse` works in place, but on the new array that `reviewsOf` filtered, so the shelf keeps
    // its order. The limit comes after the ordering: ascending with a limit of 2 gives the two
    // oldest.
    const reviews = (sortOrder === 'desc' ? newestFirst : newestFirst.reverse())
      .slice(0, limit)
      .map((review) => {
        // Looked up at each request, since a review holds just the user's id.
        const by = personById(store, review.userId);
        return { ...review, reviewerDisplayName: by?.name ?? null, reviewerAvatarUrl: by?.avatarUrl };
      });
    return reply(c, getMasterReviewsResponseSchema, { reviews });
  });

  api.get('/reviews/masters/:id/eligibility', (c) =>
    reply(c, getMasterReviewEligibilityResponseSchema, {
      eligibility: reviewEligibility(store, signedIn(c).id, c.req.param('id')),
    }),
  );

  api.post('/reviews', async (c) => {
    const { id } = signedIn(c);
    const review = writeReview(store, id, await read(c, createReviewRequestSchema));
    return reply(c, createReviewResponseSchema, { review });
  });
}
