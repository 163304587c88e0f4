/*
 * Loads the withdrawal home of one master, cached per id and fresh for 15 seconds.
 */
import { skipToken, useQuery } from '@tanstack/react-query';
import { getMasterWithdrawHome } from '../services/master-withdrawal.service';
import { MASTER_WITHDRAW_HOME_QUERY_KEY } from './keys';

const FRESH_MS = 15_000;

/**
 * Without an id, skipToken keeps the query from running under a null key, and home stays null.
 */
export function useMasterWithdrawHome(masterId?: string | null) {
  const { data, error, isFetching, isLoading, refetch } = useQuery({
    queryKey: [...MASTER_WITHDRAW_HOME_QUERY_KEY, masterId ?? null],
    queryFn: masterId ? () => getMasterWithdrawHome(masterId) : skipToken,
    staleTime: FRESH_MS,
  });
  return { home: data?.home ?? null, error, isFetching, isLoading, refetch };
}
