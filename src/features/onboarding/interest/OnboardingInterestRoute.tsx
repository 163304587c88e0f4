import type { OnboardingInterest } from '@orlavo/shared-types/onboarding';
import { Stack, useFocusEffect, useRouter } from 'expo-router';
import { useCallback } from 'react';
import { useAuthStore, useUserId } from '@/store/auth.store';
import { AppBackground } from '@/ui/look/AppBackground';
import { EDGE_BACK_GESTURE_DISABLED_OPTIONS } from '@/ui/page/edge-back-gesture';
import { replaceRoute } from '../gate/replace-route';
import { useOnboardingDraftStore } from '../state/onboarding-draft.store';
import { useSkipOnboarding } from '../state/use-skip-onboarding';
import { InterestSelectionScreen } from './InterestSelectionScreen';

export function OnboardingInterestRoute() {
  const router = useRouter();
  const { skip, isSkipping } = useSkipOnboarding();
  const userId = useUserId() ?? null;
  const isHomeEntry = useAuthStore((store) => store.authSession?.onboardingEntry === 'home');
  const interest = useOnboardingDraftStore(({ draft }) =>
    draft && draft.ownerUserId === userId ? draft.interest : null,
  );

  function continueWith(chosen: OnboardingInterest) {
    if (!userId) return;
    useOnboardingDraftStore.getState().setInterest(userId, chosen);
    router.push({ pathname: '/user-profile-edit', params: { flow: 'onboarding' } });
  }

  // Back may lead a user here who has nothing to choose any more. While they are on a later page, such as their free
  // report, it is that page which would be replaced.
  useFocusEffect(
    useCallback(() => {
      if (isHomeEntry) replaceRoute('/(tabs)');
    }, [isHomeEntry]),
  );
  if (isHomeEntry) return <AppBackground />;

  return (
    <>
      <Stack.Screen options={{ ...EDGE_BACK_GESTURE_DISABLED_OPTIONS }} />
      <InterestSelectionScreen
        initialInterest={interest}
        onContinue={continueWith}
        onSkip={skip}
        isSkipping={isSkipping}
      />
    </>
  );
}
