/*
 * Checks the commands that move a user through onboarding and the answer to the one that saves the
 * user's own profile. The commands extend a common strict base, so each refuses keys it doesn't
 * know.
 */
import { z } from 'zod';
import { countSchema, trimmedText } from '../common';
import { createUserProfileRequestSchema, userProfileLocationSchema, userProfileSchema } from '../profile';
import { onboardingInterestSchema, onboardingStateResponseSchema } from './state';

/** Every command names itself and the state revision that it was decided on. */
const onboardingCommandSchema = z.strictObject({
  commandId: trimmedText(1, 128),
  expectedRevision: countSchema,
});

/**
 * Has the same body as skipping, so the body alone doesn't tell which of the two commands is
 * meant.
 */
export const backToOnboardingInterestRequestSchema = onboardingCommandSchema;
export type BackToOnboardingInterestRequest = z.infer<typeof backToOnboardingInterestRequestSchema>;

export const skipOnboardingRequestSchema = onboardingCommandSchema;
export type SkipOnboardingRequest = z.infer<typeof skipOnboardingRequestSchema>;

export const updateOnboardingInterestRequestSchema = onboardingCommandSchema.extend({
  interest: onboardingInterestSchema,
});
export type UpdateOnboardingInterestRequest = z.infer<typeof updateOnboardingInterestRequestSchema>;

/**
 * Spreading the shape copies the fields but not the strictness or object-level checks of the
 * profile schema. The order matters: the three fields below replace the copied ones. A missing or
 * null relationship becomes "self", and "Friend" is refused.
 */
export const onboardingPersonalProfileRequestSchema = onboardingCommandSchema.extend({
  ...createUserProfileRequestSchema.shape,
  relationship: z
    .literal('self')
    .nullish()
    .transform(() => 'self' as const),
  birthPlace: userProfileLocationSchema.strict(),
  currentResidence: userProfileLocationSchema.strict(),
});
/**
 * Before parsing, the relationship may be absent; afterwards it is "self".
 */
export type OnboardingPersonalProfileInput = z.input<typeof onboardingPersonalProfileRequestSchema>;
export type OnboardingPersonalProfileRequest = z.infer<typeof onboardingPersonalProfileRequestSchema>;

/**
 * Ties the two halves together: a profile with id "p1" and a state that names "p2" are each valid
 * alone but refused as a pair, with the issue placed on the state's field.
 */
export const onboardingPersonalProfileResponseSchema = z
  .strictObject({
    profile: userProfileSchema
      .extend({ relationship: z.literal('self'), defaultUserProfile: z.literal(true) })
      .strict(),
    state: onboardingStateResponseSchema.extend({
      stage: z.literal('report_generating'),
      personalProfileId: trimmedText(),
    }),
  })
  .refine(({ profile, state }) => profile.id === state.personalProfileId, {
    path: ['state', 'personalProfileId'],
    message: 'personalProfileId must match profile.id',
  });
export type OnboardingPersonalProfileResponse = z.infer<typeof onboardingPersonalProfileResponseSchema>;
