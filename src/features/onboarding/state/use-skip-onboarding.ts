import { queryClient } from '@/core/query-client';
import { getUserId, useAuthStore, useUserId } from '@/store/auth.store';
import { showErrorToast } from '@/store/toast.store';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { useFailureText } from '@/ui/states/use-failure-text';
import { markOnboardingSkippedLocally } from '../gate/onboarding-runtime';
import { replaceRoute } from '../gate/replace-route';
import { useOnboardingDraftStore } from './onboarding-draft.store';
import { skipOnboarding } from './onboarding-state';
import {
  isOnboardingTerminalState,
  ONBOARDING_STATE_QUERY_KEY,
  useOnboardingState,
} from './use-onboarding-state';

// The gate leads on once onboarding is over. After a failure the same command is sent again.
export function useSkipOnboarding() {
  const userId = useUserId() ?? null;
  const { state } = useOnboardingState(userId);
  const describe = useFailureText();
  const { run, isRunning } = useAsyncSingleFlight(async () => {
    // The browser's Forward, or another window, has left this page to somebody whom the gate leads no more.
    if (useAuthStore.getState().authSession?.onboardingEntry === 'home') return replaceRoute('/(tabs)');
    // The page is still there for a moment once all is done.
    if (!userId || !state || isOnboardingTerminalState(state)) return;
    const { revision } = state;
    const next = await skipOnboarding({
      commandId: `skip:${userId}:${revision}`,
      expectedRevision: revision,
    }).catch((error) => {
      if (getUserId() === userId) showErrorToast(describe(error));
      return null;
    });
    if (next?.stage !== 'skipped') return;
    queryClient.setQueryData([...ONBOARDING_STATE_QUERY_KEY, userId], next);
    markOnboardingSkippedLocally(userId);
    useOnboardingDraftStore.getState().clearForUser(userId);
  });
  return { skip: run, isSkipping: isRunning };
}
