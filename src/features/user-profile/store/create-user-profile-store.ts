/*
 * Builds the store that keeps profiles, selection and a queue of unsent changes on the device. An
 * edit goes into list and queue in one set, then waits for the run that sends the queue, and
 * afterwards looks its profile up again, because the id may have changed from a local one to the
 * server's. The journal translates such ids and remembers confirmed saves and deletions, so that
 * older lists can't undo them. Sending is done by the sync part under a lock shared by windows,
 * and clearing the state ends what is still under way.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { create } from 'zustand';
import { withWindowLock } from '@/platform/window-lock';
import { keepStored } from '@/store/stored/keep-stored';
import { createConfirmationJournal } from './confirmation-journal';
import {
  createLocalProfileId,
  findServerConfirmedPersonalProfile,
  isLocalProfileId,
  isOwnRelationship,
  resolveSelectedProfileId,
  sortUserProfiles,
} from './own-and-sorted';
import {
  applyProfileChange,
  createOptimisticProfile,
  mergeProfiles,
  type ProfileCreate,
  type ProfileMutation,
  type ProfileUpdate,
  toUserProfileInput,
  type UserProfileChange,
  type UserProfileInput,
} from './profile-mutations';
import { createProfileSync } from './profile-sync';
import { createProfileWorkspace } from './profile-workspace';
import { keepIfSame, sameJson } from './same-json';
import { userProfileRecord } from './user-profile-record';
import type {
  SaveUserProfileDraft,
  UserProfileState,
  UserProfileStoreDependencies,
} from './user-profile-state';

// The signed-in user's birth profiles. Every change shows at once and follows to the server in order.
export function createUserProfileStore(dependencies: UserProfileStoreDependencies) {
  const { submission, now, random } = dependencies;
  // Held in memory for as long as this store lives; after a restart it is empty, while the queue
  // comes back from storage.
  const journal = createConfirmationJournal();

  // Every window of a browser sees the queue. One sends it at a time, from what the one before has left.
  const sendAlone = (send: () => Promise<void>): Promise<void> =>
    withWindowLock('profile-queue', () => {
      // Must come before the send: without it this window would work from its own older queue and
      // repeat what another one has already sent.
      readStored();
      return send();
    });

  const store = create<UserProfileState>((set, get) => {
    const workspace = createProfileWorkspace(get, dependencies);
    const sync = createProfileSync({ get, set, dependencies, workspace, journal, sendAlone });
    const { findProfile, findQueuedCreate, isoNow, newMutation, replaceMutation, replaceProfile } = workspace;

    async function saveNewProfile({ input, analysisIntent, onServerCreated }: SaveUserProfileDraft) {
      const payload = input as UserProfileInput;
      const intent = submission.currentIntent(analysisIntent);
      const ownerUserId = submission.captureSession().ownerUserId;
      // A new person sent with an intent while the same owner's create for a current intent still
      // waits is taken as the same form sent again. That create gets the new payload, so no second
      // person is queued. During a run this isn't tried, as the create may be on its way.
      const resubmitted =
        intent && !sync.isFlushing()
          ? get().pendingMutations.find(
              (mutation): mutation is ProfileCreate =>
                mutation.type === 'create' &&
                mutation.ownerUserId === ownerUserId &&
                submission.currentIntent(mutation.analysisIntent) !== undefined,
            )
          : undefined;
      const isFirst = get().profiles.length === 0;
      const localId = resubmitted?.profileId ?? createLocalProfileId(now(), random());
      // The first profile on the device becomes the default; a resubmitted one is made so too.
      const profile = createOptimisticProfile(
        localId,
        payload,
        resubmitted !== undefined || isFirst,
        isoNow(),
      );
      // Spreading the old create keeps its mutationId and its sent mark, so an attempt whose
      // answer was lost can still be recognised. A fresh create carries the intent only if it is
      // the first profile.
      const queued: ProfileMutation = resubmitted
        ? { ...resubmitted, payload }
        : { ...newMutation(localId, isFirst ? intent : undefined), type: 'create', payload };
      set({
        profiles: replaceProfile(profile),
        selectedProfileId: get().selectedProfileId ?? localId,
        pendingMutations: resubmitted ? replaceMutation(queued) : [...get().pendingMutations, queued],
        syncError: null,
      });

      await sync.flushObservedCreate(localId, onServerCreated);
      // By now the profile may be listed under the server's id. If it was refused, removed or
      // cleared meanwhile, the caller still gets the optimistic one.
      return findProfile(journal.serverIdOf(localId)) ?? profile;
    }

    async function saveExistingProfile(profileId: string, draft: SaveUserProfileDraft) {
      const profile = findProfile(profileId);
      if (!profile) throw new Error('Profile does not exist');
      const changed = { ...applyProfileChange(profile, draft.input), updatedAt: isoNow() };
      set({
        profiles: replaceProfile(changed),
        pendingMutations: queueChange(changed, draft.input),
        syncError: null,
      });
      await get().flushPendingMutations();
      return findProfile(journal.serverIdOf(profileId)) ?? changed;
    }

    // One queued change for each profile: a create takes later edits in, an update those of the update before.
    function queueChange(profile: UserProfile, change: UserProfileChange): ProfileMutation[] {
      const { pendingMutations } = get();
      const isEarlierUpdate = (mutation: ProfileMutation): mutation is ProfileUpdate =>
        mutation.type === 'update' && mutation.profileId === profile.id;
      const queuedCreate = findQueuedCreate(profile.id);
      // An edit may join the create only while that isn't being sent and no separate update waits
      // behind it. If an update to Anna waits and Annabel went into the create, the update would
      // follow and bring Anna back.
      if (queuedCreate && !sync.isBeingSent(queuedCreate) && !pendingMutations.some(isEarlierUpdate)) {
        return replaceMutation({ ...queuedCreate, payload: { ...queuedCreate.payload, ...change } });
      }
      // An update would name an id that the server doesn't know, so the whole profile is queued as
      // a create, with the change already in it.
      if (!queuedCreate && isLocalProfileId(profile.id)) {
        return [
          ...pendingMutations,
          { ...newMutation(profile.id), type: 'create', payload: toUserProfileInput(profile) },
        ];
      }
      const ownerUserId = submission.captureSession().ownerUserId;
      const earlier = pendingMutations.filter(isEarlierUpdate).find((m) => m.ownerUserId === ownerUserId);
      // Later values win field by field: name Anna, then specialAttention true, gives one update
      // with both. It goes to the end of the queue under its own mutationId, so confirming an
      // update already on its way doesn't drop it.
      return [
        ...pendingMutations.filter((mutation) => !isEarlierUpdate(mutation)),
        {
          ...newMutation(profile.id, submission.currentIntent(earlier?.analysisIntent)),
          type: 'update',
          payload: { ...earlier?.payload, ...change },
        },
      ];
    }

    async function removeProfile(profileId: string) {
      const id = journal.serverIdOf(profileId);
      const queuedCreate = findQueuedCreate(id);
      // A create that was never tried needs no request, and it simply disappears with its edits.
      // One that is being sent or carries a sent mark may have been stored, so it stays and a
      // delete is queued behind it; the sender then finds out which of the two is needed.
      const mayBeOnServer = queuedCreate
        ? sync.isBeingSent(queuedCreate) || queuedCreate.sent !== undefined
        : !isLocalProfileId(id);
      // Waiting edits of the removed person go in either case, since nobody will see their result.
      const others = get().pendingMutations.filter(
        (mutation) => mutation.profileId !== id || (mayBeOnServer && mutation === queuedCreate),
      );
      const profiles = get().profiles.filter((profile) => profile.id !== id);
      set({
        profiles,
        selectedProfileId: resolveSelectedProfileId(profiles, get().selectedProfileId),
        pendingMutations: mayBeOnServer ? [...others, { ...newMutation(id), type: 'delete' }] : others,
        syncError: null,
      });
      await get().flushPendingMutations();
    }

    function convergeServerConfirmedPersonalProfile(ownerUserId: string, serverProfiles: UserProfile[]) {
      // Without a confirmed own profile in the list, the local one may be the only copy, so
      // nothing is touched.
      if (!findServerConfirmedPersonalProfile(serverProfiles, ownerUserId)) return;
      const state = get();
      // The user's own profile that still waits to be created here, although the server has one.
      // Its create is dropped with it, or a second own profile would be stored. A friend who is
      // the default only for being first fails the relationship check and stays.
      const staleIds = new Set(
        state.profiles
          .filter(
            (profile) =>
              isLocalProfileId(profile.id) &&
              profile.defaultUserProfile &&
              isOwnRelationship(profile.relationship) &&
              isOwnRelationship(findQueuedCreate(profile.id)?.payload.relationship ?? null) &&
              findQueuedCreate(profile.id) !== undefined,
          )
          .map((profile) => profile.id),
      );
      const pendingMutations = state.pendingMutations.filter((m) => !staleIds.has(m.profileId));
      const profiles = mergeProfiles(
        state.profiles.filter((profile) => !staleIds.has(profile.id)),
        serverProfiles,
        pendingMutations,
        // Nobody knows how old that list is: what it lacks may have been confirmed since.
        {
          isSaved: (id) => !serverProfiles.some((profile) => profile.id === id),
          isDeleted: journal.isDeleted,
        },
      );
      const selectedProfileId = resolveSelectedProfileId(profiles, state.selectedProfileId);
      // Comparing the length of the queue is enough, since it was only filtered. Leaving without a
      // set spares subscribers a change that isn't one.
      const isUnchanged =
        sameJson(profiles, state.profiles) &&
        pendingMutations.length === state.pendingMutations.length &&
        selectedProfileId === state.selectedProfileId &&
        state.syncError === null;
      if (isUnchanged) return;
      set({
        profiles: keepIfSame(state.profiles, profiles),
        pendingMutations,
        selectedProfileId,
        syncError: null,
      });
    }

    function invalidateLocalizedDisplayFields() {
      const { profiles } = get();
      // The set below makes new objects for all profiles, so it is skipped when no place has a
      // localized address.
      if (!profiles.some((p) => p.birthPlace.localizedAddress || p.currentResidence.localizedAddress)) return;
      set({
        profiles: profiles.map((profile) => ({
          ...profile,
          birthPlace: withoutLocalizedAddress(profile.birthPlace),
          currentResidence: withoutLocalizedAddress(profile.currentResidence),
        })),
      });
    }

    return {
      profiles: [],
      selectedProfileId: null,
      pendingMutations: [],
      isLoaded: false,
      isSyncing: false,
      syncError: null,
      saveDraftToQueue: async (draft) => {
        // The caller may still hold the local id of a profile that has its server id by now, so it
        // is translated first.
        const profile = await (draft.profileId === undefined
          ? saveNewProfile(draft)
          : saveExistingProfile(journal.serverIdOf(draft.profileId), draft));
        // A refused create comes back with its local id, which is what the journal has recorded.
        // An answered one has the server's id and doesn't match.
        if (journal.isRefused(profile.id)) draft.onCreateRefused?.();
        return profile;
      },
      removeProfile,
      syncFromRemote: sync.syncFromRemote,
      flushPendingMutations: sync.flushPendingMutations,
      selectProfile: (profileId) => {
        // An id that isn't listed leaves the selection as it was.
        if (findProfile(profileId)) set({ selectedProfileId: profileId });
      },
      // Passing null leaves the present selection out of the choice.
      selectDefaultProfile: () => set({ selectedProfileId: resolveSelectedProfileId(get().profiles, null) }),
      convergeServerConfirmedPersonalProfile,
      invalidateLocalizedDisplayFields,
      // Takes the given list as it is and leaves the queue alone; the selection is resolved
      // against the new list, so it can't point to a profile that has gone.
      replaceUserProfiles: (profiles) =>
        set({
          isLoaded: true,
          profiles: sortUserProfiles(profiles),
          selectedProfileId: resolveSelectedProfileId(sortUserProfiles(profiles), get().selectedProfileId),
          syncError: null,
        }),
      clearState: () => {
        // Comes first, so that an answer still on its way can't write into the emptied state.
        sync.invalidate();
        set({
          profiles: [],
          selectedProfileId: null,
          pendingMutations: [],
          isLoaded: false,
          isSyncing: false,
          syncError: null,
        });
      },
    };
  });
  // Assigned after the store exists, though sendAlone above already refers to it. That works
  // because nothing is sent while the store is being created; a send at that point would fail on
  // the unassigned constant.
  const readStored: () => void = keepStored(store, userProfileRecord);
  return store;
}

function withoutLocalizedAddress<T extends { localizedAddress?: string }>(
  place: T,
): Omit<T, 'localizedAddress'> {
  // The rest is a new object, so the place in the present state isn't changed.
  const { localizedAddress: _dropped, ...rest } = place;
  return rest;
}
