/*
 * Wraps the master endpoints in typed functions. Each one checks its ids, query or body with the
 * shared schemas, sends the request and parses the answer, so a mismatch on either side rejects
 * the promise. Answers that are lists go through lenient, the rest through their plain schemas.
 * Nothing is cached or retried here.
 */
import {
  type BecomeMasterRequest,
  becomeMasterRequestSchema,
  becomeMasterResponseSchema,
  getCurrentMasterResponseSchema,
  getLiveRoomHostProfileParamsSchema,
  getLiveRoomHostProfileResponseSchema,
  getMasterCenterStatsResponseSchema,
  getMasterDetailParamsSchema,
  getMasterDetailResponseSchema,
  getMasterIncomeParamsSchema,
  getMasterIncomeRangeResponseSchema,
  getMasterIncomeResponseSchema,
  getMasterIncomeTransactionsResponseSchema,
  getMasterOrderReviewStatsParamsSchema,
  getMasterOrderReviewStatsResponseSchema,
  type ListAvailableMastersInput,
  listAvailableMastersQuerySchema,
  listAvailableMastersResponseSchema,
  listNewcomerFeaturedMastersResponseSchema,
  type MasterIncomeRangeQuery,
  type MasterIncomeTransactionsQuery,
  masterIncomeRangeQuerySchema,
  masterIncomeTransactionsQuerySchema,
  masterSpecialtyBusinessErrorResponseSchema,
  type UpdateMasterPriceSettingsRequest,
  type UpdateMasterServiceSettingsRequest,
  updateMasterPriceSettingsRequestSchema,
  updateMasterPriceSettingsResponseSchema,
  updateMasterServiceSettingsRequestSchema,
  updateMasterServiceSettingsResponseSchema,
} from '@orlavo/shared-types/master';
import { isRecord } from '@/core/is-record';
import { apiGet, apiPatch, apiPath, apiPost, buildApiUrl, withQuery } from '@/services/api';
import { lenient } from '@/services/api/lenient';

const get = (path: string) => apiGet(buildApiUrl(path));

/**
 * The parsed body is sent, not the argument, so whatever the schema changes or drops applies to
 * the request.
 */
export async function submitMasterApplication(application: BecomeMasterRequest) {
  const body = becomeMasterRequestSchema.parse(application);
  return becomeMasterResponseSchema.parse(await apiPost(buildApiUrl('/master/becomeMaster'), body));
}

/**
 * Called without a query, it still parses an empty object, so defaults set in the schema would
 * apply.
 */
export async function listAvailableMasters(query: ListAvailableMastersInput = {}) {
  const path = withQuery('/master/available', listAvailableMastersQuerySchema.parse(query));
  return lenient(listAvailableMastersResponseSchema).parse(await get(path));
}

/**
 * Shares the query schema with listAvailableMasters but has a path and a response schema of its
 * own.
 */
export async function listNewcomerFeaturedMasters(query: ListAvailableMastersInput = {}) {
  const path = withQuery('/master/newcomer-featured', listAvailableMastersQuerySchema.parse(query));
  return lenient(listNewcomerFeaturedMastersResponseSchema).parse(await get(path));
}

/**
 * The id is parsed before the path is built, so one that the schema refuses never reaches the
 * server.
 */
export async function getMasterDetail(masterId: string) {
  const params = getMasterDetailParamsSchema.parse({ masterId });
  return getMasterDetailResponseSchema.parse(await get(apiPath`/master/${params.masterId}/detail`));
}

/**
 * Takes a user id where the other reads by id take a master id; the two are not interchangeable.
 */
export async function getLiveRoomHostProfile(userId: string) {
  const params = getLiveRoomHostProfileParamsSchema.parse({ userId });
  const path = apiPath`/master/live-hosts/${params.userId}/profile`;
  return getLiveRoomHostProfileResponseSchema.parse(await get(path));
}

export async function getMasterIncome(masterId: string) {
  const params = getMasterIncomeParamsSchema.parse({ masterId });
  return getMasterIncomeResponseSchema.parse(await get(apiPath`/master/${params.masterId}/income`));
}

/**
 * The id and the range are checked by separate schemas, the range while the path is put together,
 * so both are settled before the request starts.
 */
export async function getMasterIncomeRange(masterId: string, range: MasterIncomeRangeQuery) {
  const params = getMasterIncomeParamsSchema.parse({ masterId });
  const path = apiPath`/master/${params.masterId}/income-summary`;
  return getMasterIncomeRangeResponseSchema.parse(
    await get(withQuery(path, masterIncomeRangeQuerySchema.parse(range))),
  );
}

/**
 * The id goes through the same params schema as the other income reads, and the query is added to
 * the path after its own check.
 */
export async function getMasterIncomeTransactions(masterId: string, query: MasterIncomeTransactionsQuery) {
  const params = getMasterIncomeParamsSchema.parse({ masterId });
  const path = apiPath`/master/${params.masterId}/income-transactions`;
  return lenient(getMasterIncomeTransactionsResponseSchema).parse(
    await get(withQuery(path, masterIncomeTransactionsQuerySchema.parse(query))),
  );
}

export async function getMasterOrderReviewStats(masterId: string) {
  const params = getMasterOrderReviewStatsParamsSchema.parse({ masterId });
  const path = apiPath`/master/${params.masterId}/order-review-stats`;
  return getMasterOrderReviewStatsResponseSchema.parse(await get(path));
}

/**
 * The path names no master, so there is no input to check; only the answer is parsed.
 */
export const getCurrentMaster = async () => getCurrentMasterResponseSchema.parse(await get('/master/me'));

export const getMasterCenterStats = async () =>
  getMasterCenterStatsResponseSchema.parse(await get('/master/me/stats'));

/**
 * Like the price update below, this goes to the /master/me paths and takes no id, so it can't be
 * pointed at another master.
 */
export async function updateMasterServiceSettings(settings: UpdateMasterServiceSettingsRequest) {
  const body = updateMasterServiceSettingsRequestSchema.parse(settings);
  return updateMasterServiceSettingsResponseSchema.parse(
    await apiPatch(buildApiUrl('/master/me/service-settings'), body),
  );
}

/**
 * Takes the request that changedPrices builds, which may hold one price or both. The answer is
 * parsed too, so an unexpected one rejects even though the server has replied.
 */
export async function updateMasterPriceSettings(prices: UpdateMasterPriceSettingsRequest) {
  const body = updateMasterPriceSettingsRequestSchema.parse(prices);
  return updateMasterPriceSettingsResponseSchema.parse(
    await apiPatch(buildApiUrl('/master/me/price-settings'), body),
  );
}

/**
 * Reads the business error from the data of a failed request. Anything that isn't a record, or
 * whose data doesn't fit the schema, gives null instead of throwing, so it can be called on
 * whatever was caught.
 */
export const parseMasterSpecialtyBusinessError = (error: unknown) =>
  (isRecord(error) && masterSpecialtyBusinessErrorResponseSchema.safeParse(error.data).data) || null;
