/*
 * Runs createSessionRefresh with the app's own store and generation code over a credential store
 * in memory. A refresh request stays open until the test resolves it through `answers`, which
 * leaves room for a sign-out or a new sign-in between question and answer. Before each test, user
 * u1 is signed in with the tokens of session "a".
 */
import type { AuthSession } from '@orlavo/shared-types/auth';
import { beforeEach, expect, it, vi } from 'vitest';
import { ApiError } from '@/services/api';
import { createAuthStore } from '@/store/create-auth-store';
import { createAuthGenerations } from './create-auth-generations';
import { createSessionRefresh } from './create-session-refresh';

/**
 * Holds just the fields that the refresh reads. The refresh token follows from the access token:
 * "a" goes with "refresh-a".
 */
const session = (accessToken: string, userId = 'u1') =>
  ({ accessToken, refreshToken: `refresh-${accessToken}`, user: { id: userId } }) as AuthSession;

const noStorage = { get: () => null, set: () => {}, remove: async () => {} };

function createWorld() {
  let stored: string | null = null;
  const secureStore = {
    get: () => stored,
    // There is one slot whatever the key, so storeElsewhere can write without knowing the real
    // one.
    set: (_key: string, value: string) => {
      stored = value;
    },
    remove: async () => {},
  };
  const { useAuthStore, ...actions } = createAuthStore({ secureStore, keyValueStore: noStorage });
  // In the order of the requests: `answers[0]` settles the first. Requests made after
  // mockRejectedValue add nothing here.
  const answers: ((session: AuthSession) => void)[] = [];
  const requestRefresh = vi.fn(
    (_refreshToken: string) => new Promise<AuthSession>((resolve) => answers.push(resolve)),
  );
  const captureGeneration = createAuthGenerations(useAuthStore);
  const refresh = createSessionRefresh({
    getSession: () => useAuthStore.getState().authSession,
    getStoredSession: actions.getStoredAuthSession,
    captureGeneration,
    requestRefresh,
    updateSession: actions.updateAuthSession,
  });
  const heldToken = () => useAuthStore.getState().authSession?.accessToken;
  // Changes the stored copy but not the session in memory, just as another window would.
  const storeElsewhere = (authSession: AuthSession) => secureStore.set('', JSON.stringify({ authSession }));
  return { ...actions, ...refresh, storeElsewhere, answers, requestRefresh, captureGeneration, heldToken };
}

let world: ReturnType<typeof createWorld>;
beforeEach(async () => {
  world = createWorld();
  await world.setAuthSession(session('a'));
});

it('refreshes a pair of tokens once for everybody', async () => {
  // Captured before the refresh, to show at the end that new tokens don't count as a new sign-in.
  const { isCurrent } = world.captureGeneration();
  const results = [world.refreshCurrentAuthSession(), world.refreshCurrentAuthSession()];
  const synced = Promise.all([world.syncCurrentAuthDeviceContext(), world.syncCurrentAuthDeviceContext()]);
  // The first call sends its request before it returns, so the entry is already there without any
  // waiting.
  world.answers[0]?.(session('b'));

  expect(await Promise.all(results)).toEqual([session('b'), session('b')]);
  await synced;
  expect(world.requestRefresh).toHaveBeenCalledExactlyOnceWith('refresh-a');
  expect(world.heldToken()).toBe('b');
  expect(isCurrent()).toBe(true);
});

it('drops the answer when the same user has signed in again meanwhile', async () => {
  const result = world.refreshCurrentAuthSession();
  await world.clearAuthSession();
  // User and tokens are the same as before, so only the generation can tell the old request from
  // the new one.
  await world.setAuthSession(session('a'));
  const second = world.refreshCurrentAuthSession();
  world.answers[0]?.(session('b'));
  expect(await result).toBeNull();
  expect(world.heldToken()).toBe('a');

  // The end of the first refresh must not have disturbed the second, which is still running.
  world.answers[1]?.(session('c'));
  expect(await second).toEqual(session('c'));
});

it('tells when the first sync of a sign-in has ended, also without success', async () => {
  const hasEnded = vi.fn();
  const first = world.firstSync().then(hasEnded);
  world.requestRefresh.mockRejectedValue(new Error('offline'));
  await world.refreshCurrentAuthSession().catch(() => {});
  // A plain refresh does not count, only the end of a sync does.
  expect(hasEnded).not.toHaveBeenCalled();
  await world.syncCurrentAuthDeviceContext();
  await first;
  // Resolves at once, because the last sync belongs to the sign-in that still holds.
  await world.firstSync();

  await world.clearAuthSession();
  await world.setAuthSession(session('a'));
  void world.firstSync().then(hasEnded);
  // One turn is enough for a promise that was already resolved to call hasEnded a second time.
  await Promise.resolve();
  expect(hasEnded).toHaveBeenCalledOnce();
});

it("never uses another account's tokens", async () => {
  const result = world.refreshCurrentAuthSession();
  world.answers[0]?.(session('foreign', 'u2'));
  await expect(result).rejects.toThrow('another account');
  // The owner is compared before anything is stored, so the old tokens stay.
  expect(world.heldToken()).toBe('a');
});

it('asks for nothing when nobody is signed in', async () => {
  await world.clearAuthSession();
  expect(await world.refreshCurrentAuthSession()).toBeNull();
  await world.syncCurrentAuthDeviceContext();
  expect(world.requestRefresh).not.toHaveBeenCalled();
});

it('takes over the tokens that another window has renewed', async () => {
  const refused = new ApiError('Refused', { status: 401, code: 'REFRESH_TOKEN_INVALID' });
  world.requestRefresh.mockRejectedValue(refused);
  // No other pair is stored yet, so the refusal reaches the caller.
  await expect(world.refreshCurrentAuthSession()).rejects.toBe(refused);
  world.storeElsewhere(session('b'));
  // The request is refused again, but now the stored pair differs from the held one and has the
  // same owner.
  expect(await world.refreshCurrentAuthSession()).toEqual(session('b'));
  expect(world.heldToken()).toBe('b');
});
