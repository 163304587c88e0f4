/*
 * Reads the current master's record, statistics and income through React Query, and writes changes
 * to the record. The reading hooks flatten each answer to the one field callers use and pass on
 * the query state. An update goes through the same cache entry that useCurrentMaster reads, so
 * components using that hook show the change before the server has answered.
 */
import type { GetCurrentMasterResponse, Master } from '@orlavo/shared-types/master';
import {
  mutationOptions,
  type QueryClient,
  skipToken,
  useMutation,
  useQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { useRefreshEachDay } from '@/core/time/day-key';
import { captureAuthGeneration } from '@/services/auth/generation';
import { CURRENT_MASTER_QUERY_KEY, MASTER_CENTER_STATS_QUERY_KEY, MASTER_INCOME_QUERY_KEY } from './keys';
import {
  getCurrentMaster,
  getMasterCenterStats,
  getMasterIncome,
  updateMasterServiceSettings,
} from './master.service';

const FRESH_MS = 30_000;

export function useCurrentMaster({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, error, isFetching, isLoading, refetch } = useQuery({
    queryKey: CURRENT_MASTER_QUERY_KEY,
    queryFn: getCurrentMaster,
    staleTime: FRESH_MS,
    enabled,
  });
  return { master: data?.master ?? null, error, isFetching, isLoading, refetch };
}

export function useMasterCenterStats({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, error, isFetching, isLoading, refetch } = useQuery({
    queryKey: MASTER_CENTER_STATS_QUERY_KEY,
    queryFn: getMasterCenterStats,
    staleTime: FRESH_MS,
    enabled,
  });
  return { stats: data?.stats ?? null, error, isFetching, isLoading, refetch };
}

/**
 * The id is part of the query key, so each master has a separate cache entry. Without an id,
 * skipToken keeps the query from running and income stays undefined.
 */
export function useMasterIncome(masterId?: string | null) {
  const { data, error, isLoading, refetch } = useQuery({
    queryKey: [...MASTER_INCOME_QUERY_KEY, masterId],
    queryFn: masterId ? () => getMasterIncome(masterId) : skipToken,
    staleTime: 0,
  });
  useRefreshEachDay(refetch, Boolean(masterId));
  return { income: data?.income, error, isLoading, refetch };
}

/** Shows a change of the master's own record at once, and takes it back if the server refuses it. */
export function currentMasterUpdate<Changes extends Partial<Master>>(
  queryClient: QueryClient,
  send: (changes: Changes) => Promise<GetCurrentMasterResponse>,
) {
  const queryKey = CURRENT_MASTER_QUERY_KEY;
  return mutationOptions({
    mutationFn: (changes: Changes) => send(changes),
    async onMutate(changes) {
      const session = captureAuthGeneration();
      // A read already under way could land after the optimistic write below and put the old
      // record back on screen.
      await queryClient.cancelQueries({ queryKey });
      const before = queryClient.getQueryData<GetCurrentMasterResponse>(queryKey);
      // With no master cached there is nothing to merge into, so the entry is left alone until the
      // answer comes.
      if (before?.master) queryClient.setQueryData(queryKey, { master: { ...before.master, ...changes } });
      // React Query hands this object to onError as `start`.
      return { before, session };
    },
    onError(_error, _changes, start) {
      // The earlier record is put back only while the auth generation captured in onMutate is
      // still current.
      if (start?.before && start.session.isCurrent()) queryClient.setQueryData(queryKey, start.before);
    },
    onSuccess: (answer) => void queryClient.setQueryData(queryKey, answer),
    // Runs after success and failure alike. The promise is dropped, so the mutation settles
    // without waiting for the refetch.
    onSettled: () => void queryClient.invalidateQueries({ queryKey }),
  });
}

export const useUpdateMasterServiceSettings = () =>
  useMutation(currentMasterUpdate(useQueryClient(), updateMasterServiceSettings));
