/*
 * Marks cached server data as stale around the end of a call, so that income, billing, master
 * availability and call summaries get loaded anew. The query invalidations are started without
 * being awaited.
 */
import type { GetCurrentMasterResponse } from '@orlavo/shared-types/master';
import { queryClient } from '@/core/query-client';
import { refreshBillingSnapshot } from '@/features/billing/public/snapshot';
import {
  AVAILABLE_MASTERS_QUERY_KEY,
  CURRENT_MASTER_QUERY_KEY,
  invalidateMasterIncomeQueries,
  refreshMasterPage,
} from '@/features/master/public/query-keys';
import { newcomerConsultationQueryKeys } from '@/features/newcomer-consultation/public/benefit';

export const CALL_SUMMARY_QUERY_KEY = ['realtime-call', 'summary'] as const;

export function refreshAfterSettlement() {
  // The id is read from the cache alone: without a cached master the income refresh is skipped.
  const masterId = queryClient.getQueryData<GetCurrentMasterResponse>(CURRENT_MASTER_QUERY_KEY)?.master?.id;
  // With allSettled, a rejected refresh neither hides the other nor surfaces as an unhandled
  // rejection.
  void Promise.allSettled([masterId && invalidateMasterIncomeQueries(masterId), refreshBillingSnapshot()]);
}

export function invalidateMasterAvailabilityQueries() {
  void queryClient.invalidateQueries({ queryKey: AVAILABLE_MASTERS_QUERY_KEY });
  refreshMasterPage();
}

/** What was loaded before the server knew that the call is over. */
export function refreshAfterLateEnd() {
  refreshAfterSettlement();
  invalidateMasterAvailabilityQueries();
  for (const queryKey of [CALL_SUMMARY_QUERY_KEY, newcomerConsultationQueryKeys.all])
    void queryClient.invalidateQueries({ queryKey });
}
