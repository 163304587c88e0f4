/*
 * Pins down decideOnboardingRoute with a table of situations. Each row names a user's situation,
 * computes the decision while the table is built, and lists the fields that matter for it. Two
 * helpers supply a new guided user as the default, so a row spells out just what differs.
 */
import type { OnboardingState } from '@orlavo/shared-types/onboarding';
import { describe, expect, it } from 'vitest';
import { decideOnboardingRoute, type OnboardingGateInputs } from './onboarding-gate-decision';

/**
 * The changes are spread one level deep. A changed benefit must therefore be given whole, as in
 * the used state below, or its other fields are lost.
 */
const state = (change: Partial<OnboardingState> = {}): OnboardingState => ({
  stage: 'interest_selection',
  experienceVariant: 'guided',
  interest: null,
  personalProfileId: null,
  benefit: { status: 'available', reservedReportId: null, usedAt: null },
  report: null,
  revision: 0,
  updatedAt: '2026-01-01T00:00:00Z',
  ...change,
});
/**
 * By default the user owns no profile, has drafted no interest, has no report to resume and hasn't
 * skipped.
 */
const decide = (path: string, change: Partial<OnboardingGateInputs> = {}) =>
  decideOnboardingRoute({
    path,
    params: {},
    state: state(),
    ownsPersonalProfile: false,
    draftInterest: null,
    resumeReportType: null,
    hasSkippedLocally: false,
    ...change,
  });
/**
 * The status 'used' rules out resuming, and the completed stage has no target of its own. On '/'
 * the target is therefore null even with a report type to resume.
 */
const used = state({ stage: 'completed', benefit: { status: 'used', reservedReportId: null, usedAt: null } });
const resume = { resumeReportType: 'love_2026' };
/**
 * Serves twice: as the target expected after a restart, and as the place where the user already
 * stands while the report is written.
 */
const preview = { pathname: '/report-preview', params: { flow: 'onboarding', reportType: 'love_2026' } };

// Pairs of rows show where the outcomes part. With a report waiting, '/' leads to the preview, but
// '/settings' doesn't: that user is released, though onboarding isn't over.
describe('where onboarding wants a user', () => {
  it.each([
    ['a new user on the tabs', decide('/'), { target: '/onboarding-interest', isOwnerRoute: false }],
    ['on the interest page', decide('/onboarding-interest'), { isOwnerRoute: true }],
    [
      'at the profile step, back on the interest page',
      decide('/onboarding-interest', { state: state({ stage: 'profile_entry' }) }),
      { isOwnerRoute: true },
    ],
    [
      'filling in the profile after choosing an interest',
      decide('/user-profile-edit', { params: { flow: 'onboarding' }, draftInterest: 'career' }),
      { isAtWork: true },
    ],
    [
      'an old user on the interest page',
      decide('/onboarding-interest', { state: state({ experienceVariant: 'legacy' }) }),
      { target: null, isReleased: true, isFlowRoute: true, appEntry: '/(tabs)' },
    ],
    [
      'who owns a profile',
      decide('/login', { ownsPersonalProfile: true }),
      { target: null, isReleased: true },
    ],
    [
      'linking a phone on the login page',
      decide('/login', { params: { mode: 'account-link-phone' }, ownsPersonalProfile: true }),
      { isLoginEntry: false },
    ],
    ['with a free report waiting, after a restart', decide('/', resume), { target: preview }],
    [
      'with that report waiting, on another page',
      decide('/settings', { ...resume, ownsPersonalProfile: true }),
      { isReleased: true, isOver: false },
    ],
    ['with that report used', decide('/', { ...resume, state: used }), { target: null }],
    [
      'while that report is being written',
      decide(preview.pathname, { ...resume, params: preview.params, state: used }),
      { isAtWork: true },
    ],
    [
      'reading the first report while the server still writes it',
      decide('/report-detail', { state: state({ stage: 'report_generating' }) }),
      { isOwnerRoute: true },
    ],
    [
      'invited to a room before signing in',
      decide('/login', {
        params: { voiceRoomInviteRoomId: ' room1 ', voiceRoomInviteSeatIndex: ' 2 ' },
        state: state({ stage: 'skipped' }),
      }),
      {
        appEntry: {
          pathname: '/(tabs)',
          params: { voiceRoomInviteRoomId: 'room1', voiceRoomInviteSeatIndex: '2' },
        },
      },
    ],
  ])('%s', (_who, decision, expected) => {
    // toMatchObject compares just the fields a row lists. A change in another field of the
    // decision goes unnoticed unless a row names it.
    expect(decision).toMatchObject(expected);
  });
});
