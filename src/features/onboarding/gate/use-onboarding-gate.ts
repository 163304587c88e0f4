import { useGlobalSearchParams, usePathname } from 'expo-router';
import { useEffect, useRef } from 'react';
import { hasOwnedDefaultSelfProfile } from '@/features/user-profile/public/requirement';
import { useProfileRequirementStore } from '@/features/user-profile/public/requirement-store';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { updateAuthSession, useAuthStore, useUserId } from '@/store/auth.store';
import { parseSeatIndex, publishVoiceRoomInviteIntent } from '@/store/room-invite-intent';
import { useOnboardingDraftStore } from '../state/onboarding-draft.store';
import { useOnboardingState } from '../state/use-onboarding-state';
import { decideOnboardingRoute } from './onboarding-gate-decision';
import { type RouteParams, type RouteTarget, routeFingerprint } from './onboarding-routes';
import {
  consumeOnboardingDeferredRoute,
  hasLocallySkippedOnboarding,
  holdOnboardingDeferredRoute,
  synchronizeOnboardingRuntimeUser,
} from './onboarding-runtime';
import { replaceRoute } from './replace-route';

type OnboardingLayer = 'none' | 'busy' | 'error';

// The address goes, and with it the invitation to a room that has started the app.
function keepInvitation(appEntry: RouteTarget): void {
  if (typeof appEntry === 'string') return;
  const { voiceRoomInviteRoomId: roomId, voiceRoomInviteSeatIndex: seat } = appEntry.params;
  if (roomId) publishVoiceRoomInviteIntent({ roomId, seatIndex: parseSeatIndex(seat) });
}

// Leads the signed-in user to the screen of the open stage, and out again when onboarding is over.
export function useOnboardingGate() {
  const hasHydrated = useAuthStore((store) => store.hasHydrated);
  const isAuthenticated = useAuthStore((store) => store.isAuthenticated);
  const sessionUserId = useUserId() ?? null;
  const isHomeEntry = useAuthStore((store) => store.authSession?.onboardingEntry === 'home');
  const userId = hasHydrated && isAuthenticated ? sessionUserId : null;

  const profiles = useUserProfileStore((store) => store.profiles);
  const ownsPersonalProfile = hasOwnedDefaultSelfProfile(profiles, userId);
  const isProfileRequested = useProfileRequirementStore(
    (store) => store.promptRequested && store.activeOwnerUserId === userId,
  );
  const draftInterest = useOnboardingDraftStore((store) =>
    store.draft?.ownerUserId === userId ? store.draft.interest : null,
  );
  const resumeReportType = useOnboardingDraftStore((store) =>
    store.reportPreviewResume?.ownerUserId === userId ? store.reportPreviewResume.reportType : null,
  );
  // An empty list says nothing before the server has given it. Whoever has a profile isn't asked for a second one.
  const isListUnknown = useUserProfileStore((store) => store.profiles.length === 0 && !store.isLoaded);
  const isListLoading = useUserProfileStore((store) => store.isSyncing);
  const { state, error, hasFailed, isFetching, isLoading, refetch } = useOnboardingState(userId);
  const path = usePathname();
  const params = useGlobalSearchParams() as RouteParams;

  const decision = decideOnboardingRoute({
    path,
    params,
    state,
    ownsPersonalProfile,
    draftInterest,
    resumeReportType,
    hasSkippedLocally: hasLocallySkippedOnboarding(userId),
  });
  const isTooEarly = isListUnknown && decision.target === '/onboarding-interest';
  const lastNavigationKey = useRef<string | null>(null);

  // The decision is cheap and depends on nearly everything above, so it runs after each render.
  useEffect(() => {
    if (!userId) {
      synchronizeOnboardingRuntimeUser(null, { authHydrated: hasHydrated });
      lastNavigationKey.current = null;
      return;
    }
    synchronizeOnboardingRuntimeUser(userId);
    if (isHomeEntry || !state || isTooEarly) return;
    // A page opened by a link may have asked for the profile, which the first steps are about to ask for.
    if (decision.target === '/onboarding-interest')
      useProfileRequirementStore.getState().dismissPrompt(userId);

    /** Tells whether it does so now. */
    function replaceOnce(target: RouteTarget): boolean {
      const profileIds = profiles.map((profile) => profile.id).sort();
      const key = [
        userId,
        state?.experienceVariant,
        state?.stage,
        state?.revision,
        state?.personalProfileId,
        profileIds.join(','),
        routeFingerprint(target),
      ].join(':');
      if (key === lastNavigationKey.current) return false;
      lastNavigationKey.current = key;
      replaceRoute(target);
      return true;
    }

    if (decision.isAtWork || (decision.target && decision.isOwnerRoute)) {
      lastNavigationKey.current = null;
    } else if (decision.target) {
      if (decision.isForeignRoute) holdOnboardingDeferredRoute(userId, path, params);
      if (replaceOnce(decision.target)) keepInvitation(decision.appEntry);
    } else if (decision.isReleased && (decision.isLoginEntry || decision.isFlowRoute)) {
      replaceOnce(consumeOnboardingDeferredRoute(userId) ?? decision.appEntry);
    } else {
      // Nothing to do here: the same redirect may be needed again when the user comes back.
      lastNavigationKey.current = null;
      // From now on the app opens without asking, also in a tunnel.
      const { authSession } = useAuthStore.getState();
      if (decision.isOver && authSession) void updateAuthSession({ ...authSession, onboardingEntry: 'home' });
    }
  });

  const isActive = userId !== null && !isHomeEntry;
  const isRedirecting =
    (decision.isLoginEntry && decision.isReleased) ||
    (decision.target !== null && !decision.isOwnerRoute && !decision.isEditingDuringInterest);
  // All that the first steps ask for is on the device: a session from before an update, or a free report that waits.
  const isOpenWithoutState =
    !state && hasFailed && ownsPersonalProfile && !decision.isLoginEntry && !decision.isFlowRoute;
  const layer: OnboardingLayer =
    !isActive || isOpenWithoutState
      ? 'none'
      : (error && !state && !isFetching) || (isTooEarly && !isListLoading)
        ? 'error'
        : (isLoading && !state && !error) || isRedirecting || isTooEarly
          ? 'busy'
          : 'none';

  /** One press asks for all that is missing. */
  function retry() {
    if (!state) void refetch();
    if (isListUnknown) void useUserProfileStore.getState().syncFromRemote();
  }

  return {
    layer,
    error,
    retry,
    userId,
    path,
    isContentVisible: userId !== null && layer === 'none' && !(isProfileRequested && !ownsPersonalProfile),
  };
}
