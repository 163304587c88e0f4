import { ONBOARDING_INTEREST_REPORT_TYPES } from '@orlavo/shared-types/onboarding';
import type { UserProfile } from '@orlavo/shared-types/profile';
import { useOnboardingDraftStore } from '@/features/onboarding/public/draft';
import { useAuthStore } from '@/store/auth.store';
import { useUserProfileStore } from '../store/user-profile.store';
import { isLocalProfileId, isOwnRelationship } from '../utils/user-profile-list';

// What the editor is open for. "Own" is the profile of the signed-in user, not of somebody else.
export type ProfileEditing =
  | { kind: 'add'; isOwn: boolean }
  | { kind: 'edit'; isOwn: boolean; profile: UserProfile }
  // A newcomer's own profile. A new account takes its name, picture and birth from it, and a report may follow.
  | { kind: 'onboarding'; isOwn: true; profile?: UserProfile; isNewAccount: boolean; reportType?: string }
  // The own profile, which the server doesn't have yet and something waits for.
  | { kind: 'completion'; isOwn: true; profile?: UserProfile };

interface EditorAddress {
  profileId?: string;
  flow?: string;
}

const isOwn = (profile: UserProfile) => profile.defaultUserProfile && isOwnRelationship(profile.relationship);

// A device without profiles may only not have heard of them: until the server has told, the case is unknown.
export function findProfileEditing(
  { profileId, flow }: EditorAddress,
  hasServerTold = false,
): ProfileEditing | 'unknown' | 'gone' {
  const { profiles } = useUserProfileStore.getState();
  const own = profiles.find(isOwn);
  if (flow === 'onboarding') return { kind: 'onboarding', isOwn: true, profile: own, ...findNewcomersNext() };
  if (flow === 'profile-completion') {
    return own && !isLocalProfileId(own.id)
      ? { kind: 'edit', isOwn: true, profile: own }
      : { kind: 'completion', isOwn: true, profile: own };
  }
  if (profileId) {
    const profile = profiles.find(({ id }) => id === profileId);
    if (profile) return { kind: 'edit', isOwn: isOwn(profile), profile };
    return hasServerTold ? 'gone' : 'unknown';
  }
  // The first one is the user's own.
  if (profiles.length > 0 || hasServerTold) return { kind: 'add', isOwn: profiles.length === 0 };
  return 'unknown';
}

function findNewcomersNext() {
  const { authSession } = useAuthStore.getState();
  const { draft } = useOnboardingDraftStore.getState();
  const interest = draft?.ownerUserId === authSession?.user.id ? draft?.interest : null;
  return {
    isNewAccount: authSession?.onboardingEntry === 'new_user_onboarding',
    reportType: interest ? ONBOARDING_INTEREST_REPORT_TYPES[interest] : undefined,
  };
}
