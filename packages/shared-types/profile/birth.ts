import { z } from 'zod';

/** Wall-clock date and time of birth to the minute, then the UTC offset that goes with them. */
const BIRTH_TIME_PATTERN = /^[0-9]{4}-[0-9]{2}-[0-9]{2}T[0-9]{2}:[0-9]{2}(?:Z|[+-][0-9]{2}:[0-9]{2})$/;

export const userProfileBirthTimeSchema = z.string().regex(BIRTH_TIME_PATTERN, {
  message: 'birthTime must be an ISO 8601 string precise to the minute',
});
export const userMeBirthTimeSchema = z.string().regex(BIRTH_TIME_PATTERN);
export const userMeBirthDateSchema = z.string().regex(/^[0-9]{4}-[0-9]{2}-[0-9]{2}$/);

export const userProfileGenderSchema = z.enum(['male', 'female']);
export type UserProfileGender = z.infer<typeof userProfileGenderSchema>;
