import { queryClient } from '@/core/query-client';
import { useUserId } from '@/store/auth.store';
import { useAsyncSingleFlight } from '@/ui/use-async-single-flight';
import { markOnboardingSkippedLocally } from '../services/onboarding-runtime';
import { skipOnboarding } from '../services/onboarding-state';
import { useOnboardingDraftStore } from '../store/onboarding-draft.store';
import { ONBOARDING_STATE_QUERY_KEY, useOnboardingState } from './use-onboarding-state';

// The gate leads on once onboarding is over. After a failure the same command is sent again.
export function useSkipOnboarding(): () => void {
  const userId = useUserId() ?? null;
  const { state } = useOnboardingState(userId);
  const { run } = useAsyncSingleFlight(async () => {
    if (!userId || !state) return;
    const { revision } = state;
    const next = await skipOnboarding({
      commandId: `skip:${userId}:${revision}`,
      expectedRevision: revision,
    }).catch(() => null);
    if (next?.stage !== 'skipped') return;
    queryClient.setQueryData([...ONBOARDING_STATE_QUERY_KEY, userId], next);
    markOnboardingSkippedLocally(userId);
    useOnboardingDraftStore.getState().clearForUser(userId);
  });
  return run;
}
