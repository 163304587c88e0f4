/*
 * Keeps the store's profiles and the server in step in both directions. A load merges the server's
 * list into the state, then drains the queue and updates the account; a flush on its own reloads
 * the list only after a refusal. The variables flush and load hold the newest run of each kind,
 * and a run checks after waiting that it is still that one before it writes to the state. Errors
 * from sending and loading end up in syncError.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import type { AuthGeneration } from '@/services/auth';
import { createMutationSender, type ProfileStoreParts } from './create-mutation-sender';
import { resolveSelectedProfileId } from './own-and-sorted';
import { isRefusedForGood, isStoppedByGateway, toSyncError } from './profile-failures';
import { mergeProfiles, type ProfileMutation } from './profile-mutations';
import { keepIfSame } from './same-json';

interface ProfileSyncParts extends ProfileStoreParts {
  sendAlone: (send: () => Promise<void>) => Promise<void>;
}

interface Flush {
  isCurrent: () => boolean;
  sendingId: string | null;
  done: Promise<void>;
}

interface Load {
  done: Promise<void>;
}

// Sends the queue, one change at a time, and loads the server's list.
export function createProfileSync({ sendAlone, ...parts }: ProfileSyncParts) {
  const { get, set, dependencies, journal } = parts;
  const { service, submission } = dependencies;
  const sender = createMutationSender(parts);
  // The newest of each. One that has been replaced or forgotten drops its results.
  let flush: Flush | null = null;
  let load: Load | null = null;

  const isFlushing = () => flush?.isCurrent() ?? false;
  const isBeingSent = ({ mutationId }: ProfileMutation) => isFlushing() && mutationId === flush?.sendingId;

  // A change queued under another owner is passed over and stays queued; one without an owner goes
  // out in whichever session flushes first.
  const nextMutation = (ownerUserId: string | undefined) =>
    get().pendingMutations.find(
      (mutation) => mutation.ownerUserId === undefined || mutation.ownerUserId === ownerUserId,
    );

  // Whoever gets the list through is offline no longer: what doesn't get through beside it never will.
  const isListInReach = () =>
    service.loadUserProfiles().then(
      () => true,
      () => false,
    );

  async function runFlush(run: Flush, session: AuthGeneration) {
    const { isCurrent } = run;
    let hasRefusals = false;
    // Each turn reads the queue afresh, so changes added during a send are picked up too. A change
    // still queued after its send would be taken again.
    while (isCurrent()) {
      const mutation = nextMutation(session.ownerUserId);
      try {
        if (mutation) {
          run.sendingId = mutation.mutationId;
          await sender.send(mutation, session, isCurrent);
          continue;
        }
        // Waits until the queue is empty, so two refused changes cost one reload, not two.
        if (hasRefusals) {
          hasRefusals = false;
          await loadAndMerge(isCurrent);
          continue;
        }
        await dependencies.syncAccount(get().profiles);
      } catch (error) {
        // An error from a gateway counts as a refusal only if the list loads right after it;
        // otherwise the flush stops with syncError and the change isn't set aside.
        const isRefused = isRefusedForGood(error) || (isStoppedByGateway(error) && (await isListInReach()));
        if (!isCurrent()) return;
        if (mutation && isRefused) {
          sender.setAside(mutation);
          hasRefusals = true;
          continue;
        }
        set({ isSyncing: false, syncError: toSyncError(error) });
        return;
      }
      if (!isCurrent()) return;
      // The queue may have grown while the account was updated. No await lies between this look
      // and clearing flush, so no change can slip in between.
      if (nextMutation(session.ownerUserId)) continue;
      flush = null;
      set({ isSyncing: false, syncError: null });
      return;
    }
  }

  async function flushPendingMutations() {
    // Later callers share the running flush. One whose session has ended no longer counts, and a
    // new one starts.
    if (flush?.isCurrent()) return flush.done;
    if (get().pendingMutations.length === 0) return;
    const session = submission.captureSession();
    const run: Flush = {
      isCurrent: () => flush === run && session.isCurrent(),
      sendingId: null,
      done: Promise.resolve(),
    };
    flush = run;
    set({ isSyncing: true, syncError: null });
    run.done = sendAlone(() => runFlush(run, session)).finally(() => {
      if (flush === run) flush = null;
    });
    return run.done;
  }

  async function loadAndMerge(isCurrent: () => boolean): Promise<boolean> {
    // Started before the request, so the merge can tell what was confirmed while the list was on
    // its way. Profiles and queue are read after the answer, to include edits made meanwhile.
    const meanwhile = journal.startLoad();
    const serverProfiles = await service.loadUserProfiles();
    if (!isCurrent()) return false;
    const profiles = mergeProfiles(get().profiles, serverProfiles, get().pendingMutations, meanwhile);
    set({
      isLoaded: true,
      profiles: keepIfSame(get().profiles, profiles),
      selectedProfileId: resolveSelectedProfileId(profiles, get().selectedProfileId),
    });
    return true;
  }

  function syncFromRemote() {
    const run: Load = { done: Promise.resolve() };
    load = run;
    run.done = runLoad(run);
    return run.done;
  }

  async function runLoad(run: Load) {
    const isLatest = () => load === run;
    set({ isSyncing: true, syncError: null });
    try {
      if (await loadAndMerge(isLatest)) await flushPendingMutations();
      if (isLatest()) await dependencies.syncAccount(get().profiles);
      // Leaves syncError alone: the flush above may have recorded its failure there and still
      // resolved.
      if (isLatest()) set({ isSyncing: false });
    } catch (error) {
      if (isLatest()) set({ isSyncing: false, syncError: toSyncError(error) });
    }
    // A newer load brings the list that this one was asked for.
    if (load && load !== run) await load.done;
  }

  // Runs the callback when the flush that this save waits for confirms the create.
  async function flushObservedCreate(localId: string, observer?: (profile: UserProfile) => void) {
    const stopObserving = observer && sender.observeCreate(localId, observer);
    await flushPendingMutations();
    stopObserving?.();
  }

  return {
    isFlushing,
    isBeingSent,
    flushPendingMutations,
    flushObservedCreate,
    syncFromRemote,
    invalidate: () => {
      flush = null;
      load = null;
    },
  };
}
