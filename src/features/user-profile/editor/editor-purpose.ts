import type { UserProfile } from '@orlavo/shared-types/profile';
import { isLocalProfileId, isOwnRelationship } from '../store/own-and-sorted';
import { useUserProfileStore } from '../store/user-profile.store';

// What the editor is open for. "Own" is the profile of the signed-in user, not of somebody else.
export type ProfileEditing =
  | { kind: 'add'; isOwn: boolean }
  | { kind: 'edit'; isOwn: boolean; profile: UserProfile }
  // A newcomer's own profile. A new account takes its name, picture and birth from it.
  | { kind: 'onboarding'; isOwn: true; profile?: UserProfile; isNewAccount: boolean }
  // The own profile, which the server doesn't have yet and something waits for.
  | { kind: 'completion'; isOwn: true; profile?: UserProfile };

interface EditorAddress {
  profileId?: string;
  flow?: string;
}

const isOwn = (profile: UserProfile) => profile.defaultUserProfile && isOwnRelationship(profile.relationship);

export const findOwnProfile = (): UserProfile | undefined =>
  useUserProfileStore.getState().profiles.find(isOwn);

// A device without profiles may only not have heard of them: until the server has told, the case is unknown.
export function findProfileEditing(
  { profileId, flow }: EditorAddress,
  hasServerTold = false,
): ProfileEditing | 'unknown' | 'gone' {
  const { profiles } = useUserProfileStore.getState();
  if (flow === 'profile-completion') {
    const own = findOwnProfile();
    if (profiles.length === 0 && !hasServerTold) return 'unknown';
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
