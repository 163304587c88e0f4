import type { AuthLoginResponse, AuthSession, PendingAuth } from '@orlavo/shared-types/auth';
import {
  type AuthFlow,
  bindPendingAuthFlow,
  completePendingAuthLogin,
  finishAuthFlow,
} from '@/services/auth';
import { setAuthSession, setPendingAuth } from '@/store/auth.store';
import { recordAuthBreadcrumb } from './auth-observability';
import { trackAdjustLoginSucceeded, trackAdjustRegistrationCompleted } from './login-attribution';

export const isPendingAuthLoginResponse = (answer: object): answer is PendingAuth =>
  'pendingAuthToken' in answer;

export async function completeAuthenticatedLogin(session: AuthSession): Promise<void> {
  await setAuthSession(session);
  trackAdjustLoginSucceeded(session);
}

// Nobody is signed in until the terms are accepted; the terms gate asks for that.
export function beginPendingAuthLogin({ pendingAuthToken, user }: PendingAuth, flow: AuthFlow): void {
  bindPendingAuthFlow(flow.id);
  setPendingAuth({ pendingAuthToken, user, authFlowId: flow.id });
}

export async function handleAuthLoginResult(
  answer: AuthLoginResponse,
  flow: AuthFlow,
): Promise<'pending-auth' | 'authenticated'> {
  if (isPendingAuthLoginResponse(answer)) {
    beginPendingAuthLogin(answer, flow);
    return 'pending-auth';
  }
  await completeAuthenticatedLogin(answer);
  finishAuthFlow();
  return 'authenticated';
}

interface AcceptedLogin {
  provider: string;
  authFlowId: string | null | undefined;
  // Asked once the session is there: a user who has moved on meanwhile isn't signed in.
  isWanted?: () => boolean;
}

// Turns a pending sign-in into a session, for a user who has accepted the current terms.
export async function completeAcceptedLogin(
  pendingAuthToken: string,
  { provider, authFlowId, isWanted = () => true }: AcceptedLogin,
): Promise<void> {
  const session = await completePendingAuthLogin(pendingAuthToken, { authFlowId });
  if (!isWanted()) return;
  await completeAuthenticatedLogin(session);
  trackAdjustRegistrationCompleted(session);
  recordAuthBreadcrumb('login_succeeded', { provider, authFlowId });
  finishAuthFlow();
}
