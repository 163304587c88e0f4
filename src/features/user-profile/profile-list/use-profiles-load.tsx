import { useCallback, useEffect, useState } from 'react';
import { whenNetworkIsBack } from '@/core/follow-network';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { useUserProfileStore } from '../store/user-profile.store';

// Asks for the server's list when a panel opens. Until it has answered, an empty list is only unknown.
export function useProfilesLoad() {
  const [status, setStatus] = useState<'loading' | 'failed' | 'loaded'>('loading');
  const syncError = useUserProfileStore((store) => store.syncError);
  const isEmpty = useUserProfileStore((store) => store.profiles.length === 0);

  const load = useCallback(async () => {
    setStatus('loading');
    await useUserProfileStore.getState().syncFromRemote();
    setStatus(useUserProfileStore.getState().syncError === null ? 'loaded' : 'failed');
  }, []);
  useEffect(() => void load(), [load]);
  useEffect(() => (status === 'failed' ? whenNetworkIsBack(load) : undefined), [status, load]);

  const unknown =
    status === 'failed' ? (
      <LoadFailed error={syncError} analytics="user-profile.profiles.retry" onRetry={load} />
    ) : (
      <Loading />
    );
  return {
    isKnownToBeEmpty: isEmpty && status === 'loaded',
    // Stands in the place of a list that isn't known.
    placeholder: isEmpty && status !== 'loaded' ? unknown : null,
  };
}
