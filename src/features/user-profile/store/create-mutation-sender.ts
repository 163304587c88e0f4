/*
 * Carries one queued change to the server and writes the answer into the journal, the queue and
 * the list. A caller hands a change to send, which throws on failure and leaves the change in the
 * queue; setAside is the separate step that takes a refused one out. After each request isCurrent
 * is asked before state is touched, so an answer for an ended session is dropped. A create is
 * marked as sent before its request, and that mark lets a later attempt find out whether the
 * profile was stored.
 */
import {
  createUserProfileRequestSchema,
  type UserProfile,
  updateUserProfileRequestSchema,
} from '@orlavo/shared-types/profile';
import { getErrorStatus } from '@/core/failure';
import type { AuthGeneration } from '@/services/auth';
import type { ConfirmationJournal } from './confirmation-journal';
import { isLocalProfileId, resolveSelectedProfileId } from './own-and-sorted';
import { InvalidChangeError, isRefusal } from './profile-failures';
import {
  findSentProfile,
  overlayQueuedUpdates,
  type ProfileCreate,
  type ProfileMutation,
  type ProfileUpdate,
  type UserProfileChange,
} from './profile-mutations';
import type { ProfileWorkspace } from './profile-workspace';
import { sameJson } from './same-json';
import type { UserProfileState, UserProfileStoreDependencies } from './user-profile-state';

export interface ProfileStoreParts {
  get: () => UserProfileState;
  set: (change: Partial<UserProfileState>) => void;
  dependencies: UserProfileStoreDependencies;
  workspace: ProfileWorkspace;
  journal: ConfirmationJournal;
}

// Sends one change of the queue, and takes in what the server has made of it.
export function createMutationSender({ get, set, dependencies, workspace, journal }: ProfileStoreParts) {
  const { service, submission } = dependencies;
  const { dropMutation, findProfile, findQueuedCreate, newMutation, replaceMutation, replaceProfile } =
    workspace;
  // Keyed by local id, one observer for each; a later one for the same id takes the place of the
  // earlier.
  const createObservers = new Map<string, (profile: UserProfile) => void>();

  // Runs before the journal or the state takes anything in, so a foreign answer leaves the change
  // queued. A session without an owner id passes unchecked.
  function assertOwner(profile: UserProfile, session: AuthGeneration) {
    if (session.ownerUserId !== undefined && profile.userId !== session.ownerUserId) {
      throw new Error('Profile response owner changed');
    }
  }

  async function sendCreate(mutation: ProfileCreate, session: AuthGeneration, isCurrent: () => boolean) {
    const localId = mutation.profileId;
    // Local ids are left out, since the server has not given them. The list is kept with the sent
    // payload as a picture of what existed before this request.
    let knownProfileIds = get().profiles.flatMap(({ id }) => (isLocalProfileId(id) ? [] : id));
    let saved: UserProfile | undefined;
    // A mark from an earlier attempt means that the answer may have been lost. Posting again
    // without looking into the list first could store the person twice.
    if (mutation.sent) {
      const serverProfiles = await service.loadUserProfiles();
      if (!isCurrent()) return;
      saved = findSentProfile(mutation.sent, serverProfiles);
      knownProfileIds = serverProfiles.map(({ id }) => id);
    }
    // Removed by the user and not found on the server: the create, its edits and the delete cancel
    // each other out, and no further request is needed.
    const isRemoved = get().pendingMutations.some((m) => m.type === 'delete' && m.profileId === localId);
    if (!saved && isRemoved) {
      set({ pendingMutations: get().pendingMutations.filter((m) => m.profileId !== localId) });
      return;
    }
    // For a profile found in the list, this is what the earlier attempt sent, not what the create
    // holds now, since edits may have joined it in between.
    const sentPayload = saved && mutation.sent ? mutation.sent.payload : mutation.payload;
    if (!saved) {
      if (!createUserProfileRequestSchema.safeParse(mutation.payload).success) throw new InvalidChangeError();
      const sent = { payload: mutation.payload, knownProfileIds };
      // Set before the request goes out, so that the mark is there even if the app ends while the
      // answer is on its way.
      set({ pendingMutations: replaceMutation({ ...mutation, sent }) });
      try {
        saved = await service.createUserProfile(mutation.payload);
      } catch (error) {
        // Refused means not stored; without an answer nobody knows.
        if (isCurrent() && isRefusal(error)) {
          // Without the mark the next attempt posts at once and a removal needs no request.
          set({ pendingMutations: replaceMutation({ ...mutation, sent: undefined }) });
        }
        throw error;
      }
      if (!isCurrent()) return;
    }
    assertOwner(saved, session);
    // Another window doesn't know that the create is on its way, and puts its edits into it.
    const { payload } = findQueuedCreate(localId) ?? mutation;
    // Sent as Ann and by now Anna in the queue: the create ends and an update with Anna's payload
    // takes its place. If both are the same, nothing is left to send.
    confirmCreate(mutation, saved, sameJson(sentPayload, payload) ? undefined : payload);
    notifyCreateObserver(localId, saved);
    submission.confirm(mutation.analysisIntent, saved, session);
  }

  // The server's id takes the local one's place everywhere, also in changes queued meanwhile.
  function confirmCreate(mutation: ProfileCreate, saved: UserProfile, unsentEdit?: UserProfileChange) {
    const localId = mutation.profileId;
    // From here on serverIdOf translates the local id, which callers that began before the answer
    // still hold.
    journal.recordCreate(localId, saved.id);
    const pendingMutations = get().pendingMutations.flatMap((queued): ProfileMutation[] => {
      if (queued.mutationId !== mutation.mutationId) {
        return [queued.profileId === localId ? { ...queued, profileId: saved.id } : queued];
      }
      return unsentEdit ? [{ ...newMutation(saved.id), type: 'update', payload: unsentEdit }] : [];
    });
    // A person removed meanwhile is no longer listed. replaceProfile also adds a profile that the
    // list lacks, as it does for new ones, so without this check the person would come back.
    const isListed = findProfile(localId) !== undefined;
    set({
      pendingMutations,
      profiles: isListed
        ? replaceProfile(overlayQueuedUpdates(saved, pendingMutations), localId)
        : get().profiles,
      selectedProfileId: get().selectedProfileId === localId ? saved.id : get().selectedProfileId,
    });
  }

  function notifyCreateObserver(localId: string, saved: UserProfile) {
    const observer = createObservers.get(localId);
    // Taken out before the call, so an observer hears of its profile at most once, even if it
    // throws.
    createObservers.delete(localId);
    try {
      observer?.(saved);
    } catch {
      // The profile is saved whatever its observer makes of it.
    }
  }

  async function sendUpdate(mutation: ProfileUpdate, session: AuthGeneration, isCurrent: () => boolean) {
    if (!updateUserProfileRequestSchema.safeParse(mutation.payload).success) throw new InvalidChangeError();
    const saved = await service.updateUserProfile(mutation.profileId, mutation.payload);
    if (!isCurrent()) return;
    assertOwner(saved, session);
    journal.recordSave(saved.id);
    // Edits made during the request are queued under another mutationId and stay. They are laid
    // over the server's answer below, so the list doesn't jump back to older values.
    const pendingMutations = dropMutation(mutation.mutationId);
    const isRemoved = pendingMutations.some((m) => m.type === 'delete' && m.profileId === saved.id);
    set({
      pendingMutations,
      profiles: isRemoved
        ? get().profiles
        : replaceProfile(overlayQueuedUpdates(saved, pendingMutations), mutation.profileId),
    });
    submission.confirm(mutation.analysisIntent, saved, session);
  }

  async function sendDelete(mutation: ProfileMutation, isCurrent: () => boolean) {
    try {
      await service.deleteUserProfile(mutation.profileId);
    } catch (error) {
      // 404 means that the profile is already gone, which is what the delete wanted. Any other
      // failure leaves the delete in the queue.
      if (getErrorStatus(error) !== 404) throw error;
    }
    if (!isCurrent()) return;
    journal.recordDelete(mutation.profileId);
    set({ pendingMutations: dropMutation(mutation.mutationId) });
  }

  // A change that the server refuses for good must not hold up those behind it.
  function setAside({ type, mutationId, profileId }: ProfileMutation) {
    if (type === 'create') {
      // saveDraftToQueue asks for this record after the run to tell its caller of the refusal.
      // Edits and deletes queued for the same local id go too, because without the create they
      // have no profile to address.
      journal.recordRefusedCreate(profileId);
      const profiles = get().profiles.filter((profile) => profile.id !== profileId);
      set({
        pendingMutations: get().pendingMutations.filter((queued) => queued.profileId !== profileId),
        profiles,
        selectedProfileId: resolveSelectedProfileId(profiles, get().selectedProfileId),
      });
    } else {
      set({
        pendingMutations: dropMutation(mutationId),
        // An empty time of change lets the server's record win at the next load.
        profiles: get().profiles.map((profile) =>
          profile.id === profileId ? { ...profile, updatedAt: '' } : profile,
        ),
      });
    }
    dependencies.reportRefusedChange();
  }

  function send(mutation: ProfileMutation, session: AuthGeneration, isCurrent: () => boolean) {
    if (mutation.type === 'create') return sendCreate(mutation, session, isCurrent);
    if (mutation.type === 'update') return sendUpdate(mutation, session, isCurrent);
    return sendDelete(mutation, isCurrent);
  }

  return {
    send,
    setAside,
    // Gives back its own end.
    observeCreate(localId: string, observer: (profile: UserProfile) => void) {
      createObservers.set(localId, observer);
      return () => {
        // Only the observer that is still registered is removed, so the end of an older one can't
        // silence its successor.
        if (createObservers.get(localId) === observer) createObservers.delete(localId);
      };
    },
  };
}
