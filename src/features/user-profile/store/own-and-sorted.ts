import type { UserProfile } from '@orlavo/shared-types/profile';

const LOCAL_ID_PREFIX = 'local-';

// The server has never issued an id that starts so: the profile waits for its first confirmation.
export const isLocalProfileId = (profileId: string): boolean => profileId.startsWith(LOCAL_ID_PREFIX);

export function createLocalProfileId(now: number, random: number): string {
  return `${LOCAL_ID_PREFIX}${now}-${random.toString(36).slice(2, 8)}`;
}

// Null and "self" both mark the signed-in user's own profile.
export const isOwnRelationship = (relationship: string | null | undefined): boolean =>
  relationship === 'self' || relationship == null;

// The owner's own profile, as the server has confirmed it.
export function isConfirmedPersonalProfile(profile: UserProfile, ownerUserId: string): boolean {
  return (
    profile.userId === ownerUserId &&
    !isLocalProfileId(profile.id) &&
    profile.defaultUserProfile &&
    isOwnRelationship(profile.relationship)
  );
}

export function findServerConfirmedPersonalProfile(
  profiles: readonly UserProfile[],
  ownerUserId: string,
): UserProfile | undefined {
  return profiles.find((profile) => isConfirmedPersonalProfile(profile, ownerUserId));
}

// The default profile first, then the ones marked with a star, then the newest.
export function compareUserProfiles(a: UserProfile, b: UserProfile): number {
  return (
    Number(b.defaultUserProfile) - Number(a.defaultUserProfile) ||
    Number(b.specialAttention) - Number(a.specialAttention) ||
    compareTexts(b.createdAt ?? '', a.createdAt ?? '')
  );
}

const compareTexts = (a: string, b: string): number => (a === b ? 0 : a < b ? -1 : 1);

export const sortUserProfiles = (profiles: readonly UserProfile[]): UserProfile[] =>
  [...profiles].sort(compareUserProfiles);

export function resolveSelectedProfileId(
  profiles: readonly UserProfile[],
  preferredId: string | null,
): string | null {
  const selected =
    profiles.find((profile) => profile.id === preferredId) ??
    profiles.find((profile) => profile.defaultUserProfile) ??
    profiles[0];
  return selected?.id ?? null;
}
