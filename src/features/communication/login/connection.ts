/*
 * Carries one connect through to a usable SDK login, for a live screen or for the chat. The
 * capabilities and credentials are requested together, access is checked, and then either the
 * reused snapshot is published or logIn records the new login in the shared session. Failures end
 * up in clearUpAfter, which decides whether the login is stopped and what live screens are told.
 * Because the session can move on during an await, the connection's generation is compared again
 * before results are applied.
 */
import type { LiveStreamingCapabilitiesResponse } from '@orlavo/shared-types/live-streaming';
import type { SdkCredentials } from './credentials';
import { fail, type LiveStreamingSessionError, safeFailure } from './session-error';
import { endedSnapshot, type LiveStreamingSessionSnapshot } from './session-snapshot';
import type { SessionState } from './session-state';

interface Connection {
  accountId: string;
  generation: number;
  /** The chat brings its own. Without them, the connect is a live screen's. */
  chatCredentials?: SdkCredentials;
  /** A ready snapshot that needs no new login. */
  reused?: LiveStreamingSessionSnapshot;
}

/**
 * sdkAccess is judged before enabled, so an account with 'desktop_active' gets DESKTOP_ACTIVE even
 * when enabled is false.
 */
function assertAccess({ sdkAccess, enabled }: LiveStreamingCapabilitiesResponse) {
  if (sdkAccess === 'desktop_active') fail('DESKTOP_ACTIVE');
  if (sdkAccess === 'unavailable') fail('LIVE_STREAMING_UNAVAILABLE');
  if (!enabled) fail('LIVE_STREAMING_DISABLED');
}

/** The queued part of a connect. One that is superseded finishes quietly. */
export async function runConnection(session: SessionState, connection: Connection): Promise<void> {
  const { accountId, generation, chatCredentials, reused } = connection;
  const { getCapabilities, getCredentials, login } = session.dependencies;
  const isForLive = !chatCredentials;
  const isShared = session.isSharedWithChat(accountId);
  const isSuperseded = () => generation !== session.generation;
  const isRevoked = () => session.revokedAccountId === accountId;
  let wasLoginAttempted = false;
  let areCapabilitiesUnavailable = false;

  function assertUsable(expiresAt: number | null) {
    if (!session.isValid(expiresAt)) fail('SESSION_EXPIRED');
  }

  async function connect() {
    // A login shared with the chat stays up, as does the one behind a reused snapshot. Any other
    // is logged out before a new one begins.
    if (!reused && !isShared) await session.stopOwnedSdk();
    if (isSuperseded()) return;
    // allSettled keeps the two failures apart. A capabilities failure is thrown first, whichever
    // request failed sooner, and a credentials failure counts only once access is granted.
    const [capabilities, credentials] = await Promise.allSettled([
      getCapabilities(),
      chatCredentials ?? (reused ? undefined : getCredentials()),
    ]);
    if (isSuperseded()) return;
    if (capabilities.status === 'rejected') {
      // Tells a failed capabilities request from a refusal by assertAccess, which leaves this
      // false. For a chat connect under a ready live room, clearUpAfter then sets the recovery to
      // 'pending' instead of 'failed'.
      areCapabilitiesUnavailable = safeFailure(capabilities.reason).code === 'LIVE_STREAMING_UNAVAILABLE';
      throw capabilities.reason;
    }
    assertAccess(capabilities.value);
    const { canBroadcast } = capabilities.value;

    if (reused) {
      assertUsable(reused.expiresAt);
      return session.publish(reused.canBroadcast === canBroadcast ? reused : { ...reused, canBroadcast });
    }
    if (credentials.status === 'rejected') throw credentials.reason;
    await logIn(credentials.value ?? fail('LIVE_STREAMING_UNAVAILABLE'), canBroadcast);
  }

  async function logIn(credentials: SdkCredentials, canBroadcast: boolean) {
    const { expiresAt } = credentials;
    assertUsable(expiresAt);
    // A shared login is renewed in place, so the credentials must name the identity it already
    // holds.
    if (isShared && !session.holds(accountId, credentials)) fail('LIVE_STREAMING_UNAVAILABLE');
    // Recorded before the call, so that stopOwnedSdk finds something to stop even if the login
    // fails.
    session.recordAttempt(accountId);
    wasLoginAttempted = true;
    await (isShared ? login(credentials, { renewal: true }) : login(credentials));
    session.recordLogin(accountId, credentials);
    // The login went through for a connect that no longer counts, so it is stopped again, unless
    // another device has taken it over.
    if (isSuperseded()) return isRevoked() ? undefined : session.stopOwnedSdk();

    // Checked a second time, as the credentials may have run out while the login was under way.
    assertUsable(expiresAt);
    if (isForLive) {
      if (session.login) session.login.hasServedLive = true;
      session.publish({ status: 'ready', accountId, canBroadcast, expiresAt, errorCode: null });
    } else {
      if (session.isLiveReady(accountId)) session.publish({ ...session.snapshot, expiresAt });
      session.updateRecovery(accountId, 'settling');
    }
  }

  async function clearUpAfter(failure: LiveStreamingSessionError) {
    if (isSuperseded() && isRevoked()) throw failure;
    if (!isForLive && isShared && session.isLiveReady(accountId)) {
      // A live room runs on this login: its screen decides what becomes of it.
      if (areCapabilitiesUnavailable) session.updateRecovery(accountId, 'pending');
      else session.loseLogin(accountId, 'failed');
      throw failure;
    }

    // When a live connect is refused before any login, the chat may keep a login that is still
    // valid: DESKTOP_ACTIVE then fails the live snapshot alone.
    const isUntouched = isForLive && isShared && !wasLoginAttempted;
    const staysForChat =
      isUntouched && session.isSharedWithChat(accountId) && session.isValid(session.expiresAt);
    const needsStop = failure.code !== 'CLEANUP_FAILED' && !staysForChat;
    // If the stop fails too, its CLEANUP_FAILED replaces the first failure.
    const outcome = needsStop ? await session.stopOwnedSdk().then(() => failure, safeFailure) : failure;
    if (isSuperseded()) return;
    if (isForLive) session.publish(endedSnapshot(outcome.code, accountId));
    throw outcome;
  }

  await connect().catch((error) => clearUpAfter(safeFailure(error)));
}
