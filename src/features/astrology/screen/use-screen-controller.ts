/*
 * Gathers the route's parameters, the host's props, the user and the profile store into one
 * memoized inputs object, and runs a screen controller on it. The controller is created once, with
 * the first inputs, and an effect passes it later ones. What the screen shows is derived during
 * render from the controller's store and the current inputs together. Profiles are synced when the
 * surface becomes active or the user changes, and the end of that sync feeds back into the inputs
 * as areProfilesKnown.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useIsFocused, useLocalSearchParams } from 'expo-router';
import { useEffect, useMemo, useState } from 'react';
import { useStore } from 'zustand';
import { firstParam } from '@/core/route-params';
import type { HostPanelProps } from '@/features/charts/public/host-panel';
import type { ProfileSnapshot } from '@/features/charts/public/temporary-profile';
import {
  hasOwnedDefaultSelfProfile,
  useRequirePersonalProfile,
} from '@/features/user-profile/public/requirement';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { getUserId, useUserId } from '@/store/auth.store';
import { cancelChartQueries } from '../chart-data/chart-queries';
import type { AstrologyMode } from '../modes';
import { createScreenController } from './create-screen-controller';
import type { AstrologyHostResume } from './host-link';
import { parseSelectedProfiles } from './route-profiles';
import { deriveScreen, normalizeConsultationScope, normalizeMode, type ScreenInputs } from './screen-state';

export interface ScreenOptions extends HostPanelProps<AstrologyHostResume> {
  forcedMode?: AstrologyMode;
  // Taken instead of the route's profiles.
  embeddedSelectedProfiles?: readonly ProfileSnapshot[];
  disableProfileNavigation?: boolean;
  visible?: boolean;
}

/**
 * Turns true once a sync has been seen to end without an error while this hook is mounted; one
 * that ended earlier doesn't count. It remembers the user's id instead of a flag, so a change of
 * user makes the answer false at once, with no reset. Without a user it stays false, because null
 * is stored and undefined is compared.
 */
function useAreProfilesKnown(userId: string | undefined): boolean {
  const [knownFor, setKnownFor] = useState<string | null>(null);
  useEffect(
    () =>
      useUserProfileStore.subscribe(({ isSyncing, syncError }, before) => {
        // The id is read when the sync ends, because the subscription is made only once and a
        // userId from its closure would be that of the first render.
        if (before.isSyncing && !isSyncing && syncError === null) setKnownFor(getUserId() ?? null);
      }),
    [],
  );
  return knownFor === userId;
}

function useScreenInputs({
  forcedMode,
  embeddedSelectedProfiles,
  disableProfileNavigation,
  embeddedInHost,
  hostResume,
  hostSurfaceActive = true,
  visible = true,
}: ScreenOptions): ScreenInputs {
  const params = useLocalSearchParams();
  const userId = useUserId() ?? undefined;
  const profiles = useUserProfileStore((store) => store.profiles);
  const selectedProfileId = useUserProfileStore((store) => store.selectedProfileId);
  const areProfilesKnown = useAreProfilesKnown(userId);
  const isInView = useIsFocused() && visible;

  const mode = firstParam(params.mode);
  const selectedProfiles = firstParam(params.selectedProfiles);
  const consultationScope = normalizeConsultationScope(firstParam(params.consultationScope));
  const isLocked = disableProfileNavigation || firstParam(params.lockProfiles) === 'true';
  // Outside a host the surface always counts as active, whatever hostSurfaceActive says.
  const isSurfaceActive = !embeddedInHost || hostSurfaceActive;
  // Parsed again only when the raw string changes. A fresh array on each render would make new
  // inputs each time, and so run controller.update after every render.
  const linkedProfiles = useMemo(() => parseSelectedProfiles(selectedProfiles), [selectedProfiles]);
  // An empty embedded list counts as none, and the link's profiles are used.
  const routeProfiles = embeddedSelectedProfiles?.length ? embeddedSelectedProfiles : linkedProfiles;

  return useMemo(
    () => ({
      userId,
      profiles,
      selectedProfileId,
      areProfilesKnown,
      hasOwnProfile: hasOwnedDefaultSelfProfile(profiles, userId),
      forcedMode,
      routeMode: mode === undefined ? undefined : normalizeMode(mode),
      routeProfiles,
      consultationScope,
      isLocked,
      hostResume,
      isSurfaceActive,
      isInView,
    }),
    [
      areProfilesKnown,
      userId,
      profiles,
      selectedProfileId,
      forcedMode,
      mode,
      routeProfiles,
      consultationScope,
      isLocked,
      hostResume,
      isSurfaceActive,
      isInView,
    ],
  );
}

/**
 * A rejection is swallowed here, so callers may drop the promise, but one that awaits it can't
 * tell failure from success.
 */
export const syncProfiles = () =>
  useUserProfileStore
    .getState()
    .syncFromRemote()
    .catch(() => {});

export function useScreenController(options: ScreenOptions) {
  const inputs = useScreenInputs(options);
  const queryClient = useQueryClient();
  const requireProfile = useRequirePersonalProfile();
  // The initializer runs for the first render only. A controller made anew on later renders would
  // lose its store.
  const [controller] = useState(() =>
    createScreenController(inputs, {
      requireProfile,
      loadProfiles: syncProfiles,
      getUserId: () => getUserId() ?? undefined,
      cancelRequests: (mode) => void cancelChartQueries(queryClient, mode),
      now: () => new Date(),
    }),
  );
  const state = useStore(controller.store);
  // Derived from the current inputs and not from those last handed to the controller, so a change
  // shows in the same render, before the effect below has run.
  const view = useMemo(() => deriveScreen(state, inputs), [state, inputs]);

  useEffect(() => {
    if (inputs.isSurfaceActive && inputs.userId) void syncProfiles();
  }, [inputs.isSurfaceActive, inputs.userId]);

  useEffect(() => controller.update(inputs), [controller, inputs]);

  // A page that was drawn for one user does nothing for the next.
  const requestAstrologyAccess = () =>
    (getUserId() ?? undefined) === inputs.userId && controller.checkAccess();

  return { controller, state, view, inputs, requestAstrologyAccess };
}

export type Screen = ReturnType<typeof useScreenController>;
