/*
 * Loads a user's onboarding state through a cached query and derives from it whether onboarding
 * still holds the user back. The query retries passing failures with growing delays. The readiness
 * hook joins its result with the locally stored profiles.
 */
import type { OnboardingState } from '@orlavo/shared-types/onboarding';
import { useQuery } from '@tanstack/react-query';
import { hasOwnedDefaultSelfProfile } from '@/features/user-profile/public/requirement';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { ApiError } from '@/services/api';
import { loadOnboardingState } from './onboarding-state';

/**
 * The user id is appended to this prefix; code that writes the cache must build the same key.
 */
export const ONBOARDING_STATE_QUERY_KEY = ['onboarding', 'state'] as const;

const RETRY_DELAYS_MS = [500, 1500, 3000];
const PASSING_STATUSES = [408, 429];

/**
 * The count is 0 at the first failure, so three retries follow after 500, 1500 and 3000 ms. An
 * error without a status, 503 or 429 is retried; 404 or a schema error is not.
 */
function shouldRetryOnboardingLoad(failureCount: number, error: unknown): boolean {
  if (failureCount >= RETRY_DELAYS_MS.length || !(error instanceof ApiError)) return false;
  const { status } = error;
  return status === undefined || status >= 500 || PASSING_STATUSES.includes(status);
}

const onboardingRetryDelay = (failureCount: number): number =>
  RETRY_DELAYS_MS[Math.min(failureCount, RETRY_DELAYS_MS.length - 1)] ?? 0;

export function useOnboardingState(userId: string | null) {
  const { data, error, failureCount, errorUpdateCount, isFetching, isLoading, refetch } = useQuery({
    queryKey: [...ONBOARDING_STATE_QUERY_KEY, userId],
    queryFn: ({ signal }) => loadOnboardingState(signal),
    enabled: Boolean(userId),
    staleTime: 0,
    refetchOnMount: 'always',
    retry: shouldRetryOnboardingLoad,
    retryDelay: onboardingRetryDelay,
  });
  // True from the first failed attempt, while retries still run. The second count keeps it true
  // after a later success.
  const hasFailed = failureCount + errorUpdateCount > 0;
  // Without a user the state is null, whatever data the query holds.
  return { state: (userId && data) || null, error, hasFailed, isFetching, isLoading, refetch };
}

const TERMINAL_STAGES: readonly OnboardingState['stage'][] = ['not_eligible', 'completed', 'skipped'];

// Onboarding is over for this user.
export const isOnboardingTerminalState = (state: OnboardingState | null): boolean =>
  state !== null && (state.experienceVariant === 'legacy' || TERMINAL_STAGES.includes(state.stage));

/** Or their own profile is there, which is all that the first steps ask for. */
export function isOnboardingAppEntryReady(
  state: OnboardingState | null,
  ownsPersonalProfile: boolean,
): boolean {
  if (isOnboardingTerminalState(state)) return true;
  const isEarlyStage = state?.stage === 'interest_selection' || state?.stage === 'profile_entry';
  // A null state gives false here, so an unloaded state doesn't count as ready even when a profile
  // exists.
  return state?.experienceVariant === 'guided' && ownsPersonalProfile && isEarlyStage;
}

export function useOnboardingTerminalReadiness(userId: string | null): boolean {
  const ownsProfile = useUserProfileStore((store) => hasOwnedDefaultSelfProfile(store.profiles, userId));
  return isOnboardingAppEntryReady(useOnboardingState(userId).state, ownsProfile);
}
