/*
 * Tests the phone binding against fake services that write what happens into one list of events.
 * Most tests compare that whole list, so a call too many fails them just as a missing one does.
 * The cases cover which request a code goes to, the terms that skipping needs, repeated presses,
 * and answers that arrive after the user has left.
 */
import type { AuthLoginResponse, SocialPhoneBindingRequiredResponse } from '@orlavo/shared-types/auth';
import { expect, it } from 'vitest';
import { createSocialPhoneBinding } from './social-phone-binding';

const flow = { id: 'flow-1', provider: 'google' };

/**
 * Builds a binding where the phone is optional, invitations are locked and the terms are accepted,
 * unless a test says otherwise. All three requests share one answer, by default a pending login.
 */
function bind({
  eligibility = 'locked',
  isPhoneRequired = false,
  hasAcceptedTerms = true,
  answer = async () => ({ pendingAuthToken: 'pending' }) as AuthLoginResponse,
}: {
  eligibility?: 'eligible' | 'locked';
  isPhoneRequired?: boolean;
  hasAcceptedTerms?: boolean;
  answer?: () => Promise<AuthLoginResponse>;
}) {
  const events: string[] = [];
  const request = (name: string) => () => {
    events.push(name);
    return answer();
  };
  const binding = createSocialPhoneBinding(
    {
      hasAcceptedTerms: () => hasAcceptedTerms,
      verify: request('verify'),
      skip: request('skip'),
      complete: request('complete'),
      // Writes its event only while the login is still wanted, so a missing entry shows that the
      // user had left.
      completeAcceptedLogin: async (token, { authFlowId, isWanted }) =>
        void (isWanted() && events.push(`signed in with ${token} under ${authFlowId}`)),
      handleAuthLoginResult: async () => events.push('signed in'),
      getErrorMessage: String,
      showErrorToast: (message) => events.push(message),
      recordAuthFailure: () => {},
    },
    {
      demand: {
        phoneBindingToken: 'token',
        inviteCodeEligibility: eligibility,
      } as SocialPhoneBindingRequiredResponse,
      flow,
      isPhoneRequired,
    },
  );
  return { binding, events, verify: () => binding.verifyOtp('+60 123456789', '123456', { authFlowId: '' }) };
}

// Only an eligible invitation with an optional phone takes the way of 'complete'.
it.each([
  ['verifies where an invitation is out of the question', {}, 'verify'],
  ['completes where an invitation may come along', { eligibility: 'eligible' }, 'complete'],
  ['verifies where the phone is required', { eligibility: 'eligible', isPhoneRequired: true }, 'verify'],
] as const)('%s', async (_, setup, call) => {
  const { events, verify } = bind(setup);
  await verify();
  expect(events).toEqual([call]);
});

// Invitations are locked here, so without the call to stay() the same code would go to 'verify'.
it('completes once the user has thought of skipping', async () => {
  const { binding, events, verify } = bind({});
  binding.askToSkip();
  binding.stay();
  await verify();
  expect(events).toEqual(['complete']);
});

// Refusing clears the request for the terms, and the next skip raises it again without calling the
// server. After agreeing, the first of three simultaneous calls marks the binding as settling
// before the others start, so they return at once.
it('skips only for who has agreed to the terms, once, and signs in at once', async () => {
  const { binding, events } = bind({ hasAcceptedTerms: false });
  binding.disagree();
  await binding.skip();
  expect(events).toEqual([]);
  expect(binding.store.getState().isTermsRequested).toBe(true);

  binding.agree();
  await Promise.all([binding.skip(), binding.skip(), binding.completeWithInvitation('LN28')]);
  expect(events).toEqual(['skip', 'signed in with pending under flow-1']);
});

it('lets the user try again after a failure, and drops what arrives after they left', async () => {
  // Holds the reject of the latest request. A promise runs its executor at once, so this is
  // already set when skip() returns.
  let fail = (_: Error) => {};
  const answer = () => new Promise<AuthLoginResponse>((_, reject) => (fail = reject));
  const { binding, events } = bind({ answer });
  const first = binding.skip();
  fail(new Error('busy'));
  await first;
  const second = binding.skip();
  binding.leave();
  fail(new Error('late'));
  await second;
  expect(events).toEqual(['skip', 'Error: busy', 'skip']);
});
