/*
 * Defines what the profile editor holds while it is being filled in, and converts to and from it.
 * A form starts from a stored profile or from an account's name and picture. Places found or typed
 * become stored locations, and a search request id carries the name of the field it was made for,
 * so that the answer can be matched to the field later.
 */
import type {
  LocationSearchItem,
  UserProfile,
  UserProfileGender,
  UserProfileLocation,
  UserProfileLocationSearchItem,
} from '@orlavo/shared-types/profile';

export interface UserProfileForm {
  name: string;
  /**
   * Empty until one is chosen.
   */
  relationship: string;
  gender: UserProfileGender;
  // The two parts of the profile's `birthTime`. Neither may be missing when it is saved.
  birthDate: string;
  birthTime: string;
  // What the place fields show. Without a place beside it, the text is looked up when the form is saved.
  birthPlaceQuery: string;
  currentResidenceQuery: string;
  birthPlace?: UserProfileLocation;
  currentResidence?: UserProfileLocation;
  specialAttention: boolean;
  birthdayReminder: boolean;
  avatarUrl?: string;
}

export type PlaceField = 'birthPlace' | 'currentResidence';

/**
 * Counted as `length` counts, so most emoji take two or more.
 */
export const MAX_NAME_LENGTH = 20;

/**
 * A missing or null picture becomes undefined, and missing texts become empty strings, so the text
 * fields have a string from the start.
 */
export const createEmptyForm = (seed?: { name?: string; avatarUrl?: string | null }): UserProfileForm => ({
  name: shorten(seed?.name ?? ''),
  relationship: '',
  gender: 'male',
  birthDate: '',
  birthTime: '',
  birthPlaceQuery: '',
  currentResidenceQuery: '',
  specialAttention: false,
  birthdayReminder: false,
  avatarUrl: seed?.avatarUrl ?? undefined,
});

/**
 * The birth is cut by position, without any time zone conversion: '1990-05-17T08:30:00' gives
 * '1990-05-17' and '08:30'.
 */
export const profileToForm = (profile: UserProfile): UserProfileForm => ({
  name: profile.name,
  relationship: profile.relationship ?? '',
  gender: profile.gender,
  birthDate: profile.birthTime.slice(0, 10),
  birthTime: profile.birthTime.slice(11, 16),
  birthPlaceQuery: profile.birthPlace.address,
  currentResidenceQuery: profile.currentResidence.address,
  birthPlace: profile.birthPlace,
  currentResidence: profile.currentResidence,
  specialAttention: profile.specialAttention,
  birthdayReminder: profile.birthdayReminder,
  avatarUrl: profile.avatarUrl ?? undefined,
});

// An account's name may be longer than a profile's. Whole characters only.
function shorten(name: string): string {
  let short = '';
  // Iterating a string goes by code points, so a surrogate pair isn't split in two.
  for (const character of name.trim()) {
    // After 19 letters an emoji of length 2 would make 21, so it is left out whole and the name
    // ends at 19.
    if (short.length + character.length > MAX_NAME_LENGTH) break;
    short += character;
  }
  // The cut may fall right after a space between two words.
  return short.trim();
}

/**
 * The two kinds of item don't both declare a country code and a time zone, hence the `in` checks.
 * An empty country code is stored as undefined.
 */
export const toProfileLocation = (
  item: LocationSearchItem | UserProfileLocationSearchItem,
): UserProfileLocation => ({
  address: item.label,
  city: item.name,
  country: item.country,
  countryCode: ('countryCode' in item && item.countryCode) || undefined,
  locationId: item.id,
  latitude: item.latitude,
  longitude: item.longitude,
  timezone: 'timezone' in item ? item.timezone : undefined,
});

/**
 * Text of nothing but spaces gives no location at all, rather than one with an empty address.
 */
export function buildManualLocation(text: string): UserProfileLocation | undefined {
  const address = text.trim();
  return address ? { address } : undefined;
}

/**
 * Neither prefix may be the beginning of the other, or an id could be read as belonging to the
 * wrong field.
 */
const REQUEST_PREFIXES = { birthPlace: 'birth-place', currentResidence: 'current-residence' };

/**
 * Gives undefined for a missing id and for one with a foreign prefix.
 */
export const getRequestedPlaceField = (requestId: string | undefined): PlaceField | undefined =>
  (Object.keys(REQUEST_PREFIXES) as PlaceField[]).find((field) =>
    requestId?.startsWith(`${REQUEST_PREFIXES[field]}-`),
  );

/**
 * The time and the random part keep two searches for the same field apart, so an answer to an
 * earlier one isn't taken for the later.
 */
export function createLocationSearchRequestId(field: PlaceField): string {
  return `${REQUEST_PREFIXES[field]}-${Date.now()}-${Math.random().toString(36).slice(2, 10)}`;
}
