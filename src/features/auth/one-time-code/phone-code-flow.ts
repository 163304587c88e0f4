import type { InviteCodeEligibility } from '@orlavo/shared-types/invitation';
import { getErrorCode } from '@/core/failure';
import type { AuthFlow } from '@/services/auth';
import {
  formatPhoneNumberForCountry,
  isPhoneNumberValidForCountry,
  isRealCountry,
  normalizePhoneDigitsForCountry,
  type PhoneCountry,
} from '../countries/phone-countries';
import { readOtpRateLimit } from './otp-rate-limit';
import type {
  PhoneCodeFlowOptions,
  PhoneCodeFlowServices,
  PhoneCodeFlowState,
  SendOtpResult,
} from './phone-code-flow.types';
import { getVerifyErrorKey } from './verify-error';

const RESEND_WAIT_SECONDS = 60;
const EMPTY_CODE: readonly string[] = ['', '', '', '', '', ''];

interface CodeInput {
  focus(): void;
  blur(): void;
}

const requestNumberOf = (country: PhoneCountry, text: string) =>
  `${country.dialCode} ${normalizePhoneDigitsForCountry(country, text)}`;

export function getInvitationEligibility(
  { serverEligibility }: PhoneCodeFlowState,
  { bindingMode, bindingInviteCodeEligibility }: PhoneCodeFlowOptions,
): InviteCodeEligibility | null {
  return bindingMode ? (bindingInviteCodeEligibility ?? 'locked') : serverEligibility;
}

// Signs in with a phone number and the code that is sent to it. Answers that arrive after the number,
// the country or the mode has changed are dropped: each such change starts a new generation.
export function createPhoneCodeFlow(services: PhoneCodeFlowServices, initialOptions: PhoneCodeFlowOptions) {
  const listeners = new Set<() => void>();
  let options = initialOptions;
  let generation = 0;
  let sentNumber: string | null = null;
  let isSendInFlight = false;
  let isVerifyInFlight = false;
  let hasSubmittedByItself = false;
  let stopCountdown: (() => void) | null = null;
  let codeInput: CodeInput | null = null;

  let state: PhoneCodeFlowState = {
    phoneNumber: '',
    phoneErrorKey: null,
    isSendingOtp: false,
    otpDigits: EMPTY_CODE,
    isOtpInputFocused: false,
    isVerifying: false,
    verifyError: null,
    invitationCode: '',
    serverEligibility: null,
    isNumberEdited: true,
    remainingSeconds: 0,
  };

  const requestNumber = (text = state.phoneNumber) => requestNumberOf(options.selectedCountry, text);
  const cooldownKey = (text?: string) => requestNumber(text).replace(' ', '');
  const secondsLeft = (key: string) =>
    Math.max(0, Math.ceil((services.cooldowns.getDeadline(key) - services.now()) / 1000));

  function change(fields: Partial<PhoneCodeFlowState>) {
    const next = { ...state, ...fields };
    state = { ...next, remainingSeconds: secondsLeft(cooldownKey(next.phoneNumber)) };
    followCountdown();
    for (const listener of listeners) listener();
    submitCompleteCode();
  }

  function followCountdown() {
    if (state.remainingSeconds > 0 && listeners.size > 0) {
      stopCountdown ??= services.everySecond(() => change({}));
    } else {
      stopCountdown?.();
      stopCountdown = null;
    }
  }

  // A complete code goes off without a tap, once; after a failure the user decides.
  function submitCompleteCode() {
    const { accountLinkMode, bindingMode, stage } = options;
    const isAllowed =
      accountLinkMode || (!bindingMode && getInvitationEligibility(state, options) !== 'eligible');
    if (stage !== 'otp' || !isAllowed || hasSubmittedByItself || isVerifyInFlight) return;
    if (state.otpDigits.includes('')) return;
    hasSubmittedByItself = true;
    void handleVerifyOtp();
  }

  function emptyCode() {
    hasSubmittedByItself = false;
    return { otpDigits: EMPTY_CODE, isOtpInputFocused: false, verifyError: null };
  }

  function setOptions(next: PhoneCodeFlowOptions) {
    const previous = options;
    options = next;
    const isOtherNumber = previous.selectedCountry !== next.selectedCountry;
    if (isOtherNumber || Boolean(previous.bindingMode) !== Boolean(next.bindingMode)) startOver();
    if (previous.stage === next.stage) return;
    if (next.stage === 'social') abandon();
    if (previous.stage === 'otp') change(emptyCode());
    if (next.stage === 'otp') codeInput?.focus();
  }

  // What is still on its way means nothing to a user who has left the page.
  function abandon() {
    generation += 1;
  }

  function startOver() {
    const { bindingMode, selectedCountry } = options;
    generation += 1;
    sentNumber = null;
    change({
      ...emptyCode(),
      phoneNumber: formatPhoneNumberForCountry(selectedCountry, state.phoneNumber),
      phoneErrorKey: null,
      invitationCode: bindingMode ? state.invitationCode : '',
      serverEligibility: null,
      isNumberEdited: true,
    });
  }

  function handlePhoneChange(text: string) {
    const phoneNumber = formatPhoneNumberForCountry(options.selectedCountry, text);
    const number = requestNumber(phoneNumber);
    if (number !== requestNumber()) generation += 1;
    const hasLeftSentNumber = sentNumber !== null && sentNumber !== number;
    if (hasLeftSentNumber) sentNumber = null;
    change({
      phoneNumber,
      phoneErrorKey: null,
      ...(!options.bindingMode && { invitationCode: '', serverEligibility: null }),
      ...(hasLeftSentNumber && { ...emptyCode(), isNumberEdited: true }),
    });
  }

  function findPhoneError(text: string): PhoneCodeFlowState['phoneErrorKey'] {
    if (!text) return 'loginPhone.phoneError';
    return isPhoneNumberValidForCountry(options.selectedCountry, text)
      ? null
      : 'loginPhone.invalidSupportedNumber';
  }

  async function sendOtp(): Promise<SendOtpResult> {
    if (isSendInFlight) return { status: 'sending' };
    const text = state.phoneNumber.trim();
    const phoneErrorKey = findPhoneError(text);
    if (phoneErrorKey) {
      change({ phoneErrorKey });
      return { status: 'validation-error' };
    }
    const number = requestNumber(text);
    const key = cooldownKey(text);
    const wait = secondsLeft(key);
    if (wait > 0) return { status: 'rate-limited', retryAfterSeconds: wait };

    isSendInFlight = true;
    const startGeneration = generation;
    const { bindingFlow, bindingMode } = options;
    const flow = bindingFlow ?? services.ensureAuthFlow('phone');
    const trail = { provider: flow.provider, authFlowId: flow.id };
    change({ phoneErrorKey: null, isSendingOtp: true });
    try {
      services.recordAuthBreadcrumb('provider_signin_started', trail);
      const answer = await services.sendPhoneOtp(number, { authFlowId: flow.id });
      services.cooldowns.setDeadline(key, services.now() + RESEND_WAIT_SECONDS * 1000);
      if (generation !== startGeneration) return { status: 'validation-error' };
      sentNumber = number;
      change({
        ...emptyCode(),
        isNumberEdited: false,
        serverEligibility: bindingMode ? null : (answer.inviteCodeEligibility ?? null),
      });
      return { status: 'sent' };
    } catch (error) {
      const failure = await failSend(error, key, flow);
      return generation === startGeneration ? failure : { status: 'validation-error' };
    } finally {
      isSendInFlight = false;
      change({ isSendingOtp: false });
    }
  }

  async function failSend(error: unknown, key: string, flow: AuthFlow): Promise<SendOtpResult> {
    const refusal = await readOtpRateLimit(error);
    if (refusal) {
      const { retryAfterSeconds } = refusal;
      services.cooldowns.setDeadline(key, services.now() + (retryAfterSeconds ?? RESEND_WAIT_SECONDS) * 1000);
      return retryAfterSeconds === null
        ? { status: 'request-failed', error }
        : { status: 'rate-limited', retryAfterSeconds };
    }
    const isDisabled = getErrorCode(error) === 'ACCOUNT_DISABLED';
    change({ serverEligibility: null });
    services.recordAuthFailure({
      provider: flow.provider,
      stage: 'provider_login',
      error,
      authFlowId: flow.id,
      uiErrorKey: isDisabled ? 'loginScreen.accountDisabled' : undefined,
    });
    if (!options.bindingMode && !options.accountLinkMode) services.finishAuthFlow();
    return isDisabled ? { status: 'account-disabled' } : { status: 'request-failed', error };
  }

  async function handleVerifyOtp(): Promise<void> {
    if (isVerifyInFlight) return;
    const isComplete = !state.otpDigits.includes('');
    if (!isComplete || sentNumber === null || sentNumber !== requestNumber()) {
      change({ verifyError: 'loginOtp.verifyError' });
      return;
    }
    isVerifyInFlight = true;
    codeInput?.blur();
    services.dismissKeyboard();
    change({ verifyError: null, isVerifying: true });
    await verify(sentNumber, state.otpDigits.join(''));
    isVerifyInFlight = false;
    change({ isVerifying: false });
  }

  async function verify(number: string, otpCode: string): Promise<void> {
    const startGeneration = generation;
    const isWanted = () => generation === startGeneration;
    const { accountLinkMode, bindingFlow, bindingMode, shouldCompletePendingAuthAfterOtp } = options;
    const flow = bindingFlow ?? services.ensureAuthFlow('phone');
    const trail = { provider: flow.provider, authFlowId: flow.id };
    let stage: 'provider_login' | 'complete_login' = 'provider_login';

    try {
      if (accountLinkMode) {
        await services.linkPhoneAccount(number, otpCode);
        if (isWanted()) options.onAccountLinkSuccess?.();
        return;
      }
      const verifyOtp = options.verifyOtp ?? services.verifyPhoneOtp;
      const answer = await verifyOtp(number, otpCode, { authFlowId: flow.id, ...verificationDetails() });
      if (!isWanted()) return;
      if (shouldCompletePendingAuthAfterOtp && 'pendingAuthToken' in answer) {
        stage = 'complete_login';
        await services.completeAcceptedLogin(answer.pendingAuthToken, { ...trail, isWanted });
        return;
      }
      const result = await services.handleAuthLoginResult(answer, flow);
      services.recordAuthBreadcrumb(
        result === 'authenticated' ? 'login_succeeded' : 'pending_auth_created',
        trail,
      );
    } catch (error) {
      if (!isWanted()) return;
      const verifyError = getVerifyErrorKey(error);
      const report = { stage, error, authFlowId: flow.id };
      if (stage === 'complete_login') services.recordAuthFailure({ ...report, provider: 'phone' });
      else services.recordAuthFailure({ ...report, provider: flow.provider, uiErrorKey: verifyError });
      if (stage === 'complete_login' || !bindingMode) services.finishAuthFlow();
      change({ verifyError });
    }
  }

  function verificationDetails() {
    const { selectedCountry } = options;
    const invitationCode = state.invitationCode.trim();
    const mayInvite = getInvitationEligibility(state, options) === 'eligible' && invitationCode !== '';
    return {
      ...(isRealCountry(selectedCountry) && { phoneCountry: selectedCountry.iso2 }),
      ...(mayInvite && { invitationCode }),
    };
  }

  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      followCountdown();
      return () => {
        listeners.delete(listener);
        followCountdown();
      };
    },
    setOptions,
    attachOtpInput(input: CodeInput | null) {
      codeInput = input;
    },
    abandon,
    handlePhoneChange,
    setInvitationCode: (invitationCode: string) => change({ invitationCode }),
    sendOtp,
    handleOtpChange(text: string) {
      const digits = text.replace(/\D/g, '');
      change({ otpDigits: EMPTY_CODE.map((_, slot) => digits[slot] ?? ''), verifyError: null });
    },
    handleOtpKeyPress(key: string) {
      if (key === 'Backspace') change({ verifyError: null });
    },
    handleOtpFocus: () => change({ isOtpInputFocused: true }),
    handleOtpBlur: () => change({ isOtpInputFocused: false }),
    handleVerifyOtp,
    focusOtpInput: () => codeInput?.focus(),
    clearVerifyError: () => change({ verifyError: null }),
    resetOtpEntry: () => change(emptyCode()),
  };
}
