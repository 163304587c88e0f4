import type { UpdateAuthProfileRequest } from '@orlavo/shared-types/auth';
import { queryClient } from '@/core/query-client';
import { forgetReadings } from '@/features/user-profile/public/readings';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { updateAuthProfile } from '@/services/auth';
import { ME_QUERY_KEY, type Me } from '@/services/me';
import { updateAuthenticatedUser } from '@/store/auth.store';

// Saves the account's profile, then brings up to date whatever on this device shows it.
export async function saveMyInfo(request: UpdateAuthProfileRequest): Promise<void> {
  const { profiles, syncFromRemote } = useUserProfileStore.getState();
  const ownProfile = profiles.find((profile) => profile.defaultUserProfile);

  const { user } = await updateAuthProfile(request);
  await updateAuthenticatedUser(user);
  queryClient.setQueryData<Me>(
    ME_QUERY_KEY,
    (me) => me && { ...me, ...request, name: user.name, avatarUrl: user.avatarUrl },
  );
  // The server changes the user's own birth profile with the account.
  await syncFromRemote();
  if (ownProfile) forgetReadings(ownProfile.id);
  void queryClient.invalidateQueries({ queryKey: ME_QUERY_KEY });
}
