/*
 * Runs one social sign-in from the press to its outcome. The provider's own login gives null, a
 * finished login or a demand for a phone number. Null ends the flow, a login goes on to the
 * session code, and a demand becomes a binding that the caller receives through its callback. The
 * id of the flow started here goes with the requests, breadcrumbs and failure reports, so one
 * attempt can be followed throughout.
 */
import type {
  SocialLoginResponse,
  SocialPhoneBindingProvider,
  SocialPhoneBindingRequiredResponse,
} from '@orlavo/shared-types/auth';
import { isMainlandChinaRegion } from '@/core/device-region';
import {
  type AuthFlow,
  captureAuthGeneration,
  finishAuthFlow,
  loginWithApple,
  loginWithGoogle,
  signInWithApple,
  signInWithGoogle,
  startAuthFlow,
} from '@/services/auth';
import { showErrorToast } from '@/store/toast.store';
import { recordAuthBreadcrumb, recordAuthFailure } from '../session/auth-observability';
import { completeAcceptedLogin, handleAuthLoginResult } from '../session/login-session';
import { hasStoredAgreement } from '../terms/social-login-agreement';
import { loginWithWechat } from '../wechat/login-with-wechat';
import { getBindingErrorMessage } from './binding-error-message';
import { getSocialLoginErrorKey } from './login-error-key';
import {
  completeSocialPhoneBinding,
  isSocialPhoneBindingRequiredResponse,
  skipSocialPhoneBinding,
  verifySocialPhoneBinding,
} from './social-login.service';
import { createSocialPhoneBinding, type SocialPhoneBinding } from './social-phone-binding';

// Each answers null when the user leaves the provider without having signed in.
const LOGINS: Record<
  SocialPhoneBindingProvider,
  (authFlowId: string) => Promise<SocialLoginResponse | null>
> = {
  async google(authFlowId) {
    // A null token ends here without a request to the server.
    const idToken = await signInWithGoogle();
    return idToken === null ? null : loginWithGoogle(idToken, { authFlowId });
  },
  async apple(authFlowId) {
    const credential = await signInWithApple();
    // A null credential passes through `&&` as the answer, so the caller sees the same null as for
    // Google.
    return credential && loginWithApple(credential, { authFlowId });
  },
  wechat: loginWithWechat,
};

// Signs in with an account of this provider, as far as the terms, or to the question for a phone number.
export async function signInWithProvider(
  provider: SocialPhoneBindingProvider,
  onPhoneBindingRequired: (binding: SocialPhoneBinding) => void,
): Promise<void> {
  // Taken before the first await, so that the check after the provider's page covers the whole
  // wait.
  const { isCurrent } = captureAuthGeneration();
  const flow = startAuthFlow(provider);
  const trail = { provider, authFlowId: flow.id };
  recordAuthBreadcrumb('provider_signin_started', trail);
  try {
    const answer = await LOGINS[provider](flow.id);
    // Somebody may have signed in another way while the provider's page was open.
    if (!answer || !isCurrent()) {
      finishAuthFlow();
      return;
    }
    // This check has to come before the login is handled, since it narrows the answer to a plain
    // login. The flow isn't finished on this branch: the binding takes it over and goes on using
    // its id.
    if (isSocialPhoneBindingRequiredResponse(answer)) {
      recordAuthBreadcrumb('phone_binding_required', trail);
      onPhoneBindingRequired(openBinding(answer, flow));
      return;
    }
    const result = await handleAuthLoginResult(answer, flow);
    recordAuthBreadcrumb(result === 'authenticated' ? 'login_succeeded' : 'pending_auth_created', trail);
  } catch (error) {
    const uiErrorKey = getSocialLoginErrorKey(provider, error);
    recordAuthFailure({ ...trail, stage: 'provider_login', error, uiErrorKey });
    finishAuthFlow();
    // Thrown on so that the caller can show the message; here the failure is only recorded and the
    // flow ended.
    throw error;
  }
}

const openBinding = (demand: SocialPhoneBindingRequiredResponse, flow: AuthFlow) =>
  createSocialPhoneBinding(
    {
      hasAcceptedTerms: hasStoredAgreement,
      verify: verifySocialPhoneBinding,
      skip: skipSocialPhoneBinding,
      complete: completeSocialPhoneBinding,
      completeAcceptedLogin,
      handleAuthLoginResult,
      getErrorMessage: getBindingErrorMessage,
      showErrorToast,
      recordAuthFailure,
    },
    { demand, flow, isPhoneRequired: isMainlandChinaRegion() },
  );
