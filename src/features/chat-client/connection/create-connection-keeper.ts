import { getErrorCode, mayPassLater } from '@/core/failure';
import type { Clock } from '@/core/time/clock';
import type { RecoveryReason } from '../client/client-types';

const FIRST_PAUSE_MS = 15_000;
const MOST_RETRIES = 5;

interface ConnectionOwner {
  appUserId: string;
  appSessionKey: string;
}

interface ConnectionServices {
  clock: Clock;
  ensureConnected(owner: ConnectionOwner): Promise<void>;
  retryReceipts(owner: ConnectionOwner): Promise<void>;
  refreshMessageCenter(appUserId: string): void;
  preloadInbox(appUserId: string, isCurrent: () => boolean): Promise<void>;
  clearRuntime(appUserId: string): Promise<void>;
  /** A second call for the same user gives the same end. */
  subscribeIncoming(appUserId: string): () => void;
  subscribeRecovery(appUserId: string, listener: (reason: RecoveryReason) => void): () => void;
  subscribeForeground(listener: () => void): () => void;
  subscribeClearing(listener: () => void): () => void;
}

const shouldRetryBaseConnection = (error: unknown) =>
  getErrorCode(error) !== 'MASTER_CHAT_APP_SESSION_CHANGED' && mayPassLater(error);

/** Keeps one user connected for as long as they have one token. Gives back its own end. */
function startRun(services: ConnectionServices, owner: ConnectionOwner, cleanedUp: Promise<void>) {
  const { clock } = services;
  const { appUserId } = owner;
  const ends: Partial<Record<'foreground' | 'clearing' | 'recovery' | 'incoming' | 'retry', () => void>> = {};
  let isTornDown = false;
  let isKicked = false;
  let retries = 0;
  let attempt: { isRecovery: boolean; isRecoveryPending: boolean } | undefined;

  /** With every attempt, because a room may have cleared the user's runtime and its listeners with it. */
  function listen() {
    ends.recovery?.();
    ends.recovery = services.subscribeRecovery(appUserId, recoverConnection);
    ends.incoming = services.subscribeIncoming(appUserId);
  }

  async function tryToConnect() {
    try {
      listen();
      await services.ensureConnected(owner);
      if (!isTornDown) await services.retryReceipts(owner);
      if (!isTornDown) services.refreshMessageCenter(appUserId);
      retries = 0;
    } catch (error) {
      if (isTornDown || isKicked || retries >= MOST_RETRIES || !shouldRetryBaseConnection(error)) return;
      ends.retry = clock.at(clock.now() + FIRST_PAUSE_MS * 2 ** retries++, () => connectTencent(false));
    }
  }

  async function connectTencent(isRecovery: boolean) {
    if (isTornDown || isKicked) return;
    if (attempt) {
      // An attempt that began before the login expired doesn't renew it.
      attempt.isRecoveryPending ||= isRecovery && !attempt.isRecovery;
      return;
    }
    ends.retry?.();
    const own = { isRecovery, isRecoveryPending: false };
    attempt = own;
    await tryToConnect();
    attempt = undefined;
    if (own.isRecoveryPending) void connectTencent(true);
  }

  function recoverConnection(reason?: RecoveryReason) {
    isKicked ||= reason === 'kickedOffline';
    ends.retry?.();
    void connectTencent(true);
  }

  async function connectAndPreload(isRecovery: boolean) {
    await connectTencent(isRecovery);
    if (!isTornDown) await services.preloadInbox(appUserId, () => !isTornDown);
  }

  /** A clearing takes the cached inbox, and the client that was kicked. */
  function startOver() {
    isKicked = false;
    connectAndPreload(true).catch(() => {});
  }

  async function start() {
    await cleanedUp;
    if (isTornDown) return;
    ends.foreground = services.subscribeForeground(() => recoverConnection());
    ends.clearing = services.subscribeClearing(startOver);
    await connectAndPreload(false);
  }
  start().catch(() => {});

  return () => {
    isTornDown = true;
    for (const end of Object.values(ends)) end();
  };
}

/** Gives what starts a run for an owner. Another user's begins only when the last one's runtime has been cleared. */
export function createConnectionKeeper(services: ConnectionServices) {
  let lastUserId: string | undefined;
  let cleanedUp = Promise.resolve();

  return (owner: ConnectionOwner): (() => void) => {
    const previous = lastUserId;
    lastUserId = owner.appUserId;
    if (previous && previous !== owner.appUserId) {
      cleanedUp = cleanedUp.then(() => services.clearRuntime(previous)).catch(() => {});
    }
    return startRun(services, owner, cleanedUp);
  };
}
