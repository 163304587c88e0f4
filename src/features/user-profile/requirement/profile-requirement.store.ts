/*
 * Remembers for which user a request to complete the personal profile is open. synchronizeOwner
 * has to name the user first; prompting, dismissing and clearing for a user do nothing for anybody
 * else. So a late call for user A can't touch the prompt of user B.
 */
import { create } from 'zustand';
import { keyValueStore } from '@/platform/key-value-store';
import { onSignOut } from '@/store/sign-out-steps';

const LEGACY_INTENT_KEY = 'onboarding.profile-completion-intent.v1';

interface RequirementOptions {
  // False makes a silent check.
  showDialog?: boolean;
}

interface ProfileRequirementState {
  activeOwnerUserId: string | null;
  promptRequested: boolean;
  synchronizeOwner: (ownerUserId: unknown) => void;
  confirmUnauthenticated: () => void;
  requestPrompt: (ownerUserId: unknown, options?: RequirementOptions) => void;
  dismissPrompt: (ownerUserId: unknown) => void;
  clearForUser: (ownerUserId: unknown) => void;
  clearAll: () => void;
}

/**
 * Anything but a string with visible text becomes null, and null is never active.
 */
const normalizeOwner = (ownerUserId: unknown): string | null =>
  (typeof ownerUserId === 'string' && ownerUserId.trim()) || null;

/**
 * If removing the key throws, it is overwritten instead; false means that both failed.
 */
export function clearLegacyProfileCompletionIntentStorage(): boolean {
  try {
    keyValueStore.remove(LEGACY_INTENT_KEY);
    return true;
  } catch {
    try {
      keyValueStore.set(LEGACY_INTENT_KEY, '');
      return true;
    } catch {
      return false;
    }
  }
}

/**
 * Stays true until a cleanup succeeds, so a failed one is tried again at the next sync or reset,
 * and a successful one isn't repeated.
 */
let isLegacyCleanupPending = true;
function runLegacyCleanup() {
  if (isLegacyCleanupPending) isLegacyCleanupPending = !clearLegacyProfileCompletionIntentStorage();
}

// Which user the request to complete the own profile belongs to. In memory only.
export const useProfileRequirementStore = create<ProfileRequirementState>((set, get) => {
  const reset = () => {
    runLegacyCleanup();
    // Skips the set when nothing is left to clear, so subscribers aren't notified in vain.
    if (get().activeOwnerUserId !== null || get().promptRequested) {
      set({ activeOwnerUserId: null, promptRequested: false });
    }
  };
  const isActive = (ownerUserId: unknown) => {
    const owner = normalizeOwner(ownerUserId);
    return owner !== null && owner === get().activeOwnerUserId;
  };
  return {
    activeOwnerUserId: null,
    promptRequested: false,
    synchronizeOwner: (ownerUserId) => {
      const owner = normalizeOwner(ownerUserId);
      if (!owner) return reset();
      runLegacyCleanup();
      // A change of user drops the earlier user's prompt; naming the same user again keeps it.
      if (owner !== get().activeOwnerUserId) set({ activeOwnerUserId: owner, promptRequested: false });
    },
    confirmUnauthenticated: reset,
    requestPrompt: (ownerUserId, { showDialog = true } = {}) => {
      if (showDialog && isActive(ownerUserId) && !get().promptRequested) set({ promptRequested: true });
    },
    dismissPrompt: (ownerUserId) => {
      if (isActive(ownerUserId) && get().promptRequested) set({ promptRequested: false });
    },
    clearForUser: (ownerUserId) => {
      if (isActive(ownerUserId)) reset();
    },
    clearAll: reset,
  };
});

// Registered as soon as this module is loaded.
onSignOut(() => useProfileRequirementStore.getState().clearAll());
