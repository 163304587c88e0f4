/*
 * Connects the form saver to the app's stores, services and query cache. Each call opens a saver
 * with its own memory, so an editor has to keep the one it got: with a new saver for each attempt,
 * a retry would no longer know the profile it added.
 */
import { sendBehaviorEvent } from '@/core/analytics';
import { queryClient } from '@/core/query-client';
import { updateAuthProfile } from '@/services/auth';
import { ME_QUERY_KEY } from '@/services/me';
import { useAuthStore } from '@/store/auth.store';
import { useUserProfileStore } from '../store/user-profile.store';
import { searchUserProfileLocations } from '../store/user-profile-service';
import { createProfileFormSaver } from './create-profile-form-saver';
import { forgetReadings } from './readings';
import { saveServerConfirmedPersonalProfileForSession } from './save-own-profile';
import {
  captureProfileSubmissionSession,
  confirmProfileSubmission,
  createProfileSubmissionIntent,
} from './submission-attribution';

export const openProfileFormSaver = () =>
  createProfileFormSaver({
    store: useUserProfileStore.getState,
    searchPlaces: searchUserProfileLocations,
    saveOwnProfile: saveServerConfirmedPersonalProfileForSession,
    captureSession: captureProfileSubmissionSession,
    createIntent: createProfileSubmissionIntent,
    confirmSubmission: confirmProfileSubmission,
    // Reads the auth store on each call, which lets a running completion notice that another user
    // has signed in.
    signedIn: () => {
      const { authSession } = useAuthStore.getState();
      return { userId: authSession?.user.id, accessToken: authSession?.accessToken };
    },
    updateAccount: updateAuthProfile,
    // Resolves after the active queries for this key have been refetched, so the saver waits for
    // the new account data.
    refreshMe: () => queryClient.invalidateQueries({ queryKey: ME_QUERY_KEY }),
    // Not awaited, so the save doesn't wait for analytics.
    reportCreated: () => void sendBehaviorEvent({ pointId: 'sheet1.p24' }),
    forgetReadings,
  });
