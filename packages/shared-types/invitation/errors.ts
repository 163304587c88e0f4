/*
 * Describes the ways in which using an invitation code can be refused. Each error pairs a code
 * with one status and a message, and the union picks its member by the code.
 */
import { z } from 'zod';
import { trimmedText } from '../common';

export const invitationBusinessErrorCodeSchema = z.enum([
  'INVITATION_CODE_INVALID',
  'INVITATION_SELF_REFERRAL',
  'INVITATION_NOT_ELIGIBLE',
  'INVITATION_PHONE_REQUIRED',
  'INVITATION_HISTORY_NODE_NOT_FOUND',
]);
export type InvitationBusinessErrorCode = z.infer<typeof invitationBusinessErrorCodeSchema>;

export const invitationBusinessStatusSchema = z.enum([
  'invalid_code',
  'self_referral',
  'not_eligible',
  'phone_required',
  'history_node_not_found',
]);
export type InvitationBusinessStatus = z.infer<typeof invitationBusinessStatusSchema>;

/**
 * Any code can be paired with any status as far as the types go, so the calls below set the pairs.
 * 'INVITATION_CODE_INVALID' with 'self_referral' is then refused when parsed. A new error needs an
 * entry in both enums and a call in the union.
 */
function businessError<
  const Code extends InvitationBusinessErrorCode,
  const Status extends InvitationBusinessStatus,
>(code: Code, status: Status) {
  return z.object({ code: z.literal(code), status: z.literal(status), message: trimmedText() });
}

export const invitationBusinessErrorSchema = z.discriminatedUnion('code', [
  businessError('INVITATION_CODE_INVALID', 'invalid_code'),
  businessError('INVITATION_SELF_REFERRAL', 'self_referral'),
  businessError('INVITATION_NOT_ELIGIBLE', 'not_eligible'),
  businessError('INVITATION_PHONE_REQUIRED', 'phone_required'),
  businessError('INVITATION_HISTORY_NODE_NOT_FOUND', 'history_node_not_found'),
]);
export type InvitationBusinessError = z.infer<typeof invitationBusinessErrorSchema>;
