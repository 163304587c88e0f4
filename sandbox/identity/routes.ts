/*
 * Lets the signed-in person read their identity record and submit documents for it. Both routes
 * take the person's id from the session, and the status rules are left to `submitIdentity`.
 */
import {
  identityVerificationResponseSchema,
  submitIdentityVerificationRequestSchema,
} from '@orlavo/shared-types/identity-verification';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { checkPictures } from '../media';
import { identityOf, submitIdentity } from './identities';

export default function identityRoutes({ api, store, signedIn }: Sandbox) {
  api.get('/me/identity-verification', (c) =>
    reply(c, identityVerificationResponseSchema, identityOf(store, signedIn(c).id)),
  );

  api.post('/me/identity-verification/requests', async (c) => {
    const { id } = signedIn(c);
    const documents = await read(c, submitIdentityVerificationRequestSchema);
    // Comes before `submitIdentity`, which stores the record and starts the review.
    checkPictures(documents.idFrontPhotoUrl, documents.idBackPhotoUrl);
    return reply(c, identityVerificationResponseSchema, submitIdentity(store, id, documents));
  });
}
