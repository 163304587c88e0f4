import { useUserProfileStore } from '@/features/user-profile/public/store';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';

/** What stands in the place of the profiles until it is known whether there are any; then null. */
export function useUnknownProfiles() {
  const { profiles, isSyncing, syncError, syncFromRemote } = useUserProfileStore();
  if (profiles.length > 0) return null;
  if (isSyncing) return <Loading compact />;
  if (syncError === null) return null;
  return <LoadFailed compact error={syncError} analytics="reports.profiles.retry" onRetry={syncFromRemote} />;
}
