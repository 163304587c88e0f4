import type { AuthLoginResponse } from '@orlavo/shared-types/auth';
import type { InviteCodeEligibility } from '@orlavo/shared-types/invitation';
import type { AuthFlow, PhoneVerificationOptions } from '@/services/auth';
import type { PhoneCountry } from '../countries/phone-countries';
import type { AuthFailureReport } from '../session/auth-observability';
import type { VerifyErrorKey } from './verify-error';

export type LoginStage = 'social' | 'phone' | 'otp';

export type VerifyPhoneCode = (
  phoneNumber: string,
  otpCode: string,
  options: PhoneVerificationOptions & { authFlowId: string },
) => Promise<AuthLoginResponse>;

export interface PhoneCodeFlowOptions {
  selectedCountry: PhoneCountry;
  stage: LoginStage;
  // The phone is bound to an account that was begun elsewhere.
  bindingMode?: boolean;
  // The flow of the social sign-in that asked for the phone.
  bindingFlow?: AuthFlow;
  bindingInviteCodeEligibility?: InviteCodeEligibility;
  // The phone is linked to the signed-in account instead of signing in.
  accountLinkMode?: boolean;
  // Whether the user has accepted the terms here, so that nobody need ask again.
  shouldCompletePendingAuthAfterOtp?: boolean;
  verifyOtp?: VerifyPhoneCode;
  onAccountLinkSuccess?: () => void;
}

export interface PhoneCodeFlowServices {
  now(): number;
  cooldowns: { getDeadline(key: string): number; setDeadline(key: string, deadline: number): void };
  dismissKeyboard(): void;
  ensureAuthFlow(provider: 'phone'): AuthFlow;
  finishAuthFlow(): void;
  sendPhoneOtp(
    phoneNumber: string,
    options: { authFlowId: string },
  ): Promise<{ inviteCodeEligibility?: InviteCodeEligibility }>;
  verifyPhoneOtp: VerifyPhoneCode;
  linkPhoneAccount(phoneNumber: string, otpCode: string): Promise<unknown>;
  completeAcceptedLogin(
    pendingAuthToken: string,
    login: { provider: string; authFlowId: string; isWanted: () => boolean },
  ): Promise<void>;
  handleAuthLoginResult(answer: AuthLoginResponse, flow: AuthFlow): Promise<'pending-auth' | 'authenticated'>;
  recordAuthBreadcrumb(message: string, data: Record<string, unknown>): void;
  recordAuthFailure(report: AuthFailureReport): void;
}

export type SendOtpResult =
  | { status: 'sending' | 'validation-error' | 'sent' | 'account-disabled' }
  | { status: 'rate-limited'; retryAfterSeconds: number }
  | { status: 'request-failed'; error: unknown };

// "dropped": the number, the country or the mode has changed since, so the answer counts for nothing.
export type RequestPhase = 'none' | 'awaited' | 'dropped';

export interface PhoneCodeFlowState {
  phoneNumber: string;
  phoneErrorKey: 'loginPhone.phoneError' | 'loginPhone.invalidSupportedNumber' | null;
  invitationCode: string;
  sending: RequestPhase;
  // The last code, while the number on screen is the one that it went to.
  sentCode: { number: string; eligibility: InviteCodeEligibility | null } | null;
  otpDigits: readonly string[];
  isOtpInputFocused: boolean;
  verifying: RequestPhase;
  verifyError: VerifyErrorKey | null;
  // A complete code goes off without a tap, once; after a failure the user decides.
  hasSubmittedByItself: boolean;
}
