/*
 * Builds the query for a master's detail, helped by the lists of available masters already in the
 * cache. A summary found there supplies a missing master id, a placeholder for the first view and
 * a fallback picture. The cache is read when the options are built, so a list that loads later
 * counts only at the next call.
 */
import type {
  AvailableMasterSummary,
  GetMasterDetailResponse,
  ListAvailableMastersResponse,
} from '@orlavo/shared-types/master';
import { type QueryClient, queryOptions, skipToken } from '@tanstack/react-query';
import { AVAILABLE_MASTERS_QUERY_KEY, MASTER_DETAIL_QUERY_KEY } from './keys';
import { getMasterDetail } from './master.service';

export interface MasterIds {
  masterId?: string | null;
  masterUserId?: string | null;
}

type CachedList = Partial<ListAvailableMastersResponse> & { pages?: ListAvailableMastersResponse[] };

function findCachedSummary(queryClient: QueryClient, { masterId, masterUserId }: MasterIds) {
  // An entry may be a single response or an infinite query with pages, so both shapes are
  // searched. Entries without data yet are skipped.
  const lists = queryClient
    .getQueriesData<CachedList>({ queryKey: AVAILABLE_MASTERS_QUERY_KEY })
    .flatMap(([, list]) => list ?? []);
  return [...lists, ...lists.flatMap(({ pages }) => pages ?? [])]
    .flatMap(({ masters }) => masters ?? [])
    .find(({ id, userId }) => id === masterId || userId === masterUserId);
}

function toPlaceholder(summary: AvailableMasterSummary): GetMasterDetailResponse {
  // The three fields taken out belong to the list only and must not reach the detail's shape.
  const { ratingAvg: _rating, ordersCount: _orders, isNewcomerBenefitEligible: _benefit, ...known } = summary;
  return {
    master: {
      ...known,
      avatarUrl: summary.avatarUrl ?? null,
      gender: null,
      nationality: null,
      rating: null,
      ratingDisplay: null,
      chatPrice: null,
      callPrice: null,
      introduction: null,
      serviceIntroduction: null,
      followerCount: 0,
      interactionState: 'none',
      canStartTextChat: true,
      canStartVoiceCall: true,
    },
  };
}

/** A master who stands in a list that was loaded shows at once, and can be asked for by their user id. */
export function masterDetailQuery(queryClient: QueryClient, ids: MasterIds) {
  const summary = findCachedSummary(queryClient, ids);
  // With just a user id and no summary there is no id to ask for: the key falls back to the user
  // id and skipToken keeps the query from running.
  const id = ids.masterId || summary?.id;
  return queryOptions({
    queryKey: [...MASTER_DETAIL_QUERY_KEY, id ?? ids.masterUserId ?? null],
    queryFn: id ? () => getMasterDetail(id) : skipToken,
    placeholderData: summary && toPlaceholder(summary),
    // Fills in the picture on reading and leaves the cached answer as the server sent it.
    select: ({ master }) =>
      summary && !master.avatarUrl ? { ...master, avatarUrl: summary.avatarUrl ?? null } : master,
  });
}
