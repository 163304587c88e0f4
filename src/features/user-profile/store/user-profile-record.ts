import { type UserProfile, userProfileSchema } from '@orlavo/shared-types/profile';
import type { z } from 'zod';
import { isRecord } from '@/core/is-record';
import { storedRecord } from '@/store/stored/stored-record';
import type { ProfileMutation } from './profile-mutations';
import { resolveSelectedProfileId } from './user-profile-list';
import type { UserProfileState } from './user-profile-state';

type StoredState = Pick<UserProfileState, 'profiles' | 'selectedProfileId' | 'pendingMutations'>;

export const userProfileRecord = storedRecord({
  key: 'user-profile.store',
  lifetime: 'session',
  version: 0,
  read: (stored) => readStoredState(isRecord(stored) ? stored : {}),
});

const BLANKS = [null, '', false, 0, []];

/** Whether a value is of the field's type. A blank may be too short for it, or in no format. */
const isOfType = (field: z.ZodType, value: unknown): boolean =>
  (field.safeParse(value).error?.issues ?? []).every(
    ({ code }) => code === 'too_small' || code === 'invalid_format',
  );

/**
 * A profile may have been stored before the contract had all its fields. Those are blank until the next load brings
 * them. A profile that is damaged gives nothing.
 */
function readProfile(stored: unknown): UserProfile | [] {
  if (!isRecord(stored)) return [];
  // An emptied time of change is the store's own mark.
  const marked = { ...stored, updatedAt: stored.updatedAt || stored.createdAt };
  const blanks: Record<string, unknown> = {};
  for (const { path } of userProfileSchema.safeParse(marked).error?.issues ?? []) {
    const name = path[0] as keyof UserProfile;
    const blank = BLANKS.find((value) => isOfType(userProfileSchema.shape[name], value));
    if (stored[name] !== undefined || blank === undefined) return [];
    blanks[name] = blank;
  }
  return { ...(stored as UserProfile), ...blanks };
}

// Field by field, so that one damaged profile doesn't cost the others.
function readStoredState(stored: Record<string, unknown>): StoredState {
  const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
  const isMutation = (value: unknown): value is ProfileMutation => {
    const mutation = value as Partial<ProfileMutation> | null;
    return (
      typeof mutation?.mutationId === 'string' &&
      typeof mutation.profileId === 'string' &&
      (mutation.type === 'delete' ||
        ((mutation.type === 'create' || mutation.type === 'update') &&
          typeof mutation.payload === 'object' &&
          mutation.payload !== null))
    );
  };
  const profiles = listOf(stored.profiles).flatMap(readProfile);
  return {
    profiles,
    selectedProfileId: resolveSelectedProfileId(
      profiles,
      typeof stored.selectedProfileId === 'string' ? stored.selectedProfileId : null,
    ),
    pendingMutations: listOf(stored.pendingMutations).filter(isMutation),
  };
}
