/*
 * Reads and submits the identity verification record over the API, checking each answer against
 * the shared schema. A failed submission is followed by a read, to learn whether the server holds
 * a record after all.
 */
import {
  identityVerificationResponseSchema,
  type SubmitIdentityVerificationRequest,
  submitIdentityVerificationRequestSchema,
} from '@orlavo/shared-types/identity-verification';
import { apiGet, apiPost, buildApiUrl } from '@/services/api';

export const getIdentityVerification = async () =>
  identityVerificationResponseSchema.parse(await apiGet(buildApiUrl('/me/identity-verification')));

export async function submitIdentityVerification(submission: SubmitIdentityVerificationRequest) {
  // Stands outside the `try`, so an invalid submission throws at once, with no request sent and no
  // lookup made.
  const body = submitIdentityVerificationRequestSchema.parse(submission);
  try {
    return identityVerificationResponseSchema.parse(
      await apiPost(buildApiUrl('/me/identity-verification/requests'), body),
    );
  } catch (error) {
    // The papers may have arrived although the answer was lost, now or at an earlier press.
    const record = await getIdentityVerification().catch(() => null);
    // A PENDING record found after a timeout is returned as a success. Any other status, or null
    // from a failed lookup, rethrows the first error and not the lookup's.
    if (record?.status === 'PENDING' || record?.status === 'VERIFIED') return record;
    throw error;
  }
}
