/*
 * Loads the ongoing consultations for the signed-in user and keeps them current by polling. The
 * query and the polling share one enabled flag, which needs both a user and the caller's wish.
 */
import { listOngoingConsultationsResponseSchema } from '@orlavo/shared-types/order';
import { useQuery } from '@tanstack/react-query';
import { apiGet, buildApiUrl } from '@/services/api';
import { lenient } from '@/services/api/lenient';
import { useUserId } from '@/store/auth.store';
import { usePolling } from '@/ui/states/use-polling';

const POLL_MS = 15_000;

export const ONGOING_CONSULTATIONS_QUERY_KEY = ['orders', 'ongoing-consultations'] as const;
/**
 * The user id keeps the answers of different accounts apart, while the shared prefix still matches
 * them all at once.
 */
export const getOngoingConsultationsQueryKey = (userId?: string | null) =>
  [...ONGOING_CONSULTATIONS_QUERY_KEY, userId] as const;

export async function listOngoingConsultations() {
  return lenient(listOngoingConsultationsResponseSchema).parse(
    await apiGet(buildApiUrl('/orders/ongoing-consultations')),
  );
}

export function useOngoingConsultations(isWanted = true) {
  const userId = useUserId();
  const enabled = isWanted && Boolean(userId);
  const query = useQuery({
    queryKey: getOngoingConsultationsQueryKey(userId),
    queryFn: listOngoingConsultations,
    staleTime: 0,
    refetchOnMount: 'always',
    enabled,
  });
  // Joins a fetch already under way instead of cancelling and restarting it, as on mount the query
  // fetches too. The polling needs the flag itself, because refetch also runs on a disabled query.
  usePolling(() => query.refetch({ cancelRefetch: false }), {
    intervalMs: POLL_MS,
    immediately: true,
    enabled,
  });
  return query;
}
