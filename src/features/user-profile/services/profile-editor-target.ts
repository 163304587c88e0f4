/*
 * Finds what the profile editor should open with from the two parts of its address. A flow goes
 * before a profile id and leads to the user's own profile; an id leads to a listed profile; with
 * neither, the form starts empty for a new person. The stores are read once through getState, so
 * the result is a snapshot that doesn't follow later changes.
 */
import { ONBOARDING_INTEREST_REPORT_TYPES } from '@orlavo/shared-types/onboarding';
import type { UserProfile } from '@orlavo/shared-types/profile';
import { useOnboardingDraftStore } from '@/features/onboarding/public/draft';
import { useAuthStore } from '@/store/auth.store';
import { useUserProfileStore } from '../store/user-profile.store';
import { isLocalProfileId, isOwnRelationship } from '../utils/user-profile-list';
import type { ProfileFormTarget } from './create-profile-form-saver';

export interface ProfileEditorTarget extends ProfileFormTarget {
  // What the form starts with.
  profile?: UserProfile;
}

const isOwn = (profile: UserProfile) => profile.defaultUserProfile && isOwnRelationship(profile.relationship);

// Whose profile the editor's address means; null while the device doesn't know the profile that it names.
export function findProfileEditorTarget(profileId?: string, flow?: string): ProfileEditorTarget | null {
  const { profiles } = useUserProfileStore.getState();
  if (flow === 'onboarding' || flow === 'profile-completion') {
    return findOwnTarget(flow, profiles.find(isOwn));
  }
  if (profileId) {
    const profile = profiles.find(({ id }) => id === profileId);
    return profile ? { profile, profileId, isOwnProfile: isOwn(profile), isFirstProfileStep: false } : null;
  }
  // Into an empty list the new profile goes as the user's own; with one or more listed it is
  // somebody else's.
  return { isOwnProfile: profiles.length === 0, isOwnIfFirst: true, isFirstProfileStep: false };
}

function findOwnTarget(
  flow: 'onboarding' | 'profile-completion',
  profile: UserProfile | undefined,
): ProfileEditorTarget {
  const { authSession } = useAuthStore.getState();
  const { draft } = useOnboardingDraftStore.getState();
  // An interest counts only if the draft belongs to the user who is signed in now, so one left by
  // another account doesn't choose the report.
  const interest = draft?.ownerUserId === authSession?.user.id ? draft?.interest : null;
  const isOnboarding = flow === 'onboarding';
  // Completion waits for the server, which doesn't know a profile of this device's own yet.
  const isStored = profile && (isOnboarding || !isLocalProfileId(profile.id));
  // A completion whose own profile has the id p1 becomes a plain edit: profileId is p1 and flow is
  // undefined. With a local id the flow stays and profileId is undefined, though the form still
  // starts with the profile's data.
  return {
    profile,
    profileId: isStored ? profile.id : undefined,
    isOwnProfile: true,
    flow: isOnboarding || !isStored ? flow : undefined,
    isFirstProfileStep: isOnboarding && authSession?.onboardingEntry === 'new_user_onboarding',
    reportType: isOnboarding && interest ? ONBOARDING_INTEREST_REPORT_TYPES[interest] : undefined,
  };
}
