import type {
  CreateUserProfileRequest,
  UpdateUserProfileRequest,
  UserProfile,
} from '@orlavo/shared-types/profile';
import type { ProfileSubmissionIntent } from '../saving/submission-attribution';
import { isLocalProfileId, sortUserProfiles } from './own-and-sorted';

export type UserProfileInput = CreateUserProfileRequest;
export type UserProfileChange = UpdateUserProfileRequest;

interface QueuedChange {
  mutationId: string;
  profileId: string;
  ownerUserId?: string;
  analysisIntent?: ProfileSubmissionIntent;
}

// What went out with a create whose answer never came. The server may hold the profile already.
interface SentCreate {
  payload: UserProfileInput;
  knownProfileIds: string[];
}

export type ProfileMutation = QueuedChange &
  (
    | { type: 'create'; payload: UserProfileInput; sent?: SentCreate }
    | { type: 'update'; payload: UserProfileChange }
    | { type: 'delete' }
  );

export type ProfileCreate = Extract<ProfileMutation, { type: 'create' }>;
export type ProfileUpdate = Extract<ProfileMutation, { type: 'update' }>;

export function createOptimisticProfile(
  id: string,
  input: UserProfileInput,
  isDefault: boolean,
  now: string,
): UserProfile {
  return {
    ...input,
    id,
    userId: 'local-user',
    relationship: input.relationship ?? null,
    specialAttention: input.specialAttention ?? false,
    birthdayReminder: input.birthdayReminder ?? false,
    defaultUserProfile: isDefault,
    avatarUrl: input.avatarUrl ?? null,
    createdAt: now,
    updatedAt: now,
  };
}

/** All of a profile but what the server says of it. */
export function toUserProfileInput({
  id: _id,
  userId: _owner,
  localizedName: _localizedName,
  defaultUserProfile: _isDefault,
  createdAt: _createdAt,
  updatedAt: _updatedAt,
  ...input
}: UserProfile): UserProfileInput {
  return input;
}

export function applyProfileChange(profile: UserProfile, change: UserProfileChange): UserProfile {
  const given = Object.fromEntries(Object.entries(change).filter(([, value]) => value !== undefined));
  const relationship = 'relationship' in change ? (change.relationship ?? null) : profile.relationship;
  return { ...profile, ...given, relationship };
}

// A confirmed record, with the changes that the user made while it was on its way.
export function overlayQueuedUpdates(profile: UserProfile, queue: readonly ProfileMutation[]): UserProfile {
  return queue.reduce(
    (current, mutation) =>
      mutation.type === 'update' && mutation.profileId === profile.id
        ? applyProfileChange(current, mutation.payload)
        : current,
    profile,
  );
}

export interface ConfirmedMeanwhile {
  // Whether the server confirmed this profile, or its deletion, after the list was asked for.
  isSaved: (profileId: string) => boolean;
  isDeleted: (profileId: string) => boolean;
}

// The server's list, with everything on top that it cannot know yet.
export function mergeProfiles(
  local: readonly UserProfile[],
  server: readonly UserProfile[],
  queue: readonly ProfileMutation[],
  meanwhile: ConfirmedMeanwhile,
): UserProfile[] {
  const changedIds = new Set(queue.map((mutation) => mutation.profileId));
  const deletedIds = new Set(
    queue.flatMap((mutation) => (mutation.type === 'delete' ? mutation.profileId : [])),
  );
  const merged = new Map(
    server
      .filter((profile) => !deletedIds.has(profile.id) && !meanwhile.isDeleted(profile.id))
      .map((profile) => [profile.id, profile]),
  );
  for (const profile of local) {
    const confirmed = merged.get(profile.id);
    const isOwedToServer =
      isLocalProfileId(profile.id) || changedIds.has(profile.id) || meanwhile.isSaved(profile.id);
    if (confirmed ? isOwedToServer || profile.updatedAt > confirmed.updatedAt : isOwedToServer) {
      merged.set(profile.id, profile);
    }
  }
  return sortUserProfiles([...merged.values()]);
}

// Finds the profile that an unanswered create left on the server, if it arrived there.
export function findSentProfile(sent: SentCreate, server: readonly UserProfile[]): UserProfile | undefined {
  const { payload, knownProfileIds } = sent;
  return server.find(
    (profile) =>
      !knownProfileIds.includes(profile.id) &&
      profile.name === payload.name.trim() &&
      profile.gender === payload.gender &&
      profile.birthTime === payload.birthTime &&
      (profile.relationship ?? null) === (payload.relationship?.trim() ?? null),
  );
}
