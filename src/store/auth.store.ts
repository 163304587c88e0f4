import { CURRENT_TERMS_VERSION } from '@orlavo/shared-types/auth-constants';
import { keyValueStore } from '@/platform/key-value-store';
import { secureStore } from '@/platform/secure-store';
import { type AuthState, createAuthStore } from './create-auth-store';

export type { AuthState } from './create-auth-store';

export const {
  useAuthStore,
  hydrateAuthStore,
  getStoredAuthSession,
  followStoredSession,
  setAuthSession,
  updateAuthSession,
  setPendingAuth,
  clearPendingAuth,
  completeEmailLogin,
  updateAuthenticatedUser,
  clearAuthSession,
} = createAuthStore({ secureStore, keyValueStore });

export const hasAcceptedCurrentTerms = ({
  hasHydrated,
  isAuthenticated,
  authSession,
}: Pick<AuthState, 'hasHydrated' | 'isAuthenticated' | 'authSession'>): boolean =>
  hasHydrated && isAuthenticated && authSession?.user.termSignedVer === CURRENT_TERMS_VERSION;

const selectUserId = ({ isAuthenticated, authSession }: AuthState) =>
  isAuthenticated ? authSession?.user.id : undefined;

/** The signed-in user's id. */
export const getUserId = (): string | undefined => selectUserId(useAuthStore.getState());

/** For what is told also to somebody who has left its page, but to nobody who has signed in since. */
export function toThisUser<Told extends unknown[]>(tell: (...told: Told) => void): (...told: Told) => void {
  const userId = getUserId();
  return (...told) => {
    if (getUserId() === userId) tell(...told);
  };
}

export const useUserId = (): string | undefined => useAuthStore(selectUserId);

/** The access token, while this user is the one who is signed in. */
export const getCurrentAppSessionKey = (userId: string): string | null =>
  (getUserId() === userId && useAuthStore.getState().authSession?.accessToken) || null;
