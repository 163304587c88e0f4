import type { UserProfile } from '@orlavo/shared-types/profile';
import type { AuthGeneration } from '@/services/auth';
import type { ProfileSubmissionIntent } from '../saving/submission-attribution';
import type { ProfileMutation, UserProfileChange, UserProfileInput } from './profile-mutations';

export interface SaveUserProfileDraft {
  profileId?: string;
  input: UserProfileChange;
  analysisIntent?: ProfileSubmissionIntent;
  onServerCreated?: (profile: UserProfile) => void;
  // The server won't have this person, who has left the list again.
  onCreateRefused?: () => void;
}

export interface UserProfileState {
  profiles: UserProfile[];
  selectedProfileId: string | null;
  pendingMutations: ProfileMutation[];
  /** Whether the server's list has been read since the sign-in: before that an empty list tells nothing. */
  isLoaded: boolean;
  isSyncing: boolean;
  // Why the last load or flush failed: screens choose their sentence by it.
  syncError: Error | null;
  saveDraftToQueue: (draft: SaveUserProfileDraft) => Promise<UserProfile>;
  removeProfile: (profileId: string) => Promise<void>;
  syncFromRemote: () => Promise<void>;
  flushPendingMutations: () => Promise<void>;
  selectProfile: (profileId: string) => void;
  selectDefaultProfile: () => void;
  convergeServerConfirmedPersonalProfile: (ownerUserId: string, serverProfiles: UserProfile[]) => void;
  invalidateLocalizedDisplayFields: () => void;
  replaceUserProfiles: (profiles: UserProfile[]) => void;
  clearState: () => void;
}

export interface UserProfileStoreDependencies {
  service: {
    loadUserProfiles: () => Promise<UserProfile[]>;
    createUserProfile: (input: UserProfileInput) => Promise<UserProfile>;
    updateUserProfile: (profileId: string, input: UserProfileChange) => Promise<UserProfile>;
    deleteUserProfile: (profileId: string) => Promise<unknown>;
  };
  submission: {
    captureSession: () => AuthGeneration;
    currentIntent: (intent: ProfileSubmissionIntent | undefined) => ProfileSubmissionIntent | undefined;
    confirm: (
      intent: ProfileSubmissionIntent | undefined,
      profile: UserProfile,
      session: AuthGeneration,
    ) => void;
  };
  // Writes the own profile's name and picture into the signed-in account.
  syncAccount: (profiles: UserProfile[]) => Promise<void>;
  // Tells the user that the server has refused a change for good.
  reportRefusedChange: () => void;
  now: () => number;
  random: () => number;
}

/** What the list of profiles tells: an empty one means nothing until the server has answered. */
export function getListState({
  isLoaded,
  isSyncing,
  syncError,
}: Pick<UserProfileState, 'isLoaded' | 'isSyncing' | 'syncError'>): 'awaited' | 'failed' | 'known' {
  if (isSyncing) return 'awaited';
  if (syncError) return 'failed';
  return isLoaded ? 'known' : 'awaited';
}
