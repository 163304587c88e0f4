/*
 * Tells whether a profile has changed and whether it belongs to the user. The fingerprint is only
 * meant to be compared for equality, and the search for the personal profile builds on the
 * ownership test.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';

/** Changes whenever a profile's identity or birth data change. */
export function buildFortuneProfileFingerprint(profile: UserProfile | null | undefined): string {
  if (!profile) return 'none';
  const { id, userId, defaultUserProfile, relationship, name, localizedName, gender, birthTime } = profile;
  const { address, localizedAddress, latitude, longitude } = profile.birthPlace ?? {};
  const person = [id, userId, defaultUserProfile, relationship, name, localizedName, gender, birthTime];
  // In an array, JSON writes undefined as null, so a missing field and a null one give the same
  // fingerprint.
  return JSON.stringify([...person, address, localizedAddress, latitude, longitude]);
}

/** The user's, and known to the server. */
export const isConfirmedProfileOf = (profile: UserProfile, userId: string | null | undefined) =>
  Boolean(userId) && profile.userId === userId && !profile.id.startsWith('local-');

/**
 * A profile without a relationship counts as the user's own.
 */
export const findOwnedPersonalProfile = (
  profiles: readonly UserProfile[],
  userId: string | null | undefined,
) =>
  profiles.find(
    (profile) =>
      isConfirmedProfileOf(profile, userId) &&
      profile.defaultUserProfile === true &&
      (profile.relationship ?? 'self') === 'self',
  );
