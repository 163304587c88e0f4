/*
 * Holds a social sign-in that stopped at the question for a phone number, until it is settled or
 * left. Verifying a code only sends the request and returns its answer to the caller. Skipping or
 * giving just an invitation code goes through one guarded path, which asks for the terms, sends,
 * and then signs in or reports the failure. The store carries what the page shows, while two plain
 * variables remember whether the user has left and which request a verified code uses.
 */
import type { AuthLoginResponse, SocialPhoneBindingRequiredResponse } from '@orlavo/shared-types/auth';
import { createStore } from 'zustand/vanilla';
import type { AuthFlow } from '@/services/auth';
import type { VerifyPhoneCode } from '../one-time-code/phone-code-flow.types';
import type { AuthFailureReport } from '../session/auth-observability';
import { isPendingAuthLoginResponse } from '../session/login-session';
import type { PhoneBindingDetails } from './social-login.service';

export interface SocialPhoneBindingState {
  isTermsRequested: boolean;
  // The terms were accepted when the binding asked for it, beside the login page's own agreement.
  hasAgreed: boolean;
  isSkipAsked: boolean;
  /**
   * Set while a request without a phone is under way and cleared only by a failure, so after a
   * success no second one can start.
   */
  isSettling: boolean;
}

interface SocialPhoneBindingServices {
  hasAcceptedTerms(): boolean;
  verify(
    token: string,
    phoneNumber: string,
    otpCode: string,
    details: PhoneBindingDetails,
  ): Promise<AuthLoginResponse>;
  skip(token: string, details: { authFlowId: string }): Promise<AuthLoginResponse>;
  complete(
    token: string,
    details: PhoneBindingDetails & { phoneNumber?: string; otpCode?: string },
  ): Promise<AuthLoginResponse>;
  completeAcceptedLogin(
    pendingAuthToken: string,
    login: { provider: string; authFlowId: string; isWanted: () => boolean },
  ): Promise<void>;
  handleAuthLoginResult(answer: AuthLoginResponse, flow: AuthFlow): Promise<unknown>;
  getErrorMessage(error: unknown): string;
  showErrorToast(message: string): void;
  recordAuthFailure(report: AuthFailureReport): void;
}

interface SocialPhoneBindingSetup {
  demand: SocialPhoneBindingRequiredResponse;
  flow: AuthFlow;
  // Whether nobody gets in without a phone number.
  isPhoneRequired: boolean;
}

export type SocialPhoneBinding = ReturnType<typeof createSocialPhoneBinding>;

// A sign-in at a provider that waits for a phone number. Where the number is optional, an invitation code
// alone will do, or nothing at all.
export function createSocialPhoneBinding(
  services: SocialPhoneBindingServices,
  { demand, flow, isPhoneRequired }: SocialPhoneBindingSetup,
) {
  // A demand that says nothing about invitations counts as locked.
  const { phoneBindingToken, inviteCodeEligibility = 'locked' } = demand;
  const authFlowId = flow.id;
  let isLeft = false;
  // Decides where a verified code goes. An eligible invitation with an optional phone starts as
  // true; stay() turns it on later, and nothing turns it off.
  let completes = !isPhoneRequired && inviteCodeEligibility === 'eligible';
  const store = createStore<SocialPhoneBindingState>(() => ({
    isTermsRequested: !services.hasAcceptedTerms(),
    hasAgreed: false,
    isSkipAsked: false,
    isSettling: false,
  }));
  const { getState, setState } = store;

  // Bypasses the terms check and the sign-in below: the answer or the error goes to whoever asked.
  // The flow id is this binding's own, not one from the passed details.
  const verifyOtp: VerifyPhoneCode = (phoneNumber, otpCode, { phoneCountry, invitationCode }) => {
    const details = { authFlowId, phoneCountry, invitationCode };
    return completes
      ? services.complete(phoneBindingToken, { ...details, phoneNumber, otpCode })
      : services.verify(phoneBindingToken, phoneNumber, otpCode, details);
  };

  // Signs in without a verified phone, which takes an agreement to the terms.
  async function settle(request: () => Promise<AuthLoginResponse>): Promise<void> {
    // Nothing is awaited between this check and setting the flag, so a second press can't slip in
    // between.
    if (getState().isSettling) return;
    // Either agreement is enough, the stored one or the one given to this binding. Without both,
    // the request is dropped rather than kept for later.
    if (!services.hasAcceptedTerms() && !getState().hasAgreed) {
      setState({ isTermsRequested: true });
      return;
    }
    setState({ isSettling: true });
    try {
      await signIn(await request());
    } catch (error) {
      // After leaving, a failure is neither shown nor recorded, and the state stays as it is.
      if (isLeft) return;
      setState({ isSettling: false });
      const message = services.getErrorMessage(error);
      services.recordAuthFailure({
        provider: flow.provider,
        stage: 'provider_login',
        error,
        authFlowId,
        uiErrorMessage: message,
      });
      services.showErrorToast(message);
    }
  }

  async function signIn(answer: AuthLoginResponse): Promise<void> {
    if (isLeft) return;
    // The terms were accepted before the request went out, so a pending login is completed
    // straight away.
    if (isPendingAuthLoginResponse(answer)) {
      await services.completeAcceptedLogin(answer.pendingAuthToken, {
        provider: flow.provider,
        authFlowId,
        // A function rather than a value, so that leaving while the login is being completed still
        // counts.
        isWanted: () => !isLeft,
      });
    } else {
      await services.handleAuthLoginResult(answer, flow);
    }
  }

  return {
    store,
    flow,
    inviteCodeEligibility,
    isPhoneRequired,
    verifyOtp,
    completeWithInvitation: (invitationCode: string) =>
      settle(() => services.complete(phoneBindingToken, { authFlowId, invitationCode })),
    askToSkip: () => setState({ isSkipAsked: true }),
    // Closes the question even if the terms then hold the request up.
    skip() {
      setState({ isSkipAsked: false });
      return settle(() => services.skip(phoneBindingToken, { authFlowId }));
    },
    // Whoever turned back from skipping now sends the code by way of 'complete', even where
    // invitations are locked.
    stay() {
      completes = true;
      setState({ isSkipAsked: false });
    },
    // Only records the agreement; the user's request has to be made again.
    agree: () => setState({ hasAgreed: true, isTermsRequested: false }),
    disagree: () => setState({ isTermsRequested: false }),
    // What is still on its way means nothing to a user who has gone back.
    leave() {
      isLeft = true;
    },
  };
}
