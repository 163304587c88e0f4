import { type UserProfile, userProfileSchema } from '@orlavo/shared-types/profile';
import { isRecord } from '@/core/is-record';
import { storedRecord } from '@/store/stored/stored-record';
import { resolveSelectedProfileId } from './own-and-sorted';
import type { ProfileMutation } from './profile-mutations';
import type { UserProfileState } from './user-profile-state';

type StoredState = Pick<UserProfileState, 'profiles' | 'selectedProfileId' | 'pendingMutations'>;

export const userProfileRecord = storedRecord({
  key: 'user-profile.store',
  lifetime: 'session',
  version: 0,
  read: (stored) => readStoredState(isRecord(stored) ? stored : {}),
});

type Fields = Record<PropertyKey, unknown>;
type Path = readonly PropertyKey[];

const valueAt = (fields: unknown, path: Path): unknown =>
  path.reduce((held, name) => (held as Fields)[name], fields);

const withValue = (fields: Fields, [name = '', ...rest]: Path, value: unknown): Fields => ({
  ...fields,
  [name]: rest.length > 0 ? withValue(fields[name] as Fields, rest, value) : value,
});

const BLANKS = [null, '', false, 0, []];

const findIssues = (profile: Fields) => userProfileSchema.safeParse(profile).error?.issues ?? [];

/** A blank of the field's type, which may be too short for it, or in no format. */
const withBlank = (profile: Fields, path: Path): Fields | undefined =>
  BLANKS.map((blank) => withValue(profile, path, blank)).find((filled) =>
    findIssues(filled)
      .filter((issue) => issue.path.join() === path.join())
      .every(({ code }) => code === 'too_small' || code === 'invalid_format'),
  );

/**
 * A profile may have been stored before the contract had all its fields. Those are blank until the next load brings
 * them. A profile that is damaged gives nothing.
 */
function readProfile(stored: unknown): UserProfile | [] {
  if (!isRecord(stored)) return [];
  // An emptied time of change is the store's own mark.
  let profile: Fields = { ...stored, updatedAt: stored.updatedAt || stored.createdAt };
  for (const { path } of findIssues(profile)) {
    const filled = valueAt(profile, path) === undefined && withBlank(profile, path);
    if (!filled) return [];
    profile = filled;
  }
  return { ...(profile as UserProfile), updatedAt: String(stored.updatedAt ?? '') };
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
