import type { UpdateAuthProfileRequest } from '@orlavo/shared-types/auth';
import { queryClient } from '@/core/query-client';
import { forgetReadings } from '@/features/user-profile/public/readings';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { captureAuthGeneration, updateAuthProfile } from '@/services/auth';
import { ME_QUERY_KEY, type Me } from '@/services/me';
import { updateAuthenticatedUser } from '@/store/auth.store';

// Saves the account's profile, then brings up to date whatever on this device shows it. False if its owner has
// signed out meanwhile: nothing of it may reach whoever comes next.
export async function saveMyInfo(request: UpdateAuthProfileRequest, shown: Me): Promise<boolean> {
  const { isCurrent } = captureAuthGeneration();
  const { profiles, syncFromRemote } = useUserProfileStore.getState();
  const ownProfile = profiles.find((profile) => profile.defaultUserProfile);

  const { user } = await updateAuthProfile(request);
  if (!isCurrent()) return false;
  await updateAuthenticatedUser(user);
  if (!isCurrent()) return false;
  queryClient.setQueryData<Me>(ME_QUERY_KEY, (me = shown) => ({
    ...me,
    ...request,
    userIdDisplay: me.userIdDisplay ?? user.userIdDisplay ?? null,
    name: user.name,
    avatarUrl: user.avatarUrl,
  }));
  // The server changes the user's own birth profile with the account.
  await syncFromRemote();
  if (!isCurrent()) return false;
  if (ownProfile) forgetReadings(ownProfile.id);
  void queryClient.invalidateQueries({ queryKey: ME_QUERY_KEY });
  return true;
}
