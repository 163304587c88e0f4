/*
 * Fetches the signed-in user's earnings below `/me/user-earnings`. Parameters are parsed before a
 * request and answers after it, so bad input rejects without a call and a bad answer never reaches
 * the queries.
 */
import {
  type UserEarningsRange,
  userEarningsOverviewResponseSchema,
  userEarningsRecordDetailParamsSchema,
  userEarningsRecordDetailResponseSchema,
  userEarningsRecordsQuerySchema,
  userEarningsRecordsResponseSchema,
  userEarningsSummaryQuerySchema,
  userEarningsSummaryResponseSchema,
} from '@orlavo/shared-types/user-earnings';
import { apiGet, apiPath, buildApiUrl, withQuery } from '@/services/api';

/**
 * Without a path this asks for the root, which is the overview.
 */
const get = (path = '') => apiGet(buildApiUrl(`/me/user-earnings${path}`));

export const getUserEarningsOverview = async () => userEarningsOverviewResponseSchema.parse(await get());

export async function getUserEarningsSummary(range: UserEarningsRange) {
  const { endAt, startAt } = userEarningsSummaryQuerySchema.parse(range);
  return userEarningsSummaryResponseSchema.parse(await get(withQuery('/summary', { endAt, startAt })));
}

export async function listUserEarningsRecords(
  query: UserEarningsRange & { cursor?: string; limit?: number },
) {
  // Reads on from the parsed query, not the argument, so whatever the schema changes or fills in
  // is what gets sent.
  const { endAt, startAt, limit, cursor } = userEarningsRecordsQuerySchema.parse(query);
  return userEarningsRecordsResponseSchema.parse(
    await get(withQuery('/records', { endAt, startAt, limit, cursor })),
  );
}

export async function getUserEarningsRecord(id: string) {
  // The id is checked before it becomes part of the path.
  const { earningsRecordId } = userEarningsRecordDetailParamsSchema.parse({ earningsRecordId: id });
  return userEarningsRecordDetailResponseSchema.parse(await get(apiPath`/records/${earningsRecordId}`));
}
