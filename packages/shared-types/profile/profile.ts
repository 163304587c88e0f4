import { z } from 'zod';
import { nonEmptyTextSchema, trimmedText, utcDateTimeSchema } from '../common';
import { userProfileBirthTimeSchema, userProfileGenderSchema } from './birth';
import { userProfileLocationSchema } from './place';

/** Free text; the user's own profile carries "self" or nothing. */
export const userProfileRelationshipSchema = trimmedText(1, 20);

/**
 * What is told of a person, and comes back as it was told. A field that is added here is kept by itself, once it is
 * sent: `toInput` in `create-profile-form-saver.ts` names each. One that may be emptied is `nullish` and sent as null, since what
 * a change leaves out stays as it was.
 */
const toldFields = {
  name: trimmedText(1, 20),
  gender: userProfileGenderSchema,
  birthTime: userProfileBirthTimeSchema,
  birthPlace: userProfileLocationSchema,
  currentResidence: userProfileLocationSchema,
};

export const userProfileSchema = z.object({
  ...toldFields,
  id: nonEmptyTextSchema,
  userId: nonEmptyTextSchema,
  localizedName: trimmedText().optional(),
  relationship: userProfileRelationshipSchema.nullable(),
  specialAttention: z.boolean(),
  birthdayReminder: z.boolean(),
  defaultUserProfile: z.boolean(),
  avatarUrl: z.url().nullable(),
  createdAt: utcDateTimeSchema,
  updatedAt: utcDateTimeSchema,
});
export type UserProfile = z.infer<typeof userProfileSchema>;

export const createUserProfileRequestSchema = z.object({
  ...toldFields,
  relationship: userProfileRelationshipSchema.nullish(),
  specialAttention: z.boolean().default(false),
  birthdayReminder: z.boolean().default(false),
  avatarUrl: z.url().nullish(),
});
export type CreateUserProfileInput = z.input<typeof createUserProfileRequestSchema>;
export type CreateUserProfileRequest = z.infer<typeof createUserProfileRequestSchema>;

export const updateUserProfileRequestSchema = createUserProfileRequestSchema
  .extend({ specialAttention: z.boolean(), birthdayReminder: z.boolean() })
  .partial()
  .refine((changes) => Object.values(changes).some((value) => value !== undefined), {
    message: 'At least one field must be provided',
  });
export type UpdateUserProfileRequest = z.infer<typeof updateUserProfileRequestSchema>;

export const userProfileResponseSchema = z.object({ profile: userProfileSchema });
export type UserProfileResponse = z.infer<typeof userProfileResponseSchema>;

export const userProfileListResponseSchema = z.object({ items: z.array(userProfileSchema) });
export type UserProfileListResponse = z.infer<typeof userProfileListResponseSchema>;

export const deleteUserProfileResponseSchema = z.object({ deleted: z.literal(true) });
export type DeleteUserProfileResponse = z.infer<typeof deleteUserProfileResponseSchema>;
