/*
 * Renews the held tokens and sees to it that callers who ask at the same time share one request.
 * An answer is stored only while the sign-in and the tokens it was asked for still hold. The
 * device sync runs through the same refresh, ignores how it ended, and then releases those who
 * wait in `firstSync`.
 */
import type { AuthSession } from '@orlavo/shared-types/auth';
import { ApiError } from '@/services/api';
import type { AuthGeneration } from './create-auth-generations';

interface SessionRefreshSetup {
  getSession(): AuthSession | null;
  /**
   * Can differ from getSession once another window has written its own tokens.
   */
  getStoredSession(): AuthSession | null;
  captureGeneration(): AuthGeneration;
  requestRefresh(refreshToken: string): Promise<AuthSession>;
  updateSession(session: AuthSession): Promise<void>;
}

interface RunningRefresh {
  key: string;
  generation: AuthGeneration;
  result: Promise<AuthSession | null>;
}

/**
 * Both tokens count, so a change of either makes a new pair. Without a session the key is null.
 */
const keyOf = (session: AuthSession | null) => session && `${session.refreshToken}:${session.accessToken}`;

// Replaces the held tokens, once for everybody who asks for the same pair.
export function createSessionRefresh(setup: SessionRefreshSetup) {
  let running: RunningRefresh | null = null;
  let runningSync: Promise<void> | null = null;
  // Tells which sign-in the last sync belonged to, not whether it succeeded.
  let lastSync: AuthGeneration | null = null;
  const waitingForSync = new Set<() => void>();

  function refreshCurrentAuthSession(): Promise<AuthSession | null> {
    const session = setup.getSession();
    const key = keyOf(session);
    if (!session?.refreshToken || !key) return Promise.resolve(null);
    // The key alone won't do: after signing out and in again with the same tokens, the running
    // refresh would only answer null.
    if (running?.key === key && running.generation.isCurrent()) return running.result;

    const generation = setup.captureGeneration();
    const started: RunningRefresh = { key, generation, result: refresh(session, generation) };
    const forget = () => {
      // An older refresh that ends late must not remove a newer one.
      if (running === started) running = null;
    };
    started.result.then(forget, forget);
    running = started;
    return started.result;
  }

  async function refresh(session: AuthSession, generation: AuthGeneration): Promise<AuthSession | null> {
    const refreshed = await requestRefresh(session);
    // Null means the answer was dropped because the user or the tokens changed during the request.
    if (!generation.isCurrent() || keyOf(setup.getSession()) !== keyOf(session)) return null;
    if (refreshed.user.id !== session.user.id) {
      throw new Error('The refreshed session belongs to another account');
    }
    await setup.updateSession(refreshed);
    // Asked again, since somebody may have signed out while the tokens were being stored.
    return generation.isCurrent() ? refreshed : null;
  }

  async function requestRefresh(session: AuthSession): Promise<AuthSession> {
    try {
      return await setup.requestRefresh(session.refreshToken);
    } catch (error) {
      // Another window of the same browser may have replaced the tokens first.
      const stored = setup.getStoredSession();
      const isReplaced = stored?.user.id === session.user.id && keyOf(stored) !== keyOf(session);
      // Only a 401 says the tokens were refused. After a network failure, for example, the error
      // goes on to the caller.
      if (isReplaced && error instanceof ApiError && error.status === 401) return stored;
      throw error;
    }
  }

  // A refresh carries the device's description, so it also tells the server of a new locale or push token.
  function syncCurrentAuthDeviceContext(): Promise<void> {
    if (runningSync) return runningSync;
    const generation = setup.captureGeneration();
    const finish = () => {
      runningSync = null;
      lastSync = generation;
      for (const goOn of waitingForSync) goOn();
      waitingForSync.clear();
    };
    // Both outcomes lead to `finish`, so a failed refresh also resolves here.
    runningSync = refreshCurrentAuthSession().then(finish, finish);
    return runningSync;
  }

  /** Resolves when the server has been told of this sign-in's device, or could not be. */
  const firstSync = (): Promise<void> =>
    lastSync?.isCurrent() ? Promise.resolve() : new Promise((resolve) => waitingForSync.add(resolve));

  return { refreshCurrentAuthSession, syncCurrentAuthDeviceContext, firstSync };
}
