/*
 * Picks what to show for a profile and its places, trimming texts and passing over blank ones down
 * to an empty string. The plain name goes before its localized form, while an address prefers the
 * localized one. Coordinates come as a pair, in one shape that leaves missing fields out and one
 * that holds nulls.
 */
import type { UserProfile, UserProfileLocation } from '@orlavo/shared-types/profile';

export const getUserProfileDisplayName = (
  profile?: Pick<UserProfile, 'name' | 'localizedName'> | null,
): string => profile?.name.trim() || profile?.localizedName?.trim() || '';

export const getUserProfileLocationDisplayAddress = (place?: Partial<UserProfileLocation> | null): string =>
  place?.localizedAddress?.trim() || place?.address?.trim() || '';

type Coordinates = { latitude: number; longitude: number };

// Both coordinates or neither.
export function getOptionalLocationCoordinates(
  place?: Partial<UserProfileLocation> | null,
): Coordinates | Record<string, never> {
  // Tested by type and not by truth, since 0 is a real latitude or longitude.
  return typeof place?.latitude === 'number' && typeof place.longitude === 'number'
    ? { latitude: place.latitude, longitude: place.longitude }
    : {};
}

export function getNullableLocationCoordinates(
  place?: Partial<UserProfileLocation> | null,
): Coordinates | { latitude: null; longitude: null } {
  const { latitude, longitude } = getOptionalLocationCoordinates(place);
  return latitude === undefined || longitude === undefined
    ? { latitude: null, longitude: null }
    : { latitude, longitude };
}
