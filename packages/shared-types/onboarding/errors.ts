/*
 * Checks the refusals that onboarding commands can answer with. Each code is bound to one business
 * status and one form of details, and the code selects which of them applies.
 */
import { z } from 'zod';
import { trimmedText } from '../common';
import { onboardingStateResponseSchema } from './state';

/**
 * The const type parameters keep "not_eligible" as a literal type instead of string, which lets
 * the inferred union narrow by code.
 */
function businessError<const Code extends string, const Status extends string, Details extends z.ZodType>(
  code: Code,
  businessStatus: Status,
  details: Details,
) {
  return z.strictObject({
    code: z.literal(code),
    businessStatus: z.literal(businessStatus),
    message: trimmedText(1, 500),
    details,
  });
}

/**
 * Being strict, it accepts {} and refuses any key, so a state can't slip in with a code that has
 * no details.
 */
const noDetails = z.strictObject({});

export const onboardingErrorResponseSchema = z.discriminatedUnion('code', [
  businessError('ONBOARDING_NOT_ELIGIBLE', 'not_eligible', noDetails),
  businessError('ONBOARDING_INVALID_TRANSITION', 'invalid_transition', noDetails),
  businessError('ONBOARDING_PROFILE_REQUIRED', 'profile_required', noDetails),
  businessError('ONBOARDING_SERVICE_UNAVAILABLE', 'service_unavailable', noDetails),
  businessError(
    'ONBOARDING_PROFILE_PAYLOAD_CONFLICT',
    'profile_payload_conflict',
    z.strictObject({ personalProfileId: trimmedText(), state: onboardingStateResponseSchema }),
  ),
  businessError(
    'ONBOARDING_STATE_CONFLICT',
    'state_conflict',
    z.strictObject({ state: onboardingStateResponseSchema }),
  ),
]);
export type OnboardingBusinessError = z.infer<typeof onboardingErrorResponseSchema>;
/**
 * A second name for the same schema object, not a copy.
 */
export const onboardingBusinessErrorResponseSchema = onboardingErrorResponseSchema;
