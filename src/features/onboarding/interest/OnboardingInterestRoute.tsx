import type { OnboardingInterest } from '@orlavo/shared-types/onboarding';
import { Stack, useRouter } from 'expo-router';
import { useEffect } from 'react';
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

  // The browser's history may lead a user back here who has nothing to choose any more.
  useEffect(() => {
    if (isHomeEntry) replaceRoute('/(tabs)');
  }, [isHomeEntry]);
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
