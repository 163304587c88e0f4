/*
 * Remembers on the device whether a user has seen the welcome for an entitlement, and which
 * replacement marker was last dismissed in a scope. Readers and writers build their keys with the
 * same helpers, so they meet at the same record.
 */
import { keyValueStore } from '@/platform/key-value-store';

const SEEN = '1';

/**
 * Encoding the ids keeps the separator unambiguous: a:b with c becomes a%3Ab:c, while a with b:c
 * becomes a:b%3Ac. A blank id gives null, which reads as not seen and is never written.
 */
function welcomeKey(userId: string, entitlementId: string): string | null {
  const ids = [userId.trim(), entitlementId.trim()];
  return ids.includes('')
    ? null
    : ['newcomer-consultation.welcome.v1', ...ids.map(encodeURIComponent)].join(':');
}

export function hasSeenNewcomerConsultationWelcome(userId: string, entitlementId: string): boolean {
  const key = welcomeKey(userId, entitlementId);
  return key !== null && keyValueStore.get(key) === SEEN;
}

export function markNewcomerConsultationWelcomeSeen(userId: string, entitlementId: string): void {
  const key = welcomeKey(userId, entitlementId);
  if (key) keyValueStore.set(key, SEEN);
}

const replacementKey = (scopeId: string) =>
  `newcomer-consultation.replacement-dismissed.v1:${encodeURIComponent(scopeId)}`;

/**
 * Another marker in the same scope counts as not dismissed, and so does a store that throws.
 */
export function hasDismissedNewcomerReplacement(scopeId: string, marker: string): boolean {
  try {
    return keyValueStore.get(replacementKey(scopeId)) === marker;
  } catch {
    return false;
  }
}

/** Only the latest dismissal of a scope is remembered. */
export function dismissNewcomerReplacement(scopeId: string, marker: string): void {
  try {
    keyValueStore.set(replacementKey(scopeId), marker);
  } catch {}
}
