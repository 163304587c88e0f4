import type { LiveStreamingCapabilitiesResponse } from '@orlavo/shared-types/live-streaming';
import { createStore } from 'zustand/vanilla';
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

/** The SDK's one login. Whatever its phase, it has to be logged out. */
type SdkLogin = {
  accountId: string;
  /** A live screen has used it since, and may have left its room open. */
  hasServedLive: boolean;
} & (
  | { phase: 'attempted' }
  | { phase: 'held'; identity: SdkIdentity; expiresAt: number }
  /** Expired, or taken over. */
  | { phase: 'lost'; identity: SdkIdentity }
);

/** What the coordinator's operations share: the login, the snapshot and the queue. */
export class SessionState {
  readonly store = createStore(() => INITIAL_SNAPSHOT);
  #tail: Promise<unknown> = Promise.resolve();
  /** A queued step that finds it changed drops its outcome. */
  generation = 0;
  /** Whom the latest connect asked for. */
  requestedAccountId: string | null = null;
  login: SdkLogin | null = null;
  /** Whose login another device has taken over. */
  revokedAccountId: string | null = null;
  /** Whose chat uses the login. */
  chatAccountId: string | null = null;

  constructor(readonly dependencies: SessionDependencies) {}

  get snapshot() {
    return this.store.getState();
  }

  get expiresAt() {
    return this.login?.phase === 'held' ? this.login.expiresAt : null;
  }

  isValid(expiresAt: number | null) {
    return expiresAt !== null && expiresAt * 1000 > getServerTime() + EXPIRY_MARGIN_MS;
  }

  /** Whom the SDK knows this account as. */
  identityOf(accountId: string) {
    const { login } = this;
    return login?.accountId === accountId && login.phase !== 'attempted' ? login.identity : null;
  }

  holds(accountId: string, identity: SdkIdentity) {
    return isSameIdentity(this.identityOf(accountId), identity);
  }

  isSharedWithChat(accountId: string) {
    return this.chatAccountId === accountId && this.login?.accountId === accountId;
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

  recordAttempt(accountId: string) {
    if (this.login?.accountId !== accountId)
      this.login = { phase: 'attempted', accountId, hasServedLive: false };
  }

  recordLogin(accountId: string, { sdkAppId, userId, expiresAt }: SdkCredentials) {
    const hasServedLive = this.login?.hasServedLive ?? false;
    this.login = { phase: 'held', accountId, hasServedLive, identity: { sdkAppId, userId }, expiresAt };
  }

  recordExpiry() {
    if (this.login?.phase !== 'held') return;
    const { accountId, hasServedLive, identity } = this.login;
    this.login = { phase: 'lost', accountId, hasServedLive, identity };
  }

  /** The login can't be used any more. Logging it out is left to the screen that hears of it. */
  loseLogin(accountId: string, state: 'kicked' | 'failed') {
    this.generation++;
    this.requestedAccountId = null;
    this.recordExpiry();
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
    if (!this.login) return;
    try {
      await this.dependencies.stop();
    } catch {
      fail('CLEANUP_FAILED');
    }
    this.login = null;
  }

  publish(snapshot: LiveStreamingSessionSnapshot) {
    if (!isSameSnapshot(snapshot, this.snapshot)) this.store.setState(snapshot, true);
  }
}
