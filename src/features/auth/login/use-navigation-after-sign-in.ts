/*
 * Sends a newly signed-in user on, to onboarding or to the tabs, once the auth store holds both a
 * completion event and a session whose signed terms are current.
 */
import { CURRENT_TERMS_VERSION } from '@orlavo/shared-types/auth-constants';
import { useRouter } from 'expo-router';
import { useEffect, useRef } from 'react';
import { useAuthStore } from '@/store/auth.store';

// Leaves the page once for each completed sign-in. A session that a restart restored completes none.
export function useNavigationAfterSignIn(isEnabled: boolean): void {
  const router = useRouter();
  // Remembers the event acted on, so that a later change of entry does not navigate a second time.
  const handledEventId = useRef(0);
  const completionEventId = useAuthStore((state) => state.completionEventId);
  const session = useAuthStore((state) => state.authSession);
  // With other terms signed, entry stays undefined and the user stays on the page.
  const entry = session?.user.termSignedVer === CURRENT_TERMS_VERSION ? session.onboardingEntry : undefined;

  useEffect(() => {
    if (!isEnabled || !entry || completionEventId === 0 || completionEventId === handledEventId.current)
      return;
    handledEventId.current = completionEventId;
    router.replace(entry === 'new_user_onboarding' ? '/onboarding-interest' : '/(tabs)');
  }, [isEnabled, entry, completionEventId, router]);
}
