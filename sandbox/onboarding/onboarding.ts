/*
 * Keeps one onboarding state per person in the store and moves it on by replacing the whole
 * object. Seeded people begin as completed; somebody without an entry is read as being at the
 * start and gets an entry with the first move.
 */
import type { OnboardingState } from '@orlavo/shared-types/onboarding';
import { FRIENDS } from '../people/friends';
import type { Person } from '../people/person';
import { PEOPLE } from '../people/seed';
import { type Store, shelf } from '../store';

const STARTS: OnboardingState = {
  stage: 'interest_selection',
  experienceVariant: 'guided',
  interest: null,
  personalProfileId: null,
  benefit: { status: 'available', reservedReportId: null, usedAt: null },
  report: null,
  revision: 0,
  updatedAt: '2026-01-05T08:00:00Z',
};
const IS_OVER: OnboardingState = {
  ...STARTS,
  stage: 'completed',
  benefit: { status: 'used', reservedReportId: null, usedAt: '2026-01-05T08:30:00Z' },
  revision: 4,
};

/** Where everybody stands. Those who are there from the start have been through it. */
const states = shelf(() => new Map([...PEOPLE, ...FRIENDS].map(({ id }) => [id, IS_OVER])));

export const onboardingOf = (store: Store, { id }: Person) => store.get(states).get(id) ?? STARTS;

export function moveOnboarding(store: Store, person: Person, changes: Partial<OnboardingState>) {
  const before = onboardingOf(store, person);
  // The changes are spread last, so a revision or updatedAt passed by the caller wins over the
  // automatic one; otherwise revision 4 becomes 5.
  const after = { ...before, revision: before.revision + 1, updatedAt: store.clock.iso(), ...changes };
  store.get(states).set(person.id, after);
  return after;
}
