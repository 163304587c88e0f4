/*
 * Lets the signed-in person read the onboarding state and move through its steps. Each changing
 * route reads its request and hands commandId and expectedRevision to one shared helper, which
 * checks them against the stored state before it acts. Every move raises the stored revision, so
 * the next command has to name the new one.
 */
import {
  backToOnboardingInterestRequestSchema,
  type OnboardingBusinessError,
  type OnboardingState,
  onboardingPersonalProfileRequestSchema,
  onboardingPersonalProfileResponseSchema,
  onboardingStateResponseSchema,
  skipOnboardingRequestSchema,
  updateOnboardingInterestRequestSchema,
} from '@orlavo/shared-types/onboarding';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { checkPictures } from '../media';
import type { Person } from '../people/person';
import { addProfile } from '../profiles/profiles';
import { Refusal } from '../refusal';
import { once } from '../store';
import { moveOnboarding, onboardingOf } from './onboarding';

export default function onboarding({ api, store, signedIn }: Sandbox) {
  /** Does a command once. It must have been decided on the state that holds now, in one of these stages. */
  function command<T>(
    person: Person,
    { commandId, expectedRevision }: { commandId: string; expectedRevision: number },
    stages: OnboardingState['stage'][],
    act: () => T,
  ) {
    // The key holds the person's id too, so two people may use the same commandId without meeting.
    // Both checks sit inside the callback and run only when once calls it.
    return once(store, `onboarding:${person.id}:${commandId}`, () => {
      const state = onboardingOf(store, person);
      // The revision is compared before the stage, so an outdated client gets state_conflict along
      // with the current state, even if its stage is wrong as well.
      if (expectedRevision !== state.revision)
        throw refuse(409, 'ONBOARDING_STATE_CONFLICT', 'state_conflict', { state });
      if (!stages.includes(state.stage))
        throw refuse(409, 'ONBOARDING_INVALID_TRANSITION', 'invalid_transition');
      return act();
    });
  }

  api.get('/onboarding/state', (c) =>
    reply(c, onboardingStateResponseSchema, onboardingOf(store, signedIn(c))),
  );

  api.put('/onboarding/interest', async (c) => {
    const person = signedIn(c);
    const { interest, ...envelope } = await read(c, updateOnboardingInterestRequestSchema);
    const state = await command(person, envelope, ['interest_selection'], () =>
      moveOnboarding(store, person, { stage: 'profile_entry', interest }),
    );
    return reply(c, onboardingStateResponseSchema, state);
  });

  api.post('/onboarding/back-to-interest', async (c) => {
    const person = signedIn(c);
    const envelope = await read(c, backToOnboardingInterestRequestSchema);
    // Only the stage goes back: the interest chosen earlier stays in the state until the next
    // choice overwrites it.
    const state = await command(person, envelope, ['profile_entry'], () =>
      moveOnboarding(store, person, { stage: 'interest_selection' }),
    );
    return reply(c, onboardingStateResponseSchema, state);
  });

  api.post('/onboarding/skip', async (c) => {
    const person = signedIn(c);
    const envelope = await read(c, skipOnboardingRequestSchema);
    // Both stages before the profile may be skipped from; a completed or already skipped
    // onboarding is refused as an invalid transition.
    const state = await command(person, envelope, ['interest_selection', 'profile_entry'], () =>
      moveOnboarding(store, person, { stage: 'skipped' }),
    );
    return reply(c, onboardingStateResponseSchema, state);
  });

  api.put('/onboarding/personal-profile', async (c) => {
    const person = signedIn(c);
    const { commandId, expectedRevision, ...fields } = await read(c, onboardingPersonalProfileRequestSchema);
    // Runs before the command, so if it throws, no profile is added and the state does not move.
    checkPictures(fields.avatarUrl);
    const answer = await command(person, { commandId, expectedRevision }, ['profile_entry'], () => {
      const profile = addProfile(store, person, fields);
      // The answer keeps the state of this first move, not of the one below: starting at revision
      // 1, the client sees report_generating at revision 2 while the store already holds completed
      // at revision 3.
      const state = moveOnboarding(store, person, {
        stage: 'report_generating',
        personalProfileId: profile.id,
      });
      // Nothing is written unasked: the free report waits until they unlock one, and holds nobody back.
      moveOnboarding(store, person, { stage: 'completed' });
      return { profile, state };
    });
    return reply(
      c,
      onboardingPersonalProfileResponseSchema,
      answer as Parameters<typeof reply<typeof onboardingPersonalProfileResponseSchema>>[2],
    );
  });
}

/**
 * Builds the Refusal but does not throw it; the callers do.
 */
function refuse(
  status: 409 | 503,
  code: OnboardingBusinessError['code'],
  businessStatus: OnboardingBusinessError['businessStatus'],
  details: object = {},
) {
  return new Refusal(status, code, 'This step is no longer possible.', { businessStatus, details });
}
