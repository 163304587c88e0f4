import { clearAuthenticatedAppState } from '@/features/auth/public/sign-out';
import { newUuid } from '@/platform/ids';
import { configureApiClient } from '@/services/api';
import { captureAuthGeneration } from '@/services/auth/generation';
import { refreshCurrentAuthSession } from '@/services/auth/session-refresh';
import { useAuthStore } from '@/store/auth.store';
import { useLocaleStore } from '@/store/locale.store';
import { handleUnhandledApiError } from './unhandled-api-error';

export const configureAppApiClient = () =>
  configureApiClient({
    getAuthToken: () => {
      const { isAuthenticated, authSession } = useAuthStore.getState();
      return isAuthenticated ? authSession?.accessToken : null;
    },
    captureAuthSession: captureAuthGeneration,
    getLocale: () => useLocaleStore.getState().locale,
    refreshAuthToken: async () => (await refreshCurrentAuthSession())?.accessToken ?? null,
    // Sign-in requests carry their own.
    getAuthFlowId: () => null,
    getRequestId: newUuid,
    onAuthFailure: clearAuthenticatedAppState,
    onUnhandledApiError: handleUnhandledApiError,
  });
