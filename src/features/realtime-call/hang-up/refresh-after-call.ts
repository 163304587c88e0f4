import type { GetCurrentMasterResponse } from '@orlavo/shared-types/master';
import { queryClient } from '@/core/query-client';
import { refreshBillingSnapshot } from '@/features/billing/public/snapshot';
import {
  AVAILABLE_MASTERS_QUERY_KEY,
  CURRENT_MASTER_QUERY_KEY,
  invalidateMasterIncomeQueries,
  refreshMasterPage,
} from '@/features/master/public/query-keys';

export function refreshAfterSettlement() {
  const masterId = queryClient.getQueryData<GetCurrentMasterResponse>(CURRENT_MASTER_QUERY_KEY)?.master?.id;
  void Promise.allSettled([masterId && invalidateMasterIncomeQueries(masterId), refreshBillingSnapshot()]);
}

export function invalidateMasterAvailabilityQueries() {
  void queryClient.invalidateQueries({ queryKey: AVAILABLE_MASTERS_QUERY_KEY });
  refreshMasterPage();
}
