/*
 * Connects the interest page to the router, the onboarding draft and the server's onboarding
 * state. Choosing an interest stores it and opens the profile step; skipping asks the server first
 * and changes local state only after a confirmed skip.
 */
import type { OnboardingInterest } from '@orlavo/shared-types/onboarding';
import { Stack, useRouter } from 'expo-router';
import { queryClient } from '@/core/query-client';
import { useAuthStore } from '@/store/auth.store';
import { EDGE_BACK_GESTURE_DISABLED_OPTIONS } from '@/ui/edge-back-gesture';

import { useAsyncSingleFlight } from '@/ui/use-async-single-flight';
import { ONBOARDING_STATE_QUERY_KEY, useOnboardingState } from '../hooks/use-onboarding-state';
import { InterestSelectionScreen } from '../screens/InterestSelectionScreen';
import { markOnboardingSkippedLocally } from '../services/onboarding-runtime';
import { skipOnboarding } from '../services/onboarding-state';
import { useOnboardingDraftStore } from '../store/onboarding-draft.store';

export function OnboardingInterestRoute() {
  const router = useRouter();
  const userId = useAuthStore((store) => store.authSession?.user.id ?? null);
  const { state } = useOnboardingState(userId);
  // A draft left by another user must not preselect an interest here.
  const interest = useOnboardingDraftStore(({ draft }) =>
    draft && draft.ownerUserId === userId ? draft.interest : null,
  );

  function continueWith(chosen: OnboardingInterest) {
    if (!userId) return;
    // Stored before the push, because the profile step reads the draft once when it mounts.
    useOnboardingDraftStore.getState().setInterest(userId, chosen);
    router.push({ pathname: '/user-profile-edit', params: { flow: 'onboarding' } });
  }

  // The gate leads on once onboarding is over. After a failure the same command is sent again.
  const skipping = useAsyncSingleFlight(async () => {
    if (!userId || !state) return;
    const { revision } = state;
    // The id is built from the revision, so a retry at revision 4 sends the same skip:user:4. A
    // failure becomes null and leaves cache and draft untouched.
    const next = await skipOnboarding({
      commandId: `skip:${userId}:${revision}`,
      expectedRevision: revision,
    }).catch(() => null);
    if (next?.stage !== 'skipped') return;
    // The key must match the one in useOnboardingState, or its readers would keep the old stage.
    queryClient.setQueryData([...ONBOARDING_STATE_QUERY_KEY, userId], next);
    markOnboardingSkippedLocally(userId);
    useOnboardingDraftStore.getState().clearForUser(userId);
  });

  return (
    <>
      <Stack.Screen options={{ headerShown: false, ...EDGE_BACK_GESTURE_DISABLED_OPTIONS }} />
      <InterestSelectionScreen initialInterest={interest} onContinue={continueWith} onSkip={skipping.run} />
    </>
  );
}
