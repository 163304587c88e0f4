/*
 * Holds its children back until the profiles have been synced once from the server, showing a
 * loading or a failed state meanwhile. A failure can be retried by hand and is retried when the
 * network returns.
 */
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { whenNetworkIsBack } from '@/core/follow-network';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';

/** Goes around whatever says that a profile is missing: only the server's answer can tell. */
export function ProfilesKnown({ compact, children }: { compact?: boolean; children: ReactNode }) {
  const [state, setState] = useState<'asking' | 'failed' | 'known'>('asking');
  const syncError = useUserProfileStore((store) => store.syncError);
  // Going back to asking unmounts the children or the error while the sync runs.
  const ask = useCallback(async () => {
    setState('asking');
    await useUserProfileStore.getState().syncFromRemote();
    // Read from the store again, because the syncError of the render dates from before the sync.
    setState(useUserProfileStore.getState().syncError ? 'failed' : 'known');
  }, []);
  useEffect(() => void ask(), [ask]);
  // Listens for the network only while failed, and leaving that state runs the cleanup.
  useEffect(() => (state === 'failed' ? whenNetworkIsBack(ask) : undefined), [state, ask]);

  if (state === 'asking') return <Loading compact={compact} />;
  if (state === 'failed')
    return <LoadFailed compact={compact} error={syncError} analytics="home.profiles.retry" onRetry={ask} />;
  return children;
}
