/*
 * Records who has blocked whom, one direction at a time, and derives from both directions how two
 * people stand.
 */
import { SAFETY_ACCOUNT_BLOCK_LIMIT, type SafetyInteractionState } from '@orlavo/shared-types/safety';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';

/** Whom each person has blocked. */
export const blocks = shelf(() => new Map<string, Set<string>>());

const hasBlocked = (store: Store, one: string, other: string) =>
  store.get(blocks).get(one)?.has(other) ?? false;

/**
 * The answer is as `personId` sees it: swapping the two ids swaps `blocked_by_me` and
 * `blocked_by_master`.
 */
export function interactionState(store: Store, personId: string, otherId: string): SafetyInteractionState {
  const byMe = hasBlocked(store, personId, otherId);
  const byOther = hasBlocked(store, otherId, personId);
  if (byMe) return byOther ? 'mutual_block' : 'blocked_by_me';
  return byOther ? 'blocked_by_master' : 'none';
}

export function block(store: Store, personId: string, otherId: string) {
  const blocked = store.get(blocks).get(personId) ?? new Set();
  // At the limit, somebody already blocked can be blocked again, since the set does not grow; only
  // a new one is refused.
  if (!blocked.has(otherId) && blocked.size >= SAFETY_ACCOUNT_BLOCK_LIMIT) {
    throw new Refusal(409, 'SAFETY_ACCOUNT_BLOCK_LIMIT_REACHED', 'You have blocked too many accounts.');
  }
  store.get(blocks).set(personId, blocked.add(otherId));
}
