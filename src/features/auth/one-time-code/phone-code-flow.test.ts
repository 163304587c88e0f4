/*
 * Exercises createPhoneCodeFlow against mocked services and a clock that the tests move by hand.
 * openFlow builds a flow and keeps its options, while the clock and the cooldown deadlines are
 * shared variables that beforeEach resets. Several tests hold an answer back with deferred and
 * change the number, stage or country before letting it through, to check that a late answer is
 * dropped.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { findPhoneCountryByIso2, type PhoneCountry } from '../countries/phone-countries';
import { createPhoneCodeFlow } from './phone-code-flow';
import type { PhoneCodeFlowOptions, PhoneCodeFlowServices } from './phone-code-flow.types';

const malaysia = findPhoneCountryByIso2('MY') as PhoneCountry;
const china = findPhoneCountryByIso2('CN') as PhoneCountry;
/**
 * What '0123456789' turns into for Malaysia: the leading 0 gives way to the country code.
 */
const NUMBER = '+60 123456789';

const pending = { pendingAuthToken: 'pending-1', user: {} } as never;

/**
 * Gives a promise that the test settles itself, at a moment of its choosing. The Promise
 * constructor runs its callback at once, so the real resolve and reject have replaced the empty
 * ones before settle is spread.
 */
function deferred<T>() {
  let settle = { resolve: (_: T) => {}, reject: (_: unknown) => {} };
  const promise = new Promise<T>((resolve, reject) => {
    settle = { resolve, reject };
  });
  return { promise, ...settle };
}

let now: number;
let deadlines: Map<string, number>;

beforeEach(() => {
  now = 1_000_000;
  deadlines = new Map();
});

/**
 * Opens a flow at the phone stage for Malaysia unless options say otherwise. The services succeed
 * by default, and a test overrides single answers through the mocks.
 */
function openFlow(options: Partial<PhoneCodeFlowOptions> = {}) {
  const services = {
    // Read at each call, so a test moves the clock by changing now.
    now: () => now,
    cooldowns: {
      getDeadline: (key) => deadlines.get(key) ?? 0,
      setDeadline: (key, deadline) => deadlines.set(key, deadline),
    },
    dismissKeyboard: () => {},
    ensureAuthFlow: () => ({ id: 'flow-1', provider: 'phone' }),
    finishAuthFlow: vi.fn(),
    sendPhoneOtp: vi.fn<PhoneCodeFlowServices['sendPhoneOtp']>(async () => ({})),
    verifyPhoneOtp: vi.fn<PhoneCodeFlowServices['verifyPhoneOtp']>(async () => pending),
    linkPhoneAccount: vi.fn(async () => ({})),
    completeAcceptedLogin: vi.fn(async () => {}),
    handleAuthLoginResult: vi.fn<PhoneCodeFlowServices['handleAuthLoginResult']>(async () => 'authenticated'),
    recordAuthBreadcrumb: () => {},
    recordAuthFailure: vi.fn(),
  } satisfies PhoneCodeFlowServices;
  let current: PhoneCodeFlowOptions = { selectedCountry: malaysia, stage: 'phone', ...options };
  const flow = createPhoneCodeFlow(services, current);
  // Merges the change into the last options and hands the flow the whole set, so earlier changes
  // are not lost.
  const setOptions = (next: Partial<PhoneCodeFlowOptions>) => {
    current = { ...current, ...next };
    flow.setOptions(current);
  };
  // Types the number, asks for a code and, like the screen, moves to the 'otp' stage only once the
  // code is sent.
  const requestCode = async () => {
    flow.handlePhoneChange('0123456789');
    const result = await flow.sendOtp();
    if (result.status === 'sent') setOptions({ stage: 'otp' });
    return result;
  };
  return { flow, services, setOptions, requestCode };
}

describe('asking for a code', () => {
  it('sends one request for two taps, then makes that number wait', async () => {
    const { flow, services, requestCode } = openFlow();
    // Not awaited, so the second call below meets a request still in flight.
    const first = requestCode();
    expect(await flow.sendOtp()).toEqual({ status: 'sending' });
    expect(await first).toEqual({ status: 'sent' });
    // Of the 60 seconds 45.5 remain, which are rounded up to 46.
    now += 14_500;
    expect(await flow.sendOtp()).toEqual({ status: 'rate-limited', retryAfterSeconds: 46 });
    expect(services.sendPhoneOtp.mock.calls).toEqual([[NUMBER, { authFlowId: 'flow-1' }]]);
  });

  it('drops the answer for a number that was edited meanwhile', async () => {
    const { flow, services, requestCode } = openFlow();
    const answer = deferred<object>();
    services.sendPhoneOtp.mockReturnValueOnce(answer.promise);
    const sending = requestCode();
    flow.handlePhoneChange('0123456780');
    answer.resolve({ inviteCodeEligibility: 'eligible' });
    expect(await sending).toEqual({ status: 'validation-error' });
    expect(flow.store.getState().sentCode).toBeNull();
    // The request did go out, so the old number still has to wait its 60 seconds. The key is the
    // number without the space.
    expect([...deadlines]).toEqual([['+60123456789', now + 60_000]]);
  });

  it.each(['sent', 'refused'])('tells nobody who has gone back that it was %s', async (outcome) => {
    const { services, setOptions, requestCode } = openFlow();
    const answer = deferred<object>();
    services.sendPhoneOtp.mockReturnValueOnce(answer.promise);
    const sending = requestCode();
    // Going back while the request is open makes both outcomes end alike, so neither 'sent' nor a
    // failure is reported.
    setOptions({ stage: 'social' });
    if (outcome === 'sent') answer.resolve({});
    else answer.reject({ status: 503 });
    expect(await sending).toEqual({ status: 'validation-error' });
  });

  const refusal = {
    code: 'OTP_RATE_LIMITED',
    businessStatus: 'rate_limited',
    reason: 'cooldown',
    statusCode: 429,
  };
  // A complete refusal names its wait, and 119.2 seconds round up to 120. The second body names
  // none, so the result is 'request-failed' and the wait falls back to 60.
  it.each([
    [{ ...refusal, message: 'Wait', retryAfterSeconds: 119.2 }, 'rate-limited', 120],
    [{ message: 'Too many requests' }, 'request-failed', 60],
  ])('blocks the number for as long as the server says: %j', async (data, status, seconds) => {
    const { services, requestCode } = openFlow();
    services.sendPhoneOtp.mockRejectedValueOnce({ status: 429, data });
    expect(await requestCode()).toMatchObject({ status });
    expect([...deadlines.values()]).toEqual([now + seconds * 1000]);
    expect(services.recordAuthFailure).not.toHaveBeenCalled();
  });
});

describe('verifying the code', () => {
  it('verifies a pasted code once by itself, and leaves the next try to the user', async () => {
    const { flow, services, requestCode } = openFlow({ shouldCompletePendingAuthAfterOtp: true });
    await requestCode();
    services.verifyPhoneOtp.mockRejectedValueOnce({ code: 'OTP_INVALID' });
    // The paste holds a letter, a space and more than six digits, and still has to lead to one
    // check.
    flow.handleOtpChange('12a3 456789');
    // The check runs on after handleOtpChange has returned, so the test polls for its effect.
    await expect.poll(() => flow.store.getState().verifyError).toBe('loginOtp.otpInvalid');
    expect(flow.store.getState().phoneNumber).toBe('012-345 6789');

    flow.handleOtpChange('12345');
    // The code is full again, yet the count stays at one: after a failed automatic try the flow
    // waits for handleVerifyOtp.
    flow.handleOtpChange('123457');
    expect(services.verifyPhoneOtp).toHaveBeenCalledTimes(1);
    await flow.handleVerifyOtp();
    expect(services.verifyPhoneOtp).toHaveBeenLastCalledWith(NUMBER, '123457', {
      authFlowId: 'flow-1',
      phoneCountry: 'MY',
    });
    expect(services.completeAcceptedLogin).toHaveBeenCalledOnce();
  });

  it('waits for a tap while an invitation code may be entered', async () => {
    const { flow, services, requestCode } = openFlow();
    // Eligibility in this answer is what holds the automatic check back, so that there is time to
    // enter the invitation code.
    services.sendPhoneOtp.mockResolvedValueOnce({ inviteCodeEligibility: 'eligible' });
    await requestCode();
    flow.handleOtpChange('123456');
    flow.setInvitationCode(' AB29 ');
    expect(services.verifyPhoneOtp).not.toHaveBeenCalled();
    await flow.handleVerifyOtp();
    expect(services.verifyPhoneOtp.mock.calls[0]?.[2]).toMatchObject({ invitationCode: 'AB29' });
  });

  it('leaves a pending sign-in to the terms gate unless the terms are accepted', async () => {
    const { flow, services, requestCode } = openFlow({ shouldCompletePendingAuthAfterOtp: false });
    await requestCode();
    flow.handleOtpChange('123456');
    await expect.poll(() => services.handleAuthLoginResult).toHaveBeenCalledOnce();
    expect(services.completeAcceptedLogin).not.toHaveBeenCalled();
  });

  it('forgets the sent code with the first changed digit, for good', async () => {
    const { flow, services, requestCode } = openFlow();
    await requestCode();
    flow.handlePhoneChange('0123456780');
    // The same number typed again does not bring the sent code back, so the check ends in an error
    // without a request.
    flow.handlePhoneChange('0123456789');
    flow.handleOtpChange('123456');
    expect(flow.store.getState().verifyError).toBe('loginOtp.verifyError');
    expect(services.verifyPhoneOtp).not.toHaveBeenCalled();
  });

  it.each([
    ['signed in', undefined],
    ['refused', { code: 'OTP_INVALID' }],
  ])('drops an answer (%s) that arrives after the country changed', async (_, failure) => {
    const { flow, services, setOptions, requestCode } = openFlow();
    const answer = deferred<never>();
    services.verifyPhoneOtp.mockReturnValueOnce(answer.promise);
    await requestCode();
    flow.handleOtpChange('123456');
    setOptions({ selectedCountry: china });
    if (failure) answer.reject(failure);
    else answer.resolve(pending);
    // Waits until the late answer has been dealt with; the checks below would prove nothing while
    // it was still on its way.
    await expect.poll(() => flow.store.getState().verifying).toBe('none');
    expect(flow.store.getState().verifyError).toBeNull();
    expect(services.handleAuthLoginResult).not.toHaveBeenCalled();
    expect(services.recordAuthFailure).not.toHaveBeenCalled();
  });

  it('links the phone to the signed-in account without signing anybody in', async () => {
    const onAccountLinkSuccess = vi.fn();
    // In this mode the full code goes to linkPhoneAccount, with neither an auth flow id nor a
    // country beside it.
    const link = { accountLinkMode: true, bindingMode: true, onAccountLinkSuccess };
    const { flow, services, requestCode } = openFlow(link);
    await requestCode();
    flow.handleOtpChange('123456');
    await expect.poll(() => onAccountLinkSuccess).toHaveBeenCalledOnce();
    expect(services.linkPhoneAccount).toHaveBeenCalledWith(NUMBER, '123456');
    expect(services.verifyPhoneOtp).not.toHaveBeenCalled();
  });
});
