/*
 * Describes the signed-in user as the server returns it, with follower counts, the state of a
 * master application and optional personal details. The formats of birth date, birth time and
 * gender come from `birth`, while the accepted languages grow with the app's own locales.
 */
import { z } from 'zod';
import { countSchema, nonEmptyTextSchema, trimmedText } from '../common';
import { SUPPORTED_LOCALES } from '../locales';
import { userMeBirthDateSchema, userMeBirthTimeSchema, userProfileGenderSchema } from './birth';

/**
 * Counts are whole numbers and may be 0; half a follower is refused.
 */
export const userMeStatsSchema = z.object({
  followingCount: countSchema,
  followerCount: countSchema,
  favoriteCount: countSchema,
});
export type UserMeStats = z.infer<typeof userMeStatsSchema>;

export const userMeMasterStatusSchema = z.enum(['not_applied', 'pending', 'approved', 'rejected']);
export type UserMeMasterStatus = z.infer<typeof userMeMasterStatusSchema>;

export const userMeNationalitySchema = z.enum(['china', 'malaysia']);
export type UserMeNationality = z.infer<typeof userMeNationalitySchema>;

export const userMeZodiacSignSchema = z.enum([
  'aries',
  'taurus',
  'gemini',
  'cancer',
  'leo',
  'virgo',
  'libra',
  'scorpio',
  'sagittarius',
  'capricorn',
  'aquarius',
  'pisces',
]);
export type UserMeZodiacSign = z.infer<typeof userMeZodiacSignSchema>;

/** The languages a person may speak: one more than the app's own. */
export const userMeLanguageSchema = z.enum([...SUPPORTED_LOCALES, 'zh-TW']);
export type UserMeLanguage = z.infer<typeof userMeLanguageSchema>;

/**
 * Absence takes three forms here. A `nullable` field such as `bio` must be sent, if only as null;
 * an `optional` one such as `localizedName` may be missing but not null; a `nullish` one such as
 * `gender` may be either. `tags` has to be a list, empty when there are none. Making a field
 * stricter makes the whole user fail to parse wherever an answer still leaves it out.
 */
export const userMeSchema = z.object({
  id: nonEmptyTextSchema,
  userIdDisplay: trimmedText().nullable(),
  name: trimmedText(),
  localizedName: trimmedText().optional(),
  avatarUrl: z.url().nullable(),
  bio: trimmedText().nullable(),
  localizedBio: trimmedText().nullish(),
  birthDate: userMeBirthDateSchema.nullish(),
  birthTime: userMeBirthTimeSchema.nullish(),
  gender: userProfileGenderSchema.nullish(),
  nationality: userMeNationalitySchema.nullish(),
  zodiacSign: userMeZodiacSignSchema.nullish(),
  language: userMeLanguageSchema.nullish(),
  expertise: trimmedText(1, 100).nullish(),
  localizedExpertise: trimmedText().nullish(),
  tags: z.array(trimmedText()),
  masterStatus: userMeMasterStatusSchema,
  stats: userMeStatsSchema,
});
export type UserMe = z.infer<typeof userMeSchema>;

export const userMeResponseSchema = z.object({ user: userMeSchema });
export type UserMeResponse = z.infer<typeof userMeResponseSchema>;
