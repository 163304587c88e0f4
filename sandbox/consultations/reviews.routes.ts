/*
 * Serves the reviews of text consultations: whether the signed-in person may review one, and the
 * writing of the review. Both routes look the consultation up through ownConsultation, which ties
 * the request to a session of that person, and leave the decision to the reviews module.
 */
import {
  createMasterChatReviewRequestSchema,
  createMasterChatReviewResponseSchema,
  getMasterChatReviewEligibilityResponseSchema,
} from '@orlavo/shared-types/review';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { reviewEligibility, writeReview } from '../masters/reviews';
import { ownConsultation } from './consultations';

export default function consultationReviewRoutes({ api, store, signedIn }: Sandbox) {
  api.get('/reviews/master-chat/:id/eligibility', (c) => {
    const person = signedIn(c);
    const { master, sessionId } = ownConsultation(store, person, c.req.param('id'));
    const eligibility = reviewEligibility(store, person.id, master.id, sessionId);
    return reply(c, getMasterChatReviewEligibilityResponseSchema, { eligibility });
  });

  api.post('/reviews/master-chat', async (c) => {
    const person = signedIn(c);
    const { sessionId, ...words } = await read(c, createMasterChatReviewRequestSchema);
    // The master and the order are taken from the stored consultation, so the request cannot
    // choose whom the review counts for.
    const { master, order } = ownConsultation(store, person, sessionId);
    const review = writeReview(store, person.id, {
      ...words,
      masterId: master.id,
      masterOrder: order?.id ?? '',
    });
    return reply(c, createMasterChatReviewResponseSchema, { review });
  });
}
