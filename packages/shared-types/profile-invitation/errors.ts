/*
 * Pairs each invitation error code with one status and checks that an error body keeps the pair.
 * Both enums are derived from the table, so a new entry there is enough.
 */
import { z } from 'zod';
import { nonEmptyTextSchema } from '../common';

export const PROFILE_INVITATION_ERROR_STATUSES = {
  PROFILE_INVITATION_INVALID: 'invalid',
  PROFILE_INVITATION_EXPIRED: 'expired',
  PROFILE_INVITATION_REVOKED: 'revoked',
  PROFILE_INVITATION_LIMIT_REACHED: 'limit_reached',
  PROFILE_INVITATION_OWNER_UNAVAILABLE: 'owner_unavailable',
  PROFILE_INVITATION_SUBMISSION_CONFLICT: 'submission_conflict',
  PROFILE_INVITATION_UPLOAD_INVALID: 'upload_invalid',
  PROFILE_INVITATION_CONFIGURATION_UNAVAILABLE: 'configuration_unavailable',
} as const;

type Code = keyof typeof PROFILE_INVITATION_ERROR_STATUSES;

/**
 * `Object.keys` is typed as `string[]`; the cast restores the literal codes that the lookup below
 * needs.
 */
export const profileInvitationBusinessErrorCodeSchema = z.enum(
  Object.keys(PROFILE_INVITATION_ERROR_STATUSES) as Code[],
);

/**
 * Each field can be valid while the pair is wrong: `PROFILE_INVITATION_EXPIRED` with `revoked` is
 * refused.
 */
export const profileInvitationBusinessErrorSchema = z
  .object({
    code: profileInvitationBusinessErrorCodeSchema,
    status: z.enum(Object.values(PROFILE_INVITATION_ERROR_STATUSES)),
    message: nonEmptyTextSchema,
  })
  .refine(({ code, status }) => PROFILE_INVITATION_ERROR_STATUSES[code] === status);
