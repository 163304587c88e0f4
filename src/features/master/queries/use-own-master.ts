import { ApiError } from '@/services/api';
import { useCurrentMaster } from './use-current-master';

const NOT_A_MASTER = new ApiError('This user is not a master.', {
  status: 404,
  code: 'MASTER_RECORD_NOT_FOUND',
});

/** For the pages that only a master has: there, not being one is a failure too. */
export function useOwnMaster() {
  const current = useCurrentMaster();
  return { ...current, error: current.error ?? (current.master || current.isLoading ? null : NOT_A_MASTER) };
}
