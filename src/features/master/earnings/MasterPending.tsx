import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import type { useCurrentMaster } from '../server/use-current-master';

// Stands in a page's place until the master's own record is there.
export function MasterPending({
  own,
  analytics,
}: {
  own: ReturnType<typeof useCurrentMaster>;
  analytics: string;
}) {
  if (own.isFetching) return <Loading />;
  return <LoadFailed error={own.error} analytics={analytics} onRetry={own.refetch} />;
}
