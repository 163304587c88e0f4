import type { AuthSession } from '@orlavo/shared-types/auth';
import { captureAuthGeneration } from '@/services/auth';

// Nobody who signs in waits for attribution, and its failures are its own.
const loadAttribution = () => import('@/services/adjust');

export function trackAdjustLoginSucceeded(session: AuthSession): void {
  loadAttribution()
    .then((adjust) => adjust.trackAdjustLoginSucceeded(session))
    .catch(() => {});
}

// Counts a new user once the sign-in is complete. Someone who was here before is none.
export function trackAdjustRegistrationCompleted(session: AuthSession): void {
  if (session.onboardingEntry !== 'new_user_onboarding') return;
  const ownerUserId = session.user.id;
  const generation = captureAuthGeneration();
  loadAttribution()
    .then((adjust) => {
      if (!generation.isCurrent() || generation.ownerUserId !== ownerUserId) return;
      if (adjust.isAdjustGooglePlayApp()) adjust.trackAdjustConfirmedRegistration({ ownerUserId });
      else return adjust.trackAdjustRegistrationCompleted(session);
    })
    .catch(() => {});
}
