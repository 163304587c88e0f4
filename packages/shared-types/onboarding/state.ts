/*
 * Holds the stages, interests and benefit statuses of onboarding, and the state that is built from
 * them. The lists are constant tuples that feed both the runtime check and the static type, so a
 * value is added once. Other onboarding schemas embed the state in their answers.
 */
import { z } from 'zod';
import { countSchema, trimmedText, utcDateTimeSchema } from '../common';
import { reportGenerationStatusSchema, reportTypeSchema } from '../report/report-type';

export const ONBOARDING_STAGES = [
  'not_eligible',
  'interest_selection',
  'profile_entry',
  'report_generating',
  'report_preview',
  'completed',
  'skipped',
] as const;
export const onboardingStageSchema = z.enum(ONBOARDING_STAGES);
export type OnboardingStage = z.infer<typeof onboardingStageSchema>;

export const NEW_USER_REPORT_BENEFIT_STATUSES = ['unavailable', 'available', 'reserved', 'used'] as const;
export const newUserReportBenefitStatusSchema = z.enum(NEW_USER_REPORT_BENEFIT_STATUSES);
export type NewUserReportBenefitStatus = z.infer<typeof newUserReportBenefitStatusSchema>;

export const ONBOARDING_INTERESTS = [
  'relationship',
  'career',
  'wealth',
  'personal_growth',
  'recent_state',
  'comprehensive',
] as const;
export const onboardingInterestSchema = z.enum(ONBOARDING_INTERESTS);
export type OnboardingInterest = z.infer<typeof onboardingInterestSchema>;

/**
 * "satisfies" makes a new interest without an entry here a compile error, while the values keep
 * their literal types. It asks only for a string, so the report names aren't compared with
 * reportTypeSchema. Freezing guards the shared object at runtime.
 */
export const ONBOARDING_INTEREST_REPORT_TYPES = Object.freeze({
  relationship: 'love_2026',
  career: 'career_2026',
  wealth: 'wealth_2026',
  personal_growth: 'personal_growth_2026',
  recent_state: 'current_status_2026',
  comprehensive: 'comprehensive_exploration_2026',
} satisfies Record<OnboardingInterest, string>);

/**
 * An unknown key at the top refuses the state, but inside benefit and report it is dropped. The
 * nullable fields must still be present: null means "none yet", and a missing key is refused.
 */
export const onboardingStateResponseSchema = z.strictObject({
  stage: onboardingStageSchema,
  experienceVariant: z.enum(['guided', 'legacy']),
  interest: onboardingInterestSchema.nullable(),
  personalProfileId: trimmedText().nullable(),
  benefit: z.object({
    status: newUserReportBenefitStatusSchema,
    reservedReportId: trimmedText().nullable(),
    usedAt: utcDateTimeSchema.nullable(),
  }),
  report: z
    .object({
      reportId: trimmedText(),
      reportType: reportTypeSchema,
      reportDocumentId: trimmedText().nullable(),
      generationStatus: reportGenerationStatusSchema,
    })
    .nullable(),
  revision: countSchema,
  updatedAt: utcDateTimeSchema,
});
export type OnboardingState = z.infer<typeof onboardingStateResponseSchema>;
