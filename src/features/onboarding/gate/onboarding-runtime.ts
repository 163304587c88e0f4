import { useProfileRequirementStore } from '@/features/user-profile/public/requirement-store';
import { onSignOut } from '@/store/sign-out-steps';
import { useOnboardingDraftStore } from '../state/onboarding-draft.store';
import { type RouteParams, type RouteTarget, toDeferredRoute } from './onboarding-routes';

// What this run of the app remembers about the signed-in user's onboarding. A restart empties it.
let runtimeUserId: string | null = null;
let heldRoute: { target: RouteTarget; userId: string } | null = null;
let skippedUserId: string | null = null;

function forget(nextUserId: string | null) {
  runtimeUserId = nextUserId;
  heldRoute = null;
  skippedUserId = null;
}

export function synchronizeOnboardingRuntimeUser(
  userId: string | null,
  { authHydrated = true }: { authHydrated?: boolean } = {},
): void {
  // The stored sign-in isn't read yet, so "no user" may be wrong.
  if (!authHydrated) return;
  if (userId !== runtimeUserId) {
    forget(userId);
    useOnboardingDraftStore.getState().synchronizeOwner(userId);
  }
  const requirement = useProfileRequirementStore.getState();
  if (userId === null) requirement.confirmUnauthenticated();
  else requirement.synchronizeOwner(userId);
}

export function markOnboardingSkippedLocally(userId: string): void {
  const id = userId.trim();
  if (!id) return;
  synchronizeOnboardingRuntimeUser(id);
  skippedUserId = id;
}

export function hasLocallySkippedOnboarding(userId: string | null | undefined): boolean {
  const id = userId?.trim();
  return Boolean(id) && id === runtimeUserId && id === skippedUserId;
}

export function holdOnboardingDeferredRoute(userId: string, path: string, params: RouteParams = {}): void {
  synchronizeOnboardingRuntimeUser(userId);
  const target = toDeferredRoute(path.trim(), params);
  if (target && !heldRoute) heldRoute = { target, userId };
}

export function consumeOnboardingDeferredRoute(userId: string): RouteTarget | null {
  synchronizeOnboardingRuntimeUser(userId);
  if (heldRoute?.userId !== userId) return null;
  const { target } = heldRoute;
  heldRoute = null;
  return target;
}

export function clearOnboardingRuntimeState(userId?: string): void {
  // A late clean-up of an earlier user leaves the current one alone.
  if (userId && runtimeUserId && userId !== runtimeUserId) return;
  forget(null);
  const draft = useOnboardingDraftStore.getState();
  const requirement = useProfileRequirementStore.getState();
  if (userId) {
    draft.clearForUser(userId);
    requirement.clearForUser(userId);
  } else {
    draft.clearAll();
    requirement.clearAll();
  }
}

onSignOut(({ userId }) => clearOnboardingRuntimeState(userId));
