import { useQuery } from '@tanstack/react-query';
import { getUserEarningsOverview } from '../services/user-earnings.service';

const FRESH_MS = 30_000;

// What the signed-in user has earned from gifts in live rooms.
export function useUserEarningsOverview({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, error, isLoading, refetch } = useQuery({
    queryKey: ['user-earnings', 'overview'],
    queryFn: getUserEarningsOverview,
    enabled,
    staleTime: FRESH_MS,
  });
  return { overview: data ?? null, error, isLoading, refetch };
}
