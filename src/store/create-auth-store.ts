import type { AuthenticatedUser, AuthSession, PendingAuthUser } from '@orlavo/shared-types/auth';
import { create } from 'zustand';
import { shallow } from 'zustand/shallow';
import { PUSH_PREFERENCES_KEY } from './push-preferences';

const SESSION_KEY = 'auth.store';
const INSTALLATION_KEY = 'auth.installation.guard.v1';
const INSTALLATION_MARK = 'initialized';
const EMAIL_PLACEHOLDER_TOKEN = 'email-login';
const COMPLETION_METHODS = ['google', 'apple', 'phone', 'wechat', 'email'] as const;

type AuthCompletionMethod = (typeof COMPLETION_METHODS)[number];

// A login that waits until the terms are accepted.
interface PendingAuthLogin {
  pendingAuthToken: string;
  user: PendingAuthUser;
  authFlowId?: string | null;
}

interface StoredAuth {
  authSession: AuthSession | null;
  lastCompletedEmail: string | null;
  lastCompletionMethod: AuthCompletionMethod | null;
}

export interface AuthState extends StoredAuth {
  hasHydrated: boolean;
  pendingAuth: PendingAuthLogin | null;
  isAuthenticated: boolean;
  // Logins completed since the start or the last sign-out.
  completionEventId: number;
}

interface SyncStorage {
  get(key: string): string | null;
  set(key: string, value: string): void;
}

interface AuthStorage {
  secureStore: SyncStorage & { remove(key: string): Promise<void> };
  keyValueStore: SyncStorage;
}

const SIGNED_OUT = {
  authSession: null,
  pendingAuth: null,
  isAuthenticated: false,
  lastCompletedEmail: null,
  lastCompletionMethod: null,
  completionEventId: 0,
};

// The signed-in session in memory, kept in the device's credential store across restarts.
export function createAuthStore({ secureStore, keyValueStore }: AuthStorage) {
  const useAuthStore = create<AuthState>(() => ({ ...SIGNED_OUT, hasHydrated: false }));
  const { getState, setState } = useAuthStore;

  function persist() {
    const { authSession, lastCompletedEmail, lastCompletionMethod } = getState();
    secureStore.set(SESSION_KEY, JSON.stringify({ authSession, lastCompletedEmail, lastCompletionMethod }));
  }

  // A credential store can outlive the app. A session found by a new installation isn't its own, and nobody has been
  // asked in it yet whether it may notify them.
  async function dropRecordsOfEarlierInstallation() {
    const isMarked = (storage: SyncStorage) => storage.get(INSTALLATION_KEY) === INSTALLATION_MARK;
    const secureIsMarked = isMarked(secureStore);
    const keyValueIsMarked = isMarked(keyValueStore);
    if (secureIsMarked && !keyValueIsMarked)
      await Promise.all([SESSION_KEY, PUSH_PREFERENCES_KEY].map((key) => secureStore.remove(key)));
    if (!secureIsMarked) secureStore.set(INSTALLATION_KEY, INSTALLATION_MARK);
    if (!keyValueIsMarked) keyValueStore.set(INSTALLATION_KEY, INSTALLATION_MARK);
  }

  async function hydrateAuthStore(): Promise<void> {
    let stored: StoredAuth | null = null;
    try {
      await dropRecordsOfEarlierInstallation();
      stored = readStoredAuth(secureStore.get(SESSION_KEY));
    } catch (error) {
      console.warn('[auth] The stored session could not be read', error);
    }
    setState({
      ...(stored && { ...stored, pendingAuth: null, isAuthenticated: countsAsSignedIn(stored) }),
      hasHydrated: true,
    });
  }

  const getStoredAuthSession = (): AuthSession | null =>
    readStoredAuth(secureStore.get(SESSION_KEY))?.authSession ?? null;

  async function setAuthSession(session: AuthSession): Promise<void> {
    setState((state) => ({
      authSession: session,
      pendingAuth: null,
      isAuthenticated: true,
      lastCompletedEmail: completedEmail(session.user, state),
      lastCompletionMethod: session.user.provider,
      completionEventId: state.completionEventId + 1,
    }));
    persist();
  }

  // Takes refreshed tokens over. Readers hear of it only when something differs.
  async function updateAuthSession(session: AuthSession): Promise<void> {
    const { authSession: held, isAuthenticated } = getState();
    if (!isAuthenticated || held?.user.id !== session.user.id) return;
    const onboardingEntry = session.onboardingEntry ?? held.onboardingEntry;
    const next: AuthSession = {
      ...session,
      ...(onboardingEntry && { onboardingEntry }),
      user: shallow(session.user, held.user) ? held.user : session.user,
    };
    if (shallow(next, held)) return;
    setState({ authSession: next });
    persist();
  }

  // Never stored: a login that waits for the terms doesn't survive a restart.
  function setPendingAuth(pendingAuth: PendingAuthLogin): void {
    setState({ pendingAuth, authSession: null, isAuthenticated: false });
  }

  function clearPendingAuth(): void {
    setState({ pendingAuth: null });
  }

  async function completeEmailLogin(email: string): Promise<void> {
    setState((state) => ({
      authSession: createEmailPlaceholderSession(email),
      isAuthenticated: false,
      lastCompletedEmail: email,
      lastCompletionMethod: 'email',
      completionEventId: state.completionEventId + 1,
    }));
    persist();
  }

  async function updateAuthenticatedUser(user: AuthenticatedUser): Promise<void> {
    setState((state) => ({
      authSession: state.authSession && { ...state.authSession, user },
      lastCompletedEmail: completedEmail(user, state),
    }));
    persist();
  }

  async function clearAuthSession(): Promise<void> {
    setState(SIGNED_OUT);
    try {
      // The deletion may come late or never; from here on a restart finds nobody signed in.
      persist();
    } finally {
      await secureStore.remove(SESSION_KEY);
    }
  }

  // Takes over what another window has stored, and stores nothing. The session of somebody else only ends the
  // one held here: what that leaves in memory has to go before the next call signs its successor in.
  function followStoredSession(): 'ended' | undefined {
    const { authSession: held, isAuthenticated, hasHydrated, completionEventId } = getState();
    if (!hasHydrated) return;
    const found = readStoredAuth(secureStore.get(SESSION_KEY));
    const stored = found && countsAsSignedIn(found) ? found : null;
    if (isAuthenticated && stored?.authSession?.user.id !== held?.user.id) {
      setState(SIGNED_OUT);
      return 'ended';
    }
    if (!stored) return;
    if (!isAuthenticated) {
      setState({
        ...stored,
        pendingAuth: null,
        isAuthenticated: true,
        completionEventId: completionEventId + 1,
      });
    } else if (JSON.stringify(stored.authSession) !== JSON.stringify(held)) {
      setState(stored);
    }
  }

  return {
    followStoredSession,
    useAuthStore,
    hydrateAuthStore,
    getStoredAuthSession,
    setAuthSession,
    updateAuthSession,
    setPendingAuth,
    clearPendingAuth,
    completeEmailLogin,
    updateAuthenticatedUser,
    clearAuthSession,
  };
}

const completedEmail = ({ provider, email }: AuthenticatedUser, { lastCompletedEmail }: AuthState) =>
  provider === 'phone' ? lastCompletedEmail : (email ?? lastCompletedEmail);

function readStoredAuth(text: string | null): StoredAuth | null {
  const stored = parseRecord(text);
  if (!stored) return null;
  const { lastCompletedEmail, lastCompletionMethod } = stored;
  return {
    // Earlier versions knew Google sessions only.
    authSession: asSession(stored.authSession ?? stored.googleSession),
    lastCompletedEmail: typeof lastCompletedEmail === 'string' ? lastCompletedEmail : null,
    lastCompletionMethod: COMPLETION_METHODS.find((method) => method === lastCompletionMethod) ?? null,
  };
}

function parseRecord(text: string | null): Record<string, unknown> | null {
  try {
    const value: unknown = JSON.parse(text ?? 'null');
    return typeof value === 'object' ? (value as Record<string, unknown> | null) : null;
  } catch {
    return null;
  }
}

const asSession = (value: unknown): AuthSession | null => {
  const session = value as AuthSession | null | undefined;
  return typeof session?.user?.id === 'string' ? session : null;
};

// Expiry doesn't matter here: an expired token is replaced when the server first refuses it.
function countsAsSignedIn({ authSession, lastCompletionMethod }: StoredAuth): boolean {
  const isFilled = (token: unknown) => typeof token === 'string' && token.trim() !== '';
  return (
    lastCompletionMethod !== 'email' &&
    isFilled(authSession?.accessToken) &&
    isFilled(authSession?.refreshToken) &&
    authSession?.accessToken !== EMAIL_PLACEHOLDER_TOKEN
  );
}

const createEmailPlaceholderSession = (email: string): AuthSession => ({
  accessToken: EMAIL_PLACEHOLDER_TOKEN,
  refreshToken: EMAIL_PLACEHOLDER_TOKEN,
  tokenType: 'Bearer',
  expiresIn: '0',
  user: {
    id: `email:${email}`,
    userIdDisplay: null,
    email,
    phoneNumber: null,
    name: email,
    avatarUrl: null,
    provider: 'google',
    emailVerified: false,
    termSignedVer: null,
    termSignedAt: null,
  },
});
