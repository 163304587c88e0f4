import type { LiveStreamingCapabilitiesResponse } from '@orlavo/shared-types/live-streaming';
import { getServerTime } from '@/core/time/server-time';
import { isSameIdentity, type SdkCredentials, type SdkIdentity } from './credentials';
import { fail } from './session-error';
import {
  INITIAL_SNAPSHOT,
  isSameSnapshot,
  type LiveStreamingSessionSnapshot,
  type LoginRecovery,
  withRecovery,
} from './session-snapshot';

const EXPIRY_MARGIN_MS = 5000;

export interface SessionDependencies {
  getCapabilities(): Promise<LiveStreamingCapabilitiesResponse>;
  getCredentials(): Promise<SdkCredentials>;
  login(credentials: SdkCredentials, options?: { renewal: boolean }): Promise<void>;
  stop(): Promise<void>;
  releaseRoom(liveId: string): Promise<void>;
  releaseSessionRoom?(): Promise<void>;
  now(): number;
  wait?(milliseconds: number): Promise<void>;
}

/** What the coordinator's operations share: the held login, the snapshot and the queue. */
export class SessionState {
  snapshot = INITIAL_SNAPSHOT;
  readonly listeners = new Set<() => void>();
  #tail: Promise<unknown> = Promise.resolve();
  /** A queued step that finds it changed drops its outcome. */
  generation = 0;
  /** Whom the latest connect asked for. */
  requestedAccountId: string | null = null;
  /** Whose login is held. Set before the attempt, so that a failed one is logged out too. */
  sdkAccountId: string | null = null;
  sdkIdentity: SdkIdentity | null = null;
  sdkExpiresAt: number | null = null;
  /** Whose login another device has taken over. */
  revokedAccountId: string | null = null;
  /** Whose chat uses the held login. */
  communicationAccountId: string | null = null;
  liveSessionReleased = true;

  constructor(readonly dependencies: SessionDependencies) {}

  get sdkOwned() {
    return this.sdkAccountId !== null;
  }

  isValid(expiresAt: number | null) {
    return expiresAt !== null && expiresAt * 1000 > getServerTime() + EXPIRY_MARGIN_MS;
  }

  holds(accountId: string, identity: SdkIdentity) {
    return this.sdkAccountId === accountId && isSameIdentity(this.sdkIdentity, identity);
  }

  isSharedWithChat(accountId: string) {
    return this.communicationAccountId === accountId && this.sdkAccountId === accountId;
  }

  isLiveReady(accountId: string) {
    return this.snapshot.accountId === accountId && this.snapshot.status === 'ready';
  }

  /** Ready, or releasing a room on its way back there. */
  isLive(accountId: string) {
    return this.snapshot.accountId === accountId && ['ready', 'stopping'].includes(this.snapshot.status);
  }

  recoveryOf(accountId: string) {
    return this.snapshot.accountId === accountId ? this.snapshot.recovery : undefined;
  }

  recordLogin({ sdkAppId, userId, expiresAt }: SdkCredentials) {
    this.sdkIdentity = { sdkAppId, userId };
    this.sdkExpiresAt = expiresAt;
  }

  /** The login can't be used any more. Logging it out is left to the screen that hears of it. */
  loseLogin(accountId: string, state: 'kicked' | 'failed') {
    this.generation++;
    this.requestedAccountId = null;
    this.sdkExpiresAt = null;
    this.updateRecovery(accountId, state);
  }

  updateRecovery(accountId: string, state: LoginRecovery['state']) {
    if (!this.isLive(accountId) || (this.revokedAccountId === accountId && state !== 'kicked')) return;
    this.publish(withRecovery(this.snapshot, state, this.dependencies.now()));
  }

  /** One task at a time, in order. One that fails doesn't hold up the next. */
  enqueue<Result>(task: () => Promise<Result>): Promise<Result> {
    const completion = this.#tail.then(task);
    this.#tail = completion.catch(() => {});
    return completion;
  }

  /** After a failure the login still counts as held, so the next stop tries again. */
  async stopOwnedSdk() {
    if (!this.sdkOwned) return;
    try {
      await this.dependencies.stop();
    } catch {
      fail('CLEANUP_FAILED');
    }
    this.sdkAccountId = null;
    this.sdkIdentity = null;
    this.sdkExpiresAt = null;
    this.liveSessionReleased = true;
  }

  publish(snapshot: LiveStreamingSessionSnapshot) {
    if (isSameSnapshot(snapshot, this.snapshot)) return;
    this.snapshot = snapshot;
    for (const listener of this.listeners) listener();
  }
}
