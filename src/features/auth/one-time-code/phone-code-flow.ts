/*
 * Keeps the entering of a phone number, the request for a code and its check in one Zustand store
 * that works outside React. Input and answers update it through change, which writes the fields
 * and then looks whether a complete code can be submitted. A send and a check each have a phase,
 * and an answer counts only while its phase is still 'awaited'; a new number or leaving the page
 * turns it to 'dropped' without cancelling the request. The options live beside the store and are
 * replaced by setOptions, so the functions here read them when they run.
 */
import type { InviteCodeEligibility } from '@orlavo/shared-types/invitation';
import { createStore } from 'zustand/vanilla';
import { getErrorCode } from '@/core/failure';
import { getSecondsLeft } from '@/core/time/countdown';
import type { AuthFlow } from '@/services/auth';
import {
  formatPhoneNumberForCountry,
  isPhoneNumberValidForCountry,
  type PhoneCountry,
  requestNumberOf,
} from '../countries/phone-countries';
import { readOtpRateLimit } from './otp-rate-limit';
import type {
  PhoneCodeFlowOptions,
  PhoneCodeFlowServices,
  PhoneCodeFlowState,
  RequestPhase,
  SendOtpResult,
} from './phone-code-flow.types';
import { verifyCode } from './verify-code';

const RESEND_WAIT_SECONDS = 60;

/**
 * The list length sets how many digits a code has, as handleOtpChange fills these same slots.
 * Spreading this also clears hasSubmittedByItself, so the next complete code can again go off
 * without a tap.
 */
const EMPTY_CODE: Pick<
  PhoneCodeFlowState,
  'otpDigits' | 'isOtpInputFocused' | 'verifyError' | 'hasSubmittedByItself'
> = {
  otpDigits: ['', '', '', '', '', ''],
  isOtpInputFocused: false,
  verifyError: null,
  hasSubmittedByItself: false,
};

interface CodeInput {
  focus(): void;
  blur(): void;
}

export const getCooldownKey = (country: PhoneCountry, text: string) =>
  requestNumberOf(country, text).replace(' ', '');

/**
 * Binding mode takes the answer from the options and treats a missing one as 'locked'. Otherwise
 * it arrives with the sent code and is null until then.
 */
export function getInvitationEligibility(
  { sentCode }: PhoneCodeFlowState,
  { bindingMode, bindingInviteCodeEligibility }: PhoneCodeFlowOptions,
): InviteCodeEligibility | null {
  return bindingMode ? (bindingInviteCodeEligibility ?? 'locked') : (sentCode?.eligibility ?? null);
}

/**
 * An idle phase stays 'none': 'dropped' counts as busy, and with no request to end it the next one
 * would be blocked.
 */
const drop = (request: RequestPhase): RequestPhase => (request === 'awaited' ? 'dropped' : request);

// Signs in with a phone number and the code that is sent to it.
export function createPhoneCodeFlow(services: PhoneCodeFlowServices, initialOptions: PhoneCodeFlowOptions) {
  const store = createStore<PhoneCodeFlowState>(() => ({
    ...EMPTY_CODE,
    phoneNumber: '',
    phoneErrorKey: null,
    invitationCode: '',
    sending: 'none',
    sentCode: null,
    verifying: 'none',
  }));
  const { getState } = store;
  let options = initialOptions;
  let codeInput: CodeInput | null = null;

  const requestNumber = (text = getState().phoneNumber) => requestNumberOf(options.selectedCountry, text);

  function change(fields: Partial<PhoneCodeFlowState>) {
    store.setState(fields);
    submitCompleteCode();
  }

  function submitCompleteCode() {
    const { accountLinkMode, bindingMode, stage } = options;
    const state = getState();
    // Account linking is tested first because the page sets bindingMode along with it. In plain
    // sign-in an 'eligible' user has to tap, which leaves time to type an invitation code.
    const isAllowed =
      accountLinkMode || (!bindingMode && getInvitationEligibility(state, options) !== 'eligible');
    if (stage !== 'otp' || !isAllowed || state.hasSubmittedByItself || state.verifying !== 'none') return;
    if (state.otpDigits.includes('')) return;
    // Must be set before the call, since handleVerifyOtp calls change, which comes straight back
    // here. After a refusal the digits are still complete and nothing is verifying, so this flag
    // is what stops an endless series of checks.
    store.setState({ hasSubmittedByItself: true });
    void handleVerifyOtp();
  }

  function setOptions(next: PhoneCodeFlowOptions) {
    const previous = options;
    // startOver formats with the new country and reads the new mode, so the swap has to come
    // first.
    options = next;
    // Countries are compared by identity, the modes below as booleans, so undefined and false
    // don't count as a change.
    const isOtherNumber = previous.selectedCountry !== next.selectedCountry;
    if (isOtherNumber || Boolean(previous.bindingMode) !== Boolean(next.bindingMode)) startOver();
    if (previous.stage === next.stage) return;
    if (next.stage === 'social') abandon();
    if (previous.stage === 'otp') change(EMPTY_CODE);
    if (next.stage === 'otp') codeInput?.focus();
  }

  // What is still on its way means nothing to a user who has left the page.
  function abandon() {
    // A dropped request keeps its phase busy until it settles; sendOtp answers 'sending' until
    // then.
    store.setState(({ sending, verifying }) => ({ sending: drop(sending), verifying: drop(verifying) }));
  }

  function startOver() {
    const { phoneNumber, invitationCode } = getState();
    abandon();
    change({
      ...EMPTY_CODE,
      phoneNumber: formatPhoneNumberForCountry(options.selectedCountry, phoneNumber),
      phoneErrorKey: null,
      invitationCode: options.bindingMode ? invitationCode : '',
      sentCode: null,
    });
  }

  function handlePhoneChange(text: string) {
    const { invitationCode, sentCode } = getState();
    const phoneNumber = formatPhoneNumberForCountry(options.selectedCountry, text);
    const number = requestNumber(phoneNumber);
    // Compared before the store is written, as requestNumber() reads the old text from it. Edits
    // that leave the request number the same don't disturb a running request.
    if (number !== requestNumber()) abandon();
    // With the same number the sent code stays but its eligibility is forgotten; another number
    // clears both the code and the digits. Without a sent code null is spread, which adds nothing.
    change({
      phoneNumber,
      phoneErrorKey: null,
      invitationCode: options.bindingMode ? invitationCode : '',
      ...(sentCode?.number === number
        ? { sentCode: { number, eligibility: null } }
        : sentCode && { ...EMPTY_CODE, sentCode: null }),
    });
  }

  function findPhoneError(text: string): PhoneCodeFlowState['phoneErrorKey'] {
    if (!text) return 'loginPhone.phoneError';
    return isPhoneNumberValidForCountry(options.selectedCountry, text)
      ? null
      : 'loginPhone.invalidSupportedNumber';
  }

  // The phase, the number and the wait are checked in that order, and a refusal by one of them
  // costs no request.
  async function sendOtp(): Promise<SendOtpResult> {
    if (getState().sending !== 'none') return { status: 'sending' };
    const text = getState().phoneNumber.trim();
    const phoneErrorKey = findPhoneError(text);
    if (phoneErrorKey) {
      change({ phoneErrorKey });
      return { status: 'validation-error' };
    }
    const key = getCooldownKey(options.selectedCountry, text);
    const wait = getSecondsLeft(services.cooldowns.getDeadline(key), services.now());
    if (wait > 0) return { status: 'rate-limited', retryAfterSeconds: wait };

    change({ phoneErrorKey: null, sending: 'awaited' });
    try {
      const result = await requestCode(requestNumber(text), key);
      // requestCode answers 'sent' for a dropped request too. It is swapped here for
      // 'validation-error', on which the page neither shows a message nor moves on.
      return getState().sending === 'awaited' ? result : { status: 'validation-error' };
    } finally {
      change({ sending: 'none' });
    }
  }

  async function requestCode(number: string, key: string): Promise<SendOtpResult> {
    const { bindingFlow, bindingMode } = options;
    const flow = bindingFlow ?? services.ensureAuthFlow('phone');
    try {
      services.recordAuthBreadcrumb('provider_signin_started', {
        provider: flow.provider,
        authFlowId: flow.id,
      });
      const { inviteCodeEligibility = null } = await services.sendPhoneOtp(number, { authFlowId: flow.id });
      // Set even if the answer is no longer wanted, since the code did go to that number. With the
      // clock at 1,000,000 ms the 60 seconds end at 1,060,000.
      letWait(key, RESEND_WAIT_SECONDS);
      const eligibility = bindingMode ? null : inviteCodeEligibility;
      if (getState().sending === 'awaited') change({ ...EMPTY_CODE, sentCode: { number, eligibility } });
      return { status: 'sent' };
    } catch (error) {
      return failSend(error, key, flow);
    }
  }

  const letWait = (key: string, seconds: number) =>
    services.cooldowns.setDeadline(key, services.now() + seconds * 1000);

  async function failSend(error: unknown, key: string, flow: AuthFlow): Promise<SendOtpResult> {
    const refusal = await readOtpRateLimit(error);
    if (refusal) {
      const { retryAfterSeconds } = refusal;
      // A refusal without a time still starts a wait of 60 seconds, but is reported as
      // 'request-failed' because it named no seconds to show.
      letWait(key, retryAfterSeconds ?? RESEND_WAIT_SECONDS);
      return retryAfterSeconds === null
        ? { status: 'request-failed', error }
        : { status: 'rate-limited', retryAfterSeconds };
    }
    const isDisabled = getErrorCode(error) === 'ACCOUNT_DISABLED';
    const { sentCode } = getState();
    // An earlier code stays usable after a failed resend; only its eligibility is withdrawn.
    if (sentCode) change({ sentCode: { ...sentCode, eligibility: null } });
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
    const state = getState();
    const { otpDigits, sentCode } = state;
    if (state.verifying !== 'none') return;
    // Without a sent code the optional chain gives undefined, which never equals the number, so
    // that case ends here too.
    if (otpDigits.includes('') || sentCode?.number !== requestNumber()) {
      change({ verifyError: 'loginOtp.verifyError' });
      return;
    }
    change({ verifyError: null, verifying: 'awaited' });
    codeInput?.blur();
    services.dismissKeyboard();
    const mayInvite = getInvitationEligibility(state, options) === 'eligible';
    const entered = {
      number: sentCode.number,
      otpCode: otpDigits.join(''),
      invitationCode: mayInvite ? state.invitationCode.trim() : '',
    };
    const verifyError = await verifyCode(
      services,
      options,
      entered,
      () => getState().verifying === 'awaited',
    );
    // Ending a dropped check can start the next one: a new code completed in the meantime was held
    // back by the busy phase, and change looks at it again here.
    change({ verifying: 'none', ...(verifyError && { verifyError }) });
  }

  return {
    store,
    setOptions,
    attachOtpInput(input: CodeInput | null) {
      codeInput = input;
    },
    abandon,
    handlePhoneChange,
    setInvitationCode: (invitationCode: string) => change({ invitationCode }),
    sendOtp,
    // Text such as '12-34' becomes 1, 2, 3, 4 and two empty slots; digits after the sixth are left
    // out. hasSubmittedByItself isn't reset, so a corrected code waits for a tap.
    handleOtpChange(text: string) {
      const digits = text.replace(/\D/g, '');
      change({ otpDigits: EMPTY_CODE.otpDigits.map((_, slot) => digits[slot] ?? ''), verifyError: null });
    },
    handleOtpKeyPress(key: string) {
      // Backspace in an empty input changes no text, so the error is cleared here as well.
      if (key === 'Backspace') change({ verifyError: null });
    },
    handleOtpFocus: () => change({ isOtpInputFocused: true }),
    handleOtpBlur: () => change({ isOtpInputFocused: false }),
    handleVerifyOtp,
    focusOtpInput: () => codeInput?.focus(),
    clearVerifyError: () => change({ verifyError: null }),
    resetOtpEntry: () => change(EMPTY_CODE),
  };
}
