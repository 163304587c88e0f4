import {
  identityVerificationResponseSchema,
  type SubmitIdentityVerificationRequest,
  submitIdentityVerificationRequestSchema,
} from '@orlavo/shared-types/identity-verification';
import { apiGet, apiPost, buildApiUrl } from '@/services/api';

export const getIdentityVerification = async () =>
  identityVerificationResponseSchema.parse(await apiGet(buildApiUrl('/me/identity-verification')));

export async function submitIdentityVerification(submission: SubmitIdentityVerificationRequest) {
  const body = submitIdentityVerificationRequestSchema.parse(submission);
  return identityVerificationResponseSchema.parse(
    await apiPost(buildApiUrl('/me/identity-verification/requests'), body),
  );
}
