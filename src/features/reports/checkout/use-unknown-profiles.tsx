import { getListState, useUserProfileStore } from '@/features/user-profile/public/store';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';

/** What stands in the place of the profiles until it is known whether there are any; then null. */
export function useUnknownProfiles() {
  const store = useUserProfileStore();
  const list = getListState(store);
  if (store.profiles.length > 0 || list === 'known') return null;
  if (list === 'awaited') return <Loading compact />;
  return (
    <LoadFailed
      compact
      error={store.syncError}
      analytics="reports.profiles.retry"
      onRetry={store.syncFromRemote}
    />
  );
}
