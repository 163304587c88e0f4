/*
 * Adapts a plain string storage to the shape that zustand's persist middleware works with. Writing
 * turns the value into JSON as it is. Reading parses it and passes the state through
 * readStoredState, which drops damaged entries and then settles the selected profile against the
 * ones that are left.
 */
import { type UserProfile, userProfileSchema } from '@orlavo/shared-types/profile';
import type { StateStorage } from 'zustand/middleware';
import { resolveSelectedProfileId } from '../utils/user-profile-list';
import type { ProfileMutation } from './profile-mutations';
import type { UserProfileState } from './user-profile-state';

type StoredState = Pick<UserProfileState, 'profiles' | 'selectedProfileId' | 'pendingMutations'>;

// Reads the record back field by field, so that one damaged profile doesn't cost the others.
export function createProfileStorage(storage: StateStorage<void>) {
  return {
    getItem: (name: string) => {
      const text = storage.getItem(name);
      // Anything but a string counts as nothing stored, a missing record included.
      if (typeof text !== 'string') return null;
      try {
        const stored = JSON.parse(text) as { state?: Partial<StoredState> };
        return { state: readStoredState(stored.state ?? {}) };
      } catch {
        return null;
      }
    },
    setItem: (name: string, value: unknown) => storage.setItem(name, JSON.stringify(value)),
    removeItem: (name: string) => storage.removeItem(name),
  };
}

function readStoredState(stored: Partial<Record<keyof StoredState, unknown>>): StoredState {
  const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
  // A delete stands without a payload, while a create or an update is dropped unless its payload
  // is an object.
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
    // The filled-in time serves the check alone. A profile with updatedAt '' is judged by its
    // createdAt, but the filter keeps the stored object with its ''. A null entry spreads to
    // nothing and fails the schema instead of throwing.
    const profile = value as Partial<UserProfile> | null;
    // An emptied time of change is the store's own mark.
    return userProfileSchema.safeParse({ ...profile, updatedAt: profile?.updatedAt || profile?.createdAt })
      .success;
  });
  // The profiles have to be filtered first, because the selection is resolved against those that
  // passed and not against the stored list.
  return {
    profiles,
    selectedProfileId: resolveSelectedProfileId(
      profiles,
      typeof stored.selectedProfileId === 'string' ? stored.selectedProfileId : null,
    ),
    pendingMutations: listOf(stored.pendingMutations).filter(isMutation),
  };
}
