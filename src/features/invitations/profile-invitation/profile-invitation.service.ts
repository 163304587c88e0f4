/*
 * Creates a profile invitation on the server. Both the request and the answer go through their
 * schemas, so a mismatch rejects the promise.
 */
import {
  type CreateProfileInvitationRequest,
  createProfileInvitationRequestSchema,
  createProfileInvitationResponseSchema,
} from '@orlavo/shared-types/profile-invitation';
import { apiPost, buildApiUrl } from '@/services/api';

export const createProfileInvitation = async (request: CreateProfileInvitationRequest) =>
  createProfileInvitationResponseSchema.parse(
    await apiPost(buildApiUrl('/profile-invitations'), createProfileInvitationRequestSchema.parse(request)),
  );
