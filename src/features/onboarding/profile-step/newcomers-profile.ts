/*
 * Builds the editing setup for a newcomer's own profile and the report that follows it, from the
 * current session and onboarding draft. It reads store snapshots, so callers get no later updates.
 */
import { ONBOARDING_INTEREST_REPORT_TYPES } from '@orlavo/shared-types/onboarding';
import { findOwnProfile, type ProfileEditing } from '@/features/user-profile/public/editing';
import { useAuthStore } from '@/store/auth.store';
import { useOnboardingDraftStore } from '../state/onboarding-draft.store';

export interface NewcomersProfile {
  editing: ProfileEditing & { kind: 'onboarding' };
  /** The report that answers the chosen interest, and follows the profile. */
  reportType?: string;
}

export function findNewcomersProfile(): NewcomersProfile {
  const { authSession } = useAuthStore.getState();
  const { draft } = useOnboardingDraftStore.getState();
  // Another user's draft counts as no interest. With neither session nor draft both sides are
  // undefined and match, but the interest is still undefined, so no report follows.
  const interest = draft?.ownerUserId === authSession?.user.id ? draft?.interest : null;
  return {
    editing: {
      kind: 'onboarding',
      isOwn: true,
      profile: findOwnProfile(),
      isNewAccount: authSession?.onboardingEntry === 'new_user_onboarding',
    },
    reportType: interest ? ONBOARDING_INTEREST_REPORT_TYPES[interest] : undefined,
  };
}
