/*
 * Wraps the verification service in a query and a mutation that share one cache key, so a
 * submitted record replaces the loaded one.
 */
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { getIdentityVerification, submitIdentityVerification } from './identity-verification.service';

export const IDENTITY_VERIFICATION_QUERY_KEY = ['identity-verification', 'current'] as const;
/**
 * For 15 seconds a cached record is served without a refetch on mount.
 */
const FRESH_MS = 15_000;

export function useIdentityVerification() {
  const { data, error, isFetching, isLoading, refetch } = useQuery({
    queryKey: IDENTITY_VERIFICATION_QUERY_KEY,
    queryFn: getIdentityVerification,
    staleTime: FRESH_MS,
  });
  // Before the first answer `data` is undefined; callers get null instead.
  return { identityVerification: data ?? null, error, isFetching, isLoading, refetch };
}

export function useSubmitIdentityVerification() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: submitIdentityVerification,
    // Also stamps the entry as just updated, so the staleTime starts anew.
    onSuccess: (record) => queryClient.setQueryData(IDENTITY_VERIFICATION_QUERY_KEY, record),
  });
}
