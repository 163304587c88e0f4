import type { OnboardingState } from '@orlavo/shared-types/onboarding';
import type { Sandbox } from '../domain';
import { knownPerson } from '../people/people';
import { moveOnboarding } from './onboarding';

export default function onboardingSwitches({ store }: Sandbox) {
  return {
    /** Puts this person at another point of the onboarding: `setOnboarding(phone, { stage: 'profile_entry' })`. */
    setOnboarding: (phoneNumber: string, changes: Partial<OnboardingState>) =>
      moveOnboarding(store, knownPerson(store, phoneNumber), changes),
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof onboardingSwitches> {}
}
