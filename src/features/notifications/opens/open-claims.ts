import { z } from 'zod';
import { DAY_MS } from '@/core/time/duration';
import { listOf } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';

const CLAIM_LIFETIME_MS = 7 * DAY_MS;
const MAX_CLAIMS = 64;

const claims = storedRecord({
  key: 'push-notifications.handled-opens.v1',
  lifetime: 'device',
  read: listOf(z.object({ identity: z.string(), userId: z.string(), handledAt: z.number() })),
});

const claimsAt = (now: number) =>
  claims.get().filter(({ handledAt }) => now - handledAt <= CLAIM_LIFETIME_MS);

/** True for the first who asks within a week, so that a notification opens once however it arrives. */
export function claimPushNotificationOpen(identity: string, userId: string, handledAt = Date.now()): boolean {
  const claim = { identity: identity.trim(), userId: userId.trim(), handledAt };
  if (!claim.identity || !claim.userId) return false;
  const held = claimsAt(handledAt);
  if (held.some((each) => each.identity === claim.identity && each.userId === claim.userId)) return false;
  try {
    claims.set([...held, claim].slice(-MAX_CLAIMS));
    return true;
  } catch {
    // A claim that the device can't store would be granted again and again.
    return false;
  }
}

/** Lets a later tap try again. */
export function releasePushNotificationOpen(identity: string, userId: string): void {
  const isOther = (each: { identity: string; userId: string }) =>
    each.identity !== identity.trim() || each.userId !== userId.trim();
  try {
    claims.set(claimsAt(Date.now()).filter(isOther));
  } catch {
    // Then it ends with its week.
  }
}
