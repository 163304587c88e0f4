/*
 * Runs sample records against the onboarding schemas, each row pairing an input with the expected
 * verdict, output or issues. The state sample is reused as a plain response, inside the profile
 * answer and inside a conflict, so a change to it touches the three groups. Refused rows mostly
 * alter one field of an accepted sample, which shows that this field alone decides.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  onboardingErrorResponseSchema,
  onboardingPersonalProfileRequestSchema,
  onboardingPersonalProfileResponseSchema,
  onboardingStateResponseSchema,
  skipOnboardingRequestSchema,
} from '.';

/**
 * A user at the first choice: the benefit is available, nothing is picked or reserved yet, and
 * revision 0 is valid.
 */
const state = {
  stage: 'interest_selection',
  experienceVariant: 'guided',
  interest: null,
  personalProfileId: null,
  benefit: { status: 'available', reservedReportId: null, usedAt: null },
  report: null,
  revision: 0,
  updatedAt: '2026-01-01T00:00:00Z',
};
const place = { address: 'Kuala Lumpur' };
/**
 * Leaves out the relationship and both reminder flags, so that the request row below can show them
 * being filled in.
 */
const profile = {
  name: 'Mei',
  gender: 'female',
  birthTime: '1990-04-17T02:30Z',
  birthPlace: place,
  currentResidence: place,
};

// The state is strict at the top but not in its benefit: "step" refuses the record, while "label"
// is dropped and the rest is kept. The places in a profile request are strict, so "zoom" refuses
// the request.
describe('state and commands', () => {
  const command = { commandId: 'skip:u1:0', expectedRevision: 0 };
  checkRecords([
    ['a new user', onboardingStateResponseSchema, state, 'accepted'],
    ['an unknown field', onboardingStateResponseSchema, { ...state, step: 1 }, 'refused'],
    [
      'an unknown field of the benefit is dropped',
      onboardingStateResponseSchema,
      { ...state, benefit: { ...state.benefit, label: 'Free' } },
      { gives: state },
    ],
    ['skip', skipOnboardingRequestSchema, command, 'accepted'],
    ['skip with more', skipOnboardingRequestSchema, { ...command, interest: 'career' }, 'refused'],
    [
      'the own profile becomes "self"',
      onboardingPersonalProfileRequestSchema,
      { ...command, ...profile },
      {
        gives: {
          ...command,
          ...profile,
          relationship: 'self',
          specialAttention: false,
          birthdayReminder: false,
        },
      },
    ],
    [
      'somebody else',
      onboardingPersonalProfileRequestSchema,
      { ...command, ...profile, relationship: 'Friend' },
      'refused',
    ],
    [
      'a place with an unknown field',
      onboardingPersonalProfileRequestSchema,
      { ...command, ...profile, birthPlace: { ...place, zoom: 3 } },
      'refused',
    ],
  ]);
});

describe('the answer to the own profile', () => {
  // Matches on purpose in two places: the id "p1" is in both halves, and the stage is
  // "report_generating". The rows below break one of these at a time.
  const answer = {
    profile: {
      ...profile,
      id: 'p1',
      userId: 'u1',
      relationship: 'self',
      specialAttention: false,
      birthdayReminder: false,
      defaultUserProfile: true,
      avatarUrl: null,
      createdAt: '2026-01-01T00:00:00Z',
      updatedAt: '2026-01-01T00:00:00Z',
    },
    state: { ...state, stage: 'report_generating', personalProfileId: 'p1' },
  };
  // A foreign id is reported with its path and message because the schema compares the halves. The
  // wrong stage fails earlier, on the literal, though "report_preview" is a valid stage elsewhere.
  checkRecords([
    ['matching', onboardingPersonalProfileResponseSchema, answer, 'accepted'],
    [
      'of another profile',
      onboardingPersonalProfileResponseSchema,
      { ...answer, state: { ...answer.state, personalProfileId: 'p2' } },
      { issues: [['state.personalProfileId', 'personalProfileId must match profile.id']] },
    ],
    [
      'at another stage',
      onboardingPersonalProfileResponseSchema,
      { ...answer, state: { ...answer.state, stage: 'report_preview' } },
      'refused',
    ],
  ]);
});

// A code fixes both its status and its details. The conflict is refused with the status of another
// code, and "not eligible" is refused when it brings a state.
describe('refusals', () => {
  const conflict = {
    code: 'ONBOARDING_STATE_CONFLICT',
    businessStatus: 'state_conflict',
    message: 'Stale',
    details: { state },
  };
  const notEligible = {
    code: 'ONBOARDING_NOT_ELIGIBLE',
    businessStatus: 'not_eligible',
    message: 'No',
    details: {},
  };
  checkRecords([
    ['a conflict brings the current state', onboardingErrorResponseSchema, conflict, { gives: conflict }],
    [
      'the status of another code',
      onboardingErrorResponseSchema,
      { ...conflict, businessStatus: 'not_eligible' },
      'refused',
    ],
    ['not eligible', onboardingErrorResponseSchema, notEligible, 'accepted'],
    [
      'details where there are none',
      onboardingErrorResponseSchema,
      { ...notEligible, details: { state } },
      'refused',
    ],
  ]);
});
