/*
 * Gives each submission of an own profile an identity and reports it once the profile is
 * confirmed. The intent is made or continued before the save, travels with it, and comes back here
 * together with the saved profile and the session. It counts only while its owner is signed in and
 * has accepted the current terms.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { type AuthGeneration, captureAuthGeneration } from '@/services/auth';
import { getUserId, hasAcceptedCurrentTerms, useAuthStore } from '@/store/auth.store';
import { isConfirmedPersonalProfile } from '../store/own-and-sorted';

// A submission of the user's own profile, which attribution counts once however often it is sent.
export interface ProfileSubmissionIntent {
  type: 'registrationProfileSubmitted';
  ownerUserId: string;
  operationId: string;
}

export const captureProfileSubmissionSession: () => AuthGeneration = captureAuthGeneration;

/**
 * Answers undefined for an intent that no longer fits the signed-in user. The operation id is
 * checked at run time too, as a blank one couldn't tell submissions apart.
 */
export function getCurrentProfileSubmissionIntent(
  intent: ProfileSubmissionIntent | undefined,
): ProfileSubmissionIntent | undefined {
  const state = useAuthStore.getState();
  const isCurrent =
    hasAcceptedCurrentTerms(state) &&
    intent?.type === 'registrationProfileSubmitted' &&
    typeof intent.operationId === 'string' &&
    intent.operationId.trim() !== '' &&
    intent.ownerUserId === state.authSession?.user.id;
  return isCurrent ? intent : undefined;
}

export function createProfileSubmissionIntent(
  previous?: ProfileSubmissionIntent,
): ProfileSubmissionIntent | undefined {
  const ownerUserId = getUserId();
  if (!ownerUserId) return undefined;
  // An intent of the same owner keeps its operation id; one of another owner is replaced. A new
  // one passes the same check, so nothing is created before the terms are accepted.
  return getCurrentProfileSubmissionIntent(
    previous?.ownerUserId === ownerUserId
      ? previous
      : {
          type: 'registrationProfileSubmitted',
          ownerUserId,
          operationId: `profile-${Date.now()}-${Math.random().toString(36).slice(2)}`,
        },
  );
}

export function confirmProfileSubmission(
  intent: ProfileSubmissionIntent | undefined,
  profile: UserProfile,
  session: AuthGeneration,
): void {
  if (!intent) return;
  // A function and not a value, because it is asked again after the import below.
  const isConfirmed = () =>
    getCurrentProfileSubmissionIntent(intent) !== undefined &&
    session.isCurrent() &&
    session.ownerUserId === intent.ownerUserId &&
    isConfirmedPersonalProfile(profile, intent.ownerUserId);
  // Reporting runs beside the save, and its failure must not turn a saved profile into an error.
  if (isConfirmed()) reportConfirmedSubmission(intent, isConfirmed).catch(() => {});
}

async function reportConfirmedSubmission(
  intent: ProfileSubmissionIntent,
  isConfirmed: () => boolean,
): Promise<void> {
  const adjust = await import('@/services/adjust');
  // Loading the module takes time in which the user may have signed out.
  if (!isConfirmed()) return;
  if (adjust.isAdjustGooglePlayApp()) {
    adjust.trackAdjustConfirmedProfileSubmission(intent);
  } else {
    // Built from the operation id, so repeated reports of one submission share the same
    // deduplication id.
    void adjust.trackAdjustRegistrationProfileEntrySubmitted({
      deduplicationId: `profile:${intent.operationId}`,
    });
  }
}
