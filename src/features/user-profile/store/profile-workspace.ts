/*
 * Offers the store lookups and builders over its current state. Nothing here writes: the replace
 * and drop helpers return new arrays that take effect only when the caller sets them. Each reads
 * the state when called, so a result kept across an await can miss newer changes.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import type { ProfileSubmissionIntent } from '../saving/submission-attribution';
import { sortUserProfiles } from './own-and-sorted';
import type { ProfileCreate, ProfileMutation } from './profile-mutations';
import type { UserProfileState, UserProfileStoreDependencies } from './user-profile-state';

// Reads the list and the queue, and builds their next versions.
export function createProfileWorkspace(
  get: () => UserProfileState,
  { submission, now, random }: UserProfileStoreDependencies,
) {
  const isoNow = () => new Date(now()).toISOString();
  // The random part keeps two changes made in the same millisecond apart. The owner is fixed at
  // queueing time, and the caller adds type and payload.
  const newMutation = (profileId: string, analysisIntent?: ProfileSubmissionIntent) => ({
    mutationId: `${now()}-${random()}`,
    profileId,
    ownerUserId: submission.captureSession().ownerUserId,
    ...(analysisIntent && { analysisIntent }),
  });
  const findQueuedCreate = (profileId: string) =>
    get().pendingMutations.find(
      (mutation): mutation is ProfileCreate => mutation.type === 'create' && mutation.profileId === profileId,
    );
  const findProfile = (profileId: string) => get().profiles.find((profile) => profile.id === profileId);
  // Keeps the change's place in the queue, and so the sending order. An unknown id adds nothing.
  const replaceMutation = (next: ProfileMutation) =>
    get().pendingMutations.map((mutation) => (mutation.mutationId === next.mutationId ? next : mutation));
  // With replacedId "local-5-ab" and next.id "p9", both old entries go and one "p9" remains.
  const replaceProfile = (next: UserProfile, replacedId = next.id) =>
    sortUserProfiles([
      ...get().profiles.filter((profile) => profile.id !== next.id && profile.id !== replacedId),
      next,
    ]);
  const dropMutation = (mutationId: string) =>
    get().pendingMutations.filter((mutation) => mutation.mutationId !== mutationId);

  return {
    isoNow,
    newMutation,
    findQueuedCreate,
    findProfile,
    replaceMutation,
    dropMutation,
    replaceProfile,
  };
}

export type ProfileWorkspace = ReturnType<typeof createProfileWorkspace>;
