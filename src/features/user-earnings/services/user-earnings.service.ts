/*
 * Fetches the earnings overview and rejects when the answer doesn't fit the shared schema.
 */
import { type UserEarningsOverview, userEarningsOverviewSchema } from '@orlavo/shared-types/user-earnings';
import { apiGet, buildApiUrl } from '@/services/api';

export const getUserEarningsOverview = async (): Promise<UserEarningsOverview> =>
  userEarningsOverviewSchema.parse(await apiGet(buildApiUrl('/me/user-earnings')));
