import { keyValueStore } from '@/platform/key-value-store';
import { secureStore } from '@/platform/secure-store';
import { createAuthStore } from './create-auth-store';

export type { AuthCompletionMethod, AuthState, PendingAuthLogin } from './create-auth-store';

export const {
  useAuthStore,
  hydrateAuthStore,
  setAuthSession,
  updateAuthSession,
  setPendingAuth,
  clearPendingAuth,
  completeEmailLogin,
  updateAuthenticatedUser,
  clearAuthSession,
} = createAuthStore({ secureStore, keyValueStore });
