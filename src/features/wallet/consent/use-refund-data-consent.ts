/*
 * Reads the refund data consent and writes a new one, keeping both in step through one cache
 * entry.
 */
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import {
  getAppleIapConsumptionConsent,
  setAppleIapConsumptionConsent,
} from '@/features/billing/public/payments';
import { captureAuthGeneration } from '@/services/auth';

const CONSENT_QUERY_KEY = ['payments', 'apple-iap', 'consumption-consent'];
const POLICY_VERSION = '2026-09-11-v1';

export function useRefundDataConsent() {
  const queryClient = useQueryClient();
  const read = useQuery({ queryKey: CONSENT_QUERY_KEY, queryFn: () => getAppleIapConsumptionConsent() });
  const write = useMutation({
    async mutationFn(granted: boolean) {
      // Taken before the request, so that an answer arriving after the sign-in has changed is not
      // put into the next user's cache.
      const { isCurrent } = captureAuthGeneration();
      const consent = await setAppleIapConsumptionConsent({ granted, policyVersion: POLICY_VERSION });
      // The key names no user, and a read that began earlier would bring the old choice back.
      if (isCurrent()) await queryClient.cancelQueries({ queryKey: CONSENT_QUERY_KEY });
      // Asked again, because the sign-in may also change while the cancelling is awaited.
      if (isCurrent()) queryClient.setQueryData(CONSENT_QUERY_KEY, consent);
    },
  });
  return { read, write };
}
