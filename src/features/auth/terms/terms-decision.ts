/*
 * Settles the user's answer to the terms in two situations, told apart by whether the auth store
 * holds a pending sign-in. Agreeing either finishes that sign-in or stores the user the server
 * returns; refusing either drops the pending sign-in or clears the signed-in state.
 */
import { acceptTerms, bindPendingAuthFlow, captureAuthGeneration, finishAuthFlow } from '@/services/auth';
import { clearPendingAuth, updateAuthenticatedUser, useAuthStore } from '@/store/auth.store';
import { recordAuthFailure } from '../session/auth-observability';
import { completeAcceptedLogin } from '../session/login-session';
import { clearAuthenticatedAppState } from '../sign-out/sign-out';

// Completes the sign-in that waits for the terms, or records the acceptance of a signed-in user.
export async function agreeToTerms(): Promise<void> {
  const { pendingAuth } = useAuthStore.getState();
  if (!pendingAuth) {
    // Captured before the request goes out, so the returned user is stored only if isCurrent still
    // holds once the server has answered.
    const { isCurrent } = captureAuthGeneration();
    const { user } = await acceptTerms();
    if (isCurrent()) await updateAuthenticatedUser(user);
    return;
  }
  const { pendingAuthToken, authFlowId, user } = pendingAuth;
  if (authFlowId) bindPendingAuthFlow(authFlowId);
  try {
    await completeAcceptedLogin(pendingAuthToken, { provider: user.provider, authFlowId });
  } catch (error) {
    // Recorded and then thrown on, so the caller still learns that the sign-in failed.
    recordAuthFailure({ provider: user.provider, stage: 'complete_login', error, authFlowId });
    throw error;
  }
}

export async function refuseTerms(): Promise<void> {
  if (useAuthStore.getState().pendingAuth) {
    finishAuthFlow();
    clearPendingAuth();
  } else {
    await clearAuthenticatedAppState();
  }
}
