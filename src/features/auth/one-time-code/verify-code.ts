/*
 * Sends the entered code to the service that fits the mode and carries the answer on to a login,
 * or only links the number to the account. After the code is checked, isWanted decides whether the
 * answer may still have effects. Failures are recorded here and returned as a text key, so the
 * caller needs no catch of its own.
 */
import { isRealCountry } from '../countries/phone-countries';
import type { PhoneCodeFlowOptions, PhoneCodeFlowServices } from './phone-code-flow.types';
import { getVerifyErrorKey, type VerifyErrorKey } from './verify-error';

interface EnteredCode {
  number: string;
  otpCode: string;
  // Empty when none may be given.
  invitationCode: string;
}

// Has the code checked and signs in with it. Gives back what to tell the user, if anything.
export async function verifyCode(
  services: PhoneCodeFlowServices,
  options: PhoneCodeFlowOptions,
  { number, otpCode, invitationCode }: EnteredCode,
  isWanted: () => boolean,
): Promise<VerifyErrorKey | null> {
  const { accountLinkMode, bindingFlow, bindingMode, selectedCountry } = options;
  const flow = bindingFlow ?? services.ensureAuthFlow('phone');
  const trail = { provider: flow.provider, authFlowId: flow.id };
  // Tells the catch block which half failed, the check of the code or the login after it.
  let stage: 'provider_login' | 'complete_login' = 'provider_login';

  try {
    if (accountLinkMode) {
      await services.linkPhoneAccount(number, otpCode);
      // The number is linked by now even if nobody waits for it; only the callback is held back.
      if (isWanted()) options.onAccountLinkSuccess?.();
      return null;
    }
    const verifyOtp = options.verifyOtp ?? services.verifyPhoneOtp;
    // False or an empty string spreads to nothing, so the country and the invitation code are left
    // out of the request rather than sent empty.
    const answer = await verifyOtp(number, otpCode, {
      authFlowId: flow.id,
      ...(isRealCountry(selectedCountry) && { phoneCountry: selectedCountry.iso2 }),
      ...(invitationCode && { invitationCode }),
    });
    if (!isWanted()) return null;
    if (options.shouldCompletePendingAuthAfterOtp && 'pendingAuthToken' in answer) {
      stage = 'complete_login';
      await services.completeAcceptedLogin(answer.pendingAuthToken, { ...trail, isWanted });
      return null;
    }
    const result = await services.handleAuthLoginResult(answer, flow);
    services.recordAuthBreadcrumb(
      result === 'authenticated' ? 'login_succeeded' : 'pending_auth_created',
      trail,
    );
    return null;
  } catch (error) {
    // A dropped check fails silently: no report, no message, and the auth flow stays as it is.
    if (!isWanted()) return null;
    const verifyError = getVerifyErrorKey(error);
    const report = { stage, error, authFlowId: flow.id };
    if (stage === 'complete_login') services.recordAuthFailure({ ...report, provider: 'phone' });
    else services.recordAuthFailure({ ...report, provider: flow.provider, uiErrorKey: verifyError });
    // A refused code in binding mode leaves the social sign-in's flow open for another try; a
    // failed login ends it in either mode.
    if (stage === 'complete_login' || !bindingMode) services.finishAuthFlow();
    return verifyError;
  }
}
