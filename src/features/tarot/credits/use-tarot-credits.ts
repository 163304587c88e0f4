import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { loadTarotCreditPacks, loadTarotQuota, tarotPackOrder } from '../services/tarot-credits.service';

const TAROT_QUOTA_QUERY_KEY = ['tarot', 'quota'] as const;
export const TAROT_CREDIT_PACKS_QUERY_KEY = ['tarot', 'credit-packs'] as const;

const SECONDS = 1000;

/** How many readings are left today. */
export const useTarotQuota = (enabled: boolean) =>
  useQuery({
    queryKey: TAROT_QUOTA_QUERY_KEY,
    queryFn: loadTarotQuota,
    enabled,
    staleTime: 15 * SECONDS,
    refetchOnMount: 'always',
  });

export const useTarotCreditPacks = (enabled: boolean) =>
  useQuery({
    queryKey: TAROT_CREDIT_PACKS_QUERY_KEY,
    queryFn: loadTarotCreditPacks,
    enabled,
    staleTime: 60 * SECONDS,
  });

export function usePurchaseTarotPack() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: async (pack: { packCode: string; packVersion: number }) => {
      const result = await tarotPackOrder.run(pack);
      if (result.outcome !== 'answered') throw result.error;
      return result.answer;
    },
    onSuccess: ({ quota }) => {
      queryClient.setQueryData(TAROT_QUOTA_QUERY_KEY, quota);
      queryClient.invalidateQueries({ queryKey: TAROT_CREDIT_PACKS_QUERY_KEY });
    },
  });
}
