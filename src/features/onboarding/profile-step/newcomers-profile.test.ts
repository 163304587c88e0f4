/*
 * Checks that the chosen interest yields a report for its owner alone: the career choice leads to
 * career_2026, and after another user signs in no report is offered.
 */
import { expect, it } from 'vitest';
import { signInAs } from '@/store/testing/device';
import { useOnboardingDraftStore } from '../state/onboarding-draft.store';
import { findNewcomersProfile } from './newcomers-profile';

it('leads on to the report for the interest that this user has chosen', () => {
  signInAs('lin');
  useOnboardingDraftStore.getState().setInterest('lin', 'career');
  expect(findNewcomersProfile()).toMatchObject({
    editing: { kind: 'onboarding', isOwn: true },
    reportType: 'career_2026',
  });
  signInAs('mei');
  expect(findNewcomersProfile().reportType).toBeUndefined();
});
