/*
 * Turns the account's record into texts that inputs can hold, and the form back into an update
 * request. Missing texts become empty ones on the way in; on the way out an empty bio, birth or
 * expertise becomes null again.
 */
import type { UpdateAuthProfileRequest } from '@orlavo/shared-types/auth';
import type { Me } from '@/services/me';
import { dateOfBirth, normalizeBirthDateTimeValue } from './birth-text';

/**
 * Counted in UTF-16 units, as slice and length count them.
 */
const LIMITS = { name: 50, bio: 100, expertise: 100 } as const;

export const MAX_BIO_LENGTH = LIMITS.bio;

export interface MyInfoForm extends Pick<Me, 'avatarUrl' | 'gender' | 'nationality' | 'zodiacSign'> {
  name: string;
  bio: string;
  // Date, time and time zone in one text, or an empty one.
  birth: string;
  expertise: string;
}

/**
 * A time of birth wins over the bare date, and the record's picture over the session's.
 */
export const formOf = (me: Me, sessionAvatarUrl?: string | null): MyInfoForm => ({
  name: me.name,
  avatarUrl: me.avatarUrl ?? sessionAvatarUrl ?? null,
  bio: me.bio ?? '',
  birth: normalizeBirthDateTimeValue(me.birthTime ?? me.birthDate),
  gender: me.gender,
  nationality: me.nationality,
  zodiacSign: me.zodiacSign,
  expertise: me.expertise ?? '',
});

// A character outside the first plane takes two units: half of one is no text.
export const limitEditableText = (field: keyof typeof LIMITS, text: string): string =>
  text.slice(0, LIMITS[field]).replace(/[\uD800-\uDBFF]$/, '');

export function toProfileUpdate(
  form: MyInfoForm,
  me: Me,
  canEditExpertise: boolean,
): UpdateAuthProfileRequest {
  const { avatarUrl, gender, nationality, zodiacSign, birth } = form;
  // Expertise that can't be edited now still goes into the request: an approved master's as the
  // record has it, anyone else's as null.
  const kept = me.masterStatus === 'approved' ? me.expertise : null;
  return {
    name: limitEditableText('name', form.name),
    avatarUrl,
    bio: limitEditableText('bio', form.bio).trim() || null,
    birthDate: dateOfBirth(birth) || null,
    birthTime: birth || null,
    gender,
    nationality,
    zodiacSign,
    language: me.language,
    expertise: canEditExpertise ? limitEditableText('expertise', form.expertise).trim() || null : kept,
  };
}
