/*
 * Builds the profile store from the real service, the submission session and the clock, and ties
 * it to the rest of the app. Signing out clears it, and a returning network starts another sync if
 * the last one left an error. The store is also handed a function that copies the name and avatar
 * of the user's own default profile to the signed-in account.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { whenNetworkIsBack } from '@/core/follow-network';
import { updateAuthenticatedUser, useAuthStore } from '@/store/auth.store';
import { onSignOut } from '@/store/sign-out-steps';
import {
  captureProfileSubmissionSession,
  confirmProfileSubmission,
  getCurrentProfileSubmissionIntent,
} from '../saving/submission-attribution';
import { createUserProfileStore } from './create-user-profile-store';
import { isOwnRelationship } from './own-and-sorted';
import * as service from './user-profile-service';

export const useUserProfileStore = createUserProfileStore({
  service,
  submission: {
    captureSession: captureProfileSubmissionSession,
    currentIntent: getCurrentProfileSubmissionIntent,
    confirm: confirmProfileSubmission,
  },
  syncAccount: syncDefaultProfileToAuthSession,
  // The store gets a plain function that returns nothing, so a failed import has to be caught here
  // or it would become an unhandled rejection.
  reportRefusedChange: () => {
    reportRefusedChange().catch(() => {});
  },
  now: Date.now,
  random: Math.random,
});

export const replaceUserProfiles = (profiles: UserProfile[]): void =>
  useUserProfileStore.getState().replaceUserProfiles(profiles);

export const clearUserProfileState = (): void => useUserProfileStore.getState().clearState();

onSignOut(clearUserProfileState);

whenNetworkIsBack(() => {
  const { syncError, syncFromRemote } = useUserProfileStore.getState();
  if (syncError) void syncFromRemote();
});

/**
 * Three things must hold for a profile to count: it is the default one, it belongs to the
 * signed-in user, and its relationship is the user's own.
 */
async function syncDefaultProfileToAuthSession(profiles: UserProfile[]): Promise<void> {
  const user = useAuthStore.getState().authSession?.user;
  const own = profiles.find(
    (profile) =>
      profile.defaultUserProfile && profile.userId === user?.id && isOwnRelationship(profile.relationship),
  );
  // A name of spaces alone trims to '' and stops the update, the avatar's included.
  const name = own?.name.trim();
  if (!user || !own || !name) return;
  // Equal values end here, so a sync that changed neither name nor avatar doesn't touch the
  // session.
  if (name === user.name && own.avatarUrl === user.avatarUrl) return;
  await updateAuthenticatedUser({ ...user, name, avatarUrl: own.avatarUrl });
}

/**
 * The toast and the texts are loaded only once a change has been refused.
 */
async function reportRefusedChange(): Promise<void> {
  const [{ showErrorToast }, { appI18n }] = await Promise.all([
    import('@/store/toast.store'),
    import('@/i18n'),
  ]);
  showErrorToast(appI18n.t('profile:userProfiles.changeRefused'));
}
