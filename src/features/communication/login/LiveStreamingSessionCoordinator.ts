/*
 * Decides who may log in, renew or log out when live screens and the chat share one SDK login.
 * Work that touches the SDK is enqueued in the session state, and work in flight is noted in
 * #pending so that equal requests join it. Each new connection or ending raises the generation;
 * older work compares its number and gives way. The chat's claim on the login, chatAccountId,
 * decides whether a disconnect ends everything or the live side alone.
 */
import { runConnection } from './connection';
import type { SdkCredentials } from './credentials';
import { runRenewal } from './renewal';
import { fail, type LiveStreamingSessionErrorCode, safeFailure } from './session-error';
import { endedSnapshot, INITIAL_SNAPSHOT, type LoginRecovery } from './session-snapshot';
import { type SessionDependencies, SessionState } from './session-state';

interface InFlight {
  connection?: Promise<void>;
  renewal?: Promise<void>;
  roomRelease?: Promise<boolean>;
  disconnection?: Promise<void>;
}

/** Owns the device's one SDK login, and keeps the live screens and the chat from undoing each other's. */
export class LiveStreamingSessionCoordinator {
  readonly #session: SessionState;
  readonly #pending: InFlight = {};
  /**
   * Says whom the pending connection serves; it means something only while there is one.
   */
  #pendingConnectionKind?: 'live' | 'communication';
  /**
   * True if the latest disconnection ends only the live side, so a sign-out knows that it can't
   * rely on it.
   */
  #isKeepingLogin = false;

  constructor(dependencies: SessionDependencies) {
    this.#session = new SessionState(dependencies);
  }

  getSnapshot = () => this.#session.snapshot;

  subscribe = (listener: () => void): (() => void) => this.#session.store.subscribe(listener);

  /**
   * Matching credentials aren't enough: the login must also be unexpired and its account not
   * kicked.
   */
  isReadyFor(accountId: string, credentials: SdkCredentials): boolean {
    const session = this.#session;
    return (
      session.revokedAccountId !== accountId &&
      session.holds(accountId, credentials) &&
      session.isValid(session.expiresAt)
    );
  }

  invalidateCommunicationSession(
    accountId: string,
    credentials: SdkCredentials,
    reason: 'expired' | 'kickedOffline' = 'expired',
  ): void {
    const session = this.#session;
    if (!session.holds(accountId, credentials)) return;
    if (reason === 'kickedOffline') {
      this.revokeLogin(accountId);
      return;
    }
    // With a login until 2003, a report about credentials until 1000 comes too late and is
    // ignored, while one about 2003 itself counts. Without a known expiry no report is too old.
    const isAlreadyReplaced = credentials.expiresAt < (session.expiresAt ?? 0);
    if (session.revokedAccountId === accountId || isAlreadyReplaced) return;
    session.recordExpiry();
    if (session.snapshot.accountId === accountId) session.publish({ ...session.snapshot, expiresAt: null });
    session.updateRecovery(accountId, 'pending');
  }

  /** Another device has taken the login over. The account stays out until `disconnect('AUTH_REQUIRED')`. */
  revokeLogin(accountId: string): void {
    const session = this.#session;
    // A second report of the same kick, or one for an account that isn't logged in, changes
    // nothing.
    if (session.login?.accountId !== accountId || session.revokedAccountId === accountId) return;
    session.revokedAccountId = accountId;
    session.loseLogin(accountId, 'kicked');
  }

  isRevoked = (accountId: string): boolean => this.#session.revokedAccountId === accountId;

  updateRecovery(accountId: string, state: LoginRecovery['state']): void {
    this.#session.updateRecovery(accountId, state);
  }

  /** With credentials for the chat, without for a live screen. Resolves when done, or when superseded. */
  async connect(accountId: string, options?: { credentials: SdkCredentials }): Promise<void> {
    const session = this.#session;
    const chatCredentials = options?.credentials;
    const kind = chatCredentials ? 'communication' : 'live';
    const isHeld = session.login?.accountId === accountId;
    if (!accountId || session.revokedAccountId === accountId) fail('AUTH_REQUIRED');
    if (session.recoveryOf(accountId)?.state === 'failed') fail('SESSION_EXPIRED');
    // Another account takes away the chat's claim, so a later disconnect isn't held back by it.
    if (session.chatAccountId !== accountId) session.chatAccountId = null;

    if (chatCredentials) {
      // A login under another identity would replace the one that is held, so it is refused before
      // the claim is noted.
      if (session.identityOf(accountId) && !session.holds(accountId, chatCredentials))
        fail('LIVE_STREAMING_UNAVAILABLE');
      if (isHeld && this.#pending.renewal) return this.#joinRenewal(accountId, chatCredentials);
      session.chatAccountId = accountId;
      if (this.isReadyFor(accountId, chatCredentials)) return;
    }

    const isRequested = session.requestedAccountId === accountId;
    const { connection } = this.#pending;
    if (isRequested && connection) {
      // The same kind joins the running connection. The other kind waits for it, whatever its
      // outcome, and starts over, because the login may have changed meanwhile.
      if (this.#pendingConnectionKind === kind) return connection;
      await connection.catch(() => {});
      // A sign-out or another account during the wait must not be undone by connecting again.
      if (session.requestedAccountId !== accountId) fail('AUTH_REQUIRED');
      return this.connect(accountId, options);
    }

    const { snapshot } = session;
    const isReusable = session.isLiveReady(accountId) && session.isValid(snapshot.expiresAt);
    // A live screen that is already ready passes its snapshot on, which spares it new credentials.
    const reused = kind === 'live' && isRequested && isReusable ? snapshot : undefined;
    if (chatCredentials && isHeld) session.updateRecovery(accountId, 'pending');
    session.requestedAccountId = accountId;
    // Taken before the work is enqueued, so that whatever starts later makes this connection give
    // way.
    const generation = ++session.generation;
    // A chat connection stays invisible here, or a running live screen would appear to start anew.
    if (kind === 'live') session.publish({ ...INITIAL_SNAPSHOT, status: 'connecting', accountId });
    this.#pendingConnectionKind = kind;
    return this.#track(
      'connection',
      session.enqueue(() => runConnection(session, { accountId, generation, chatCredentials, reused })),
    );
  }

  async renew(accountId: string): Promise<void> {
    const session = this.#session;
    if (session.recoveryOf(accountId)?.state === 'failed') fail('SESSION_EXPIRED');
    if (session.revokedAccountId === accountId || !session.identityOf(accountId)) fail('AUTH_REQUIRED');
    if (this.#pending.renewal) return this.#pending.renewal;
    session.updateRecovery(accountId, 'pending');
    // Tells the renewal of a chat connection that began before it; one that begins later joins the
    // renewal in connect.
    const isChatConnecting =
      Boolean(this.#pending.connection) && this.#pendingConnectionKind === 'communication';
    return this.#track('renewal', runRenewal(session, accountId, isChatConnecting));
  }

  /** Releases the room's devices and keeps the login. False when there was nothing to release, or when superseded. */
  async releaseRoom(liveId: string): Promise<boolean> {
    const session = this.#session;
    const { snapshot: before, generation } = session;
    if (this.#pending.roomRelease) return this.#pending.roomRelease;
    // Checked after the join: during a release the status is stopping, and a second caller would
    // otherwise get false.
    if (before.status !== 'ready' || !session.login) return false;
    const isSuperseded = () => generation !== session.generation;
    session.publish({ ...before, status: 'stopping' });

    async function release() {
      try {
        // Asked before and after the call, since a connect or a sign-out can come while the
        // release waits or while it runs.
        if (!isSuperseded()) await session.dependencies.releaseRoom(liveId);
        if (isSuperseded()) return false;
        const { snapshot } = session;
        if (!session.isValid(snapshot.expiresAt)) fail('SESSION_EXPIRED');
        // If nothing changed, the old object is published again and keeps its identity. Otherwise
        // a new expiry or recovery survives, and only the status is set back.
        const isUnchanged = snapshot.expiresAt === before.expiresAt && snapshot.recovery === before.recovery;
        session.publish(isUnchanged ? before : { ...snapshot, status: 'ready' });
        return true;
      } catch (error) {
        // Devices that can't be released cost the login. If the stop succeeds, the first error is
        // reported, otherwise that of the stop.
        const failure = await session.stopOwnedSdk().then(() => safeFailure(error), safeFailure);
        if (isSuperseded()) return false;
        session.publish(endedSnapshot(failure.code, before.accountId));
        throw failure;
      }
    }
    return this.#track('roomRelease', session.enqueue(release));
  }

  /** Ends the live side, and the login too unless the chat shares it. The code shows in the last snapshot. */
  async disconnect(errorCode: LiveStreamingSessionErrorCode | null = null): Promise<void> {
    const session = this.#session;
    // Signing out lifts the ban of a kicked account and ignores the chat's claim; other codes
    // respect the claim.
    if (errorCode === 'AUTH_REQUIRED') session.revokedAccountId = null;
    else if (session.chatAccountId) return this.#endLiveSide(errorCode);
    return this.#endSession(errorCode);
  }

  #endLiveSide(errorCode: LiveStreamingSessionErrorCode | null) {
    const session = this.#session;
    if (this.#pending.disconnection) return this.#pending.disconnection;
    // An ending with a code also supersedes a running connection. Without one, the generation and
    // the requested account stay as they are.
    if (errorCode) {
      session.generation++;
      session.requestedAccountId = null;
    }

    async function end() {
      if (!session.login) return;
      try {
        // A login that served only the chat has no room to leave. If the release fails, the flag
        // stays set and the next disconnect tries again.
        if (session.login.hasServedLive)
          await (session.dependencies.releaseSessionRoom?.() ?? fail('CLEANUP_FAILED'));
      } catch {
        session.publish(endedSnapshot('CLEANUP_FAILED'));
        fail('CLEANUP_FAILED');
      }
      session.login.hasServedLive = false;
      session.publish(endedSnapshot(errorCode));
    }
    this.#isKeepingLogin = true;
    return this.#track('disconnection', session.enqueue(end));
  }

  #endSession(errorCode: LiveStreamingSessionErrorCode | null) {
    const session = this.#session;
    const { requestedAccountId, snapshot } = session;
    const { connection, disconnection } = this.#pending;
    session.chatAccountId = null;
    // One that ends only the live side is not joined: it would leave the user logged in after a sign-out.
    if (!requestedAccountId && disconnection && !this.#isKeepingLogin) return disconnection;
    const ended = endedSnapshot(errorCode);
    // An ending with the same code is a repetition and does nothing; another code still goes
    // through, so that it shows in the snapshot.
    const hasEnded = snapshot.status === ended.status && snapshot.errorCode === errorCode;
    if (!requestedAccountId && !session.login && !connection && hasEnded) return;

    session.requestedAccountId = null;
    const generation = ++session.generation;
    session.publish({ ...INITIAL_SNAPSHOT, status: 'stopping' });

    async function end() {
      const failure = await session.stopOwnedSdk().then(() => null, safeFailure);
      // A connect begun meanwhile owns the snapshot, so this ending no longer writes it. The
      // caller hears of a failure either way.
      if (generation === session.generation) session.publish(failure ? endedSnapshot(failure.code) : ended);
      if (failure) throw failure;
    }
    this.#isKeepingLogin = false;
    return this.#track('disconnection', session.enqueue(end));
  }

  async #joinRenewal(accountId: string, credentials: SdkCredentials) {
    const session = this.#session;
    const { generation } = session;
    await this.#pending.renewal;
    // The renewal can succeed and still be overtaken by a sign-out. The claim is noted only after
    // this check, so it can't outlive the login it stands for.
    if (generation !== session.generation || !this.isReadyFor(accountId, credentials)) fail('AUTH_REQUIRED');
    session.chatAccountId = accountId;
  }

  /** Notes the work as in flight until it settles. */
  #track<Name extends keyof InFlight>(name: Name, work: NonNullable<InFlight[Name]>) {
    const forget = () => {
      // Newer work may have taken the place; the end of the older one must not remove it.
      if (this.#pending[name] === work) delete this.#pending[name];
    };
    this.#pending[name] = work;
    // Handles both outcomes, so this branch raises no unhandled rejection, while the caller's
    // promise still rejects.
    work.then(forget, forget);
    return work;
  }
}
