import { resolveWithdrawSubmitErrorMessage } from '@/features/withdrawal/public/controls';
import { useTranslation } from '@/i18n';
import { LoadFailed } from '@/ui/LoadFailed';
import { Loading } from '@/ui/Loading';
import type { useOwnMaster } from '../queries/use-own-master';

// Stands in a page's place until the master's own record is there.
export function MasterPending({
  own,
  analytics,
}: {
  own: ReturnType<typeof useOwnMaster>;
  analytics: string;
}) {
  const { t } = useTranslation('master');
  if (own.isFetching) return <Loading />;
  return (
    <LoadFailed
      error={own.error}
      message={resolveWithdrawSubmitErrorMessage(own.error, undefined, t)}
      analytics={analytics}
      onRetry={own.refetch}
    />
  );
}
