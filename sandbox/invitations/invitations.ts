/*
 * Finds the inviter behind an invitation code, and builds the refusals that the invitation routes
 * share. Each refusal carries its code and the status that belongs to it.
 */
import type { InvitationBusinessError } from '@orlavo/shared-types/invitation';
import { everybody } from '../people/people';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import type { Store } from '../store';

const STATUSES: Record<InvitationBusinessError['code'], InvitationBusinessError['status']> = {
  INVITATION_CODE_INVALID: 'invalid_code',
  INVITATION_SELF_REFERRAL: 'self_referral',
  INVITATION_NOT_ELIGIBLE: 'not_eligible',
  INVITATION_PHONE_REQUIRED: 'phone_required',
  INVITATION_HISTORY_NODE_NOT_FOUND: 'history_node_not_found',
};

/**
 * Only a missing history node is a 404. The others are conflicts with the state of an account or a
 * code.
 */
export const refuseInvitation = (code: InvitationBusinessError['code'], message: string) =>
  new Refusal(code === 'INVITATION_HISTORY_NODE_NOT_FOUND' ? 404 : 409, code, message, {
    status: STATUSES[code],
  });

/** Who invited somebody that signs in with this code. `guest` is the account, if there is one already. */
export function inviterBy(store: Store, code: string | undefined, guest?: Person): string | null {
  if (!code) return null;
  // Only the typed code is put in capitals, so the stored ones must be in capitals already.
  const inviter = everybody(store).find(({ inviteCode }) => inviteCode === code.toUpperCase());
  if (!inviter) throw refuseInvitation('INVITATION_CODE_INVALID', 'There is no such invitation code.');
  // Has to come before the next check, which refuses any existing account and would hide this
  // reason.
  if (inviter === guest) throw refuseInvitation('INVITATION_SELF_REFERRAL', 'This is your own code.');
  if (guest) throw refuseInvitation('INVITATION_NOT_ELIGIBLE', 'This account can no longer be invited.');
  return inviter.id;
}
