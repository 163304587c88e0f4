/*
 * Renews the signature of a held login without logging it out first. Each attempt is a task in the
 * session's queue that fetches credentials, checks them against the held login and logs in again.
 * Only a TransientRenewalError leads to another attempt, and the wait before it lies outside the
 * queue, so other tasks can run meanwhile.
 */
import { systemClock } from '@/core/time/clock';
import { fail, isTransientRequestFailure, safeFailure, TransientRenewalError } from './session-error';
import { LIVE_STREAMING_LOGIN_RECOVERY_MS } from './session-snapshot';
import type { SessionState } from './session-state';

/**
 * Indexed by the number of attempts before the one that failed; past the end, LATER_DELAY_MS
 * applies.
 */
const FIRST_DELAYS_MS = [1000, 2000, 4000, 8000];
const LATER_DELAY_MS = 15_000;

/** Gives the held login a fresh signature. Passing failures are tried again until the recovery's deadline. */
export async function runRenewal(session: SessionState, accountId: string, isChatConnecting: boolean) {
  const { getCredentials, login, now, wait = systemClock.wait } = session.dependencies;
  const { generation, expiresAt: startExpiry } = session;
  const recovery = session.recoveryOf(accountId);
  // A recovery already pending keeps its deadline, so a renewal that starts late gets just the
  // time left.
  const deadlineAt =
    recovery?.state === 'pending' ? recovery.deadlineAt : now() + LIVE_STREAMING_LOGIN_RECOVERY_MS;

  const isStillOwned = () => generation === session.generation && session.identityOf(accountId) !== null;

  async function attempt(mayBeRenewed: boolean) {
    if (!isStillOwned()) fail('AUTH_REQUIRED');
    const heldExpiry = session.expiresAt;
    // Another queued task may have renewed the login meanwhile. A changed, still valid expiry
    // shows that, and saves a second renewal.
    if (mayBeRenewed && heldExpiry !== startExpiry && session.isValid(heldExpiry)) return;

    const credentials = await getCredentials().catch((error) => {
      const failure = safeFailure(error);
      throw isTransientRequestFailure(error) ? new TransientRenewalError(failure) : failure;
    });
    const { expiresAt } = credentials;
    if (!isStillOwned()) fail('AUTH_REQUIRED');
    if (!session.holds(accountId, credentials)) fail('LIVE_STREAMING_UNAVAILABLE');
    // The new signature must outlast the held one; an equal expiry is refused as well.
    if (!session.isValid(expiresAt) || expiresAt <= (heldExpiry ?? 0)) fail('SESSION_EXPIRED');

    await login(credentials, { renewal: true }).catch((error) => {
      throw new TransientRenewalError(safeFailure(error));
    });
    if (!isStillOwned()) return;
    session.recordLogin(accountId, credentials);
    if (session.isLive(accountId)) session.publish({ ...session.snapshot, expiresAt });
    session.updateRecovery(accountId, 'settling');
  }

  for (let count = 0; ; count++) {
    try {
      return await session.enqueue(() => attempt(count > 0 || isChatConnecting));
    } catch (error) {
      if (!(error instanceof TransientRenewalError)) throw safeFailure(error);
      const delayMs = FIRST_DELAYS_MS[count] ?? LATER_DELAY_MS;
      // With 60 s left and attempts that fail at once, they start at 0, 1, 3, 7, 15, 30 and 45 s.
      // The next would fall on the deadline itself, so the last failure is thrown.
      if (now() + delayMs >= deadlineAt) throw error.failure;
      await wait(delayMs);
      if (!isStillOwned() || session.recoveryOf(accountId)?.state === 'failed') fail('AUTH_REQUIRED');
    }
  }
}
