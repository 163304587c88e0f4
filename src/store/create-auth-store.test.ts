import type { AuthenticatedUser, AuthSession } from '@orlavo/shared-types/auth';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { createAuthStore } from './create-auth-store';
import { PUSH_PREFERENCES_KEY } from './push-preferences';

const MARK = 'auth.installation.guard.v1';

const session = (user: Partial<AuthenticatedUser> = {}, tokens: Partial<AuthSession> = {}): AuthSession => ({
  accessToken: 'access',
  refreshToken: 'refresh',
  tokenType: 'Bearer',
  expiresIn: '900',
  ...tokens,
  user: {
    id: 'u1',
    userIdDisplay: null,
    email: 'lin@example.com',
    phoneNumber: null,
    name: 'Lin',
    avatarUrl: null,
    provider: 'google',
    emailVerified: true,
    termSignedVer: 1,
    termSignedAt: null,
    ...user,
  },
});

const storageOf = (map: Map<string, string>) => ({
  get: (key: string) => map.get(key) ?? null,
  set: (key: string, value: string) => void map.set(key, value),
});

let secure: Map<string, string>;
let keyValue: Map<string, string>;
const remove = vi.fn(async (key: string) => void secure.delete(key));

const startApp = () =>
  createAuthStore({
    secureStore: { ...storageOf(secure), remove },
    keyValueStore: storageOf(keyValue),
  });

beforeEach(() => {
  secure = new Map([[MARK, 'initialized']]);
  keyValue = new Map([[MARK, 'initialized']]);
});

describe('a restart', () => {
  it('finds the user signed in', async () => {
    await startApp().setAuthSession(session());
    const { useAuthStore, hydrateAuthStore } = startApp();
    await hydrateAuthStore();
    expect(useAuthStore.getState()).toMatchObject({
      hasHydrated: true,
      isAuthenticated: true,
      authSession: session(),
      completionEventId: 0,
    });
  });

  it('drops what an earlier installation left behind, also that it has asked for notifications', async () => {
    await startApp().setAuthSession(session());
    secure.set(PUSH_PREFERENCES_KEY, '{"hasPromptedForPermission":true}');
    keyValue.clear();
    const { useAuthStore, hydrateAuthStore } = startApp();
    await hydrateAuthStore();
    expect(useAuthStore.getState()).toMatchObject({ hasHydrated: true, isAuthenticated: false });
    expect([...secure.keys(), ...keyValue.keys()]).toEqual([MARK, MARK]);
  });

  it.each([
    ['an older record', { googleSession: session() }, true],
    ['an e-mail placeholder', { authSession: session(), lastCompletionMethod: 'email' }, false],
    ['a blank token', { authSession: session({}, { refreshToken: ' ' }) }, false],
    ['a token that is no text', { authSession: { ...session(), accessToken: 7 } }, false],
    ['a session without its user', { authSession: { ...session(), user: null } }, false],
    ['something else', 'a text', false],
  ])('reads %s', async (_, stored, isAuthenticated) => {
    secure.set('auth.store', JSON.stringify(stored));
    const { useAuthStore, hydrateAuthStore } = startApp();
    await hydrateAuthStore();
    expect(useAuthStore.getState()).toMatchObject({ hasHydrated: true, isAuthenticated });
  });

  it('comes up signed out when the credential store fails', async () => {
    vi.spyOn(console, 'warn').mockImplementationOnce(() => {});
    const { useAuthStore, hydrateAuthStore } = createAuthStore({
      secureStore: {
        ...storageOf(secure),
        get: () => {
          throw new Error('Locked');
        },
        remove,
      },
      keyValueStore: storageOf(keyValue),
    });
    await hydrateAuthStore();
    expect(useAuthStore.getState()).toMatchObject({ hasHydrated: true, isAuthenticated: false });
  });

  it('finds nobody after a sign-out whose deletion never happened', async () => {
    const app = startApp();
    await app.setAuthSession(session());
    remove.mockRejectedValueOnce(new Error('Killed'));
    await expect(app.clearAuthSession()).rejects.toThrow('Killed');
    const { useAuthStore, hydrateAuthStore } = startApp();
    await hydrateAuthStore();
    expect(useAuthStore.getState().authSession).toBeNull();
  });
});

it('counts completed logins and remembers the last e-mail', async () => {
  const { useAuthStore, setAuthSession, clearAuthSession } = startApp();
  await setAuthSession(session());
  await setAuthSession(session({ provider: 'phone', email: 'other@example.com' }));
  expect(useAuthStore.getState()).toMatchObject({
    lastCompletedEmail: 'lin@example.com',
    lastCompletionMethod: 'phone',
    completionEventId: 2,
  });
  await clearAuthSession();
  expect(useAuthStore.getState().completionEventId).toBe(0);
  expect(secure.has('auth.store')).toBe(false);
});

it('takes refreshed tokens over quietly', async () => {
  const { useAuthStore, setAuthSession, updateAuthSession } = startApp();
  await setAuthSession(session({}, { onboardingEntry: 'home' }));
  const listener = vi.fn();
  useAuthStore.subscribe(listener);

  await updateAuthSession(session());
  await updateAuthSession(session({ id: 'u2' }, { accessToken: 'foreign' }));
  expect(listener).not.toHaveBeenCalled();

  const { user } = useAuthStore.getState().authSession ?? {};
  await updateAuthSession(session({}, { accessToken: 'next' }));
  expect(useAuthStore.getState().authSession).toEqual(
    session({}, { accessToken: 'next', onboardingEntry: 'home' }),
  );
  expect(useAuthStore.getState().authSession?.user).toBe(user);
});
