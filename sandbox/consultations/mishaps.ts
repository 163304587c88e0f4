/*
 * Keeps refusals laid out ahead of time and throws them when the matching step is reached. The map
 * holds one reason per step, so laying out a second for the same step replaces the first.
 */
import type { BillingClientHintFailReasonCode } from '@orlavo/shared-types/billing';
import { MASTER_CHAT_SELF_CONSULTATION_MESSAGE } from '@orlavo/shared-types/master-chat';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';
import { profileRequired } from './sessions';

export type Step = 'create' | 'get' | 'auth' | 'activate';
export type Reason = BillingClientHintFailReasonCode | 'PERSONAL_PROFILE_REQUIRED' | 'SELF';

export const mishaps = shelf((): { refusals: Map<Step, Reason>; credential?: 'other-app' | 'none' } => ({
  refusals: new Map(),
}));

/** Throws the refusal that a switch has laid out for this step, once. */
export function meetMishap(store: Store, step: Step) {
  const { refusals } = store.get(mishaps);
  const reason = refusals.get(step);
  // Removed before anything is thrown, so a retry of the same step goes through.
  refusals.delete(step);
  if (reason === 'PERSONAL_PROFILE_REQUIRED') throw profileRequired();
  if (reason === 'SELF') throw new Refusal(400, 'BAD_REQUEST', MASTER_CHAT_SELF_CONSULTATION_MESSAGE);
  if (reason) throw new Refusal(409, reason);
}
