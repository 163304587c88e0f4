/*
 * Follows one account's streaming login for as long as a room uses it. Reported statuses go
 * through check, which keeps at most one timer armed towards onLost; an expiry event starts a
 * renewal that ends in another check. Being kicked offline, or a renewal that throws, reports the
 * loss without waiting.
 */
import type { Clock } from '@/core/time/clock';
import type { LiveStreamingSessionCoordinator } from '@/features/communication/public/live-login';
import {
  LIVE_STREAMING_LOGIN_EVENT_WAIT_MS,
  LIVE_STREAMING_LOGIN_RECOVERY_MS,
  LIVE_STREAMING_LOGIN_SETTLE_MS,
} from '@/features/communication/public/live-login';
import type { LoginStatus } from '@/features/live-kit/session/login-store';

export type LoginEvent = 'loginExpired' | 'kickedOffline';

interface LoginWatch {
  accountId: string;
  clock: Clock;
  session: Pick<LiveStreamingSessionCoordinator, 'getSnapshot' | 'renew' | 'revokeLogin'>;
  isCurrent(): boolean;
  /** Whether a room stands on the login. */
  isInUse(): boolean;
  onLost(): void;
}

/** Renews the login when it expires, and tells when it is lost for good. */
export function createLoginWatch({ accountId, clock, session, isCurrent, isInUse, onLost }: LoginWatch) {
  let status: LoginStatus | undefined;
  let hasLoggedIn = false;
  let loggedOutAt: number | null = null;
  let isRenewing = false;
  /** While a renewal runs and shortly after it, the SDK may seem logged out. */
  let graceUntil = 0;
  let disarm = () => {};

  function check() {
    disarm();
    if (!isCurrent() || !isInUse()) return;
    const { recovery } = session.getSnapshot();
    if (recovery?.state === 'kicked' || recovery?.state === 'failed') return onLost();
    if (status === 'LOGINED') hasLoggedIn = true;
    // Being logged out counts as a loss only after a login has been seen, so a start without one
    // arms nothing.
    if (status === 'LOGINED' || !status || !hasLoggedIn) {
      loggedOutAt = null;
      return;
    }
    // Keeps the first moment of the logout, so repeated checks don't push the deadline back.
    loggedOutAt ??= clock.now();
    const waitUntil = loggedOutAt + LIVE_STREAMING_LOGIN_EVENT_WAIT_MS;
    // The latest limit wins: with waits ending at 5000 and 9000 and no recovery deadline, onLost
    // is called at 9000.
    disarm = clock.at(Math.max(waitUntil, graceUntil, recovery?.deadlineAt ?? 0), onLost);
  }

  async function renew() {
    if (!isInUse() || isRenewing || clock.now() < graceUntil) return;
    isRenewing = true;
    // Set before the await, so a check made while the renewal runs holds back the loss.
    graceUntil = clock.now() + LIVE_STREAMING_LOGIN_RECOVERY_MS;
    try {
      await session.renew(accountId);
      graceUntil = clock.now() + LIVE_STREAMING_LOGIN_SETTLE_MS;
    } catch {
      if (isCurrent()) onLost();
    }
    isRenewing = false;
    check();
  }

  return {
    check,

    notice(reported: LoginStatus | undefined) {
      status = reported;
      check();
    },

    onEvent(event: LoginEvent) {
      if (!isCurrent()) return;
      if (event === 'loginExpired') void renew();
      else {
        session.revokeLogin(accountId);
        onLost();
      }
    },

    // Reads disarm when called, since check replaces it. Passing the function itself would hand
    // out the first, empty one.
    stop: () => disarm(),
  };
}
