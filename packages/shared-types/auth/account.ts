/*
 * Defines the account bodies: reading the profile, updating it and deactivating the account. An
 * update is answered with the same user shape as a read, so a client can handle both answers
 * alike.
 */
import { z } from 'zod';
import { trimmedText, utcDateTimeSchema } from '../common';
import {
  userMeBirthDateSchema,
  userMeBirthTimeSchema,
  userMeLanguageSchema,
  userMeNationalitySchema,
  userMeResponseSchema,
  userMeZodiacSignSchema,
  userProfileGenderSchema,
} from '../profile';
import { authenticatedUserSchema } from './user';

export const usersMeResponseSchema = userMeResponseSchema;

export const authProfileResponseSchema = z.object({ user: authenticatedUserSchema });
export type AuthProfileResponse = z.infer<typeof authProfileResponseSchema>;

/** Cleared text is stored as null: the account record knows no empty bio or expertise. */
const clearableTextSchema = trimmedText(0, 100)
  .nullable()
  .transform((text) => text || null);

/**
 * Only birthDate and birthTime may be left out; the other fields must be sent, with null where
 * there is no value, except for name, which needs text. The inferred type is the parsed result, in
 * which a blank bio has already become null.
 */
export const updateAuthProfileRequestSchema = z.object({
  name: trimmedText(1, 50),
  avatarUrl: z.url().nullable(),
  bio: clearableTextSchema,
  birthDate: userMeBirthDateSchema.nullish(),
  birthTime: userMeBirthTimeSchema.nullish(),
  gender: userProfileGenderSchema.nullable(),
  nationality: userMeNationalitySchema.nullable(),
  zodiacSign: userMeZodiacSignSchema.nullable(),
  language: userMeLanguageSchema.nullable(),
  expertise: clearableTextSchema,
});
export type UpdateAuthProfileRequest = z.infer<typeof updateAuthProfileRequestSchema>;
export const updateAuthProfileResponseSchema = authProfileResponseSchema;

/**
 * Accepts any object and drops its keys, so nothing a client sends here gets through.
 */
export const deactivateAccountRequestSchema = z.object({});
export const deactivateAccountResponseSchema = z.object({
  accountState: z.literal('disabled'),
  disabledAt: utcDateTimeSchema,
});
export type DeactivateAccountResponse = z.infer<typeof deactivateAccountResponseSchema>;
