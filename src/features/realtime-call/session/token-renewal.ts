/*
 * Renews a running call's media credentials in a chain: each answer sets the timer for the next
 * request, and a failure sets one with a fixed delay.
 */
import type { CallDependencies } from './dependencies';

const RENEWED_AFTER_SHARE = 0.8;
const RETRY_AFTER_MS = 30_000;

/** Keeps the media's credentials fresh. One timer leads to one request. Gives back its own end. */
export function startTokenRenewal(
  { clock, service, media, telemetry }: CallDependencies,
  sessionId: string,
  firstLifetimeSeconds: number,
): () => void {
  let isStopped = false;
  let cancel = () => {};

  function scheduleRtcTokenRefresh(delayMs: number) {
    cancel = clock.at(clock.now() + delayMs, refreshRtcToken);
  }
  // A lifetime of 600 seconds leads to a request after 480,000 ms, which leaves 120 seconds for
  // retries.
  const scheduleWithin = (seconds: number) =>
    scheduleRtcTokenRefresh(Math.floor(seconds * 1000 * RENEWED_AFTER_SHARE));

  async function refreshRtcToken() {
    try {
      const { credentials, expiresInSeconds } = await service.refreshRealtimeCallRtcToken(sessionId);
      // Stopping can't recall a request under way, so its late answer must neither touch the media
      // nor set another timer.
      if (isStopped) return;
      // Thrown into the catch below, so credentials that the media refuses are retried like a
      // failed request.
      if (!media.renewToken(credentials.userSig))
        throw new Error('Unable to store refreshed Tencent RTC credentials.');
      scheduleWithin(expiresInSeconds);
      void telemetry.logRealtimeCallCrashlyticsBreadcrumb('rtc_room_token_refresh_ok', {
        active_session_id: sessionId,
        expires_in_seconds: expiresInSeconds,
      });
    } catch (error) {
      if (isStopped) return;
      scheduleRtcTokenRefresh(RETRY_AFTER_MS);
      void telemetry.recordRealtimeCallCrashlyticsError('rtc_room_token_refresh_fail', error, {
        active_session_id: sessionId,
        ...telemetry.toRealtimeCallAnalyticsErrorParams(error),
      });
    }
  }

  scheduleWithin(firstLifetimeSeconds);
  return () => {
    isStopped = true;
    cancel();
  };
}
