/*
 * Talks to the onboarding endpoints and checks data in both directions against the shared schemas.
 * Commands are parsed before the request, so an invalid one rejects without being sent, and an
 * answer of the wrong shape rejects too. The functions keep no state: callers supply the command
 * id and expected revision and store the returned state themselves.
 */
import {
  backToOnboardingInterestRequestSchema,
  type OnboardingBusinessError,
  type OnboardingState,
  onboardingErrorResponseSchema,
  onboardingPersonalProfileRequestSchema,
  onboardingPersonalProfileResponseSchema,
  onboardingStateResponseSchema,
  skipOnboardingRequestSchema,
  updateOnboardingInterestRequestSchema,
} from '@orlavo/shared-types/onboarding';
import type { z } from 'zod';
import { ApiError, apiGet, apiPost, apiPut, buildApiUrl } from '@/services/api';

/**
 * A malformed answer raises a schema error rather than an ApiError, so useOnboardingState does not
 * retry it. The signal lets the query cancel the request.
 */
export async function loadOnboardingState(signal?: AbortSignal): Promise<OnboardingState> {
  return onboardingStateResponseSchema.parse(await apiGet(buildApiUrl('/onboarding/state'), { signal }));
}

// Of all steps, the app sends only the skip: the interest stays in the draft, and the profile is saved like any other.

export async function updateOnboardingInterest(
  command: z.input<typeof updateOnboardingInterestRequestSchema>,
) {
  const body = updateOnboardingInterestRequestSchema.parse(command);
  return onboardingStateResponseSchema.parse(await apiPut(buildApiUrl('/onboarding/interest'), body));
}

export async function backToOnboardingInterest(
  command: z.input<typeof backToOnboardingInterestRequestSchema>,
) {
  const body = backToOnboardingInterestRequestSchema.parse(command);
  return onboardingStateResponseSchema.parse(
    await apiPost(buildApiUrl('/onboarding/back-to-interest'), body),
  );
}

/**
 * The option asks the API layer to show its error toast; the error still has to be handled by the
 * caller.
 */
export async function skipOnboarding(command: z.input<typeof skipOnboardingRequestSchema>) {
  const body = skipOnboardingRequestSchema.parse(command);
  return onboardingStateResponseSchema.parse(
    await apiPost(buildApiUrl('/onboarding/skip'), body, { showGlobalErrorToast: true }),
  );
}

export async function submitOnboardingPersonalProfile(
  command: z.input<typeof onboardingPersonalProfileRequestSchema>,
) {
  const body = onboardingPersonalProfileRequestSchema.parse(command);
  // This answer has a schema of its own, unlike the other calls, which return the onboarding
  // state.
  const answer = await apiPut(buildApiUrl('/onboarding/personal-profile'), body);
  return onboardingPersonalProfileResponseSchema.parse(answer);
}

// The server's reason for a refusal, or null for any other failure.
export function parseOnboardingBusinessError(error: unknown): OnboardingBusinessError | null {
  if (!(error instanceof ApiError)) return null;
  // An error body that doesn't fit the schema gives undefined data, and therefore null.
  return onboardingErrorResponseSchema.safeParse(error.data).data ?? null;
}
