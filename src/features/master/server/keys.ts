/*
 * Holds the query keys of the master feature and the helpers that mark groups of them stale. React
 * Query matches keys by their leading parts, so a bare key here covers the entries that add an id
 * or filters to it.
 */
import { queryClient } from '@/core/query-client';

// No key names the user: the personal entries go with the whole cache at sign-out.
export const AVAILABLE_MASTERS_QUERY_KEY = ['master', 'available'] as const;
/**
 * Stands beside the available list, not under it, so a lookup by AVAILABLE_MASTERS_QUERY_KEY
 * doesn't find these entries.
 */
export const NEWCOMER_FEATURED_MASTERS_QUERY_KEY = ['master', 'newcomer-featured'] as const;
export const CURRENT_MASTER_QUERY_KEY = ['master', 'current'] as const;
export const MASTER_DETAIL_QUERY_KEY = ['master', 'detail'] as const;
export const MASTER_CENTER_STATS_QUERY_KEY = ['master', 'center', 'stats'] as const;
export const MASTER_INCOME_QUERY_KEY = ['master', 'income'] as const;
/**
 * Parts are compared whole: ['master', 'income'] doesn't match ['master', 'income-range'], which
 * is why each income key has to be invalidated by itself.
 */
export const MASTER_INCOME_RANGE_QUERY_KEY = ['master', 'income-range'] as const;
export const MASTER_INCOME_TRANSACTIONS_QUERY_KEY = ['master', 'income-transactions'] as const;
export const LIVE_ROOM_HOST_PROFILE_QUERY_KEY = ['master', 'live-room-host-profile'] as const;
export const MASTER_ORDER_REVIEW_STATS_QUERY_KEY = ['master', 'order-review-stats'] as const;
export const MASTER_REVIEWS_QUERY_KEY = ['master', 'reviews'] as const;
export const MASTER_WITHDRAW_HOME_QUERY_KEY = ['master', 'withdraw', 'home'] as const;
export const MASTER_WITHDRAW_BANKS_QUERY_KEY = ['master', 'withdraw', 'banks'] as const;
export const MASTER_WITHDRAW_BANK_ACCOUNTS_QUERY_KEY = ['master', 'withdraw', 'bank-accounts'] as const;
export const MASTER_WITHDRAW_HISTORY_QUERY_KEY = ['master', 'withdraw', 'history'] as const;

export const buildLiveRoomHostProfileQueryKey = (userId: string) =>
  [...LIVE_ROOM_HOST_PROFILE_QUERY_KEY, userId] as const;

/** Without an id, of every master. */
export async function invalidateMasterIncomeQueries(masterId?: string | null): Promise<void> {
  const incomeKeys = [
    MASTER_INCOME_QUERY_KEY,
    MASTER_INCOME_RANGE_QUERY_KEY,
    MASTER_INCOME_TRANSACTIONS_QUERY_KEY,
  ].map((key) => (masterId ? [...key, masterId] : key));
  // The stats key carries no master id, so it is invalidated as it stands. The promise waits for
  // the refetches this sets off.
  await Promise.all(
    [...incomeKeys, MASTER_CENTER_STATS_QUERY_KEY].map((queryKey) =>
      queryClient.invalidateQueries({ queryKey }),
    ),
  );
}

/** What a master's page tells changes with each consultation and review. Without an id, every master's. */
export function refreshMasterPage(masterId?: string) {
  for (const key of [
    MASTER_REVIEWS_QUERY_KEY,
    MASTER_DETAIL_QUERY_KEY,
    MASTER_ORDER_REVIEW_STATS_QUERY_KEY,
  ]) {
    // Unlike the income helper, this doesn't wait for the refetches; callers go on at once. With
    // 'mali' the detail key becomes ['master', 'detail', 'mali'], and other masters' entries stay
    // fresh.
    void queryClient.invalidateQueries({ queryKey: masterId ? [...key, masterId] : key });
  }
}
