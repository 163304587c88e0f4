import { type UserProfile, userProfileSchema } from '@orlavo/shared-types/profile';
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
  const profiles = listOf(stored.profiles).filter((value): value is UserProfile => {
    const profile = value as Partial<UserProfile> | null;
    // An emptied time of change is the store's own mark.
    return userProfileSchema.safeParse({ ...profile, updatedAt: profile?.updatedAt || profile?.createdAt })
      .success;
  });
  return {
    profiles,
    selectedProfileId: resolveSelectedProfileId(
      profiles,
      typeof stored.selectedProfileId === 'string' ? stored.selectedProfileId : null,
    ),
    pendingMutations: listOf(stored.pendingMutations).filter(isMutation),
  };
}
